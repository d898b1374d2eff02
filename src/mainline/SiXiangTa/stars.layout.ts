/*
 * Lays out the window where the stars give a prize, the cells it uses, and the window of the pass.
 * Seven prizes stand on a circle around ComSiXiangTaItem9, which shows the result. The window's c1
 * swaps the controls below: one button and the remaining count while nothing waits, and the choice
 * between redrawing and taking once a prize does. ComSiXiangTaItem9 has a c1 of its own with the
 * same pages, so both have to be switched together.
 */
import { image, layout, listOf, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { ZhanlingComp } from '@/ui/widgets/pass/ZhanlingComp';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { ComSiXiangTaItem1 as PrizeSlot } from './ComSiXiangTaItem1';
import type { ComSiXiangTaItem9 as Prize } from './ComSiXiangTaItem9';

/**
 * The centre of both the background, 656 by 664 at [32, 60], and the result, 200 by 200 at [260,
 * 292]. Moving either of them means changing this as well.
 */
const MIDDLE = [360, 392] as const;
const RADIUS = 236;
/**
 * The places from -3 to 3 fill the circle once, about 51.4 degrees apart. Negative ones lie to the
 * left, so the two sides mirror each other.
 */
const SLOTS = 7;

/** The prizes stand around the one that the stars give, the best ones above. */
function slot(place: number, item: string, side: number) {
  // Counted clockwise from the top, hence the sine for x and the subtracted cosine for y below.
  const angle = (2 * Math.PI * place) / SLOTS;
  const [x, y] = [MIDDLE[0] + RADIUS * Math.sin(angle), MIDDLE[1] - RADIUS * Math.cos(angle)];
  // Half the side is taken off because `at` is the corner. Place 0 with side 112 has its centre at
  // [360, 156] and lands at [304, 100]; place 1 lands at [489, 189]. The type is that of the big
  // cell for both sizes, which holds as long as both have a child called com_reward.
  return use<PrizeSlot>(`SiXiangTa/${item}`, { at: [Math.round(x - side / 2), Math.round(y - side / 2)] });
}
/**
 * These also size the two cells, so the circle stays centred when they change. The small cell
 * shrinks a full GridCom by 88 / 112, and the result enlarges it to 140, which an offset of 30
 * centres in 200.
 */
const [BIG, SMALL] = [112, 88];

/**
 * Spread into the parts that belong to one page; parts without either constant stay on both. The
 * cost and the notice about the limit are both on this page and overlap, so the page alone doesn't
 * choose between them.
 */
const WAITS = { show: { c1: 'waiting' } } as const;
const NONE = { show: { c1: 'none' } } as const;

/** The stars give one prize, which can be drawn anew before it is taken. */
export const SiXiangTaGuanXingView = layout({
  size: [720, 984],
  controllers: { c1: ['none', 'waiting'] },
  children: {
    paper: image('pop', { left: 8, right: 8, top: 36, bottom: 8 }),
    img_bg: loader({ at: [32, 60], size: [656, 664] }),
    plaque: image('title', { centerX: 0, top: 0, size: [300, 76] }),
    title: text({ ...look.title, text: '观星', centerX: 0, top: 0, size: [260, 76] }),
    com_reward: use<Prize>('SiXiangTa/ComSiXiangTaItem9', { at: [260, 292] }),
    com_big0: slot(0, 'ComSiXiangTaItem1', BIG),
    com_big1: slot(-1, 'ComSiXiangTaItem1', BIG),
    com_big2: slot(1, 'ComSiXiangTaItem1', BIG),
    com_small0: slot(-2, 'ComSiXiangTaItem2', SMALL),
    com_small1: slot(2, 'ComSiXiangTaItem2', SMALL),
    com_small2: slot(-3, 'ComSiXiangTaItem2', SMALL),
    com_small3: slot(3, 'ComSiXiangTaItem2', SMALL),
    txt_daojuName: text({ ...look.onPicture, fontSize: 26, lineHeight: 34, centerX: 0, top: 506 }),
    countLb: text({ ...look.body, text: '今日剩余观星次数', at: [248, 764], ...NONE }),
    txt_remincount: text({ ...look.section, at: [452, 765], ...NONE }),
    btn_guanxin: use<MainBtn>('Common/MainBtn', { at: [180, 824], size: [360, 92], title: '观 星', ...NONE }),
    redraws: listOf(
      {
        at: [64, 746],
        size: [280, 36],
        rows: 'across',
        align: 'middle',
        selection: 'none',
        opaque: false,
        ...WAITS,
      },
      { txt_chongzhi: text(look.body), txt_chongzhiNum: text({ ...look.section, lineHeight: 34 }) },
    ),
    cost_0: use<CostLb>('Common/CostLb', { at: [124, 790], size: [160, 44], ...WAITS }),
    txt_shangxian: text({
      ...look.small,
      text: '付费重置已达上限',
      at: [64, 798],
      size: [280, 28],
      align: 'center',
      ...WAITS,
    }),
    btn_shuaxin: use<ComBtn1>('Common/ComBtn1', { at: [64, 848], size: [280, 84], title: '重 置', ...WAITS }),
    btn_linqu: use<ComBtn0>('Common/ComBtn0', { at: [376, 848], size: [280, 84], title: '领 取', ...WAITS }),
    btnCloseBase: use('Common/CloseBtn', { right: 0, top: 8 }),
  },
});

/** A prize that is worth the gaze. */
export const ComSiXiangTaItem1 = layout({
  size: [BIG, BIG],
  children: { com_reward: use<GridCom>('Common/GridCom', { fill: 0 }) },
});
/** A smaller one. */
export const ComSiXiangTaItem2 = layout({
  size: [SMALL, SMALL],
  children: { com_reward: use<GridCom>('Common/GridCom', { at: [0, 0], pivot: [0, 0], scale: SMALL / BIG }) },
});

/** Where the stars show what they give. */
export const ComSiXiangTaItem9 = layout({
  size: [200, 200],
  controllers: { c1: ['none', 'waiting'] },
  children: {
    halo: image('halo', { centerX: 0, centerY: 0, size: [280, 280] }),
    mark: image('symbols-chart', { centerX: 0, centerY: 0, show: { c1: 'none' } }),
    com_reward: use<GridCom>('Common/GridCom', {
      at: [30, 30],
      pivot: [0, 0],
      scale: 1.25,
      show: { c1: 'waiting' },
    }),
    com_texiao: use<SpineEffComp>('Common/SpineEffComp', { at: [100, 100], untouchable: true }),
  },
});

/** The pass of those who look at the stars. */
export const SiXiangTaZhanLingView = layout({
  size: [720, 1108],
  opaque: false,
  children: {
    comp: use<ZhanlingComp>('ZhanLing/ZhanlingComp'),
    countLb: text({ ...look.body, text: '累计观星', at: [512, 308] }),
    numLb: text({ ...look.section, at: [616, 309] }),
  },
});
