/*
 * Lays out the page of a pet's slots round its portrait, and the elliptical window that clips the
 * portrait. The page's controller switches between 'spirits' and 'books': lsBt opens page 1 and
 * ysBt page 0, and each shows only on the page that it leaves, which is why both can stand at the
 * same place. The portrait, 200 wide at 260, is centred on the 300 wide bg at 210, both having
 * their middle at x 360.
 */
import { drawing, foot, layout, loader, middle, use } from '@/layer/layout';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import { powerLine } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { YuanShenGrid as Slot } from './YuanShenGrid';
import type { YuanShenSpine as Portrait } from './YuanShenSpine';

/**
 * Slots stand in four columns, two to a column and 156 apart; the inner columns start 76 lower
 * than the outer ones, at 816 instead of 740.
 */
const slot = (x: number, y: number) => use<Slot>('Common/YuanShenGrid', { at: [x, y] });
/**
 * Two of these fill the row evenly: 68 + 280 ends at 348, 24 before the second at 372, which ends
 * at 652 and leaves 68 again.
 */
const button = { size: [280, 80] } as const;

/** What a pet wears, round its portrait: eight slots a page. */
export const ChildYsYuanShen = layout({
  size: [720, 1280],
  opaque: false,
  controllers: { stateCtrl: ['spirits', 'books'] },
  children: {
    ...middle({
      tjBt: use<IconBtn1>('Common/IconBtn1', { at: [16, 504], title: '元神', icon: 'function-spirits' }),
      lsBt: use<IconBtn1>('Common/IconBtn1', {
        at: [616, 504],
        title: '炼神槽',
        icon: 'function-guide',
        opens: { stateCtrl: 1 },
        show: { stateCtrl: 'spirits' },
      }),
      ysBt: use<IconBtn1>('Common/IconBtn1', {
        at: [616, 504],
        title: '元神槽',
        icon: 'function-spirits',
        opens: { stateCtrl: 0 },
        show: { stateCtrl: 'books' },
      }),
    }),
    ...foot({
      bg: loader({ at: [210, 752], size: [300, 300] }),
      spineComp: use<Portrait>('YuanShen/YuanShenSpine', { at: [260, 802], untouchable: true }),
      item0: slot(32, 740),
      item1: slot(32, 896),
      item2: slot(148, 816),
      item3: slot(148, 972),
      item4: slot(444, 816),
      item5: slot(444, 972),
      item6: slot(560, 740),
      item7: slot(560, 896),
      power: powerLine({ at: [260, 1024], size: [200, 30] }),
      offBt: use<ComBtn1>('Common/ComBtn1', { ...button, at: [68, 1152], title: '一键卸下' }),
      equipBt: use<ComBtn0>('Common/ComBtn0', { ...button, at: [372, 1152], title: '一键佩戴' }),
    }),
  },
});

export { slotCell as YuanShenGrid2 } from './slotCell.layout';

/** A pet in a round window. */
export const YuanShenSpine = layout({
  size: [200, 200],
  mask: 'maskSp',
  children: {
    maskSp: drawing({ fill: 0, shape: 'ellipse' }),
    spineComp: use<SpineCom>('Common/SpineCom', { at: [100, 190], scale: 0.6 }),
  },
});
