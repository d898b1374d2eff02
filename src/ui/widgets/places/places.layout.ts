import { drawing, image, layout, loader, text } from '@/layer/layout';
import { CREAM, INK, look } from '@/ui/look';

/** The paper that covers the lower part of a place; mountains stand at its foot. */
export const Panel = layout({
  size: [704, 640],
  opaque: true,
  children: {
    paper: image('pop', { fill: 0 }),
    wash: image('wash', { left: 17, right: 17, bottom: 17, size: [670, 144] }),
  },
});

/** Turns about its middle, so slowly that one only feels it. */
const halo = (size: number) => image('halo', { centerX: 0, top: 0, size: [size, size], pivot: [0.5, 0.5] });
const turn = { from: { rotation: 0 }, to: { rotation: 360 }, seconds: 90 };

/** What a beast, a person or a thing stands on, before a halo; feet belong at 210, 352. */
export const Stage = layout({
  size: [420, 456],
  children: { halo: halo(420), stand: image('stand', { centerX: 0, bottom: 0, size: [380, 160] }) },
  transitions: { turn: { auto: true, moves: { halo: turn } } },
});

/** Behind a figure that rises from a pop-up: twice as dense, so that the screen below doesn't show through. */
export const Sun = layout({
  size: [420, 420],
  children: { back: halo(420), halo: halo(420) },
  transitions: { turn: { auto: true, moves: { halo: turn } } },
});

const side = { centerY: 0, size: [100, 100] } as const;

/** The name of a pet or a thing, its camp or kind on the left and its grade or step on the right. */
export const NamePlaque = layout({
  kind: 'label',
  size: [380, 100],
  children: {
    plaque: image('plaque', { left: 40, right: 40, centerY: 0, size: [300, 76] }),
    title: text({ ...look.title, fontSize: 42, left: 92, right: 92, top: 12, size: [196, 76] }),
    leftDisc: image('disc-plain', { ...side, left: 0 }),
    leftImg: loader({ left: 12, centerY: 0, size: [76, 76] }),
    leftLb: text({ ...look.sign, left: 10, centerY: 0, size: [80, 56] }),
    rightDisc: image('disc-plain', { ...side, right: 0 }),
    rightImg: loader({ right: 14, centerY: 0, size: [72, 56] }),
    rightLb: text({ ...look.section, right: 8, centerY: 0, size: [84, 32], align: 'center' }),
  },
});

/** A line on a picture: how long something lasts, how strong somebody is. */
export const TextPlate = layout({
  kind: 'label',
  size: [320, 44],
  children: {
    plate: image('plate', { fill: 0 }),
    title: text({
      ...look.cream,
      markup: true,
      bold: true,
      left: 20,
      right: 20,
      top: 0,
      bottom: 0,
      align: 'center',
    }),
  },
});

/** A ribbon that hangs from the upper edge of a card, for two signs. */
export const Flag = layout({
  kind: 'label',
  size: [112, 36],
  children: {
    badge: image('badge', { fill: 0 }),
    title: text({ ...look.label, color: INK, fill: 0, align: 'center', verticalAlign: 'middle' }),
  },
});

/** A slip of jade over the upper edge of a card, for two signs below each other. */
export const Slip = layout({
  kind: 'label',
  size: [48, 76],
  children: {
    ribbon: image('pieces/ribbon', { fill: 0 }),
    title: text({ ...look.sign, fontSize: 24, lineHeight: 25, color: CREAM, at: [11, 8], size: [26, 50] }),
  },
});

/** The mark and the name of an attribute, whose value stands at the end of the line. */
export const AttributeLine = layout({
  kind: 'label',
  size: [304, 52],
  children: {
    icon: loader({ left: 0, centerY: 0, size: [36, 36] }),
    title: text({ ...look.body, left: 46, centerY: 0 }),
    line: drawing({ left: 0, right: 0, bottom: 0, size: [304, 2], shape: 'rectangle', color: '#d9c79b' }),
  },
});
