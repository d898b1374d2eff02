/*
 * Lays out the popups around the main screen: a skill and its next level, the reset of a group,
 * the totals star by star and the totals of a group, with the rows of the two lists. Only the
 * skill popup changes its shape: c2 takes away the next level and its cost at the top and moves
 * what remains to the middle, while c1 colours the line on star power. The views pick these pages
 * by name, so the names here have to match theirs.
 */
import { image, layout, list, type Pair, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { INK, look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { attributes, bonuses } from '@/ui/widgets/parts';
import type { LunarMasionAttrItem as Attributes } from './LunarMasionAttrItem';
import type { LunarMasionJiaChenItem as Bonus } from './LunarMasionJiaChenItem';
import type { LunarMasionSkillItem as Skill } from './LunarMasionSkillItem';

/**
 * Spread into whatever belongs to the next level or its cost, so that all of it vanishes together
 * once c2 is 'highest'. A new part of that kind needs it too, or it would stay behind at the top
 * level.
 */
const growing = { show: { c2: 'growing' } } as const;
/** At the highest level no other stands beside it. */
const alone = (at: Pair) => ({ when: { c2: { highest: { at } } } }) as const;
/**
 * Sized for the wells of 272 by 112: set 16 in from the left and top, it leaves 16 at the right
 * and 12 below.
 */
const effect = { ...look.small, size: [240, 84] } as const;

/** A level of a skill, and the next one. */
export const LunarMasionSkillView = layout({
  size: [640, 856],
  controllers: { c1: ['enough', 'short'], c2: ['growing', 'highest'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0 }),
    leftSkillItem: use<Skill>('LunarMasion/LunarMasionSkillItem', { at: [124, 104], ...alone([268, 104]) }),
    go: image('go', { centerX: 0, top: 136, size: [32, 42], ...growing }),
    rightSkillItem: use<Skill>('LunarMasion/LunarMasionSkillItem', { at: [412, 104], ...growing }),
    leftWell: image('well', { at: [40, 224], size: [272, 112], ...alone([184, 224]) }),
    rightWell: image('well', { at: [328, 224], size: [272, 112], ...growing }),
    activelb: text({ ...effect, text: '尚未激活', at: [56, 240] }),
    leftdesLb: text({ ...effect, markup: true, at: [56, 240], ...alone([200, 240]) }),
    rightdesLb: text({ ...effect, markup: true, at: [344, 240], ...growing }),
    ...attributes(
      { at: [56, 348], width: 528, perLine: 1, growing: ['c2', 'growing'] },
      { attr1: 'life', attr2: 'attack', attr3: 'armour', attr4: 'ward' },
      { attr1_1: 'life', attr2_2: 'attack', attr3_3: 'armour', attr4_4: 'ward' },
    ),
    bottonDesLb: text({
      ...look.section,
      at: [40, 576],
      size: [560, 32],
      align: 'center',
      when: { c1: { short: { color: ColorUtil.CRIMSON } }, c2: { highest: { at: [40, 676], color: INK } } },
    }),
    list: list<GridCom>('Common/GridCom', {
      at: [64, 624],
      size: [112, 112],
      rows: 'across',
      gap: 8,
      selection: 'none',
      opaque: false,
      ...growing,
    }),
    costPlate: image('plate', { at: [40, 752], size: [160, 44], ...growing }),
    costLb: text({
      ...look.cream,
      markup: true,
      bold: true,
      at: [48, 757],
      size: [144, 34],
      align: 'center',
      ...growing,
    }),
    costBtn: use<MainBtn>('Common/MainBtn', { at: [248, 672], size: [336, 92], title: '升级', ...growing }),
  },
});

/**
 * Left edges of three columns, each 160 wide with 24 between them: 56 + 160 + 24 = 240. The last
 * ends at 584, which leaves the same 56 at the right of the 640.
 */
const columns = [56, 240, 424] as const;
/**
 * A ring is 104 wide, so 28 on either side centres it in its 160. It is untouchable, as it only
 * shows what the button below it resets.
 */
const thing = (column: 0 | 1 | 2) =>
  use<Skill>('LunarMasion/LunarMasionSkillItem', { at: [columns[column] + 28, 120], untouchable: true });
/**
 * The first caption is the same for every group and is fixed here. The other two start empty,
 * because the skills differ from group to group.
 */
const caption = (column: 0 | 1 | 2, title = '') =>
  text({ ...look.section, text: title, at: [columns[column], 240], size: [160, 32], align: 'center' });
/**
 * As wide as its column. The test uses the first button to take back the mansions and the second
 * for the first skill.
 */
const reset = (column: 0 | 1 | 2) =>
  use<ComBtn1>('Common/ComBtn1', { at: [columns[column], 284], size: [160, 76], title: '重置' });

/**
 * The numbers tie ring, caption and button of a column together: skillItem2, nameLb2 and btn2 all
 * stand in the second one.
 */
export const LunarMasionCzView = layout({
  size: [640, 456],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '重置' }),
    skillItem1: thing(0),
    skillItem2: thing(1),
    skillItem3: thing(2),
    nameLb1: caption(0, '全部星宿'),
    nameLb2: caption(1),
    nameLb3: caption(2),
    btn1: reset(0),
    btn2: reset(1),
    btn3: reset(2),
    noteLb: text({
      ...look.small,
      text: '重置后返还全部消耗',
      at: [40, 384],
      size: [560, 28],
      align: 'center',
    }),
  },
});

/** What each star of a mansion adds up to. */
export const LunarMasionJiaChenView = layout({
  size: [640, 696],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '星级加成' }),
    list: list<Bonus>('LunarMasion/LunarMasionJiaChenItem', {
      at: [40, 104],
      size: [560, 556],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});

/**
 * The star is lit unless c2 says 'ahead': with 3 stars reached, rows 1 to 3 are lit and row 4 is
 * dim. Five rows take 5 × 140 + 4 × 8 = 732, more than the 556 given to the list, so it is the
 * fitting in the view that sets the final height.
 */
export const LunarMasionJiaChenItem = layout({
  size: [560, 140],
  controllers: { c1: ['twoLines', 'oneLine'], c2: ['reached', 'ahead'] },
  children: {
    paper: image('row', { fill: 0 }),
    ...bonuses,
    star: image('star', {
      right: 16,
      top: 12,
      size: [32, 32],
      when: { c2: { ahead: { sprite: 'star-off' } } },
    }),
  },
});

/** What a group adds up to. */
export const LunarMasionAttrView = layout({
  size: [640, 800],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '星宿属性' }),
    ...attributes(
      { at: [48, 104], width: 544 },
      { attr1: 'life', attr2: 'attack', attr3: 'armour', attr4: 'ward' },
    ),
    list: list<Attributes>('LunarMasion/LunarMasionAttrItem', {
      at: [48, 232],
      size: [544, 528],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});

const name = (x: number) => text({ ...look.body, at: [x, 12], size: [136, 34] });
/**
 * Aligned to the right, so numbers of any length end on one edge: 148 + 100 = 248 in the first
 * half and 520 in the second.
 */
const value = (x: number) => text({ ...look.section, at: [x, 13], size: [100, 32], align: 'right' });

/**
 * Holds two attributes side by side, the second pair 272 further right than the first, which is
 * half the width of 544. Labels and values are numbered alike: nameLb2 belongs to attrLb2.
 */
export const LunarMasionAttrItem = layout({
  size: [544, 58],
  children: {
    well: image('well', { fill: 0, alpha: 0.35 }),
    nameLb1: name(20),
    attrLb1: value(148),
    nameLb2: name(292),
    attrLb2: value(420),
  },
});
