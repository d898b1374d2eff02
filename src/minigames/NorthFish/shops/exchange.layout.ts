/*
 * Lays out the exchange panel, the tab of a layer and the tile of an offer. The exported names are
 * the ones that the component classes ask for, and the names of the children are the fields that
 * those classes fill, so neither can be renamed on one side alone. The imported classes serve as
 * types here, and the lists find their cells by the path in the string.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { ComCostBtn2 } from '@/ui/widgets/buttons/ComCostBtn2';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { ComNorthFishtem4 as Layer } from './ComNorthFishtem4';
import type { ComNorthFishtem5 as Offer } from './ComNorthFishtem5';

/** A layer of goods for each stage of the creature. */
export const NorthFishDuiHuanView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      spineComp: use<SpineCom>('Common/SpineCom', { at: [446, 518], scale: 0.9, untouchable: true }),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 204 }),
    topImg: loader({ at: [26, 262], size: [167, 186] }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 504], size: [704, 640] }),
      channel: image('track', { at: [32, 528], size: [656, 132] }),
      tabList: list<Layer>('NorthFish/ComNorthFishtem4', { at: [36, 532], size: [648, 124], rows: 'across' }),
      list: list<Offer>('NorthFish/ComNorthFishtem5', {
        at: [32, 668],
        size: [656, 452],
        rows: 'grid',
        perLine: 2,
        gap: [12, 7],
        virtual: true,
        selection: 'none',
      }),
    }),
  },
});

/**
 * Four tabs of 162 fill the 648 of tabList exactly, one for each of the four layers in the tables.
 * The selected page brings up the slip and changes the colour of the title to stand out against
 * it.
 */
export const ComNorthFishtem4 = layout({
  kind: 'button',
  toggle: 'radio',
  size: [162, 124],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    slip: image('tab', { fill: 4, show: { selected: 'yes' } }),
    img_icon: loader({ centerX: 0, top: 10, size: [112, 72] }),
    title: text({
      ...look.sign,
      fontSize: 30,
      lineHeight: 36,
      color: CREAM,
      left: 0,
      right: 0,
      top: 80,
      when: { selected: { yes: { color: look.sign.color } } },
    }),
  },
});

/**
 * Two tiles of 322 and the gap of 12 make up the 656 of the list; three rows take 3 × 144 + 2 × 7
 * = 446 of its 452, enough for the six offers of a layer. On soldOut the label takes the place of
 * the cost button, and the count goes too.
 */
export const ComNorthFishtem5 = layout({
  size: [322, 144],
  controllers: { c1: ['open', 'soldOut'] },
  children: {
    slab: image('track', { fill: 0 }),
    com_reward: use<GridCom>('Common/GridCom', { at: [16, 16], when: { c1: { soldOut: { alpha: 0.5 } } } }),
    txt_name: text({ ...look.section, color: CREAM, at: [136, 10], size: [178, 32] }),
    txt_limit: text({ ...look.small, color: '#ffffff', at: [136, 42], show: { c1: 'open' } }),
    img_touch: use<ComCostBtn2>('Common/ComCostBtn2', {
      at: [134, 74],
      size: [172, 60],
      show: { c1: 'open' },
    }),
    soldLb: text({
      ...look.section,
      color: CREAM,
      alpha: 0.7,
      text: '已兑完',
      at: [134, 88],
      size: [172, 32],
      align: 'center',
      show: { c1: 'soldOut' },
    }),
  },
});
