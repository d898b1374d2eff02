/*
 * Lays out everything that shows jades: the slots of a totem, the tips of one jade, and the
 * windows for composing, choosing and looking them up. Lists name their rows by path, so the size
 * of a row layout and the size of its list have to be changed together. Controllers pick between
 * variants of one layout. In the tips, for example, a single button stands in the middle at 176,
 * and on the page 'both' the two move apart to 40 and 312.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { line, slotChoices } from '@/ui/widgets/parts';
import type { TuTengByEquipItem as Choice } from './TuTengByEquipItem';
import type { TuTengByGrid1 as BookCell } from './TuTengByGrid1';
import type { ZongZuByTipItem as Grade } from './ZongZuByTipItem';

/**
 * Shared by the captions that stand under or between pictures. Callers spread it first and then
 * add place and size, so what they write after it wins, as the smaller font of the slot names
 * does.
 */
const centred = { ...look.section, align: 'center' } as const;

/** A slot of a totem. */
export const TuTengByGrid = layout({
  kind: 'button',
  size: [128, 160],
  pivot: [0.5, 0.5],
  controllers: { stateCtrl: ['empty', 'filled'] },
  children: {
    frameImg: loader({ at: [8, 0], size: [112, 112] }),
    jadeImg: loader({ at: [30, 18], size: [68, 68], when: { stateCtrl: { empty: { alpha: 0.35 } } } }),
    levelLb: text({
      ...look.onPicture,
      at: [20, 78],
      size: [88, 28],
      align: 'right',
      show: { stateCtrl: 'filled' },
    }),
    nameLb: text({ ...centred, fontSize: 22, at: [0, 120], size: [128, 32] }),
    redImg: image('dot', { right: 2, top: -6, hidden: true }),
  },
});

/**
 * Height of the sunken field behind the levels. The list is 2 less and starts 1 lower, which
 * leaves a rim of 1 above and below: the field spans 412 to 734, the list 413 to 733. The 320 left
 * hold exactly five rows of 64, as many as a jade has levels.
 */
const GRADES = 322;

/** What a jade gives, on every level. */
export const ZongZuByTips = layout({
  size: [608, 880],
  controllers: { pageCtrl: ['plain', 'compose', 'replace', 'both'] },
  opaque: false,
  children: {
    sun: use('Common/Sun', { at: [134, 0], pivot: [0, 0], scale: 340 / 420, untouchable: true }),
    paper: image('pop', { left: 0, right: 0, top: 252, bottom: 0 }),
    jadeImg: loader({ at: [210, 76], size: [188, 188] }),
    nameLb: text({ ...look.itemName, left: 32, right: 32, top: 292, align: 'center' }),
    powerLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 344, size: [240, 44] }),
    well: image('well', { at: [40, 412], size: [528, GRADES] }),
    list: list<Grade>('ZongZuTuTeng/ZongZuByTipItem', {
      at: [40, 413],
      size: [528, GRADES - 2],
      rows: 'down',
      virtual: true,
      selection: 'none',
    }),
    replaceBtn: use<ComBtn1>('Common/ComBtn1', {
      at: [176, 764],
      size: [256, 80],
      title: '更换',
      show: { pageCtrl: ['replace', 'both'] },
      when: { pageCtrl: { both: { at: [40, 764] } } },
    }),
    composeBtn: use<ComBtn0>('Common/ComBtn0', {
      at: [176, 764],
      size: [256, 80],
      title: '合成',
      show: { pageCtrl: ['compose', 'both'] },
      when: { pageCtrl: { both: { at: [312, 764] } } },
    }),
  },
});

/**
 * As wide as the list in the tips, and a fifth of its height. A taller row would push the last
 * level out of sight until the player scrolls.
 */
export const ZongZuByTipItem = layout({
  size: [528, 64],
  children: {
    levelLb: text({ ...look.body, at: [28, 15], size: [76, 34] }),
    contentLb: text({ ...look.body, at: [112, 15], size: [392, 34] }),
  },
});

/**
 * Takes the left edge; the shared top keeps the two pieces and the result on one line.
 */
const piece = (x: number) => use<GridCom>('Common/GridCom', { at: [x, 148] });
/**
 * Takes the same x as the grid above it. The text is 160 wide and starts 24 further left, so its
 * middle is at x + 56, the middle of a grid 112 wide. For 56 and 224 the names span 32 to 192 and
 * 200 to 360, so neighbours stay 8 apart.
 */
const name = (x: number) => text({ ...centred, at: [x - 24, 268], size: [160, 32] });

/** Several jades become a better one. */
export const TuTengByHcView = layout({
  size: [656, 552],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '宝玉合成' }),
    firstGrid: piece(56),
    plus: image('plus', { at: [180, 188], size: [32, 32] }),
    otherGrid: piece(224),
    go: image('go', { at: [364, 180], size: [36, 48] }),
    madeGrid: piece(452),
    firstLb: name(56),
    otherLb: name(224),
    madeLb: name(452),
    ownLb: text({ ...centred, left: 32, right: 32, top: 356, size: [592, 32] }),
    confirmBtn: use<MainBtn>('Common/MainBtn', { centerX: 0, top: 416, size: [320, 88], title: '合 成' }),
  },
});

/** The jades that fit a slot. */
export const TuTengByEquipView = layout({
  size: [672, 816],
  children: slotChoices<Choice>('ZongZuTuTeng/TuTengByEquipItem', '选择宝玉', '没有可嵌入的宝玉'),
});

/**
 * One row serves both a jade in the bag and the one in the slot. The two buttons share the same
 * place from line.action, so stateCtrl has to show just one of them.
 */
export const TuTengByEquipItem = layout({
  size: [624, 128],
  controllers: { stateCtrl: ['bag', 'worn'] },
  children: {
    paper: image('row', { fill: 0 }),
    grid: use<GridCom>('Common/GridCom', { at: [12, 8] }),
    nameLb: text({ ...line.title, at: [144, 24], size: [300, 36] }),
    contentLb: text({ ...look.body, at: [144, 66], size: [320, 34] }),
    wearBtn: use<UIButton>('Common/ComBtn0', { ...line.action, title: '嵌入', show: { stateCtrl: 'bag' } }),
    takeOffBtn: use<UIButton>('Common/ComBtn1', {
      ...line.action,
      title: '卸下',
      show: { stateCtrl: 'worn' },
    }),
  },
});

/** All jades there are. */
export const TuTengByTjView = layout({
  size: [680, 976],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '宝玉图鉴' }),
    list: list<BookCell>('ZongZuTuTeng/TuTengByGrid1', {
      at: [24, 104],
      size: [632, 836],
      rows: 'grid',
      perLine: 5,
      gap: [0, 12],
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * Five cells of 126 take 630 of the 632 that the list of the book is wide, so there is no gap
 * across and hardly room to widen a cell. The grid is untouchable so that a tap goes to the cell,
 * which is the button.
 */
export const TuTengByGrid1 = layout({
  kind: 'button',
  size: [126, 156],
  pivot: [0.5, 0.5],
  children: {
    grid: use<GridCom>('Common/GridCom', { at: [7, 0], untouchable: true }),
    nameLb: text({ ...centred, fontSize: 22, at: [0, 118], size: [126, 32] }),
  },
});
