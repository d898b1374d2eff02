/*
 * Lays out the page where prizes are drawn, its round exchange button and the dialog with gift
 * packs. Fourteen prize cells are placed by calculation on a ring, and nearly everything else by
 * fixed numbers. The grand prize lies inside the ring, where the empty cell with its plus button
 * and grid1 share one spot. The names of the children are what the code of the views reaches them
 * by, so they must not change alone.
 */
import { foot, group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { PackRow } from '@/ui/widgets/packs/PackRow';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';

/**
 * The left upper corner of a cell in the middle of the ring, not the middle itself. A cell 112
 * wide at 304 has its middle at 360, half of the page, and at 512 its middle is at 568, just where
 * the halo has its own.
 */
const CENTRE = [304, 512] as const;
/**
 * The outermost cells start at 304 - 288 = 16 and 304 + 288 = 592. With a width of 112 the right
 * one ends at 704, so 16 stay free on both sides of the 720.
 */
const RADIUS = 288;
/**
 * Must match the calls from prize(0) to prize(13) below; another number alone would leave a gap in
 * the ring or lay cells over each other.
 */
const PRIZES = 14;

/** The prizes lie on a ring, clockwise from the top. */
const prize = (index: number) => {
  // The half step keeps the top free between the first and the last cell. Index 0 stands at about
  // 12.9 degrees, and each further one about 25.7 degrees on.
  const angle = ((index + 0.5) * 2 * Math.PI) / PRIZES;
  // Sine goes to x and the cosine is taken from y, as y grows downwards; so angle 0 is the top.
  // Index 0 comes to [368, 231] and index 13 to [240, 231].
  return use<GridComStatue>('Common/GridComStatue', {
    at: [Math.round(CENTRE[0] + RADIUS * Math.sin(angle)), Math.round(CENTRE[1] - RADIUS * Math.cos(angle))],
  });
};

/**
 * Effects are untouchable because they lie over and between cells and buttons that must still get
 * the clicks.
 */
const effect = (x: number, y: number, scale = 1) =>
  use<SpineEffComp>('Common/SpineEffComp', { at: [x, y], scale, untouchable: true });

/** The page lies in the summon hall. */
export const FaxiangGanwuView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      halo: image('halo', { at: [100, 308], size: [520, 520] }),
      effComp8: effect(360, 560),
      effComp0: effect(300, 396),
      effComp1: effect(446, 404),
      effComp2: effect(196, 480),
      effComp3: effect(524, 500),
      effComp4: effect(180, 640),
      effComp5: effect(540, 660),
      effComp6: effect(262, 740),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 556], scale: 0.7, untouchable: true }),
      grid2: prize(0),
      grid3: prize(1),
      grid4: prize(2),
      grid5: prize(3),
      grid6: prize(4),
      grid7: prize(5),
      grid8: prize(6),
      grid9: prize(7),
      grid10: prize(8),
      grid11: prize(9),
      grid12: prize(10),
      grid13: prize(11),
      grid14: prize(12),
      grid15: prize(13),
      effComp9: effect(360, 708, 0.5),
      selectGro: group(),
      emptyCell: image('cell-empty', { at: [304, 652], size: [112, 112], group: 'selectGro' }),
      addBtn: use<UIButton>('Common/PlusBtn', { at: [332, 680], group: 'selectGro' }),
      selectLb: text({
        ...look.onPicture,
        text: '选择大奖',
        at: [260, 768],
        size: [200, 28],
        align: 'center',
        group: 'selectGro',
      }),
      grid1: use<GridComStatue>('Common/GridComStatue', { at: [304, 652] }),
      exChangeBtn: use<UIButton>('Faxiang/ExchangeBtn', { at: [432, 676] }),
    }),
    helpBtn: use('Common/HelpBtn', { at: [16, 124] }),
    txt_qudaoyq: text({
      ...look.onPicture,
      text: '悟道概率详见玩法说明',
      centerX: 0,
      top: 212,
      size: [400, 28],
      align: 'center',
    }),
    ...foot({
      giftBtn: use<ThingBtn>('Common/ThingBtn', { at: [36, 1008], title: '礼包', icon: 'items/giftbox' }),
      timeLb: text({ ...look.onPicture, at: [0, 1116], size: [176, 28], align: 'center' }),
      costPlate: image('plate', { at: [288, 976], size: [144, 48] }),
      itemIcon: loader({ at: [300, 978], size: [44, 44] }),
      countLb: text({ ...look.cream, bold: true, at: [352, 983] }),
      chouBtn: use<MainBtn>('Common/MainBtn', { at: [180, 1040], size: [360, 92], title: '悟道' }),
      timesDisc: image('disc-dark', { at: [600, 1016], size: [80, 80] }),
      drawTimesLb: text({
        ...look.cream,
        fontSize: 34,
        bold: true,
        at: [600, 1036],
        size: [80, 40],
        align: 'center',
      }),
      timesLb: text({
        ...look.onPicture,
        text: '剩余次数',
        at: [576, 1100],
        size: [128, 28],
        align: 'center',
      }),
    }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/**
 * The mark keeps 14 from each edge of the disc, which leaves it 36 of the 64. On the page the
 * button stands 16 to the right of the grand prize, with its middle at the same height, 708.
 */
export const ExchangeBtn = layout({
  kind: 'button',
  size: [64, 64],
  pivot: [0.5, 0.5],
  reach: [72, 72],
  children: { disc: image('disc-dark', { fill: 0 }), mark: image('function-rebirth', { fill: 14 }) },
});

/**
 * The list keeps 24 from both sides of the dialog: 24 + 624 + 24 = 672.
 */
export const FaxiangGiftView = layout({
  size: [672, 648],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '悟道礼包' }),
    list: list<PackRow>('Common/PackRow', {
      at: [24, 100],
      size: [624, 512],
      rows: 'down',
      gap: 10,
      padding: 6,
      selection: 'none',
    }),
  },
});
