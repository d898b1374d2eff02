/*
 * Describes the recruiting page, its floating bubble, the view for choosing a grand prize with its
 * cell, and the pop-up that praises the pet. The view classes reach the children by the names
 * given here, such as btn1, itemIcon0 or spineComp, so a rename has to be made on both sides.
 * Later children lie over earlier ones, which is why backgrounds come first and sceneTitle last.
 * The call, best and scene parts are spread in from layouts of their own, and showCall and
 * showBest fill the first two.
 */
import { foot, image, layout, list, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import { best } from '../best.layout';
import { call } from '../call.layout';
import { scenePaper, sceneTitle } from '../scene.layout';
import type { HunDunActGrid as Prize } from './HunDunActGrid';

/**
 * Names only the grid, because that is the one child the recruiting view fills; the bubble picture
 * and the floating need no code there.
 */
type Floating = UIComponent & { readonly grid: GridCom };

/**
 * The five places form an arch about the middle of the page. A bubble is 120 wide, so the third,
 * at 300, has its centre at 360, half of 720; the first and last, at 24 and 576, have theirs at 84
 * and 636, equally far from it.
 */
const pao = (at: Pair) => use<Floating>('HunDunAct/Floating', { at, hidden: true });
/**
 * Gives the words before and after the number one height. The first ends at 406 + 108 = 514, where
 * numLb begins, and numLb ends at 514 + 72 = 586, where the last begins, so the three read as one
 * sentence.
 */
const counts = { ...look.body, top: 888 } as const;
/**
 * Two buttons of this width fill the row: 36 to 352 and 368 to 684, with 16 between them and 36
 * left at either side.
 */
const draw = { size: [316, 96] } as const;
/**
 * The icons lie on the draw buttons, so they must let touches through, or a press on the icon
 * would not draw. For the same reason they come after the buttons: at 88 and 408 they fall inside
 * them and would otherwise be covered.
 */
const price = { size: [48, 48], untouchable: true } as const;

/** The wish of the period stands among what else can be drawn. */
export const HunDunZMView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { at: [110, 300], scale: 1.19 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [354, 706], scale: 1.1, untouchable: true }),
      ...call([24, 590]),
      pao0: pao([24, 456]),
      pao1: pao([116, 308]),
      pao2: pao([300, 252]),
      pao3: pao([484, 308]),
      pao4: pao([576, 456]),
      ...best([576, 636]),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 200 }),
    helpBt: use('Common/HelpBtn', { at: [16, 124] }),
    swBt: use<IconBtn1>('Common/IconBtn1', { at: [12, 240], title: '试玩', icon: 'function-replay' }),
    rankBt: use<IconBtn1>('Common/IconBtn1', { at: [620, 240], title: '排行', icon: 'function-ranking' }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 840], size: [704, 304] }),
      headBg: image('cell7', { at: [36, 868], size: [108, 108] }),
      head1: loader({ at: [42, 874], size: [96, 96] }),
      nameLb: text({ ...look.sign, align: 'left', at: [160, 864], size: [200, 56] }),
      changeBt: use<ComBtn1>('Common/ComBtn1', { at: [156, 920], size: [128, 60], title: '更换' }),
      beforeLb: text({ ...counts, text: '再招募', left: 406, size: [108, 34], align: 'right' }),
      numLb: text({
        ...look.itemName,
        fontSize: 42,
        lineHeight: 48,
        at: [514, 878],
        size: [72, 48],
        align: 'center',
      }),
      afterLb: text({ ...counts, text: '次', left: 586 }),
      sureLb: text({ ...look.body, text: '必得所选异兽', at: [368, 936], size: [316, 34], align: 'center' }),
      btn1: use<ComBtn1>('Common/ComBtn1', { ...draw, at: [36, 1012], title: '招募1次' }),
      btn10: use<ComBtn0>('Common/ComBtn0', { ...draw, at: [368, 1012], title: '招募10次' }),
      itemIcon0: loader({ ...price, at: [88, 1034] }),
      itemIcon1: loader({ ...price, at: [408, 1034] }),
    }),
  },
});

/** A prize in a bubble. */
export const Floating = layout({
  size: [120, 120],
  children: {
    bubble: image('pieces/bubble', { fill: 0 }),
    grid: use<GridCom>('Common/GridCom', { at: [22, 22], scale: 76 / 112, pivot: [0, 0] }),
  },
  transitions: {
    float: {
      auto: true,
      moves: {
        grid: [
          { to: { y: -4 }, seconds: 1.6, ease: 'sineOut' },
          { from: { y: -4 }, seconds: 1.6, ease: 'sineIn' },
        ],
      },
    },
  },
});

/** Which grand prize the draws lead to. */
export const HunDunChangeRewardView = layout({
  size: [704, 908],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '选择异兽' }),
    bg: loader({ at: [24, 92], size: [656, 520] }),
    stage: use('Common/Stage', { at: [142, 126], untouchable: true }),
    spineComp: use<SpineCom>('Common/SpineCom', { at: [348, 484], scale: 0.92, untouchable: true }),
    nameLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 552 }),
    list: list<Prize>('HunDunAct/HunDunActGrid', {
      at: [52, 644],
      size: [600, 124],
      rows: 'across',
      gap: 24,
      padding: [6, 6],
      align: 'middle',
      virtual: true,
    }),
    escBt: use<ComBtn1>('Common/ComBtn1', { at: [52, 788], size: [280, 80], title: '取消' }),
    okBt: use<ComBtn0>('Common/ComBtn0', { at: [372, 788], size: [280, 80], title: '确定' }),
  },
});

/**
 * The chosen frame shows only on the page `yes` and reaches 6 beyond each edge. The list leaves
 * room for it: its height of 124 is the cell's 112 and a padding of 6 above and below. The pet
 * inside is untouchable, so that the touch goes to the button and the list can report the click.
 */
export const HunDunActGrid = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    chosenImg: image('cell-on', { fill: -6, show: { selected: 'yes' } }),
    grid: use<YiShouCom>('Common/YiShouCom', { at: [0, 0], untouchable: true }),
  },
});

/**
 * Gives no position, because the view hands these four to Orbits together with the centres they
 * circle about.
 */
const prize = { hidden: true } as const;
/**
 * Markup must stay on, since the view wraps the pet's name in bold tags. The text has two lines of
 * 40, which just fill the 80 of desLb.
 */
const praise = { ...look.body, fontSize: 26, lineHeight: 40, markup: true, align: 'center' } as const;

/** Praises the period's pet, with four things that circle about it. */
export const HunDunActTips = layout({
  size: [704, 1104],
  children: {
    ...scenePaper([656, 764]),
    stage: use('Common/Stage', { at: [113, 200], scale: 1.14, untouchable: true }),
    spineComp: use<SpineCom>('Common/SpineCom', { at: [358, 650], scale: 1.12, untouchable: true }),
    ...call([44, 152]),
    praiseImg: loader({ at: [124, 228], size: [42, 185] }),
    item1: use<GridCom>('Common/GridCom', prize),
    item2: use<GridCom>('Common/GridCom', prize),
    item3: use<GridCom>('Common/GridCom', prize),
    item4: use<GridCom>('Common/GridCom', prize),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 92 }),
    callBg: image('track', { at: [24, 756], size: [656, 64] }),
    callImg: loader({ at: [242, 761], size: [220, 50] }),
    desLb: text({ ...praise, at: [40, 844], size: [624, 80] }),
    czLb: text({ ...look.body, at: [48, 952], size: [280, 34] }),
    checkBox: use<UIButton>('Common/CheckBox', { at: [44, 992], size: [260, 56], title: '今日不再提示' }),
    goBt: use<MainBtn>('Common/MainBtn', { at: [344, 964], size: [320, 88], title: '前往招募' }),
    ...sceneTitle('混沌降世'),
  },
});
