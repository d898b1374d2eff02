import { image, layout, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';

/** Beside the icon of the first recharge; its pet rises over the paper. */
export const FirstRechargeTips = layout({
  size: [208, 166],
  children: {
    paper: image('name', { at: [0, 70], size: [196, 96] }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [50, 154], untouchable: true }),
    word: text({ ...look.label, text: '首充送\n九尾狐', at: [108, 90], size: [80, 56] }),
    cross: image('close', { at: [168, 56], size: [40, 40] }),
    closeBtn: use<kongBtn>('Common/kongBtn', { at: [152, 40], size: [72, 72] }),
  },
});
