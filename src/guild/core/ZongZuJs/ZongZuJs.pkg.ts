/*
 * Lays out the worship view: boxes along a bar above, and below them two cards, the free worship
 * on the left and the paid one on the right. The helpers place a card's parts from its left edge,
 * so both cards match. Later children lie over earlier ones, which puts the paper over the foot of
 * the altar.
 */
import { image, layout, loader, text, use } from '@/layer/layout';
import type { UIText } from '@/layer/text/UIText';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComCostBtn2 } from '@/ui/widgets/buttons/ComCostBtn2';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { goods } from '@/ui/widgets/parts';

/**
 * The boxes stand at the ends of the bar's segments in ZongZuJs.ts. The bar starts at 100 and is
 * 500 wide for 1000 units, so the first segment's end, 130, lies at 165, just before the box at
 * 170.
 */
const box = (left: number) =>
  use<UIComponent & { readonly grid: GridComStatue; readonly lb: UIText }>('Common/Milestone', {
    at: [left, 586],
  });
/** A kind of worship on its card. */
const card = (left: number) => image('row', { at: [left, 740], size: [304, 436] });
/**
 * Centred on the card: 92 + 120 + 92 = 304, the card's width.
 */
const gift = (left: number, picture: 'items/tea' | 'items/wine') =>
  image(picture, { at: [left + 92, 754], size: [120, 120] });
/**
 * Its top at 844 is 30 above the gift's lower edge at 874, so the gift seems to stand on it.
 */
const stand = (left: number) => image('stand', { at: [left + 57, 844], size: [190, 80] });
const count = (left: number) => text({ ...look.body, at: [left, 1116], size: [304, 34], align: 'center' });

/** The altar rises from the paper. */
export const ZongZuJs = layout({
  size: [720, 1228],
  children: {
    sun: use('Common/Sun', { at: [150, 24], untouchable: true }),
    bg0: loader({ at: [120, 48], size: [480, 400] }),
    bg1: loader({ at: [318, 44], size: [84, 168] }),
    baseBg: use<UILabel>('Common/DialogComp', { at: [16, 428], size: [688, 796], title: '祭祀' }),
    sumLb: text({ ...look.body, fontSize: 26, at: [40, 524], size: [640, 36], align: 'center' }),
    bar: use<UIBar>('Common/PlainBar', { at: [100, 610], size: [500, 32] }),
    disc: image('disc-plain', { at: [40, 590], size: [72, 72] }),
    numLb: text({ ...look.section, at: [40, 609], size: [72, 32], align: 'center' }),
    box0: box(170),
    box1: box(310),
    box2: box(447),
    box3: box(586),
    card0: card(48),
    stand0: stand(48),
    gift0: gift(48, 'items/tea'),
    rewardList0: goods([80, 942], 3),
    freeBtn: use<ComBtn0>('Common/ComBtn0', { at: [72, 1032], size: [256, 76], title: '免费祭祀' }),
    freeLb: count(48),
    card1: card(368),
    stand1: stand(368),
    gift1: gift(368, 'items/wine'),
    rewardList1: goods([400, 942], 3),
    costBtn: use<ComCostBtn2>('Common/ComCostBtn2', { at: [392, 1032], size: [256, 76] }),
    costLb: count(368),
  },
});
