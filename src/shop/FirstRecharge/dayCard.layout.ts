import { image, layout, list, text, use } from '@/layer/layout';
import type { UIObject } from '@/layer/tree/UIObject';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';

/** What a purchase pays on one of its days. */
export const dayCard = <Cell extends UIObject>(cell: string) =>
  layout({
    size: [208, 304],
    controllers: { c1: ['later', 'ready', 'claimed'] },
    children: {
      card: image('row', { fill: 0 }),
      dayLb: text({ ...look.section, left: 0, right: 0, top: 14, align: 'center' }),
      rewardList: list<Cell>(cell, {
        at: [24, 56],
        size: [240, 260],
        scale: 76 / 112,
        rows: 'grid',
        perLine: 2,
        gap: [12, 10],
        selection: 'none',
      }),
      claimBtn: use<ComBtn1>('Common/ComBtn1', {
        at: [24, 226],
        size: [160, 64],
        title: '领取',
        show: { c1: ['later', 'ready'] },
        when: { c1: { later: { greyed: true } } },
      }),
      claimedLb: text({
        ...look.section,
        text: '已领取',
        left: 0,
        right: 0,
        top: 244,
        align: 'center',
        show: { c1: 'claimed' },
      }),
    },
  });
