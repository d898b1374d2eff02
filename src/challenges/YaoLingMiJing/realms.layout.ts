/*
 * Lays out the realm screen and the pieces placed on it: realm tabs, spirits, the box and the two
 * prize panels. The main layout refers to its pieces by path, so a renamed export needs its path
 * changed too. The tabs and spirits show their state through controllers: selection swaps the
 * small picture of a tab for the big one and lights the halo of a spirit. A closed tab lifts its
 * small picture from 24 to 12, so that it ends at 60, just where the line about opening begins.
 */
import { foot, image, layout, list, listOf, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { Fields } from '@/layer/layout/layout';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ComYaoLingMiJingItem1 as RealmTab } from './ComYaoLingMiJingItem1';
import type { ComYaoLingMiJingItem6 as Spirit } from './ComYaoLingMiJingItem6';
import type { ComYaoLingMiJingItem7 as Boxes } from './ComYaoLingMiJingItem7';

/**
 * Taken from the layout of the sweep panel and used for the first-clear panel as well, which holds
 * because prize() builds the children of both. Children given to just one of them would make this
 * type wrong for the other. Being a type, it may refer to a constant that is declared further
 * down.
 */
type Prize = UIComponent & Fields<typeof ComYaoLingMiJingItem4, UIComponent>;

/** The point of a spirit is between its feet. */
const spirit = ([x, y]: Pair) =>
  use<Spirit>('YaoLingMiJing/ComYaoLingMiJingItem6', { at: [x - 80, y - 220] });
/**
 * The two pass buttons differ in place, title and icon alone. No size is given, unlike for the
 * buttons at the foot.
 */
const pass = (at: Pair, title: string, icon: string) => use<IconBtn1>('Common/IconBtn1', { at, title, icon });

/**
 * The groups from middle and foot are spread into one object, so a name may occur once in the
 * whole screen; a repeated one would replace the earlier part. Spirits are numbered from left to
 * right, x being 96, 256, 440 and 604, although the fourth is written second. Each is given by its
 * feet: [96, 784] puts the component at [16, 564], and its model, at [80, 220] inside, lands on
 * [96, 784] again. The halo and the box share the centre x = 204.
 */
export const YaoLingMiJingMainView = layout({
  size: [720, 1280],
  children: {
    baseBg: loader({ fill: 0, fit: 'cover' }),
    plaque: image('title', { centerX: 0, top: 32, size: [300, 76] }),
    nameLb: text({ ...look.title, text: '妖灵秘境', centerX: 0, top: 32, size: [280, 76] }),
    btn_help: use('Common/HelpBtn', { at: [16, 28] }),
    btnCloseBase: use('Common/CloseBtn', { right: 8, top: 24 }),
    channel: image('track', { at: [32, 128], size: [656, 96] }),
    list_table: list<RealmTab>('YaoLingMiJing/ComYaoLingMiJingItem1', {
      at: [40, 128],
      size: [640, 96],
      rows: 'across',
      selection: 'none',
    }),
    ...middle({
      btn_zhanling: pass([12, 252], '秘境战令', 'function-records'),
      btn_yaolin: pass([616, 252], '妖灵战令', 'function-pass'),
      halo: image('halo', { at: [88, 210], size: [232, 232] }),
      com_box: use<Boxes>('YaoLingMiJing/ComYaoLingMiJingItem7', { at: [116, 256] }),
      com_guai0: spirit([96, 784]),
      com_guai3: spirit([604, 788]),
      com_guai1: spirit([256, 676]),
      com_guai2: spirit([440, 676]),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 888], size: [704, 380] }),
      name: image('name', { at: [232, 848], size: [264, 80] }),
      face: image('disc-plain', { at: [188, 840], size: [96, 96] }),
      com_head: loader({ at: [200, 852], size: [72, 72] }),
      txt_yaolingName: text({ ...look.itemName, at: [288, 868], size: [196, 40], align: 'center' }),
      com_saodangreward: use<Prize>('YaoLingMiJing/ComYaoLingMiJingItem4', { at: [48, 960] }),
      com_shoutongreward: use<Prize>('YaoLingMiJing/ComYaoLingMiJingItem5', { at: [376, 960] }),
      cost_shangyiceng: use<CostLb>('Common/CostLb', { at: [176, 1012], size: [140, 44] }),
      cost_tiaozhan: use<CostLb>('Common/CostLb', { at: [504, 1012], size: [140, 44] }),
      btn_saodang: use<ComBtn1>('Common/ComBtn1', { at: [40, 1120], size: [288, 88], title: '扫 荡' }),
      btn_tiaozhan: use<MainBtn>('Common/MainBtn', { at: [344, 1120], size: [336, 88], title: '挑 战' }),
    }),
  },
});

/** A realm, and on other days when it opens. */
export const ComYaoLingMiJingItem1 = layout({
  kind: 'button',
  size: [160, 96],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'], c1: ['open', 'closed'] },
  children: {
    slip: image('tab', { fill: 4, show: { selected: 'yes' } }),
    img_small: loader({
      at: [20, 24],
      size: [120, 48],
      fit: 'scale',
      when: { c1: { closed: { at: [20, 12] } } },
      show: { selected: 'no' },
    }),
    img_big: loader({ at: [20, 24], size: [120, 48], fit: 'scale', show: { selected: 'yes' } }),
    txt_limitdesc: text({
      ...look.cream,
      fontSize: 20,
      lineHeight: 24,
      at: [0, 60],
      size: [160, 28],
      align: 'center',
      show: { c1: 'closed' },
    }),
    redImg: image('dot', { right: 4, top: 0, hidden: true }),
  },
});

/** A spirit on its seat. */
export const ComYaoLingMiJingItem6 = layout({
  kind: 'button',
  size: [160, 284],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    sun: image('halo', { at: [-20, 16], size: [200, 200], pivot: [0.5, 0.5], show: { selected: 'yes' } }),
    seat: image('battle/seat', { at: [4, 184], size: [152, 72] }),
    effComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [80, 220], scale: 1.3, untouchable: true }),
    plate: image('plate', { at: [-4, 240], size: [168, 40] }),
    sign: listOf(
      { rows: 'line', align: 'middle', gap: 6, at: [4, 246], size: [152, 28] },
      { lab_name: text(look.onPicture), txt_lv: text(look.onPicture) },
    ),
    redImg: image('dot', { at: [146, 226], hidden: true }),
  },
  transitions: {
    turn: { auto: true, moves: { sun: { from: { rotation: 0 }, to: { rotation: 360 }, seconds: 90 } } },
  },
});

/** The boxes of the realm, and how far they are earned. */
export const ComYaoLingMiJingItem7 = layout({
  kind: 'button',
  size: [176, 180],
  pivot: [0.5, 0.5],
  children: {
    img_box: loader({ at: [28, 0], size: [120, 112] }),
    img_title: loader({ at: [8, 104], size: [160, 44], fit: 'scale' }),
    txt_lv: text({ ...look.onLight, at: [0, 148], size: [176, 28], align: 'center' }),
    redImg: image('dot', { at: [140, 0], hidden: true }),
  },
});

/**
 * The children of both prize panels, which differ in their title. The title starts at 128, beside
 * the reward cell, and the space below it is left for the cost label that the main screen lays
 * over the panel. Those labels stand at 48 + 128 = 176 and 376 + 128 = 504, so moving a panel or
 * its title means moving them too. As a constant, this has to stand above the two layouts that
 * call it while the module loads.
 */
const prize = (title: string) => ({
  com_reward: use<GridCom>('Common/GridCom'),
  titleLb: text({ ...look.section, fontSize: 22, text: title, at: [128, 8] }),
});

/**
 * The reward for sweeping, placed on the left above the sweep button.
 */
export const ComYaoLingMiJingItem4 = layout({ size: [304, 112], opaque: false, children: prize('扫荡奖励') });
/**
 * The reward for a first clear, placed on the right above the challenge button. It has the size of
 * the sweep panel, so the two stand level.
 */
export const ComYaoLingMiJingItem5 = layout({ size: [304, 112], opaque: false, children: prize('首通奖励') });
