/*
 * Lays out the offer's main window, its two page-turning buttons and the card for one day. One
 * window serves two kinds of page: c1 swaps three day cards for a single framed reward list, while
 * buyCtrl decides which of the buy button, the claim button and the claimed label is seen. The
 * view class sets both controllers on each draw and fills the texts, loaders and lists that have
 * no content here.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { ComBtn2 } from '@/ui/widgets/buttons/ComBtn2';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { stars } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import { dayCard } from './dayCard.layout';
import type { FirstRechargeItem as Day } from './FirstRechargeItem';

/**
 * The later keys override what the spread brings in, so the spread has to come first. The tall
 * name label and the rebate label share this look and add their own font size.
 */
const brush = { ...look.title, letterSpacing: 0, outline: look.onPicture.outline } as const;
/**
 * The cards are 208 wide, so left edges of 32, 256 and 480 leave gaps of 16 and end at 688. That
 * is also the right edge of the 656-wide card that takes their place on the other pages.
 */
const day = (left: number) => use<Day>('FirstRecharge/FirstRechargeItem', { at: [left, 604] });
/**
 * Shared by the buy and the claim button, which buyCtrl shows in turn, so that one takes the
 * other's exact place. The claimed label is centred on the same height: 972 + 96 / 2 and 996 + 48
 * / 2 are both 1020.
 */
const button = { at: [168, 972], size: [368, 96] } as const;
const door = { pivot: [0.5, 0.5] } as const;

/** A pet in the moonlight, above what comes with it. */
export const FirstRechargeView = layout({
  size: [720, 1124],
  controllers: { c1: ['days', 'tier'], buyCtrl: ['buy', 'claim', 'claimed'] },
  children: {
    paper: image('pop', { at: [8, 0], size: [704, 1124] }),
    night: image('battle/far-night', { at: [32, 24], size: [656, 564] }),
    moon: image('battle/moon', { at: [124, 34], size: [500, 500] }),
    bough: image('battle/bough', { at: [414, 18], size: [274, 166] }),
    petals: use<SpineEffComp>('Common/SpineEffComp', { at: [0, 0], untouchable: true }),
    stand: image('stand', { at: [190, 434], size: [376, 152] }),
    spineComp: use<SpineCom>('Common/SpineCom', { at: [372, 500], untouchable: true }),
    plaque: image('title', { centerX: 0, top: -40, size: [300, 76] }),
    title: text({ ...look.title, text: '首充豪礼', centerX: 0, top: -40, size: [260, 76] }),
    starList: stars([260, 44], 200, 40),
    nameLb: text({ ...brush, fontSize: 58, lineHeight: 62, at: [44, 84], size: [64, 320] }),
    rebateLb: text({ ...brush, fontSize: 44, lineHeight: 44, at: [40, 488], size: [100, 96] }),
    qdImg: loader({ at: [610, 480], size: [56, 44] }),
    jobPlate: image('plate', { at: [530, 528], size: [144, 44] }),
    jobLb: text({ ...look.cream, bold: true, at: [530, 533], size: [144, 34], align: 'center' }),
    previewBtn: use<IconBtn1>('Common/IconBtn1', { at: [592, 56], title: '预览', icon: 'function-details' }),
    tryBtn: use<IconBtn1>('Common/IconBtn1', { at: [592, 172], title: '试玩', icon: 'function-replay' }),
    skinBtn: use<IconBtn1>('Common/IconBtn1', { at: [592, 288], title: '皮肤', icon: 'function-skin' }),
    day0: { ...day(32), show: { c1: 'days' } },
    day1: { ...day(256), show: { c1: 'days' } },
    day2: { ...day(480), show: { c1: 'days' } },
    card: image('row', { at: [32, 604], size: [656, 304], show: { c1: 'tier' } }),
    grid: use<GridCom>('Common/GridCom', { at: [112, 700], scale: 1.6, show: { c1: 'tier' } }),
    rewardList: list<GridCom>('Common/GridCom', {
      at: [304, 652],
      size: [520, 300],
      scale: 76 / 112,
      rows: 'grid',
      perLine: 4,
      gap: [18, 36],
      selection: 'none',
      show: { c1: 'tier' },
    }),
    vipIcon: loader({ at: [300, 918], size: [44, 44] }),
    vipLb: text({ ...look.itemName, fontSize: 26, at: [350, 921] }),
    buyBtn: use<ComBtn2>('Common/ComBtn2', { ...button, show: { buyCtrl: 'buy' } }),
    claimBtn: use<MainBtn>('Common/MainBtn', { ...button, title: '领取', show: { buyCtrl: 'claim' } }),
    claimedLb: use('Common/TextPlate', {
      centerX: 0,
      top: 996,
      size: [240, 48],
      title: '已领取',
      show: { buyCtrl: 'claimed' },
    }),
    leftBtn: use<UIButton & { readonly redImg: UIButton }>('FirstRecharge/TurnLeft', {
      ...door,
      at: [64, 980],
    }),
    rightBtn: use<UIButton & { readonly redImg: UIButton }>('FirstRecharge/TurnRight', {
      ...door,
      at: [576, 980],
    }),
    btnCloseBase: use('Common/CloseBtn', { right: 0, top: -44 }),
  },
});

/**
 * The arrow is untouchable, so that a tap lands on the outer button, where the view listens. The
 * dot starts hidden; the view shows it when a page on that side has a reward waiting. Offsets of
 * -4 let it stick out a little beyond the corner.
 */
const turn = (button: 'Common/PrevBtn' | 'Common/NextBtn') =>
  layout({
    kind: 'button',
    size: [80, 80],
    pivot: [0.5, 0.5],
    children: {
      arrow: use(button, { at: [0, 0], untouchable: true }),
      redImg: image('dot', { right: -4, top: -4, hidden: true }),
    },
  });
/**
 * The window refers to both buttons by paths that end in these export names, so a new name here
 * needs the same change there.
 */
export const TurnLeft = turn('Common/PrevBtn');
export const TurnRight = turn('Common/NextBtn');

/** What a day of the first tier brings. */
export const FirstRechargeItem = dayCard<GridCom>('Common/GridCom');
