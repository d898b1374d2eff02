import { drawing, image, layout, text } from '@/layer/layout';
import { look } from '@/ui/look';

/** A pearl runs round a jade ring while a screen's package is on its way. */
export const ViewLoadUI = layout({
  size: [240, 160],
  children: {
    ring: image('ring', { centerX: 0, top: 0 }),
    pearl: image('places/pearl', { centerX: 0, top: -8, pivot: [0.5, 1.75] }),
    tip: text({ ...look.onPicture, left: 0, right: 0, bottom: 0, align: 'center', text: '加载中…' }),
  },
  transitions: {
    turn: {
      auto: true,
      moves: { pearl: { from: { rotation: 0 }, to: { rotation: 360 }, seconds: 1.2 } },
    },
  },
});

/** Lies over the full screens during a battle, whose buttons stay within reach. */
export const ViewTemp = layout({
  size: [720, 1280],
  opaque: false,
  children: { tempBg: drawing({ fill: 0 }) },
});
