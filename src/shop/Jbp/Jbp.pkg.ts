/*
 * Lays out the treasure bowl's window: three cards side by side, each for one kind of claim, and a
 * plate about VIP yields below. Small helpers place the parts of a card by its number, so the
 * cards stay alike. JbpView reaches labels and buttons by names that end in this number, which
 * must therefore match the claims 1 to 3.
 */
import { image, layout, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ComCostBtn2 } from '@/ui/widgets/buttons/ComCostBtn2';

const TOP = 544;
/**
 * Cards are 200 wide with 12 between them: claims 1, 2 and 3 start at 24, 236 and 448. The last
 * ends at 648, which leaves 24 on the right as on the left.
 */
const leftOf = (claim: number) => 24 + 212 * (claim - 1);
const line = { size: [200, 40], align: 'center' } as const;

const paper = (claim: number) => image('row', { at: [leftOf(claim), TOP], size: [200, 336] });
/**
 * Centres a heap on its card: 121 wide, the first one starts at 24 + 79 / 2 = 63.5.
 */
const heap = (claim: number, size: readonly [number, number]) =>
  image(`pieces/stones${claim}`, { at: [leftOf(claim) + (200 - size[0]) / 2, TOP + 16], size });
const amount = (claim: number) =>
  text({ ...look.itemName, ...line, fontSize: 32, at: [leftOf(claim), TOP + 132] });
const uses = (claim: number) => text({ ...look.body, ...line, fontSize: 22, at: [leftOf(claim), TOP + 176] });
const button = (claim: number) => ({ at: [leftOf(claim) + 12, TOP + 240], size: [176, 72] }) as const;

export const JbpView = layout({
  size: [672, 1064],
  children: {
    sun: use('Common/Sun', { at: [126, 0], untouchable: true }),
    bowl: image('pieces/bowl', { at: [116, 48] }),
    baseBg: use<UILabel>('Common/DialogComp', { at: [0, 380], size: [672, 684], title: '聚宝盆' }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 480, size: [280, 44] }),
    paper1: paper(1),
    paper2: paper(2),
    paper3: paper(3),
    heap1: heap(1, [121, 104]),
    heap2: heap(2, [143, 104]),
    heap3: heap(3, [143, 104]),
    amountLb1: amount(1),
    amountLb2: amount(2),
    amountLb3: amount(3),
    usesLb1: uses(1),
    usesLb2: uses(2),
    usesLb3: uses(3),
    claimBtn1: use<ComBtn0>('Common/ComBtn0', button(1)),
    claimBtn2: use<ComCostBtn2>('Common/ComCostBtn2', button(2)),
    claimBtn3: use<ComCostBtn2>('Common/ComCostBtn2', button(3)),
    vipPlate: image('track', { at: [24, 892], size: [624, 144] }),
    vipLb: text({ ...look.cream, markup: true, fontSize: 22, at: [52, 924], size: [410, 36] }),
    contentLb: text({ ...look.cream, markup: true, fontSize: 22, at: [52, 964], size: [410, 36] }),
    privilegeBtn: use<ComBtn1>('Common/ComBtn1', { at: [472, 928], size: [160, 72], title: '每日特权' }),
  },
});
