import { layout, use } from '@/layer/layout';
import type { FrameCom } from '../frames/FrameCom';
import type { FrameCom3 } from '../frames/FrameCom3';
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

/** Pages on the paper of a frame. */
export const FrameBaseView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: [], topCtr: ['shown', 'hidden'] },
  children: {
    baseBg: use<FrameCom>('Common/FrameCom', { left: 0, right: 0, top: 104, bottom: 0 }),
    topItem,
  },
});
