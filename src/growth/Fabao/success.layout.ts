/*
 * Lays out the three screens that announce a success with an artefact: one gained or awakened, a
 * new star, a new stage. They share the paper, the cells and the celebration parts, and differ in
 * what stands between these. A part spread later replaces an earlier one with the same key, which
 * is why the star screen gives its hint after the celebration: placed before it, the plain
 * closeHint would win over the bottom of -48.
 */
import { image, layout, list, type Pair, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { AttrChangeCom as Change } from '@/ui/widgets/growth/AttrChangeCom';
import type { GridFabao } from '@/ui/widgets/items/GridFabao';
import { closeHint, powerGain } from '@/ui/widgets/parts';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { superLable as TermLabel } from '@/ui/widgets/terms/superLable';

/**
 * Held by its edges and not by a size, so it grows with the screen: a height of 916 leaves 916 -
 * 516 - 8 = 392, one of 1128 leaves 604.
 */
const paper = image('pop', { left: 32, right: 32, top: 516, bottom: 8 });
const cell = (x: number) => use<GridFabao>('Common/GridFabao', { at: [x, 580] });
const celebration = {
  comp: use<RewardComp>('Reward/RewardComp'),
  spineComp: use<SpineEffComp>('Common/SpineEffComp', { at: [360, 636], untouchable: true }),
  hint: closeHint,
};

/** What a star brings, in words. */
const bonus = (top: number) => ({
  well: image('well', { at: [88, top], size: [544, 96] }),
  contentLb: use<TermLabel>('Common/superLable', { at: [112, top + 14], size: [496, 68] }),
});

/** An artefact is the player's, or awakened. */
export const FabaoSuccActiveView = layout({
  size: [720, 916],
  opaque: false,
  children: { paper, grid: cell(304), ...powerGain(708), ...bonus(784), ...celebration },
});

/** A new star. */
export const FabaoSuccStarView = layout({
  size: [720, 1128],
  opaque: false,
  children: {
    paper,
    leftGrid: cell(184),
    go: image('go', { at: [342, 612], size: [36, 48] }),
    rightGrid: cell(424),
    ...powerGain(708),
    list: list<Change>('Fabao/AttrChangeCom', {
      at: [120, 780],
      size: [480, 200],
      rows: 'down',
      gap: 6,
      selection: 'none',
      opaque: false,
    }),
    ...bonus(992),
    ...celebration,
    hint: { ...closeHint, bottom: -48 },
  },
});

/**
 * At 96 with a width of 200 its middle is 196, the same as that of the plate at 84 with a width of
 * 224.
 */
const stage = (at: Pair) => text({ ...look.sign, at, size: [200, 56] });
/**
 * Needs the same x as its plate, since both are 224 wide and the text is centred within that
 * width.
 */
const gain = (x: number) =>
  text({
    ...look.cream,
    markup: true,
    color: '#59ff97',
    bold: true,
    at: [x, 776],
    size: [224, 42],
    align: 'center',
    verticalAlign: 'middle',
  });
const plate = (x: number) => image('plate', { at: [x, 776], size: [224, 44] });

/** A new stage of tempering. */
export const FabaoSuccJieView = layout({
  size: [720, 900],
  opaque: false,
  children: {
    paper,
    grid: cell(304),
    leftJie: stage([96, 708]),
    go: image('go', { at: [342, 714], size: [36, 48] }),
    rightJie: stage([424, 708]),
    plateLeft: plate(84),
    leftAddLb: gain(84),
    plateRight: plate(412),
    RightAddLb: gain(412),
    ...celebration,
  },
});
