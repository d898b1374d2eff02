import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { IconBtn } from '@/ui/widgets/buttons/IconBtn';
import type { PayBtn1 } from '@/ui/widgets/buttons/PayBtn1';
import { goods } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SkinShopItem as Offer } from './SkinShopItem';

export const SkinShopView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 152 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [370, 500], scale: 0.8, untouchable: true }),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 520], size: [704, 624] }),
      list: list<Offer>('SkinShop/SkinShopItem', {
        at: [32, 544],
        size: [656, 576],
        rows: 'grid',
        gap: [12, 8],
        selection: 'none',
      }),
    }),
  },
});

const gone = { buyCtrl: { soldOut: { alpha: 0.5 } } } as const;

export const SkinShopItem = layout({
  size: [322, 284],
  controllers: { tagCtrl: ['plain', 'new', 'limited'], buyCtrl: ['forSale', 'soldOut'] },
  children: {
    paper: image('row', { fill: 0 }),
    viewImg: loader({ at: [20, 30], size: [140, 166], fit: 'stretch', when: gone }),
    frameImg: loader({ at: [14, 24], size: [152, 236], fit: 'stretch', when: gone }),
    cardImg: loader({ at: [18, 54], size: [144, 134], when: gone }),
    tag: use<UILabel>('Common/Flag', {
      at: [4, 8],
      size: [76, 32],
      title: '新品',
      show: { tagCtrl: ['new', 'limited'] },
      when: { tagCtrl: { limited: { title: '限定' } } },
    }),
    petLb: text({ ...look.section, fontSize: 22, at: [14, 208], size: [152, 32], align: 'center' }),
    nameImg: loader({ at: [176, 8], size: [128, 104], when: gone }),
    boxBtn: use<IconBtn>('Common/IconBtn', { at: [200, 114], size: [80, 80], icon: 'items/chest-gold' }),
    buyBtn: use<PayBtn1>('Common/PayBtn1', { at: [170, 204], size: [138, 68], show: { buyCtrl: 'forSale' } }),
    soldLb: text({
      ...look.section,
      text: '已售罄',
      at: [170, 220],
      size: [138, 32],
      align: 'center',
      show: { buyCtrl: 'soldOut' },
    }),
  },
});

/** What comes with a skin. */
export const SkinShopRewardView = layout({
  size: [640, 440],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '购买获得' }),
    list: { ...goods([67, 136], 5, 96), align: 'middle' },
    okBtn: use<ComBtn0>('Common/ComBtn0', { centerX: 0, bottom: 40, size: [280, 80], title: '确 定' }),
  },
});
