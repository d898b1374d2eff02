/*
 * Lays out the screens around the link of a chaos pet with a core pet: choosing the partner,
 * seeing the gain, undoing the link and the news of either, besides the stages and talents of
 * chaos pets. The blocks pair and change are shared. pair stands alone on the screen that undoes a
 * link and inside change, which serves both the preview and the news, so a shift in either block
 * moves several screens.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComCostBtn1 } from '@/ui/widgets/buttons/ComCostBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import { attributes, closeHint, stars } from '@/ui/widgets/parts';
import type { HunDunJieComp } from '@/ui/widgets/pets/HunDunJieComp';
import type { YiShouCard } from '@/ui/widgets/pets/YiShouCard';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { superLable } from '@/ui/widgets/terms/superLable';
import { chooser, chosenCount } from '../chooser.layout';
import type { HunDunGrid as Partner } from './HunDunGrid';
import type { HunDunTipsItem as Talent } from './HunDunTipsItem';

/**
 * Leaves equal margins on both kinds of screen: 640 - 2 * 48 and 720 - 2 * 88 are both 544.
 */
const WIDTH = 544;
/**
 * Right alignment keeps the two levels clear of the arrow. Counted from the left of the block, the
 * first ends at 232 + 160 = 392, the arrow fills 400 to 424 and the second ends at 544. The second
 * box already starts at 384, so a text wider than 120 would run into the arrow.
 */
const number = { ...look.section, size: [160, 52], align: 'right', verticalAlign: 'middle' } as const;

/** Two pets side by side. */
const pair = (left: number, top: number) => ({
  hero0: use<YiShouCom>('Common/YiShouCom', { at: [left + 112, top] }),
  bond: image('linked-pets', { at: [left + 252, top + 36] }),
  hero1: use<YiShouCom>('Common/YiShouCom', { at: [left + 320, top] }),
});

/** What a link changes: names, level, stars and attributes. */
const change = (left: number, top: number, arrow = {}) => ({
  ...pair(left, top),
  nameLb: text({ ...look.body, at: [left, top + 124], size: [WIDTH, 40], align: 'center' }),
  level: text({
    ...look.body,
    text: '等级',
    at: [left + 46, top + 168],
    size: [120, 52],
    verticalAlign: 'middle',
  }),
  levelLb0: text({ ...number, at: [left + WIDTH - 312, top + 168] }),
  levelGain: image('gain', { ...arrow, at: [left + WIDTH - 144, top + 182], size: [24, 24] }),
  levelLb1: text({ ...number, at: [left + WIDTH - 160, top + 168] }),
  star: text({
    ...look.body,
    text: '星级',
    at: [left + 46, top + 220],
    size: [120, 52],
    verticalAlign: 'middle',
  }),
  starList0: stars([left + WIDTH - 272, top + 234], 112),
  starGo: image('gain', { ...arrow, at: [left + WIDTH - 144, top + 234], size: [24, 24] }),
  starList1: stars([left + WIDTH - 108, top + 234], 112),
  ...attributes(
    { at: [left, top + 272], width: WIDTH, perLine: 1, arrow },
    { attrLb0: 'life', attrLb1: 'attack', attrLb2: 'armour', attrLb3: 'ward' },
    { attrLb00: 'life', attrLb01: 'attack', attrLb02: 'armour', attrLb03: 'ward' },
  ),
});

/** Chooses the core pet to which a chaos pet is linked. */
export const HunDunSelectView = layout({
  size: [640, 760],
  children: {
    ...chooser<Partner>(760, 'HunDun/HunDunGrid', '选择链接', '还没有核心异兽'),
    numLb: text(chosenCount),
  },
});

/**
 * A pet to choose from in HunDunSelectView. The page 'yes' of its controller brings up the frame
 * and the tick, while the cover and the rings are tied to no page. The pet inside is untouchable,
 * so that a tap goes to the whole cell.
 */
export const HunDunGrid = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    grid: use<YiShouCom>('Common/YiShouCom', { at: [0, 0], untouchable: true }),
    maskImg: image('cell-on', { fill: -6, show: { selected: 'yes' } }),
    tick: image('check-on', { right: 2, top: 2, size: [40, 40], show: { selected: 'yes' } }),
    maskImg1: image('cell-empty', { fill: 0, alpha: 0.6 }),
    ljImg: image('linked-pets', { centerX: 0, centerY: 0 }),
  },
});

/** What a chaos pet gains by a link. */
export const HunDunLianJieYL = layout({
  size: [640, 728],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '混沌链接' }),
    ...change(48, 104),
    lianjieBt: use<MainBtn>('Common/MainBtn', { centerX: 0, bottom: 32, title: '链 接' }),
  },
});

/**
 * Asks before a link is undone. It shows the pair without levels or attributes, and a button with
 * a price.
 */
export const HunDunJieChuView = layout({
  size: [640, 480],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '解除链接' }),
    ...pair(48, 112),
    desLb: text({ ...look.body, at: [48, 244], size: [544, 92], align: 'center', verticalAlign: 'middle' }),
    jcBt: use<ComCostBtn1>('Common/ComCostBtn1', { centerX: 0, bottom: 40, size: [264, 80] }),
  },
});

/**
 * Both screens of success use these parts. The first is called comp on one and bgComp on the
 * other, which is why HunDunLianJieSucc takes them one by one instead of spreading them.
 */
const celebration = {
  comp: use<RewardComp>('Reward/RewardComp', { at: [0, 0] }),
  hint: closeHint,
};

/**
 * Tells of a link made or undone. The pages stand in the order of the type in the samples, 0 for
 * linked and 1 for unlinked. On the second one the arrows turn into 'loss', since the chaos pet
 * falls back in level and stars.
 */
export const HunDunLianJieSucc = layout({
  size: [720, 1080],
  opaque: false,
  controllers: { tabCtrl: ['linked', 'unlinked'] },
  children: {
    paper: image('pop', { left: 32, right: 32, top: 516, bottom: 0 }),
    ...change(88, 564, { when: { tabCtrl: { unlinked: { sprite: 'loss' } } } }),
    bgComp: celebration.comp,
    hint: celebration.hint,
  },
});

/** A chaos pet has reached its next stage. */
export const HunYuanSjSucc = layout({
  size: [720, 1064],
  opaque: false,
  children: {
    paper: image('pop', { left: 32, right: 32, top: 516, bottom: 0 }),
    grid0: use<YiShouCard>('Common/YiShouCard', { at: [108, 568], untouchable: true }),
    go: image('go', { at: [342, 700], size: [36, 48] }),
    grid1: use<YiShouCard>('Common/YiShouCard', { at: [390, 568], untouchable: true }),
    desLb: use<superLable>('Common/superLable', { at: [88, 920], size: [544, 108] }),
    ...celebration,
  },
});

/** What the stages of a chaos pet give. */
export const HunDunTips = layout({
  size: [640, 824],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '混元天赋' }),
    list: list<Talent>('HunDun/HunDunTipsItem', {
      left: 40,
      right: 40,
      top: 104,
      bottom: 40,
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});

/**
 * Covers the same area as contentLb: 84 + 460 ends 16 before the right edge of 560, and 8 + 111
 * leaves 8 below in a row of 127.
 */
const words = { at: [84, 8], size: [460, 111] } as const;

/**
 * One stage and its talent. contentLb and desLb lie on top of each other, so just one of them may
 * be visible: the plain text for short talents, the scrolling one for long ones.
 */
export const HunDunTipsItem = layout({
  size: [560, 127],
  children: {
    row: image('row', { fill: 0 }),
    jieComp: use<HunDunJieComp>('Common/HunDunJieComp', { at: [16, 44], size: [60, 39] }),
    contentLb: text({ ...look.body, markup: true, left: 84, right: 16, top: 8 }),
    desLb: use<superLable>('Common/superLable', words),
  },
});
