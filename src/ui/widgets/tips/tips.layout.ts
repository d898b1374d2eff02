import { drawing, image, layout, text, use } from '@/layer/layout';
import { CREAM, look } from '@/ui/look';
import type { GridCom } from '../items/GridCom';
import type { BrocastTxt as RunningLine } from './BrocastTxt';

/** Lines appear at `com` and rise from there. */
export const FloatTipsView = layout({
  size: [720, 1280],
  children: { com: drawing({ left: 0, centerY: -64, size: [720, 0] }) },
});

export const MainStrTips = layout({
  size: [720, 56],
  children: {
    bg: image('ink', { left: 40, right: 40, top: 0, size: [640, 49] }),
    lblTips: text({
      ...look.cream,
      markup: true,
      lineHeight: 44,
      left: 96,
      right: 96,
      top: 0,
      align: 'center',
    }),
  },
});

/** Lines of items are drawn so much below their place: both kinds rise from one place and would cover each other. */
const below = 432;
const name = text({ ...look.onPicture, fontSize: 24, at: [312, below + 24] });

export const MainItemTips = layout({
  size: [720, 76],
  children: {
    bg: image('ink', { left: 40, right: 40, top: below + 2, size: [640, 72] }),
    grid: use<GridCom>('Common/GridCom', { at: [232, below + 6], scale: 64 / 112, pivot: [0, 0] }),
    nameLb: name,
    countLb: name,
  },
});

/** The line of announcements at the top of the screen. */
export const BroadcastTextSkin = layout({
  size: [720, 1280],
  children: {
    band: image('ink', { at: [40, 128], size: [640, 56] }),
    btxt: use<RunningLine>('Common/BrocastTxt', { at: [104, 128] }),
  },
});

export const BrocastTxt = layout({
  size: [512, 56],
  clip: true,
  children: { contentLb: text({ ...look.cream, markup: true, lineHeight: 44, at: [0, 5] }) },
});

const digits = { ...look.itemName, lineHeight: 56, outline: ['#1b3a31', 5] } as const;

/** A counter that runs from the former power to the new one. Players go on upgrading meanwhile: taps go through. */
export const ChangePowerView = layout({
  // It stands in the middle of the screen, but the strip above whatever is told there.
  size: [720, 848],
  opaque: false,
  children: {
    bg: image('ink', { left: 40, right: 40, top: 0, size: [640, 72] }),
    label: text({ ...look.onPicture, text: '战力', top: 22 }),
    powerLb: text({ ...digits, fontSize: 40, color: '#fff3c0', top: 8 }),
    addLb: text({ ...digits, top: 8, color: CREAM }),
    upImg: image('gain', { top: 20, size: [32, 32] }),
    downImg: image('loss', { top: 20, size: [32, 32] }),
  },
});
