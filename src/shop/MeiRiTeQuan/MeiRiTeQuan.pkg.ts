/*
 * Lays out the page on which two privileges are sold, and the line that describes one effect. Two
 * controllers work independently: one picks the privilege, the other tells whether it is held. The
 * picture, the rewards and the term stay visible on both tabs, and the view fills them anew.
 */
import { foot, image, layout, list, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { PayBtn } from '@/ui/widgets/buttons/PayBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { tabs } from '@/ui/widgets/parts';
import type { MeiRiTeQuanItem as Line } from './MeiRiTeQuanItem';

/**
 * The order of the tab pages matters: the view picks the portrait by index and takes index 1 from
 * the activity to open the supreme tab, but it compares the page name with 'daily'. The grid has
 * room for four lines: two of 308 with a gap of 8 take 624 of 632, and two rows take 88 of 96.
 */
export const MeiRiTeQuanView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['daily', 'supreme'], stateCtrl: ['offered', 'held'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...foot({
      sun: use('Common/Sun', { at: [150, 176], untouchable: true }),
      picture: loader({ at: [150, 196], size: [420, 560] }),
      panel: use('Common/Panel', { at: [8, 588], size: [704, 556] }),
      ...tabs(612, 'tabCtrl', { dailyTab: '每日特权', supremeTab: '至尊特权' }),
      rewardList: list<GridCom>('Common/GridCom', {
        at: [40, 708],
        size: [640, 112],
        rows: 'across',
        align: 'middle',
        gap: 16,
        selection: 'none',
        opaque: false,
      }),
      list: list<Line>('MeiRiTeQuan/MeiRiTeQuanItem', {
        at: [56, 836],
        size: [632, 96],
        rows: 'grid',
        perLine: 2,
        gap: [8, 8],
        selection: 'none',
        show: { tabCtrl: 'daily' },
      }),
      descLb: text({
        ...look.body,
        at: [56, 844],
        size: [608, 80],
        align: 'center',
        show: { tabCtrl: 'supreme' },
      }),
      timeLb: text({ ...look.body, at: [40, 936], size: [640, 34], align: 'center' }),
      buyBtn: use<PayBtn>('Common/PayBtn', {
        at: [200, 972],
        size: [320, 132],
        show: { stateCtrl: 'offered' },
      }),
      heldImg: use('Common/TextPlate', {
        at: [260, 1030],
        size: [200, 48],
        title: '已激活',
        show: { stateCtrl: 'held' },
      }),
    }),
  },
});

/** Something that the privilege does. */
export const MeiRiTeQuanItem = layout({
  size: [308, 40],
  children: {
    tick: image('battle/tick', { at: [0, 4], size: [32, 32] }),
    descLb: text({ ...look.body, fontSize: 22, at: [42, 4], size: [266, 32] }),
  },
});
