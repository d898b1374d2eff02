/*
 * Lays out the dialog of the gift ladder and a single gift in it. The dialog holds a list in two
 * columns, and each item has one controller for its free or paid look and another for the arrow
 * that leads on to the next gift.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import { goods, ladderWays } from '@/ui/widgets/parts';
import type { YaoLingGiftItem as Gift } from './YaoLingGiftItem';

/** The ladder of gifts runs to the right, down, back to the left and down again. */
export const YaoLingGiftView = layout({
  size: [720, 844],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 0, bottom: 0, title: '妖灵礼包' }),
    timePlate: image('plate', { at: [160, 88], size: [400, 40] }),
    lab_time: text({ ...look.cream, markup: true, at: [160, 91], size: [400, 34], align: 'center' }),
    list: list<Gift>('YaoLing/YaoLingGiftItem', {
      at: [20, 136],
      size: [680, 672],
      rows: 'grid',
      perLine: 2,
      gap: [48, 36],
      padding: [12, 8],
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * Both buttons of an item get this same place, so showing the two at once would lay one over the
 * other.
 */
const button = { centerX: 0, top: 106, size: [160, 72] } as const;

/**
 * Two items of 304 and a gap of 48 take 656 of the list's 680, and a padding of 12 on either side
 * takes the rest. A wider item would no longer fit twice in a line.
 */
export const YaoLingGiftItem = layout({
  size: [304, 192],
  controllers: { kindCtrl: ['free', 'paid'], arrowCtrl: ['right', 'left', 'bottom', 'none'] },
  children: {
    paper: image('row', { fill: 0, when: { kindCtrl: { paid: { sprite: 'track' } } } }),
    list: { ...goods([32, 18], 3), align: 'middle' },
    btn_buy: use<ComBtn0>('Common/ComBtn0', button),
    btn_free_buy: use<ComBtn0>('Common/ComBtn0', { ...button, title: '免费' }),
    img_lock: image('beings/lock', { at: [28, 118], size: [40, 48] }),
    group_buy: image('battle/tick', { at: [124, 112], size: [56, 56] }),
    ...ladderWays('arrowCtrl'),
  },
});
