import { group, image, layout, loader, text, use } from '@/layer/layout';
import { CREAM, FADED, INK, look } from '@/ui/look';
import type { SpineEffComp } from '../spine/SpineEffComp';

/** Smaller pictures still listen on this height. */
const REACH = 72;

const states = { controllers: { look: ['plain', 'greyed', 'disabled'] } } as const;
const button = { kind: 'button', size: [200, 72], pivot: [0.5, 0.5], ...states } as const;

const face = (sprite: string) =>
  image(sprite, { fill: 0, when: { look: { greyed: { sprite: 'grey' }, disabled: { sprite: 'off' } } } });

const title = (color: string) =>
  text({
    ...look.button,
    color,
    left: 14,
    right: 14,
    top: 0,
    bottom: 6,
    when: { look: { greyed: { color: CREAM }, disabled: { color: FADED } } },
  });

const redImg = image('dot', { right: -8, top: -8, hidden: true });

const light = use<SpineEffComp>('Common/SpineEffComp', { fill: 0, untouchable: true });

/** The one golden button of a screen. */
export const ComBtn0 = layout({ ...button, children: { face: face('main'), title: title(INK), redImg } });

/** The golden button of a place, where the eye ends. */
export const MainBtn = layout({
  ...button,
  size: [360, 88],
  children: {
    face: face('main'),
    spineComp: light,
    title: { ...title(INK), fontSize: 36, letterSpacing: 10 },
    redImg,
  },
});

/** Every other button. */
export const ComBtn1 = layout({ ...button, children: { face: face('second'), title: title(CREAM), redImg } });

/** One of several buttons for the same; the one that is recommended is selected, and golden. */
export const PickBtn = layout({
  ...button,
  controllers: { ...states.controllers, selected: ['no', 'yes'] },
  children: {
    face: { ...face('second'), show: { selected: 'no' } },
    goldenFace: { ...face('main'), show: { selected: 'yes' } },
    title: { ...title(CREAM), when: { ...title(CREAM).when, selected: { yes: { color: INK } } } },
  },
});

/** A golden button that can glow. */
export const ComBtn2 = layout({
  ...button,
  children: {
    face: face('main'),
    spineComp: light,
    title: { ...title(INK), fontSize: 32 },
    redImg,
  },
});

const withCost = (sprite: string, color: string) => {
  const priced = { show: { priceCtrl: 'priced' } };
  return {
    ...button,
    controllers: { ...states.controllers, priceCtrl: ['priced', 'free'] },
    children: {
      face: face(sprite),
      itemIcon: loader({ at: [24, 0], centerY: -2, size: [40, 40], ...priced }),
      title: { ...title(color), markup: true, ...priced, left: 62 },
      freeLb: { ...title(color), markup: true, show: { priceCtrl: 'free' } },
      redImg,
    },
  } as const;
};

/** Buttons that say what they cost. */
export const ComCostBtn1 = layout(withCost('main', INK));
export const ComCostBtn2 = layout(withCost('second', CREAM));

/** Buys a product; above its face stands the VIP experience that comes with it. */
export const PayBtn = layout({
  ...button,
  size: [200, 108],
  children: {
    vipIcon: image('items/crown-2', { centerX: -32, top: 0, size: [32, 32] }),
    vipLb: text({ ...look.label, centerX: 36, top: 2, size: [96, 28] }),
    face: { ...face('main'), fill: undefined, left: 0, right: 0, top: 36, bottom: 0 },
    title: { ...title(INK), top: 36 },
    redImg: image('dot', { right: -8, top: 28, hidden: true }),
  },
});

/** Buys one of several products. */
export const PayBtn1 = layout({ ...button, children: { face: face('second'), title: title(CREAM), redImg } });

/** Turns a page. */
export const ComFanYeBtn = layout({
  kind: 'button',
  size: [136, 56],
  pivot: [0.5, 0.5],
  reach: [136, REACH],
  ...states,
  children: {
    face: face('second'),
    lb: text({ ...look.button, fontSize: 24, color: CREAM, left: 10, right: 10, top: 0, bottom: 4 }),
  },
});

/** A round button with the picture of a thing. */
export const IconBtn = layout({
  kind: 'button',
  size: [72, 72],
  pivot: [0.5, 0.5],
  children: {
    disc: image('disc-plain', { fill: 0 }),
    icon: loader({ fill: 12 }),
    redImg: image('dot', { right: -8, top: -8, hidden: true }),
  },
});

/** Longer names than the button is wide. */
const caption = text({
  ...look.onPicture,
  fontSize: 20,
  left: -12,
  right: -12,
  bottom: 0,
  size: [112, 28],
  align: 'center',
});

/** A function's round button with its name below; touches beside the pictures fall through. */
export const IconBtn1 = layout({
  kind: 'button',
  size: [88, 104],
  pivot: [0.5, 0.5],
  opaque: false,
  children: {
    disc: image('disc-dark', { at: [4, 0], size: [80, 80] }),
    icon: loader({ at: [20, 16], size: [48, 48] }),
    title: caption,
    redImg: image('dot', { right: -2, top: -6, hidden: true }),
    lockGroup: group({ hidden: true }),
    lock: image('beings/lock', { at: [24, 16], size: [40, 48], group: 'lockGroup' }),
  },
});

/** A coloured thing on a pale disc with its name below: an event, a chest, a shop. */
export const ThingBtn = layout({
  kind: 'button',
  size: [88, 112],
  pivot: [0.5, 0.5],
  children: {
    disc: image('disc', { at: [0, 0], size: [88, 88] }),
    icon: loader({ at: [16, 14], size: [56, 56] }),
    title: caption,
    redImg: image('dot', { right: -6, top: -6, hidden: true }),
  },
});

const arrow = { kind: 'button', size: [88, 88], pivot: [0.5, 0.5], reach: [88, 120] } as const;

/** To the neighbours of what is shown. */
export const PrevBtn = layout({ ...arrow, children: { face: image('arrow', { fill: 0 }) } });
export const NextBtn = layout({
  ...arrow,
  children: { face: image('arrow', { fill: 0, pivot: [0.5, 0.5], scale: [-1, 1] }) },
});

/** What a place leads to: see `functionDock`. */
export const DockBtn = layout({
  kind: 'button',
  size: [176, 112],
  pivot: [0.5, 0.5],
  children: {
    icon: loader({ centerX: 0, top: 8, size: [56, 56] }),
    title: text({ ...look.section, color: CREAM, left: 0, right: 0, bottom: 8, align: 'center' }),
    redImg: image('dot', { centerX: 38, top: 0, hidden: true }),
  },
});

/** Explains the rules, beside the cross. */
export const HelpBtn = layout({
  kind: 'button',
  size: [80, 80],
  pivot: [0.5, 0.5],
  children: {
    disc: image('disc-dark', { fill: 0 }),
    mark: image('function-rules', { centerX: 0, centerY: 0 }),
  },
});

/** Tells more of what stands beside it. */
export const LensBtn = layout({
  kind: 'button',
  size: [48, 48],
  pivot: [0.5, 0.5],
  reach: [REACH, REACH],
  children: { disc: image('disc-dark', { fill: 0 }), mark: image('function-details', { fill: 10 }) },
});

/** Nothing to see: an area that takes taps. */
export const kongBtn = layout({
  kind: 'button',
  size: [100, 100],
  reach: [REACH, REACH],
  children: { redImg: image('dot', { right: -8, top: -8, hidden: true }) },
});
