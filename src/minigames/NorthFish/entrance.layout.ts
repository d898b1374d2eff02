/*
 * Lays out the entrance of the event, the signs on it and the bubbles that float above them. The
 * helpers turn a point in the middle of a thing into the upper left corner that the layout wants,
 * so a place in the sea is given by points with the same x for its bubble, its button and its
 * sign. The controller c1 switches between the picture of the gate, with fish, chest and whales,
 * and the sea with its bubbles; buttons and signs stay on both pages. Fish and bubbles move by
 * transitions that start by themselves.
 */
import { image, layout, loader, middle, type Pair, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { NorthFishBtn as Sign } from './NorthFishBtn';

/**
 * Shared by the placing and by the layout of the sign, so that a new width keeps the signs
 * centred: 120 wide at x 360, one begins at 300.
 */
const SIGN = [120, 64] as const;
const inGate = { show: { c1: 'gate' } } as const;

/** A sign by the middle of its upper edge. */
const sign = ([x, y]: Pair) => use<Sign>('NorthFish/NorthFishBtn', { at: [x - SIGN[0] / 2, y] });
/** What a sign belongs to, by the middle of its ground. */
const station = ([x, y]: Pair) =>
  use<kongBtn>('Common/kongBtn', { at: [x - 100, y - 140], size: [200, 180] });
/**
 * 56 is half the width of Bubble and has to change with it. A bubble lies within the ground of its
 * station: the one at 142, 682 spans x 86 to 198, the button there 42 to 242. Being untouchable,
 * it takes no taps from it.
 */
const bubble = (icon: string, [x, y]: Pair) =>
  use('NorthFish/Bubble', { icon, at: [x - 56, y], untouchable: true, show: { c1: 'sea' } });
const whale = (at: Pair) => image('fishes/whale', { ...inGate, at, size: [74, 57], rotation: -8 });

/** The sea of the great fish: what can be done there has a sign, and stands or floats above it. */
export const NorthFishMainView = layout({
  size: [720, 1280],
  controllers: { c1: ['gate', 'sea'] },
  children: {
    ...middle({
      bg: loader({ at: [0, -140], size: [720, 1560], endless: true }),
      effComp: use<SpineEffComp>('Common/SpineEffComp', { at: [0, 0], untouchable: true }),
      fish: loader({ ...inGate, at: [36, 204], size: [648, 419], url: 'loading/fish', bundle: 'fgui' }),
      chest: image('items/chest-gold', { ...inGate, at: [304, 1004], size: [112, 112] }),
      whale1: whale([164, 700]),
      whale2: whale([48, 718]),
      raceBubble: bubble('items/medal', [142, 682]),
      trialBubble: bubble('items/sword-2', [578, 682]),
      blessingBubble: bubble('items/incense', [360, 784]),
      exchangeBubble: bubble('items/pouch', [142, 924]),
      weekBubble: bubble('items/ticket', [578, 924]),
      chestBubble: bubble('items/chest-gold', [360, 1024]),
      northFishBtn: use<kongBtn>('Common/kongBtn', { at: [36, 204], size: [648, 400] }),
      runBtn: station([142, 770]),
      northshilianBtn: station([578, 770]),
      northcifuBtn: station([360, 872]),
      northduihuanBtn: station([142, 1012]),
      weekBtn: station([578, 1012]),
      northshouchongBtn: station([360, 1112]),
      btn108200: sign([360, 604]),
      btn108260: sign([142, 794]),
      btn108230: sign([578, 794]),
      btn108220: sign([360, 896]),
      btn108240: sign([142, 1036]),
      btn108250: sign([578, 1036]),
      btn108210: sign([360, 1136]),
    }),
    titleLb: text({
      ...look.title,
      text: '北冥有鱼',
      fontSize: 92,
      lineHeight: 104,
      outline: [look.onPicture.outline[0], 8],
      at: [24, 24],
    }),
    closeBtn: use('Common/CloseBtn', { right: 8, top: 24 }),
  },
  transitions: {
    swim: {
      auto: true,
      moves: {
        fish: [
          { to: { y: -8 }, seconds: 1.8, ease: 'sineOut' },
          { from: { y: -8 }, seconds: 1.8, ease: 'sineIn' },
        ],
      },
    },
  },
});

/**
 * The pivot does not alter how it is placed: the entrance still counts from the upper left corner.
 * The dot sticks out by 14 at the upper right and stays hidden until it is switched on.
 */
export const NorthFishBtn = layout({
  kind: 'button',
  size: SIGN,
  pivot: [0.5, 0.5],
  children: {
    slip: image('tab', { fill: 0 }),
    title: text({ ...look.sign, left: 4, right: 4, centerY: 0, size: [112, 56] }),
    redImg: image('dot', { right: -14, top: -14, hidden: true }),
  },
});

/** A thing that floats in the sea. */
export const Bubble = layout({
  kind: 'label',
  size: [112, 112],
  children: {
    icon: loader({ fill: 22 }),
    bubble: image('pieces/bubble', { fill: 0, alpha: 0.7 }),
  },
  transitions: {
    float: {
      auto: true,
      moves: {
        icon: [
          { to: { y: -6 }, seconds: 1.6, ease: 'sineOut' },
          { from: { y: -6 }, seconds: 1.6, ease: 'sineIn' },
        ],
      },
    },
  },
});
