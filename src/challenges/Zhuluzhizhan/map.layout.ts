/*
 * Lays out the main screen of the war: a scrolling list of stages above a panel with the chapter's
 * star bar, three boxes and the buttons. A row of the list is a shell of fixed size around the
 * part that shows the stage, and the part's central pivot lets it be scaled without changing the
 * row. Stars and boxes change their look through controller pages, so code picks a page and leaves
 * the sprites alone.
 */
import { foot, image, layout, list, loader, type Pair, text, use } from '@/layer/layout';
import type { Fields } from '@/layer/layout/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import { goods } from '@/ui/widgets/parts';
import type { ComZhuluzhizhanGuankaItem as Row } from './ComZhuluzhizhanGuankaItem';
import type { ComZhuluzhizhanGuankaItem0 as Stage } from './ComZhuluzhizhanGuankaItem0';

/**
 * Types the three boxes as buttons that also carry the named children of ComZhuluzhizhanItem6,
 * which is declared further down; a type may refer ahead.
 */
type Box = UIButton & Fields<typeof ComZhuluzhizhanItem6, UIButton>;

/**
 * A box is 80 wide, so its middle is at left + 40. The lefts 244, 424 and 604 give 284, 464 and
 * 644, the thirds of a bar that runs from 104 to 644. A change to the bar has to move the boxes as
 * well.
 */
const box = (left: number) => use<Box>('Zhuluzhizhan/ComZhuluzhizhanItem6', { at: [left, 926] });
/**
 * The icon is given without its prefix: 'guide' becomes 'function-guide'.
 */
const round = (at: Pair, title: string, icon: string) =>
  use<IconBtn1>('Common/IconBtn1', { at, title, icon: `function-${icon}` });

/**
 * The list has 1280 - 212 - 376 = 692 in height at the design size, room for three rows: 3 * 224 +
 * 2 * 8 = 688. It ends at 904, 8 above the panel, so the panel's top and the list's bottom belong
 * together.
 */
export const ZhuluzhizhanView = layout({
  size: [720, 1280],
  opaque: false,
  children: {
    help_btn: round([12, 116], '规则', 'guide'),
    list_guanka: list<Row>('Zhuluzhizhan/ComZhuluzhizhanGuankaItem', {
      left: 32,
      top: 212,
      bottom: 376,
      size: [656, 692],
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 912], size: [704, 252] }),
      bar_starjindu: use<UIBar>('Common/PlainBar', { at: [104, 990], size: [540, 28] }),
      star: image('star', { at: [36, 966], size: [72, 72] }),
      txt_zhangjiestar: text({
        ...look.itemName,
        fontSize: 26,
        at: [36, 986],
        size: [72, 38],
        align: 'center',
      }),
      com_box0: box(244),
      com_box1: box(424),
      com_box2: box(604),
      help_buxing: round([64, 1036], '补星', 'stars'),
      btn_rank: round([560, 1036], '排行', 'ranking'),
      btn_challenge: use<MainBtn>('Common/MainBtn', { at: [216, 1048], size: [288, 80], title: '挑 战' }),
    }),
  },
});

/** A box over the bar of stars: closed, ready, open. */
export const ComZhuluzhizhanItem6 = layout({
  kind: 'button',
  size: [80, 96],
  pivot: [0.5, 0.5],
  controllers: { c1: ['ahead', 'ready', 'taken'] },
  children: {
    halo: image('halo', { at: [-18, -22], size: [116, 116], pivot: [0.5, 0.5], show: { c1: 'ready' } }),
    chest: image('items/chest-gold', {
      at: [6, 0],
      size: [68, 64],
      when: { c1: { taken: { sprite: 'items/chest-gold-open' } } },
    }),
    txt_num: text({ ...look.onLight, at: [0, 66], size: [80, 28], align: 'center' }),
    redImg: image('dot', { at: [56, -6], show: { c1: 'ready' } }),
  },
  transitions: {
    turn: { auto: true, moves: { halo: { from: { rotation: 0 }, to: { rotation: 360 }, seconds: 60 } } },
  },
});

/** A row that a stage fills as it comes nearer. */
export const ComZhuluzhizhanGuankaItem = layout({
  size: [656, 224],
  children: { img_di: use<Stage>('Zhuluzhizhan/ComZhuluzhizhanGuankaItem0', { pivot: [0.5, 0.5] }) },
});

/**
 * The star at place n is lit on the pages that stand for more than n stars. Place 0 keeps 'one',
 * 'two' and 'three' after the slice, and place 2 keeps 'three' alone. The order of the names
 * therefore matters, and they must match the pages of c1.
 */
const star = (place: number) =>
  image('star-off', {
    at: [312 + 40 * place, 76],
    size: [36, 36],
    when: {
      c1: Object.fromEntries(
        ['none', 'one', 'two', 'three'].slice(place + 1).map((page) => [page, { sprite: 'star' }]),
      ),
    },
  });

/** Who waits in which land, and what a victory brings. */
export const ComZhuluzhizhanGuankaItem0 = layout({
  size: [656, 224],
  controllers: { c1: ['none', 'one', 'two', 'three'], c2: ['open', 'locked'] },
  children: {
    paper: image('row', { fill: 0 }),
    img_di: loader({ at: [10, 10], size: [292, 204], fit: 'cover' }),
    img_tx: loader({ at: [60, 24], size: [200, 188] }),
    img_touch: use<kongBtn>('Common/kongBtn', { fill: 0 }),
    txt_zhangjie: text({ ...look.section, fontSize: 22, at: [312, 30] }),
    txt_lv: text({ ...look.sign, fontSize: 44, at: [392, 16] }),
    star0: star(0),
    star1: star(1),
    star2: star(2),
    list_reward: goods([312, 126], 4),
    btn_huifang: use<UIButton>('Common/IconBtn', { at: [584, 16], size: [56, 56], icon: 'function-replay' }),
  },
});
