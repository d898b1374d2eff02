import { layout, use } from '@/layer/layout';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { pictureDock } from '@/ui/widgets/parts';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';

/** What all panels of the city's entries have around them. */
export const ActComView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: [] },
  children: {
    baseBg: use<FrameCom3>('Common/FrameCom3', { top: 96, bottom: 0 }),
    ...pictureDock,
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});
