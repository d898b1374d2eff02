/*
 * Lays out the choice of a buff between two waves and the list of buffs already picked. Both show
 * a buff through the same ring icon at different scales. The three pages of c1 on a card follow
 * the quality: cell2 is the default for the first page, and the others swap in cell3 and cell4.
 * The row of cards is sized for three: 3 times 232, less two overlaps of 10, makes 676, so a
 * fourth card or a wider one would not fit. The halo turns about its middle, 360 degrees in 90
 * seconds, which is 4 a second.
 */
import { drawing, image, layout, list, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look, VEIL } from '@/ui/look';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { ComXiXingZhiLubuffItem as Card } from './ComXiXingZhiLubuffItem';
import type { ComXiXingZhiLuyulanItem as Picked } from './ComXiXingZhiLuyulanItem';
import type { ComXiXingZhiLuzengyi as Pet } from './ComXiXingZhiLuzengyi';
import type { ComXiXingzhiluBuffIcon as Icon } from './ComXiXingzhiluBuffIcon';

/**
 * Shared by the lists of cards and pets. It sets no direction despite its name; each list gives
 * its own rows. With no selection kept by the list, the chosen card has to be marked by its own
 * selectImg. The list of picked buffs does not use this.
 */
const rows = { selection: 'none', opaque: false } as const;

/** Between two waves: one of the buffs on offer, and what is left of the pets. */
export const XiXingZhiLuGainSelecView = layout({
  size: [720, 1280],
  children: {
    BlackBg: drawing({ fill: 0, shape: 'rectangle', color: VEIL, alpha: 0.4 }),
    ...middle({
      halo: image('halo', { at: [-30, 76], size: [780, 780], pivot: [0.5, 0.5] }),
      plaque: image('title', { centerX: 0, top: 104, size: [300, 76] }),
      titleLb: text({ ...look.title, text: '选择增益', centerX: 0, top: 104, size: [260, 76] }),
      list_buff: list<Card>('XiXingZhilu/ComXiXingZhiLubuffItem', {
        ...rows,
        centerX: 0,
        top: 240,
        size: [676, 452],
        rows: 'across',
        gap: -10,
      }),
      panel: use('Common/Panel', { at: [8, 780], size: [704, 336] }),
      list_hero: list<Pet>('XiXingZhilu/ComXiXingZhiLuzengyi', {
        ...rows,
        at: [26, 812],
        size: [668, 152],
        rows: 'across',
        align: 'middle',
        gap: 8,
        padding: [4, 8],
      }),
      btn_sele: use<MainBtn>('Common/MainBtn', { at: [180, 984], title: '确定' }),
    }),
  },
  transitions: {
    turn: { auto: true, moves: { halo: { from: { rotation: 0 }, to: { rotation: 360 }, seconds: 90 } } },
  },
});

/** A buff to choose. Those that are not chosen stand back. */
export const ComXiXingZhiLubuffItem = layout({
  size: [232, 452],
  pivot: [0.5, 0.5],
  controllers: { c1: ['fine', 'rare', 'finest'] },
  children: {
    com_texiao: use<SpineEffComp>('Common/SpineEffComp', { at: [116, 226], untouchable: true }),
    card: image('cell2', {
      fill: -4,
      when: { c1: { rare: { sprite: 'cell3' }, finest: { sprite: 'cell4' } } },
    }),
    selectImg: image('cell-on', { fill: -8 }),
    com_buff: use<Icon>('XiXingZhilu/ComXiXingzhiluBuffIcon', { at: [32, 44] }),
    txt_buffName: text({ ...look.sign, fontSize: 44, lineHeight: 52, at: [8, 234], size: [216, 52] }),
    txt_desc: text({ ...look.body, at: [24, 298], size: [184, 110], align: 'center' }),
    img_touch: use<kongBtn>('Common/kongBtn', { fill: 0 }),
  },
});

/** A pet and what is left of its life. */
export const ComXiXingZhiLuzengyi = layout({
  size: [100, 136],
  children: {
    com_yishou: use<YiShouCom>('Common/YiShouCom', { at: [-6, -6], scale: 0.9, untouchable: true }),
    bar_hp: use<UIBar>('Common/PlainBar', { at: [0, 110], size: [100, 24] }),
  },
});

/** The buffs picked in this run. */
export const XiXingZhiLuGainpreview = layout({
  size: [656, 760],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '本次增益' }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 300, title: '还没有选择增益' }),
    list_showBuff: list<Picked>('XiXingZhilu/ComXiXingZhiLuyulanItem', {
      at: [24, 104],
      size: [608, 616],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});

/**
 * The icon measures about 87 at this scale and ends near 103, so the texts at 124 stand clear of
 * it, and the description ends 20 before the right edge. The alignment has to follow the spread of
 * look.sign to win over it. The list around it is 616 high: five rows with their gaps take 592,
 * and a sixth begins below the edge.
 */
export const ComXiXingZhiLuyulanItem = layout({
  size: [608, 112],
  children: {
    paper: image('row', { fill: 0 }),
    com_buff: use<Icon>('XiXingZhilu/ComXiXingzhiluBuffIcon', { at: [16, 12], scale: 0.52 }),
    txt_buffName: text({ ...look.sign, at: [124, 8], align: 'left' }),
    txt_desc: text({ ...look.body, at: [124, 64], size: [464, 34] }),
  },
});
