/*
 * Lays out the bag's window: a frame with tabs, two lists over the same well, and a button for two
 * of the tabs. The controller `tabCtrl` decides which list and which button are visible.
 */
import { image, layout, list, loader, use } from '@/layer/layout';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { FrameCom } from '@/ui/widgets/frames/FrameCom';
import type { BagGrid } from '@/ui/widgets/items/BagGrid';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';

/**
 * Shared by the well and both lists so that they cover each other exactly: 656 wide and 704 high
 * in a window of 720 by 1280.
 */
const field = { left: 32, right: 32, top: 312, bottom: 264 } as const;

const cells = {
  ...field,
  rows: 'grid',
  perLine: 5,
  gap: [12, 4],
  padding: [24, 8],
  virtual: true,
  selection: 'none',
} as const;

/**
 * Both buttons stand in this one place, which works because they belong to different tabs.
 */
const main = { right: 64, bottom: 48, size: [248, 72] } as const;

/**
 * The order of the pages matters: tabs are addressed by index, so `equip` is 4, `frag` 5 and
 * `item` 6.
 */
export const BagView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['lunarMasion', 'yulei', 'baoyu', 'miji', 'equip', 'frag', 'item'] },
  children: {
    baseBg: use<FrameCom>('Common/FrameCom', { left: 0, right: 0, top: 96, bottom: 0, title: '背包' }),
    bg: loader({ left: 25, right: 25, bottom: 25, size: [670, 144] }),
    well: image('well', field),
    list: list<BagGrid | GridCom>('Common/GridCom', { ...cells, show: { tabCtrl: ['equip', 'frag'] } }),
    list1: list<BagGrid | GridCom>('Common/GridCom', {
      ...cells,
      show: { tabCtrl: ['lunarMasion', 'yulei', 'baoyu', 'miji', 'item'] },
    }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 560, title: '这里空空如也' }),
    spineComp: use<SpineCom>('Common/SpineCom', { left: 216, bottom: 44, scale: 0.6, untouchable: true }),
    hcBt: use<ComBtn0>('Common/ComBtn0', { ...main, title: '一键合成', show: { tabCtrl: 'frag' } }),
    rlBt: use<ComBtn0>('Common/ComBtn0', { ...main, title: '前往熔炼', show: { tabCtrl: 'equip' } }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});
