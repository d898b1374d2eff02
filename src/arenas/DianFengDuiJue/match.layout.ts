/*
 * Describes how the screens around a match look, from the tabs of the formation to the result and
 * a new best tier. It holds no logic: a layout declares its controllers, and its children say by
 * `when` what changes on a page and by `show` on which pages they appear. Loaders and texts
 * without content of their own are places to be filled, found by the children's names, so those
 * names and the page names are a contract with the code that uses them. Shared styles are
 * constants spread into the children, where a later key replaces an earlier one.
 */
import { image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CREAM, INK, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ComDianFengDuiJueItem3 as Marker } from './ComDianFengDuiJueItem3';
import type { ComDianFengDuiJueItem9 as Tier } from './ComDianFengDuiJueItem9';
import { duel } from './duel';
import { tierLine } from './tierLine';

/** The teams' tabs above the formation's field. */
export const DianFengDuiJueBuZhenView = layout({
  size: [720, 1280],
  opaque: false,
  children: {
    channel: image('track', { at: [376, 124], size: [328, 72] }),
    tabList: list<UIButton>('Common/TabBtn4', { at: [384, 124], size: [312, 72], rows: 'across' }),
    txt_limit: text({ ...look.onPicture, at: [384, 202], size: [312, 28], align: 'center' }),
  },
});

/** Who meets whom. */
export const DianFengDuiJueDuiJueView = layout(duel);

/**
 * Binds a child of `DuelSide` to one page of its `ladder` controller, so the page name must stay
 * equal to the one declared there. The children that spread it set no `show` of their own, and
 * their `when` for the `side` stays intact beside it. On this page `sky` and `com_dw` are seen.
 */
const PEAK = { show: { ladder: 'peak' } } as const;
/**
 * Both skies lie at 10, 10, which works because their pages exclude each other. The `side` is
 * switched independently of the ladder: for `own` the tier, 280 wide, is mirrored in the width of
 * 704, from 44 to 704 - 280 - 44 = 380, and the figure from 516 to 704 - 516 = 188. Head and name
 * keep their order instead and both move right by 336, from 28 to 364 and from 76 to 412. Whoever
 * moves a child has to work out its second position too.
 */
const WORLDS = { show: { ladder: 'worlds' } } as const;

/** One of both, before a sky of his own: the opponent above, the player below. What he has reached differs by ladder. */
export const DuelSide = layout({
  size: [704, 464],
  controllers: { side: ['enemy', 'own'], ladder: ['peak', 'worlds'] },
  children: {
    card: image('row', { fill: 0 }),
    sky: image('peak-fire', { at: [10, 10], when: { side: { own: { sprite: 'peak-snow' } } }, ...PEAK }),
    worldSky: image('peak-palace', {
      at: [10, 10],
      when: { side: { own: { sprite: 'peak-bamboo' } } },
      ...WORLDS,
    }),
    figure: use<UIRoleSpine>('Common/UIRoleSpine', {
      at: [516, 448],
      scale: 2.6,
      untouchable: true,
      when: { side: { own: { at: [188, 448] } } },
    }),
    com_dw: use<Tier>('DianFengDuiJue/ComDianFengDuiJueItem9', {
      at: [44, 20],
      when: { side: { own: { at: [380, 20] } } },
      ...PEAK,
    }),
    worldImg: loader({
      at: [72, 40],
      size: [224, 120],
      when: { side: { own: { at: [408, 40] } } },
      ...WORLDS,
    }),
    scoreLb: use<UILabel>('Common/TextPlate', {
      at: [80, 168],
      size: [208, 48],
      when: { side: { own: { at: [416, 168] } } },
      ...WORLDS,
    }),
    name: image('name', { at: [76, 330], size: [276, 92], when: { side: { own: { at: [412, 330] } } } }),
    com_head: use<HeadCom>('Common/HeadCom', {
      at: [28, 326],
      scale: 1.25,
      when: { side: { own: { at: [364, 326] } } },
    }),
    txt_name: text({
      ...look.section,
      fontSize: 26,

      at: [150, 342],
      size: [196, 34],
      when: { side: { own: { at: [486, 342] } } },
    }),
    powerImg: image('power', { at: [150, 382], when: { side: { own: { at: [486, 382] } } } }),
    txt_power: text({ ...look.section, at: [186, 381], when: { side: { own: { at: [522, 381] } } } }),
    com_vip: use<UILabel>('Common/Flag', { at: [596, 302], size: [96, 36], hidden: true }),
  },
});

/** How the three fights of a match went so far, over the battle. */
export const DianFengDuiJueWarComView = layout({
  size: [720, 1280],
  opaque: false,
  children: {
    com_0: use<Marker>('DianFengDuiJue/ComDianFengDuiJueItem3', { at: [276, 216] }),
    com_1: use<Marker>('DianFengDuiJue/ComDianFengDuiJueItem3', { at: [334, 216] }),
    com_2: use<Marker>('DianFengDuiJue/ComDianFengDuiJueItem3', { at: [392, 216] }),
  },
});

/**
 * Both signs of a marker lie on the same spot of the disc, so they share all but their character,
 * colour and page. On `open` neither is shown and the plain disc remains. The size stands after
 * the spread of `look.sign`, since it has to win over what that may set.
 */
const result = { ...look.sign, fontSize: 30, lineHeight: 48, fill: 0, align: 'center' } as const;

/** A fight of the match. */
export const ComDianFengDuiJueItem3 = layout({
  size: [52, 52],
  controllers: { c1: ['open', 'won', 'lost'] },
  children: {
    disc: image('disc-plain', { fill: 0, when: { c1: { lost: { sprite: 'disc-dark' } } } }),
    img_sheng: text({ ...result, text: '胜', show: { c1: 'won' } }),
    img_fu: text({ ...result, text: '负', color: CREAM, show: { c1: 'lost' } }),
  },
});

/**
 * Centres each name in its half of the result screen: 256 wide, the names at 56 and 408 have their
 * middles at 184 and 536, both 176 away from the screen's middle at 360.
 */
const player = { size: [256, 40], align: 'center' } as const;
/**
 * The base values describe a victory, so just `lost` needs an entry. The controller's name becomes
 * the key of `when` and has to be one that the view declares; with a controller for each side, the
 * two results are switched separately.
 */
const outcome = (left: number, controller: string) =>
  text({
    ...look.sign,
    fontSize: 52,
    lineHeight: 64,
    text: '胜',
    color: ColorUtil.GREEN,
    at: [left, 616],
    when: { [controller]: { lost: { text: '负', color: INK } } },
  });

/** After a match. */
export const DianFengDuiJueJieSuanView = layout({
  size: [720, 1280],
  opaque: false,
  controllers: { myCtrl: ['won', 'lost'], enemyCtrl: ['won', 'lost'] },
  children: middle({
    com_myhead: use<HeadCom>('Common/HeadCom', { at: [136, 604], scale: 1.3 }),
    com_enemyhead: use<HeadCom>('Common/HeadCom', { at: [488, 604], scale: 1.3 }),
    img_my: outcome(60, 'myCtrl'),
    img_enemy: outcome(610, 'enemyCtrl'),
    versus: use('JieSuan/Versus', { at: [316, 608] }),
    txt_myname: text({ ...look.itemName, ...player, fontSize: 28, at: [56, 724] }),
    txt_enemyname: text({ ...look.itemName, ...player, fontSize: 28, at: [408, 724] }),
    com_mydw: use<Tier>('DianFengDuiJue/ComDianFengDuiJueItem9', { at: [60, 784] }),
    com_enemydw: use<Tier>('DianFengDuiJue/ComDianFengDuiJueItem9', { at: [380, 784] }),
    txt_time: text({ ...look.body, at: [160, 1034], size: [400, 34], align: 'center' }),
    btn_sure: use<ComBtn1>('Common/ComBtn1', { at: [92, 1124], title: '确定' }),
    btn_next: use<ComBtn0>('Common/ComBtn0', { at: [308, 1124], size: [320, 72], title: '继续匹配' }),
  }),
});

/** The season's best tier has changed. */
export const DianFengDuiJueDuanWeiUpView = layout({
  size: [720, 900],
  opaque: false,
  children: {
    paper: image('pop', { left: 32, right: 32, top: 120, bottom: 8 }),
    img_bg: loader({ at: [56, 144], size: [608, 724] }),
    halo: image('halo', { at: [120, 200], size: [480, 480], pivot: [0.5, 0.5] }),
    word: image('battle/w-peak', { centerX: 0, top: 36, size: [376, 115] }),
    img_dw: loader({ at: [212, 296], size: [296, 296] }),
    plate: image('plate', { at: [180, 696], size: [360, 64] }),
    tier: tierLine({ at: [180, 710], size: [360, 36] }, CREAM),
  },
  transitions: {
    t0: { auto: true, moves: { halo: { from: { rotation: 0 }, to: { rotation: 360 }, seconds: 90 } } },
  },
});
