/*
 * Lays out the labels for costs and holdings, and the steppers with their buttons and slider. The
 * labels share a base, a plate and mostly an icon, and differ in size and in how the title is
 * placed. The steppers spread the same `steps` and add jump buttons, or a slider, to the right or
 * below. The keys of `children` are the names by which the component classes reach their parts, so
 * a renamed key must be renamed there too.
 */
import { image, input, layout, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UISlider } from '@/layer/widgets/UISlider';
import { CREAM, look } from '@/ui/look';

/**
 * Spread first in each label, so that a `size` written after it replaces this one.
 */
const label = { kind: 'label', size: [208, 44], opaque: true } as const;
const plate = image('plate', { fill: 0 });
/**
 * Ends at x 54, which leaves a small gap before titles that begin at 56 or 60.
 */
const itemIcon = loader({ at: [14, 2], size: [40, 40] });

/** What something costs, beside what the player holds of it. */
export const CostLb = layout({
  ...label,
  children: {
    plate,
    itemIcon,
    title: text({ ...look.cream, markup: true, bold: true, left: 60, right: 16, top: 0, bottom: 0 }),
  },
});

/** What the player holds of a ticket. It leaves its end to a button "+" that lies over it. */
export const TicketLb = layout({
  ...label,
  size: [156, 44],
  children: {
    plate,
    itemIcon,
    title: text({ ...look.cream, markup: true, bold: true, left: 56, right: 34, top: 0, bottom: 0 }),
  },
});

/** The same, as wide as its text. */
export const CostLb1 = layout({
  ...label,
  children: { plate, itemIcon, title: text({ ...look.cream, markup: true, bold: true, at: [60, 5] }) },
});

/** What the player has of a currency; the plus says that a tap leads to more. */
export const MoneyPlate = layout({
  ...label,
  size: [172, 44],
  children: {
    plate,
    itemIcon: loader({ at: [2, 2], size: [40, 40] }),
    title: text({ ...look.onPicture, left: 46, right: 40, top: 0, bottom: 0, verticalAlign: 'middle' }),
    plus: image('plus', { right: -8, top: -6 }),
  },
});

/**
 * Shared by plus and minus, which differ in nothing but the picture.
 */
const step = { kind: 'button', size: [56, 56], pivot: [0.5, 0.5], reach: [64, 72] } as const;

export const PlusBtn = layout({ ...step, children: { face: image('plus', { fill: 0 }) } });
export const MinusBtn = layout({ ...step, children: { face: image('minus', { fill: 0 }) } });

/** Jumps instead of stepping. */
export const JumpBtn = layout({
  kind: 'button',
  size: [96, 56],
  pivot: [0.5, 0.5],
  reach: [96, 72],
  controllers: { look: ['plain', 'greyed', 'disabled'] },
  children: {
    face: image('second', {
      fill: 0,
      when: { look: { greyed: { sprite: 'grey' }, disabled: { sprite: 'off' } } },
    }),
    title: text({ ...look.button, fontSize: 24, color: CREAM, left: 8, right: 8, top: 0, bottom: 4 }),
  },
});

/**
 * The fill is inset by 6 on both sides, 400 - 2 × 6 = 388, and centred in the height: 18 + 20 / 2
 * = 28, half of 56.
 */
export const NumSlider = layout({
  kind: 'slider',
  size: [400, 56],
  children: {
    track: image('bar', { left: 0, right: 0, centerY: 0, size: [400, 32] }),
    bar: image('fill', { at: [6, 18], size: [388, 20] }),
    grip: image('disc', { centerY: 0, size: [40, 40] }),
  },
});

/**
 * Used for the well and for the input, so that the two always coincide.
 */
const field = { at: [64, 0], size: [136, 56] } as const;
/**
 * A jump button is 96 wide. With gaps of 8 the first stands at 272 and a second at 272 + 96 + 8 =
 * 376.
 */
const jump = (title: string, x: number) => use<UIButton>('Common/JumpBtn', { title, at: [x, 0] });

/**
 * The row runs with gaps of 8: minus from 0 to 56, the field from 64 to 200, plus from 208 to 264.
 * The well is listed before the input that it backs.
 */
const steps = {
  btnSub: use<UIButton>('Common/MinusBtn', { at: [0, 0] }),
  well: image('well', field),
  input: input({ ...look.section, ...field, fontSize: 26, align: 'center', digits: true }),
  btnAdd: use<UIButton>('Common/PlusBtn', { at: [208, 0] }),
};

/**
 * The width is where the last button ends: 272 + 96 = 368. A second jump button makes it 376 + 96
 * = 472.
 */
export const NumComp1 = layout({ size: [368, 56], children: { ...steps, btnMax: jump('最大', 272) } });

/** With a slider. */
export const NumComp = layout({
  size: [368, 112],
  children: {
    ...steps,
    btnMax: jump('最大', 272),
    slider: use<UISlider>('Common/NumSlider', { left: 0, right: 0, bottom: 0, size: [368, 56] }),
  },
});

/** With steps of ten. */
export const NumComp3 = layout({
  size: [472, 56],
  children: { ...steps, btnMin: jump('-10', 272), btnMax: jump('+10', 376) },
});
