/*
 * Describes what the player sees after a spirit gains a star, and the dialog with the sum of all
 * spirits. The result sets two heads side by side with an arrow between them, then the change in
 * power, then a list with a row for each changed attribute. The dialog has four main attributes on
 * top and a list below for the others, two to a row. Pictures and figures are blank here and are
 * set from outside.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import { attributes, closeHint, powerGain, stars } from '@/ui/widgets/parts';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { YaoLingAttrItem as Totals } from './YaoLingAttrItem';
import type { YaoLingHead as Head } from './YaoLingHead';
import type { YaoLingResultItem as Change } from './YaoLingResultItem';

/**
 * The two labels are taken out of the shared part because this layout has them under other names,
 * lastLb and curLb. If they stayed in power, the spread below would add each of them a second time
 * under its old name.
 */
const { leftLb, rightlb, ...power } = powerGain(744);

/** A spirit has a new star. */
export const YaoLingResult = layout({
  size: [720, 1072],
  opaque: false,
  children: {
    paper: image('pop', { left: 32, right: 32, top: 516, bottom: 8 }),
    grid1: use<Head>('YaoLing/YaoLingHead', { at: [176, 572] }),
    go: image('go', { at: [342, 612], size: [36, 48] }),
    grid2: use<Head>('YaoLing/YaoLingHead', { at: [424, 572] }),
    ...power,
    lastLb: leftLb,
    curLb: rightlb,
    list: list<Change>('YaoLing/YaoLingResultItem', {
      at: [112, 824],
      size: [496, 192],
      rows: 'down',
      virtual: true,
      selection: 'none',
      opaque: false,
    }),
    comp: use<RewardComp>('Reward/RewardComp'),
    hint: closeHint,
  },
});

/**
 * The old value is aligned to the right and ends at 272, and the new one starts at 352, so both
 * keep 28 from the arrow, which covers 300 to 324, however many digits they have. Four rows of 48
 * fill the list's height of 192.
 */
export const YaoLingResultItem = layout({
  size: [496, 48],
  children: {
    attrIcon: loader({ at: [0, 6], size: [36, 36] }),
    nameLb: text({ ...look.body, at: [48, 7], size: [100, 34] }),
    numLb0: text({ ...look.section, at: [152, 8], size: [120, 32], align: 'right' }),
    go: image('go', { at: [300, 8], size: [24, 32] }),
    numLb1: text({ ...look.section, color: ColorUtil.GREEN, at: [352, 8], size: [120, 32] }),
    spineComp: use<SpineEffComp>('Common/SpineEffComp', { at: [248, 24], untouchable: true }),
  },
});

/** A spirit at one of its stars. */
export const YaoLingHead = layout({
  size: [120, 156],
  children: {
    gridBg: image('cell4', { at: [0, 0], size: [120, 120] }),
    iconImg: loader({ at: [14, 14], size: [92, 92] }),
    starList: stars([-10, 126], 140, 26),
  },
});

/** What all spirits add up to. */
export const YaoLingAttrTips = layout({
  size: [720, 796],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 0, bottom: 0, title: '妖灵属性' }),
    ...attributes(
      { at: [56, 108], width: 608 },
      { attrLb0: 'life', attrLb1: 'attack', attrLb2: 'armour', attrLb3: 'ward' },
    ),
    list: list<Totals>('YaoLing/YaoLingAttrItem', {
      at: [40, 236],
      size: [640, 520],
      rows: 'down',
      selection: 'none',
    }),
  },
});

/**
 * With value this makes one half of a row: the name covers 24 to 184 and the value 188 to 288, and
 * the second pair stands 328 further right.
 */
const name = (x: number) => text({ ...look.body, at: [x, 9], size: [160, 34] });
const value = (x: number) => text({ ...look.section, at: [x, 10], size: [100, 32], align: 'right' });

/**
 * As wide as the list that holds it. With no gap between rows, ten of them fit into its height of
 * 520.
 */
export const YaoLingAttrItem = layout({
  size: [640, 52],
  children: {
    bg: image('well', { fill: 0, alpha: 0.35 }),
    typeLb0: name(24),
    attrLb0: value(188),
    typeLb1: name(352),
    attrLb1: value(516),
  },
});
