import { layout, use } from '@/layer/layout';
import type { FrameCom3 } from '../frames/FrameCom3';
import type { PlaceFrame } from '../frames/PlaceFrame';
import type { UITopItem } from '../topbar/UITopItem';

const topItem = use<UITopItem>('Common/UITopItem', { show: { topCtr: 'shown' } });

/** Pages that bring their own scenery, under a frame of tabs. */
export const ActiveBaseView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: [], topCtr: ['shown', 'hidden'] },
  children: {
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 104, bottom: 0 }),
    topItem,
  },
});

/** Pages of a place, whose scenery and tabs the frame brings. */
export const FrameBaseView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: [], topCtr: ['shown', 'hidden'] },
  children: {
    baseBg: use<PlaceFrame>('Common/PlaceFrame', { left: 0, right: 0, top: 104, bottom: 0 }),
    topItem,
  },
});
