/*
 * Lays out the star event: the main view with the chosen pet and the list of steps, the small part
 * that shows the choice, a row for one step, and the dialog for choosing a pet. Controllers switch
 * the parts on and off. The row's pages are picked by index, so their order is part of the
 * contract with the code: 0 is locked or open, 1 is reached or taken.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { YiShouSelectComp } from '@/pets/YiShou/YiShouSelectComp';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { PayBtn } from '@/ui/widgets/buttons/PayBtn';
import { goods } from '@/ui/widgets/parts';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import { goalRows } from '../LeijiChongZhi/goals.layout';
import type { ComZiXuanShenXingItem0 as Choice } from './ComZiXuanShenXingItem0';
import type { ComZiXuanShenXingItem1 as Step } from './ComZiXuanShenXingItem1';

/**
 * The hint shows on the page nobody only, over the place for the pet. The two plates at the foot
 * mirror each other: one starts 16 from the left, the other ends at 456 + 248 = 704, which is 16
 * from the right of 720.
 */
export const ZiXuanShenXingView = layout({
  size: [720, 1280],
  controllers: { c1: ['nobody', 'chosen'] },
  children: {
    bg2: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 152 }),
      btn_choose: use<Choice>('ZiXuanShenXing/ComZiXuanShenXingItem0', { centerX: 0, top: 262 }),
    }),
    hint: use<UILabel>('Common/TextPlate', {
      centerX: 0,
      top: 210,
      size: [400, 44],
      title: '选定一只异兽，升星即得奖励',
      show: { c1: 'nobody' },
    }),
    ...foot({
      txt_lishi: use<UILabel>('Common/TextPlate', { at: [16, 460], size: [248, 44] }),
      txt_time: use<UILabel>('Common/TextPlate', { at: [456, 460], size: [248, 44] }),
      panel: use('Common/Panel', { at: [8, 520], size: [704, 624] }),
      list: list<Step>('ZiXuanShenXing/ComZiXuanShenXingItem1', goalRows),
    }),
  },
});

/** The chosen pet, or a place for one. */
export const ComZiXuanShenXingItem0 = layout({
  size: [176, 256],
  controllers: { c1: ['nobody', 'chosen'] },
  children: {
    com_grid: use<YiShouCom>('Common/YiShouCom', { at: [32, 32], scale: 1.5, untouchable: true }),
    plus: image('plus', { at: [52, 52], size: [72, 72], show: { c1: 'nobody' } }),
    img_touch: use<kongBtn>('Common/kongBtn', { at: [4, 4], size: [168, 168] }),
    btn_change: use<ComBtn1>('Common/ComBtn1', { centerX: 0, top: 188, size: [152, 64] }),
  },
});

/**
 * Shared place of the free and the buy button. The buy button gives its own size after the spread,
 * so 144 by 108 wins over 144 by 72.
 */
const action = { right: 20, size: [144, 72] } as const;
/**
 * Makes the word that takes a button's place once the reward is taken. It has the same right edge
 * and width as the button; at top 40 and 32 high, the free one is centred at 56, like the button
 * from 20 to 92.
 */
const over = (word: string, top: number) =>
  text({ ...look.section, text: word, right: 20, top, size: [144, 32], align: 'center' });

/** What a number of stars brings: for nothing above, for money below. */
export const ComZiXuanShenXingItem1 = layout({
  size: [656, 216],
  controllers: { c1: ['locked', 'reached'], ptctr: ['open', 'taken'], czctr: ['open', 'taken'] },
  children: {
    paper: image('row', { fill: 0 }),
    item_hero: use<YiShouCom>('Common/YiShouCom', { at: [24, 52], untouchable: true }),
    list_reward0: goods([160, 18], 3),
    list_reward1: goods([160, 120], 3),
    btn_mainfei: use<ComBtn0>('Common/ComBtn0', {
      ...action,
      top: 20,
      title: '免 费',
      show: { ptctr: 'open' },
      when: { c1: { locked: { greyed: true } } },
    }),
    freeOverLb: { ...over('已领取', 40), show: { ptctr: 'taken' } },
    btn_cz: use<PayBtn>('Common/PayBtn', {
      ...action,
      top: 96,
      size: [144, 108],
      show: { czctr: 'open' },
      when: { c1: { locked: { greyed: true } } },
    }),
    paidOverLb: { ...over('已购买', 142), show: { czctr: 'taken' } },
  },
});

/**
 * The list sits 8 inside the well on all sides. It selects nothing by itself, so marking the
 * chosen cell is up to the code. The two buttons leave 72 at either edge of the 640: the second
 * ends at 344 + 224 = 568.
 */
export const ZiXuanShenXingChooseView = layout({
  size: [640, 640],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '选择异兽' }),
    well: image('well', { at: [32, 104], size: [576, 404] }),
    list_choose: list<YiShouSelectComp>('Common/YiShouSelectComp', {
      at: [40, 112],
      size: [560, 388],
      rows: 'grid',
      perLine: 4,
      gap: [24, 16],
      padding: [20, 12],
      virtual: true,
      selection: 'none',
    }),
    emptyTip: use<UILabel>('Common/EmptyTip', { centerX: 0, top: 200, title: '暂无五星的顶级异兽' }),
    btn_quxiao: use<ComBtn1>('Common/ComBtn1', { at: [72, 532], size: [224, 76], title: '取 消' }),
    btn_queding: use<ComBtn0>('Common/ComBtn0', { at: [344, 532], size: [224, 76], title: '确 定' }),
  },
});
