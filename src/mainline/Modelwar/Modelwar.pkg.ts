import { layout, use } from '@/layer/layout';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';

/** It stands where the hero stood. */
export const ModelwarGhost = layout({
  size: [0, 0],
  children: { com_hero: use<UIRoleSpine>('Common/UIRoleSpine') },
});
