/*
 * Describes the offer screens and the row of the pass: which parts they have, where these stand
 * and on which controller pages they show. The views reach the parts by the keys given here, such
 * as list, jfBt or head0, and turn the pages of the controllers. Three screens build on eventPlace
 * and foot, while the one with the three packs stands on scenePaper. Its portraits, stages, marks
 * and halo all derive from one set of left edges.
 */
import { eventPlace } from '@/activities/container/eventPlace.layout';
import { stepCell, stepCells, stepGoal } from '@/activities/container/passStep.layout';
import { rows } from '@/arenas/Ladder/ladderLists';
import { foot, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { goalRow } from '@/shop/LeijiChongZhi/goals.layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { PayBtn } from '@/ui/widgets/buttons/PayBtn';
import type { PayBtn1 } from '@/ui/widgets/buttons/PayBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { PackRow } from '@/ui/widgets/packs/PackRow';
import { goods, tabs } from '@/ui/widgets/parts';
import type { HunDunJieComp } from '@/ui/widgets/pets/HunDunJieComp';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import { call } from '../call.layout';
import { scenePaper, sceneTitle } from '../scene.layout';
import type { HunDunTaskItem as Task } from './HunDunTaskItem';
import type { HunYuanZlItem as Step } from './HunYuanZlItem';

/**
 * The left value is the edge of a box 112 wide with the text centred in it: 420 puts the middle of
 * the paid heading at 476. The boxes end at 660, just above the list at 664.
 */
const head = (text_: string, left: number) =>
  text({ ...look.label, fontSize: 22, text: text_, at: [left, 632], size: [112, 28], align: 'center' });

/**
 * The view asks whether the page is 'day' and takes the other for the whole period, so the page
 * names and the order of the tabs belong together.
 */
export const HunDunTaskView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['day', 'period'] },
  children: {
    ...eventPlace,
    ...foot({
      ...tabs(568, 'tabCtrl', { tab0: '每日任务', tab1: '降世任务' }),
      list: list<Task>('HunDunAct/HunDunTaskItem', { ...rows, at: [32, 656], size: [656, 472] }),
    }),
  },
});

/**
 * The list above asks for its row by the name HunDunAct/HunDunTaskItem. The layout is the shop's
 * goalRow, so a change made there shows here too.
 */
export { goalRow as HunDunTaskItem };

/** The pass, which tasks fill with points. */
export const HunYuanZlView = layout({
  size: [720, 1280],
  controllers: { buyCtrl: ['locked', 'bought'] },
  children: {
    ...eventPlace,
    helpBt: use('Common/HelpBtn', { at: [16, 124] }),
    ...foot({
      pointsLb: text({ ...look.body, text: '混沌积分', at: [40, 576] }),
      jfLb: text({ ...look.itemName, at: [144, 574] }),
      jfBt: use<ComBtn1>('Common/ComBtn1', { at: [260, 560], size: [160, 64], title: '购买积分' }),
      buyBtn: use<PayBtn1>('Common/PayBtn1', {
        at: [440, 560],
        size: [248, 64],
        show: { buyCtrl: 'locked' },
      }),
      boughtLb: text({
        ...look.section,
        text: '已解锁',
        at: [520, 576],
        size: [160, 32],
        align: 'right',
        show: { buyCtrl: 'bought' },
      }),
      stepLb: head('积分', 48),
      freeLb: head('免费', 174),
      paidLb: head('进阶', 420),
      lockImg: image('function-lock', { at: [524, 630], size: [32, 32] }),
      list: list<Step>('HunDunAct/HunYuanZlItem', { ...rows, at: [32, 664], size: [656, 374] }),
      drawBtn: use<ComBtn0>('Common/ComBtn0', { at: [200, 1048], size: [320, 76], title: '一键领取' }),
    }),
  },
});

/**
 * As wide as the list that holds it. Four rows of 94 need 376, a little more than the list's 374,
 * so at most three show in full at once.
 */
export const HunYuanZlItem = layout({
  size: [656, 94],
  controllers: { c1: ['reached', 'ahead'] },
  children: {
    paper: image('row', { fill: 0 }),
    indexLb: stepGoal(112),
    grid: stepCell(160),
    list: stepCells(300),
  },
});

export const HunYuanLiBaoView = layout({
  size: [720, 1280],
  children: {
    ...eventPlace,
    ...foot({ list: list<PackRow>('Common/PackRow', { ...rows, at: [54, 568], size: [612, 556] }) }),
  },
});

/**
 * Left edges, 224 apart. With portraits 112 wide the middles are 128, 352 and 576, and 352 is both
 * the middle of the view, 704 wide, and that of the bar, which runs from 112 to 592.
 */
const PORTRAITS = [72, 296, 520] as const;
const portrait = (place: 0 | 1 | 2) =>
  use<HeadCom>('Common/HeadCom', { at: [PORTRAITS[place], 690], size: [112, 112] });
/**
 * The portrait is 56 wider than the stage, so 28 centres it. From 792 on it overlaps the lowest 10
 * units of the portrait, which ends at 802.
 */
const stage = (place: 0 | 1 | 2) =>
  use<HunDunJieComp>('Common/HunDunJieComp', { at: [PORTRAITS[place] + 28, 792], size: [56, 36] });
const mark = (place: 0 | 1 | 2) => loader({ at: [PORTRAITS[place] + 76, 680], size: [44, 44] });
/**
 * The halo is 156 wide, 44 more than the portrait, so it begins 22 further left and 22 higher; the
 * second stands at 274.
 */
const halo = (place: 0 | 1 | 2) => ({ at: [PORTRAITS[place] - 22, 668] }) as const;
/**
 * Shared by the two texts that take the place of the pay button, which fills 1008 to 1124 and
 * shows only on the page 'open'.
 */
const insteadOfBuying = { ...look.section, centerX: 0, top: 1066 } as const;

/** Three packs that open one after another, before the period's pet. */
export const HunDunZhiGouView = layout({
  size: [704, 1164],
  controllers: { seleCtr: ['first', 'second', 'third'], c1: ['locked', 'open', 'bought'] },
  children: {
    ...scenePaper([656, 596]),
    stage: use('Common/Stage', { at: [123, 140], scale: 1.08, untouchable: true }),
    spineComp: use<SpineCom>('Common/SpineCom', { at: [350, 554], scale: 1.04, untouchable: true }),
    ...call([40, 136]),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 92 }),
    btn_manxing: use<IconBtn1>('Common/IconBtn1', {
      at: [584, 136],
      title: '满星预览',
      icon: 'function-details',
    }),
    btn_yishouyulan: use<IconBtn1>('Common/IconBtn1', {
      at: [584, 252],
      title: '试玩',
      icon: 'function-replay',
    }),
    bar: use<UIBar>('Common/PlainBar', { at: [112, 730], size: [480, 32], max: 2 }),
    selected: image('halo', {
      ...halo(0),
      size: [156, 156],
      when: { seleCtr: { second: halo(1), third: halo(2) } },
    }),
    head0: portrait(0),
    head1: portrait(1),
    head2: portrait(2),
    jieComp0: stage(0),
    jieComp1: stage(1),
    jieComp2: stage(2),
    mark0: mark(0),
    mark1: mark(1),
    mark2: mark(2),
    well: image('row', { at: [104, 844], size: [496, 152] }),
    list: { ...goods([128, 864], 4, 108), align: 'middle', size: [448, 112] },
    leftBt: use<UIButton>('Common/PrevBtn', { at: [12, 876] }),
    rightBt: use<UIButton>('Common/NextBtn', { at: [604, 876] }),
    btn_jiesuo: use<PayBtn>('Common/PayBtn', { at: [168, 1008], size: [368, 116], show: { c1: 'open' } }),
    lockedLb: text({ ...insteadOfBuying, text: '购买上一档后解锁', show: { c1: 'locked' } }),
    boughtLb: text({ ...insteadOfBuying, text: '已购买', show: { c1: 'bought' } }),
    ...sceneTitle('混沌直购'),
  },
});
