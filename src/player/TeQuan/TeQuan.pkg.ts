/*
 * Lays out the screen that sells privilege cards and the single card in its list. The view holds a
 * stage with a figure above a panel, and the list in that panel creates one TeQuanItem for each
 * row it is given. A card stacks alternative parts in the same places, and three controllers
 * decide which of them show.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComCostBtn2 } from '@/ui/widgets/buttons/ComCostBtn2';
import type { PayBtn } from '@/ui/widgets/buttons/PayBtn';
import { goods } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { TeQuanItem as Card } from './TeQuanItem';

/**
 * The list's height of 592 fits exactly three cards: 3 × 192 plus 2 gaps of 8. A change to the
 * card's height or the gap needs a new height here.
 */
export const TeQuanView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 152 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 490], scale: 0.82, untouchable: true }),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 512], size: [704, 632] }),
      list: list<Card>('TeQuan/TeQuanItem', {
        at: [32, 536],
        size: [656, 592],
        rows: 'down',
        gap: 8,
        selection: 'none',
      }),
    }),
  },
});

/**
 * All three slips share this corner without overlapping, because labelCtrl stands on one page at a
 * time; the two tags below rely on tagCtrl in the same way.
 */
const slip = { at: [588, -6] } as const;
const tag = { at: [384, 16], size: [104, 40] } as const;

/**
 * The order of the pages in labelCtrl and tagCtrl is fixed by the table, since the card selects
 * them by number: bq 1 is the first label, while tsbq 0 is none and 2 is month. buyCtrl is
 * selected by name, so its names must stay in step with setData.
 */
export const TeQuanItem = layout({
  size: [656, 192],
  controllers: {
    labelCtrl: ['recommended', 'bargain', 'new'],
    tagCtrl: ['none', 'forever', 'month'],
    buyCtrl: ['money', 'goods', 'held'],
  },
  children: {
    paper: image('row', { fill: 0 }),
    bg: loader({ at: [12, 12], size: [176, 168] }),
    portrait: loader({ at: [10, 0], size: [184, 180] }),
    nameLb: text({ ...look.sign, fontSize: 38, lineHeight: 48, at: [212, 12] }),
    descLb: text({ ...look.body, fontSize: 22, lineHeight: 32, at: [212, 62], size: [360, 32] }),
    rewardList: goods([212, 102], 3),
    foreverTag: use('Common/TextPlate', { ...tag, title: '永久', show: { tagCtrl: 'forever' } }),
    monthTag: use('Common/TextPlate', { ...tag, title: '30天', show: { tagCtrl: 'month' } }),
    recommendedSlip: use('Common/Slip', { ...slip, title: '推荐', show: { labelCtrl: 'recommended' } }),
    bargainSlip: use('Common/Slip', { ...slip, title: '超值', show: { labelCtrl: 'bargain' } }),
    newSlip: use('Common/Slip', { ...slip, title: '新品', show: { labelCtrl: 'new' } }),
    buyBtn: use<PayBtn>('Common/PayBtn', { at: [464, 72], size: [176, 108], show: { buyCtrl: 'money' } }),
    activateLb: text({
      ...look.label,
      text: '激活',
      at: [464, 78],
      size: [176, 28],
      align: 'center',
      show: { buyCtrl: 'goods' },
    }),
    activateBtn: use<ComCostBtn2>('Common/ComCostBtn2', {
      at: [464, 108],
      size: [176, 72],
      show: { buyCtrl: 'goods' },
    }),
    heldImg: use('Common/TextPlate', {
      at: [480, 122],
      size: [144, 44],
      title: '已激活',
      show: { buyCtrl: 'held' },
    }),
  },
});
