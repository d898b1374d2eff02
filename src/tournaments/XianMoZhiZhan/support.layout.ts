/*
 * Lays out the task list, the tip about a blessing and the screen of the warm-up day. List and
 * warm-up share scenery and guardians, which differ in ground line and scale: 500 and 1.2 against
 * 828 and 1.35. On the warm-up screen `img_touch` covers exactly the rectangle of `well`, so a tap
 * anywhere on the gift's panel counts; move or resize the two together. The halo starts turning by
 * itself, once in 60 seconds, and its pivot in the middle keeps it on the spot at x 360, the
 * centre of the screen.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { ComXianMoZhiZhan1 as TaskRow } from './ComXianMoZhiZhan1';
import type { ComXianMoZhiZhan6 as Blessing } from './ComXianMoZhiZhan6';
import { cards, guardians, realms, sheet, term } from './scene.layout';

/**
 * Colours the third line of a task and the second line of the tip. It stands after the spread of
 * the text style, since a colour from there would otherwise win.
 */
const GAIN = ColorUtil.GREEN;

/** Tasks that bring points, and blessings for the battles. */
export const XianMoZhiZhanZhuliView = layout({
  size: [720, 1280],
  children: {
    ...realms,
    ...guardians(500, 1.2),
    ...term,
    bg1: sheet,
    list_zhuli: list<TaskRow>('XianMoZhiZhan/ComXianMoZhiZhan1', cards),
  },
});

/**
 * The right column, 140 wide and 20 from the edge, changes with c1: a button while running, a
 * plate and tick once reached, a label when claimed. The progress text has no `show` and stays
 * throughout. On reached it moves from top 14 to 30, which centres its 32 in the plate's 44 from
 * 24 on; x 496 is the same column, as 656 - 20 - 140 = 496. The tick is centred as well: 20 + (140
 * - 52) / 2 = 64. The blessing icon is untouchable here, so its own touch area takes no taps from
 * the row.
 */
export const ComXianMoZhiZhan1 = layout({
  size: [656, 144],
  controllers: { c1: ['running', 'reached', 'claimed'] },
  children: {
    card: image('row', { fill: 0 }),
    com_zhuli: use<Blessing>('XianMoZhiZhan/ComXianMoZhiZhan6', {
      at: [16, 18],
      size: [112, 112],
      untouchable: true,
    }),
    txt_desc1: text({ ...look.itemName, fontSize: 28, at: [144, 16], size: [360, 36] }),
    txt_desc2: text({ ...look.body, fontSize: 22, at: [144, 56], size: [360, 30] }),
    txt_desc3: text({ ...look.section, fontSize: 22, color: GAIN, at: [144, 96], size: [360, 30] }),
    plate: image('plate', { right: 20, top: 24, size: [140, 44], show: { c1: 'reached' } }),
    txt_jindu: text({
      ...look.section,
      markup: true,
      right: 20,
      top: 14,
      size: [140, 32],
      align: 'center',
      when: { c1: { reached: { at: [496, 30] } } },
    }),
    tickImg: image('battle/tick', { right: 64, top: 80, size: [52, 52], show: { c1: 'reached' } }),
    btn_qianwang: use<ComBtn1>('Common/ComBtn1', {
      right: 20,
      top: 54,
      size: [140, 72],
      title: '前往',
      show: { c1: 'running' },
    }),
    doneLb: text({
      ...look.section,
      text: '已完成',
      right: 20,
      top: 76,
      size: [140, 32],
      align: 'center',
      show: { c1: 'claimed' },
    }),
  },
});

/** A blessing, in force or not. */
export const ComXianMoZhiZhan6 = layout({
  size: [72, 72],
  controllers: { c1: ['inForce', 'missing'] },
  children: {
    img_buff: loader({ fill: 8, when: { c1: { missing: { greyed: true } } } }),
    ring: image('ring', { fill: 0, when: { c1: { missing: { greyed: true } } } }),
    img_touch: use('Common/kongBtn', { fill: 0 }),
  },
});

/** What a blessing is about. */
export const XianMoZhiZhanZhuliBuffTipsView = layout({
  size: [512, 440],
  children: {
    paper: image('tips', { left: 0, right: 0, top: 72, bottom: 0 }),
    bg: loader({ left: 8, right: 8, top: 80, size: [496, 96], alpha: 0.5 }),
    img_buff: loader({ at: [198, 14], size: [116, 116] }),
    ring: image('ring', { at: [184, 0], size: [144, 144] }),
    txt_desc1: text({ ...look.itemName, fontSize: 32, at: [24, 156], size: [464, 42], align: 'center' }),
    txt_desc2: text({ ...look.section, color: GAIN, at: [24, 206], size: [464, 32], align: 'center' }),
    txt_desc3: text({ ...look.body, at: [24, 250], size: [464, 34], align: 'center' }),
    btn_qianwang: use<ComBtn0>('Common/ComBtn0', { at: [136, 324], size: [240, 72], title: '前往' }),
  },
});

/** The day before the war. */
export const XianMoZhiZhanYuReView = layout({
  size: [720, 1280],
  children: {
    ...realms,
    ...middle(guardians(828, 1.35)),
    ...foot({
      bg1: image('pop', { at: [8, 864], size: [704, 400] }),
      titleLb: text({ ...look.sign, fontSize: 52, text: '决战将启', at: [56, 892], size: [608, 64] }),
      sayLb: text({
        ...look.section,
        text: '明日八时，仙魔两界开战，先领一份壮行之礼',
        at: [40, 966],
        size: [640, 32],
        align: 'center',
      }),
      well: image('well', { at: [56, 1028], size: [608, 196] }),
      halo: image('halo', { at: [270, 1016], size: [180, 180], pivot: [0.5, 0.5] }),
      com_item: use<GridComStatue>('Common/GridComStatue', { at: [304, 1050] }),
      claimLb: text({ ...look.section, text: '点击领取', at: [260, 1178], size: [200, 32], align: 'center' }),
      img_touch: use('Common/kongBtn', { at: [56, 1028], size: [608, 196] }),
    }),
    txt_time: use<UILabel>('Common/TextPlate', { centerX: 0, top: 216, size: [320, 44] }),
    baseBg: use<FrameCom3>('Common/FrameCom3', {
      left: 0,
      right: 0,
      top: 104,
      bottom: 0,
      title: '仙魔之战',
    }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
  transitions: {
    t0: { auto: true, moves: { halo: { from: { rotation: 0 }, to: { rotation: 360 }, seconds: 60 } } },
  },
});
