/*
 * Describes two dialogs about resonance and the rows of their lists. The first sets the bonuses of
 * now beside those of the next step, with tabs that turn c1 between levels and talents, and a bar
 * below. The second lists the stars of an element; each of its rows holds a list of its own, whose
 * lines carry two attributes and a tick. A list names its row by a string and is as wide as that
 * row, so the two widths must change together. The c1 of the dialog and the c1 of a line are
 * separate controllers with different pages.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import { tabs } from '@/ui/widgets/parts';
import type { GongMingTxt as Bonus } from './GongMingTxt';
import type { YaoLingGongMingAttrItem as Star } from './YaoLingGongMingAttrItem';
import type { YaoLingGongMingAttrLab as Line } from './YaoLingGongMingAttrLab';

/** What all levels or all talents together give, now and at the next step. */
export const YaoLingGongMingView = layout({
  size: [720, 792],
  controllers: { c1: ['level', 'talent'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 0, bottom: 0 }),
    ...tabs(108, 'c1', { levelTab: '等级共鸣', talentTab: '天赋共鸣' }),
    lab_desc2: text({ ...look.small, at: [40, 204], size: [640, 28], align: 'center' }),
    bg: image('well', { at: [40, 244], size: [640, 344] }),
    levelLb0: text({ ...look.section, at: [56, 260], size: [280, 32], align: 'center' }),
    levelGo: image('go', { at: [347, 258], size: [26, 36] }),
    levelLb1: text({ ...look.section, at: [384, 260], size: [280, 32], align: 'center' }),
    list: list<Bonus>('YaoLing/GongMingTxt', {
      at: [56, 308],
      size: [608, 264],
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
    lab_desc: text({
      ...look.label,
      at: [40, 612],
      size: [640, 56],
      align: 'center',
      verticalAlign: 'middle',
    }),
    bar: use<UIBar>('Common/BarCom0', { at: [120, 688], size: [480, 36] }),
  },
});

/**
 * With name and value this makes one half of a row. The second half repeats the first 308 further
 * right: 12, 56 and 184 become 320, 364 and 492. The three have different heights, but their tops
 * are set so that each has its middle at 28, half of the row's 56.
 */
const icon = (x: number) => loader({ at: [x, 10], size: [36, 36] });
const name = (x: number) => text({ ...look.body, at: [x, 11], size: [116, 34] });
/**
 * Aligned to the right so that the digits of all rows end on one line, at 284 in the first half
 * and 592 in the second.
 */
const value = (x: number) => text({ ...look.section, at: [x, 12], size: [100, 32], align: 'right' });

/** An attribute now, and after the next step. */
export const GongMingTxt = layout({
  size: [608, 56],
  children: {
    bg: image('row', { fill: 0 }),
    attrIcon0: icon(12),
    nameLb0: name(56),
    numLb0: value(184),
    attrIcon1: icon(320),
    nameLb1: name(364),
    numLb1: value(492),
  },
});

/** What the spirits of an element give when all of them reach a star. */
export const YaoLingGongMingAttrTips = layout({
  size: [640, 800],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0 }),
    list: list<Star>('YaoLing/YaoLingGongMingAttrItem', {
      at: [32, 104],
      size: [576, 656],
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * The inner list is 544 by 32, exactly one YaoLingGongMingAttrLab; a second line would need 32 + 4
 * + 32 = 68.
 */
export const YaoLingGongMingAttrItem = layout({
  size: [576, 100],
  children: {
    paper: image('row', { fill: 0 }),
    lab_title: text({ ...look.section, at: [24, 12] }),
    list: list<Line>('YaoLing/YaoLingGongMingAttrLab', {
      at: [16, 52],
      size: [544, 32],
      rows: 'down',
      gap: 4,
      selection: 'none',
    }),
  },
});

/**
 * Fades the texts of a line that is still ahead. It names c1 and its page 'ahead', so it can be
 * spread only into parts of a layout that declares both.
 */
const FAINT = { when: { c1: { ahead: { alpha: 0.6 } } } } as const;

/**
 * Two pairs of name and value, the second 248 to the right of the first. The tick needs no fading,
 * since it is shown on the page 'reached' alone.
 */
export const YaoLingGongMingAttrLab = layout({
  size: [544, 32],
  controllers: { c1: ['reached', 'ahead'] },
  children: {
    lab_attr1: text({ ...look.body, ...FAINT, at: [8, 0], size: [120, 32] }),
    lab_value1: text({ ...look.section, ...FAINT, at: [136, 0], size: [96, 32] }),
    lab_attr2: text({ ...look.body, ...FAINT, at: [256, 0], size: [120, 32] }),
    lab_value2: text({ ...look.section, ...FAINT, at: [384, 0], size: [96, 32] }),
    bg: image('battle/tick', { at: [504, -2], size: [36, 36], show: { c1: 'reached' } }),
  },
});
