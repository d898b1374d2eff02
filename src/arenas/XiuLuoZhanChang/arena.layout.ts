/*
 * Describes the arena's main screen and the parts it is built from: the page with the three best
 * and five opponents, their cards, the achievement chest and the refresh button. The children's
 * names are the ones by which the views reach them, so a renamed key must be renamed there too.
 * Two cards change with a controller: a free place hides the figure, title and power and shows a
 * fixed text for the name, and an opponent's card has its challenge and sweep buttons on the same
 * spot, one shown at a time. The halo turns once in 90 seconds.
 */
import { foot, image, layout, loader, middle, text, use } from '@/layer/layout';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import { CREAM, look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { TicketLb } from '@/ui/widgets/costs/TicketLb';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { functionDock, powerLine } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ComXiuLuoZhanChangItem4 as Opponent } from './ComXiuLuoZhanChangItem4';
import type { ComXiuLuoZhanChangItem5 as Page } from './ComXiuLuoZhanChangItem5';
import type { ComXiuLuoZhanChangItem6 as Best } from './ComXiuLuoZhanChangItem6';
import type { ComXiuLuoZhanChangItem10 as Box } from './ComXiuLuoZhanChangItem10';
import type { RefreshButton } from './XiuLuoZhanChangMainView';

/**
 * Gives both kinds of card a typed way to the figure inside the clipped Bust, which is placed by
 * its path and would otherwise be known only as a plain component.
 */
type Framed = UIComponent & { readonly person: UIRoleSpine };

/**
 * The plates behind the evening's and the season's time share this size. Set at 122 and 366 and
 * 232 wide, they leave 12 between them.
 */
const end = { size: [232, 44] } as const;
/**
 * Label and time keep the same distance from their plate in both blocks: the label starts 22 to
 * the right of its plate's edge (144 and 388) and the time 114 (236 and 480). Moving a plate means
 * moving both texts by as much.
 */
const caption = { ...look.cream, fontSize: 20, lineHeight: 28 } as const;

/**
 * The screen measures 720 by 1280, and the page fills all of it. The parts passed through foot and
 * functionDock are spread into the same children, so their names must not clash with the others.
 * The ticket cost, the plus button, the check box for skipping and the refresh button all lie on
 * the paper strip, which starts at 1036, just below the last row of opponents on the page. The
 * refresh button is typed by the view because the view drives the bar inside it.
 */
export const XiuLuoZhanChangMainView = layout({
  size: [720, 1280],
  children: {
    page: use<Page>('XiuLuoZhanChang/ComXiuLuoZhanChangItem5', { fill: 0 }),
    btn_rank: use<IconBtn1>('Common/IconBtn1', { at: [12, 28], title: '排行', icon: 'function-ranking' }),
    dayPlate: image('plate', { ...end, at: [122, 116] }),
    dayLb: text({ ...caption, text: '今日结算', at: [144, 124] }),
    txt_jinreTime: text({ ...caption, bold: true, at: [236, 124] }),
    seasonPlate: image('plate', { ...end, at: [366, 116] }),
    seasonLb: text({ ...caption, text: '赛季结算', at: [388, 124] }),
    txt_saijiTime: text({ ...caption, bold: true, at: [480, 124] }),
    ...foot({
      paper: image('tips', { at: [8, 1036], size: [704, 112] }),
      rankLb: text({ ...look.body, text: '我的排名：', at: [36, 1074] }),
      txt_myrank: text({ ...look.section, at: [152, 1075] }),
      cost_0: use<TicketLb>('Common/TicketLb', { at: [232, 1068], size: [160, 44] }),
      btn_add: use<UIButton>('Common/PlusBtn', { at: [360, 1062] }),
      btn_jump: use<UIButton>('Common/CheckBox', { at: [420, 1064], scale: 0.8, title: '跳过战斗' }),
      btn_shuaxin: use<RefreshButton>('XiuLuoZhanChang/ComXiuLuoZhanChangItem11', { at: [560, 1050] }),
    }),
    ...functionDock({
      rewardBtn: ['奖励', 'dock-rewards'],
      recordBtn: ['战报', 'dock-records'],
      shopBtn: ['商店', 'dock-shop'],
      teamBtn: ['布阵', 'dock-formation'],
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '修罗战场' }),
    btn_help: use<UIButton>('Common/HelpBtn', { at: [540, 28] }),
  },
});

/**
 * The three best differ in size as well as place. The two outer cards keep the card's own 204 by
 * 232, while the middle one, for com_rank0, is 232 by 256. All three end at 440 (208 + 232 and 184
 * + 256), with 20 between neighbours. Inside the card, most parts hang on its edges, so they
 * follow the size given here: the background picture is 192 wide in an outer card and 220 in the
 * middle one.
 */
const best = (left: number, top: number, width: number, height: number) =>
  use<Best>('XiuLuoZhanChang/ComXiuLuoZhanChangItem6', { at: [left, top], size: [width, height] });
/**
 * Cards of 344 by 180 stand in two columns, at 12 and 364, and three rows, 188 apart, which leaves
 * 8 between them either way. Five opponents fill five of the six cells, and the achievement chest,
 * which has the same size, takes the last one at 364, 840. A change to the card's size has to be
 * carried over to these steps and to the chest.
 */
const opponent = (left: number, top: number) =>
  use<Opponent>('XiuLuoZhanChang/ComXiuLuoZhanChangItem4', { at: [left, top] });

/** Who can be challenged, below the three best. */
export const ComXiuLuoZhanChangItem5 = layout({
  size: [720, 1280],
  children: {
    baseBg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      halo: image('halo', { at: [80, -60], size: [560, 560], pivot: [0.5, 0.5], alpha: 0.6 }),
      com_rank1: best(20, 208, 204, 232),
      com_rank2: best(496, 208, 204, 232),
      com_rank0: best(244, 184, 232, 256),
    }),
    ...foot({
      com_hero0: opponent(12, 464),
      com_hero1: opponent(364, 464),
      com_hero2: opponent(12, 652),
      com_hero3: opponent(364, 652),
      com_hero4: opponent(12, 840),
      btn_box: use<Box>('XiuLuoZhanChang/ComXiuLuoZhanChangItem10', { at: [364, 840] }),
    }),
  },
  transitions: { t0: { moves: { halo: { from: { rotation: 0 }, to: { rotation: 360 }, seconds: 90 } } } },
});

/** The upper part of a person. */
export const Bust = layout({
  size: [196, 192],
  clip: true,
  children: {
    person: use<UIRoleSpine>('Common/UIRoleSpine', { centerX: 0, top: 324, scale: 1.2, untouchable: true }),
  },
});

/** One of the three best, before a sky of his own. */
export const ComXiuLuoZhanChangItem6 = layout({
  size: [204, 232],
  opaque: false,
  controllers: { c1: ['held', 'free'] },
  children: {
    card: image('row', { fill: 0 }),
    img_rankbg: loader({ left: 6, right: 6, top: 6, bottom: 90, fit: 'cover' }),
    spineComp: use<Framed>('XiuLuoZhanChang/Bust', {
      left: 4,
      right: 4,
      top: -48,
      bottom: 90,
      show: { c1: 'held' },
    }),
    medal: loader({ at: [-12, -16], size: [76, 76] }),
    titleIcon: loader({ centerX: 0, bottom: 72, size: [150, 46], show: { c1: 'held' } }),
    txt_name: text({
      ...look.section,
      left: 8,
      right: 8,
      bottom: 38,
      size: [188, 32],
      align: 'center',
      when: { c1: { free: { text: '虚位以待' } } },
    }),
    power: powerLine({ left: 0, right: 0, bottom: 8, size: [204, 30], show: { c1: 'held' } }),
    img_touch: use<kongBtn>('Common/kongBtn', { left: 10, right: 10, top: 0, bottom: 70 }),
  },
});

/** An opponent, to be challenged or swept. */
export const ComXiuLuoZhanChangItem4 = layout({
  size: [344, 180],
  opaque: false,
  controllers: { c1: ['challenge', 'sweep'] },
  children: {
    card: image('row', { fill: 0 }),
    spineComp: use<Framed>('XiuLuoZhanChang/Bust', { at: [4, -48], size: [152, 224] }),
    txt_name: text({ ...look.section, at: [160, 12], size: [176, 32] }),
    txt_rank: text({ ...look.small, at: [160, 42] }),
    powerImg: image('power', { at: [160, 68] }),
    lab_power: text({ ...look.label, at: [194, 68] }),
    modelBtn: use<kongBtn>('Common/kongBtn', { at: [6, 0], size: [146, 170] }),
    btn_challeng: use<UIButton>('Common/PickBtn', {
      at: [156, 100],
      size: [176, 72],
      title: '挑战',
      show: { c1: 'challenge' },
    }),
    btn_saodang: use<UIButton>('Common/PickBtn', { at: [156, 100], size: [176, 72], show: { c1: 'sweep' } }),
  },
});

/** The chest of the next achievement. */
export const ComXiuLuoZhanChangItem10 = layout({
  kind: 'button',
  size: [344, 180],
  pivot: [0.5, 0.5],
  children: {
    panel: image('track', { fill: 0 }),
    chest: image('items/chest-gold', { at: [20, 34], size: [112, 112] }),
    txt_desc: text({ ...look.cream, markup: true, fontSize: 22, bold: true, at: [144, 52], size: [192, 34] }),
    txt_lishi: text({ ...look.small, color: CREAM, at: [144, 90], size: [192, 28] }),
    img_red: image('dot', { right: -4, top: -4, hidden: true }),
  },
});

/** Rests for a while after each use. */
export const ComXiuLuoZhanChangItem11 = layout({
  kind: 'button',
  size: [120, 80],
  pivot: [0.5, 0.5],
  children: {
    face: image('second', { at: [0, 0], size: [120, 56] }),
    title: text({ ...look.button, fontSize: 24, text: '刷新', color: CREAM, at: [0, 0], size: [120, 52] }),
    bar_shuaxin: use<UIBar>('Common/BarCom1', { at: [0, 60], size: [120, 18], max: 60, value: 60 }),
  },
});
