import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { ZhuXianJianManItem as Goods } from './ZhuXianJianManItem';

/** The merchant stands behind his goods. */
export const ZhuXianJianManView = layout({
  size: [720, 976],
  opaque: false,
  children: {
    sun: use('Common/Sun', { at: [130, 0], size: [460, 460], untouchable: true }),
    bg: image('people/merchant', { at: [160, 8], size: [400, 533] }),
    baseBg: use<UILabel>('Common/DialogComp', {
      left: 16,
      right: 16,
      top: 340,
      bottom: 0,
      title: '神秘商人',
    }),
    list: list<Goods>('ZhuXianJianZhen/ZhuXianJianManItem', {
      at: [48, 440],
      size: [624, 492],
      rows: 'grid',
      perLine: 3,
      gap: 12,
      selection: 'none',
    }),
  },
});

/** The whole card buys. */
export const ZhuXianJianManItem = layout({
  kind: 'button',
  size: [200, 240],
  pivot: [0.5, 0.5],
  controllers: { state: ['offered', 'sold'] },
  children: {
    bg: image('row', { fill: 0 }),
    nameLb: text({ ...look.section, left: 8, right: 8, top: 14, align: 'center' }),
    grid: use<GridCom>('Common/GridCom', { at: [44, 54], untouchable: true }),
    plate: image('plate', { at: [28, 172], size: [144, 48] }),
    costIcon: loader({ at: [34, 174], size: [44, 44], show: { state: 'offered' } }),
    costLb: text({ ...look.cream, bold: true, at: [84, 179], size: [80, 34], show: { state: 'offered' } }),
    souImg: text({
      ...look.cream,
      bold: true,
      text: '已售罄',
      at: [28, 179],
      size: [144, 34],
      align: 'center',
      show: { state: 'sold' },
    }),
  },
});
