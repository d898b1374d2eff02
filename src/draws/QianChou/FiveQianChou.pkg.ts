/*
 * Lays out the screens of the event with the thousand draws, from the main view to the dialogs,
 * the tasks and the past days. One component shows a result wherever one appears: in the day's
 * four places, in the dialogs for replacing and claiming, and in the history. Controllers decide
 * what is visible: a child with `show` appears on the named pages, and the component classes turn
 * those pages. These classes also reach the children by name, so both sides have to agree on names
 * and pages. They are imported as types only, so this module doesn't load them.
 */
import { foot, image, input, layout, list, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import { closeHint, line } from '@/ui/widgets/parts';
import type { YiShouCard } from '@/ui/widgets/pets/YiShouCard';
import { CARD, tenCards } from '../FuHua/tenCards';
import type { ComFiveQianChouItem1 as Result } from './ComFiveQianChouItem1';
import type { ComFiveQianChouItem2 as PastDay } from './ComFiveQianChouItem2';
import type { ComFiveQianChouItem3 as Task } from './ComFiveQianChouItem3';
import { PHRASE } from './phrase';
import { scene } from './scene';

/**
 * Width and height of a result. Four of them with gaps of 2 take 662 of the 664 that `fourResults`
 * allows.
 */
const RESULT = [164, 312] as const;

/** Turns slowly behind the beast. */
const CARDS = 20;
/**
 * Half the side of the ring's square, and the distance from its centre to its edge.
 */
const RADIUS = 286;
/**
 * Each card is laid at the top of the ring, 10 below the edge, and turned about the ring's centre.
 * The pivot is given in card heights: 276 / 125 is about 2.2, and 10 + 276 is the centre at 286.
 * Twenty cards stand 18 degrees apart, so card 5 lies at 90.
 */
const cards = Object.fromEntries(
  Array.from({ length: CARDS }, (_, index) => [
    `card${index}`,
    image('pieces/card-back', {
      at: [RADIUS - 43, 10],
      size: [86, 125],
      pivot: [0.5, (RADIUS - 10) / 125],
      rotation: (index * 360) / CARDS,
    }),
  ]),
);

/**
 * The size follows from the radius, 572 each way; the pivots of the cards rely on it.
 */
export const CardRing = layout({ size: [2 * RADIUS, 2 * RADIUS], opaque: false, children: cards });

/**
 * The halo stands still and only the ring turns, once in 120 seconds or 3 degrees a second. Its
 * pivot has to be the middle, or the ring would swing about a corner.
 */
export const CardWheel = layout({
  size: [2 * RADIUS, 2 * RADIUS],
  opaque: false,
  children: {
    halo: image('halo', { fill: 0 }),
    ring: use('FiveQianChou/CardRing', { at: [0, 0], pivot: [0.5, 0.5] }),
  },
  transitions: {
    turn: { auto: true, moves: { ring: { from: { rotation: 0 }, to: { rotation: 360 }, seconds: 120 } } },
  },
});

/**
 * The field for the phrase and the well behind it show only on the page `locked`, so they vanish
 * together once the event is open.
 */
export const FiveQianChouMainView = layout({
  size: [720, 1280],
  controllers: { c1: ['locked', 'open'] },
  children: {
    ...scene('千抽盛典', '开服豪礼 千抽相赠', '日日千抽 四中择一'),
    ...foot({
      btn_lsxz: use<IconBtn1>('Common/IconBtn1', {
        at: [620, 564],
        title: '历史选择',
        icon: 'function-past',
      }),
      phraseWell: image('well', { at: [176, 1054], size: [368, 56], show: { c1: 'locked' } }),
      txt_input: input({
        ...look.body,
        at: [196, 1064],
        size: [328, 40],
        align: 'center',
        hint: '请输入口令',
        hintColor: '#a08f6a',
        show: { c1: 'locked' },
      }),
    }),
  },
});

/** A result, by its best pet. */
export const ComFiveQianChouItem1 = layout({
  size: RESULT,
  controllers: { c1: ['free', 'saved', 'claimed'], c2: ['open', 'over', 'free'] },
  children: {
    back: image('pieces/card-back', { at: [-6, -6], alpha: 0.28, show: { c1: 'free' } }),
    com_card: use<YiShouCard>('Common/YiShouCard', {
      at: [0, 0],
      size: CARD,
      show: { c1: ['saved', 'claimed'] },
    }),
    lookBt: use('Common/LensBtn', { at: [112, 120], show: { c1: ['saved', 'claimed'] } }),
    btn_lingqu: use<ComBtn1>('Common/ComBtn1', {
      at: [14, 254],
      size: [136, 56],
      title: '领取',
      show: { c2: 'open' },
    }),
    claimedLb: use('Common/TextPlate', {
      at: [14, 262],
      size: [136, 40],
      title: '已领取',
      show: { c1: 'claimed' },
    }),
  },
});

/**
 * Places are 172 apart and 164 wide. Place 3 starts at 528 and ends at 692, which leaves 12 on the
 * right as on the left.
 */
const result = (place: number) =>
  use<Result>('FiveQianChou/ComFiveQianChouItem1', {
    at: [12 + 172 * place, 24],
    show: { c1: 'results' },
  });

/**
 * The two pages share the same space: the four results, or instructions in their stead while the
 * event is locked. The phrase comes from `PHRASE`, so the text always names the one defined there.
 */
export const ComFiveQianChouItem4 = layout({
  size: [704, 356],
  controllers: { c1: ['results', 'locked'] },
  children: {
    BlackBg: image('track', { fill: 0 }),
    com_card1: result(0),
    com_card2: result(1),
    com_card3: result(2),
    com_card4: result(3),
    instructionLb: text({
      ...look.cream,
      markup: true,
      lineHeight: 44,
      text: [
        `输入口令[color=#ffd76a]“${PHRASE}”[/color]`,
        '立领[color=#ffd76a]1000次[/color]抽卡，一次十只异兽',
        '四次结果自动保留，满意为止，择一带走',
      ].join('\n'),
      fill: 24,
      align: 'center',
      verticalAlign: 'middle',
      show: { c1: 'locked' },
    }),
  },
});

/** Side by side on paper. */
const fourResults = {
  size: [664, 312],
  scale: 0.94,
  rows: 'across',
  gap: 2,
  selection: 'none',
} as const;

/**
 * At x 32, a width of 640 leaves equal margins in a dialog of 704.
 */
const centred = { align: 'center', size: [640, 34] } as const;

/** The new result above, those that it can replace below. */
export const FiveQianChouTiHuanView = layout({
  size: [704, 952],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '抽卡结果' }),
    com_topcard: use<Result>('FiveQianChou/ComFiveQianChouItem1', { at: [270, 108] }),
    hint: text({ ...look.body, ...centred, text: '可替换一个已保留的结果，或放弃它继续抽卡', at: [32, 372] }),
    well: image('track', { at: [28, 424], size: [648, 336] }),
    list_card: list<Result>('FiveQianChou/ComFiveQianChouItem1', {
      ...fourResults,
      at: [40, 444],
    }),
    btn_jixuChouka: use<ComBtn0>('Common/ComBtn0', {
      centerX: 0,
      bottom: 56,
      size: [280, 80],
      title: '继续抽卡',
    }),
  },
});

/**
 * Asks before a result is claimed, because the claim ends the choice. The card at x 238 is
 * centred, as (640 - 164) / 2 is 238, and the two buttons keep 48 between them.
 */
export const FiveQianChouTipsView = layout({
  size: [640, 640],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '领取' }),
    com_card: use<Result>('FiveQianChou/ComFiveQianChouItem1', { at: [238, 116] }),
    hint: text({
      ...look.body,
      text: '每轮只能领取一个结果，领取后不可再抽。\n确定领取这十只异兽？',
      at: [40, 388],
      size: [560, 72],
      align: 'center',
    }),
    btn_close: use<ComBtn1>('Common/ComBtn1', { left: 88, bottom: 48, size: [208, 80], title: '再想想' }),
    btn_sure: use<ComBtn0>('Common/ComBtn0', { right: 88, bottom: 48, size: [208, 80], title: '领取' }),
  },
});

/**
 * `tenCards` hands each card its position. The cards take no touches, so here they are only to be
 * looked at.
 */
export const FiveQianChouShowCardView = layout({
  size: [720, 820],
  opaque: false,
  children: {
    ...tenCards(0, (at) => use<YiShouCard>('Common/YiShouCard', { at, size: CARD, untouchable: true })),
    hint: { ...closeHint, bottom: 0 },
  },
});

/**
 * The margins of 32 leave 640 for the list, exactly the width of a task's row.
 */
export const FiveQianChouTaskView = layout({
  size: [704, 800],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '挑战目标' }),
    list_task: list<Task>('FiveQianChou/ComFiveQianChouItem3', {
      left: 32,
      right: 32,
      top: 108,
      bottom: 40,
      gap: 8,
      selection: 'none',
    }),
  },
});

/**
 * `setData` turns `c1` by the index of the task's state, so the order of these pages must stay
 * that of `DrawTaskState`. The number of draws ends at x 460, flush with the bar below it.
 */
export const ComFiveQianChouItem3 = layout({
  size: [640, 116],
  controllers: { c1: ['done', 'running', 'claimed'] },
  children: {
    paper: image('row', { fill: 0 }),
    txt_biaoti: text({ ...look.section, at: [24, 16] }),
    txt_desc: text({ ...look.label, at: [284, 18], size: [176, 28], align: 'right' }),
    bar_jindu: use<UIBar>('Common/BarCom0', { at: [24, 62], size: [436, 32] }),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', { ...line.action, title: '领取', show: { c1: 'done' } }),
    btn_weiwanchen: use<ComBtn1>('Common/ComBtn1', {
      ...line.action,
      title: '前往',
      show: { c1: 'running' },
    }),
    claimedLb: text({ ...line.claimed, show: { c1: 'claimed' } }),
  },
});

/**
 * The tip for an empty history lies in the same area as the list. The margins of 28 leave 648, the
 * width of a past day's row.
 */
export const FiveQianChouLishiView = layout({
  size: [704, 976],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '历史选择' }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 400, title: '往日还没有抽卡结果' }),
    list_lishixuanze: list<PastDay>('FiveQianChou/ComFiveQianChouItem2', {
      left: 28,
      right: 28,
      top: 108,
      bottom: 40,
      gap: 12,
      selection: 'none',
    }),
  },
});

/**
 * The four results are scaled by 0.94, so their 664 shrink to about 624 and leave 12 on either
 * side of the slab.
 */
export const ComFiveQianChouItem2 = layout({
  size: [648, 384],
  children: {
    slab: image('track', { fill: 0 }),
    txt_desc: text({ ...look.cream, bold: true, at: [24, 18] }),
    list_card: list<Result>('FiveQianChou/ComFiveQianChouItem1', {
      ...fourResults,
      at: [12, 66],
    }),
  },
});
