/*
 * Lays out, as plain data, the frame and the tick box of the dialogs and the three dialogs
 * themselves. The dialogs take their frame, cells and buttons by name through use, so a layout
 * that is renamed here must be renamed there too. What differs from one use of a dialog to another
 * hangs on its controllers: show names the pages on which a part is seen, and when gives the
 * values that replace its usual ones on a page.
 */
import { drawing, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { CostLb } from '../costs/CostLb';
import type { NumComp } from '../costs/NumComp';
import type { GridCom } from '../items/GridCom';

/** The frame of a dialog: its title hangs over the upper edge. */
export const DialogComp = layout({
  kind: 'label',
  size: [640, 480],
  opaque: true,
  children: {
    paper: image('pop', { left: 0, right: 0, top: 40, bottom: 0 }),
    plaque: image('title', { centerX: 0, top: 0, size: [300, 76] }),
    title: text({ ...look.title, centerX: 0, top: 0, size: [260, 76] }),
    btnCloseBase: use('Common/CloseBtn', { right: -16, top: 0 }),
  },
});

/** A box to tick, with its words beside it. */
export const CheckBox = layout({
  kind: 'button',
  toggle: 'check',
  size: [200, 56],
  reach: [200, 72],
  controllers: { selected: ['no', 'yes'] },
  children: {
    box: image('check', { at: [0, 0], when: { selected: { yes: { sprite: 'check-on' } } } }),
    title: text({ ...look.body, at: [64, 0], size: [136, 56] }),
  },
});

/**
 * The positions of the buttons are worked out from this width and must change with it. In the
 * alert, 720 wide, two buttons at 136 and 384 leave 136 at either side and 48 between them, and a
 * single one stands at (720 - 200) / 2 = 260. The other two dialogs are 640 wide and keep 96 at
 * either side, which leaves 48 between as well.
 */
const answer = { size: [200, 72] } as const;
/**
 * Meant to be spread first: where look.small follows, its entries win over those of look.body, and
 * the centring stays unless it is set again.
 */
const words = { ...look.body, align: 'center', verticalAlign: 'middle' } as const;

/**
 * ViewComAlert picks the pages of both controllers by number, so their order here must match its
 * Page enum and its options. The frame ends at 884 on each page, 404 + 480 as a rule and 284 + 600
 * with items, which lets the buttons stay at 780. The main text shrinks to make room for what
 * stands below it: on the check and cost pages it ends at 488 + 192 = 680, above the box at 696
 * and the icon at 700.
 */
export const ViewComAlert = layout({
  size: [720, 1280],
  controllers: {
    stateCtrl: ['both', 'ok', 'cancel'],
    contentCtrl: ['plain', 'items', 'check', 'cost', 'notice'],
  },
  children: {
    close_bg: drawing({ fill: 0 }),
    baseBg: use<UILabel>('Common/DialogComp', {
      at: [40, 404],
      when: { contentCtrl: { items: { at: [40, 284], size: [640, 600] } } },
    }),
    contentLb: text({
      ...words,
      markup: true,
      at: [88, 488],
      size: [544, 272],
      when: {
        contentCtrl: {
          items: { at: [88, 360], size: [544, 104] },
          check: { size: [544, 192] },
          cost: { size: [544, 192] },
          notice: { size: [544, 204] },
        },
      },
    }),
    itemList: list<GridCom>('Common/GridCom', {
      at: [80, 472],
      size: [560, 152],
      rows: 'grid',
      align: 'middle',
      gap: [0, 4],
      show: { contentCtrl: 'items' },
    }),
    contentLb1: text({
      ...words,
      markup: true,
      ...look.small,
      at: [88, 696],
      size: [544, 64],
      show: { contentCtrl: ['items', 'notice'] },
      when: { contentCtrl: { items: { at: [88, 632] } } },
    }),
    itemIcon: loader({ at: [296, 700], size: [56, 56], show: { contentCtrl: ['items', 'cost'] } }),
    itemNum: text({
      ...look.itemName,
      at: [360, 700],
      size: [200, 56],
      show: { contentCtrl: ['items', 'cost'] },
    }),
    checkBox: use<UIButton>('Common/CheckBox', {
      at: [260, 696],
      title: '不再提示',
      show: { contentCtrl: 'check' },
    }),
    cancelBt: use<UIButton>('Common/ComBtn1', {
      ...answer,
      at: [136, 780],
      show: { stateCtrl: ['both', 'cancel'] },
      when: { stateCtrl: { cancel: { at: [260, 780] } } },
    }),
    okBt: use<UIButton>('Common/ComBtn0', {
      ...answer,
      at: [384, 780],
      show: { stateCtrl: ['both', 'ok'] },
      when: { stateCtrl: { ok: { at: [260, 780] } } },
    }),
  },
});

/** Asks how many of a thing to buy. */
export const ShopBuyDlg = layout({
  size: [640, 704],
  controllers: { state: ['free', 'limited'], c1: ['plain', 'explained'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0 }),
    item: use<GridCom>('Common/GridCom', { at: [48, 112] }),
    nameTxt: text({ ...look.itemName, at: [176, 112], size: [416, 40] }),
    item_count: text({ ...look.small, at: [176, 196] }),
    descTxt: text({ ...look.small, markup: true, at: [48, 240], size: [544, 56] }),
    contentLb: text({
      ...words,
      ...look.small,
      markup: true,
      at: [48, 300],
      size: [544, 56],
      show: { c1: 'explained' },
    }),
    numComp: use<NumComp>('Common/NumComp', { centerX: 0, top: 364 }),
    max_desc: text({
      ...look.small,
      align: 'center',
      at: [48, 488],
      size: [544, 32],
      show: { state: 'limited' },
    }),
    priceLb: use<CostLb>('Common/CostLb', { centerX: 0, top: 524 }),
    close_btn: use<UIButton>('Common/ComBtn1', { ...answer, left: 96, bottom: 40, title: '取消' }),
    ok_btn: use<UIButton>('Common/ComBtn0', { ...answer, right: 96, bottom: 40, title: '购买' }),
  },
});

/** Lets the player choose one of several things. */
export const ComSelect = layout({
  size: [640, 800],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0 }),
    contentLb: text({ ...look.small, align: 'center', at: [48, 104], size: [544, 32] }),
    well: image('well', { left: 32, right: 32, top: 144, bottom: 136 }),
    list: list('Common/GridComStatue', {
      at: [40, 152],
      size: [560, 504],
      virtual: true,
      rows: 'grid',
      gap: [0, 4],
      padding: [0, 4],
      selection: 'none',
    }),
    cancelBtn: use<UIButton>('Common/ComBtn1', { ...answer, left: 96, bottom: 40, title: '取消' }),
    comfriBtn: use<UIButton>('Common/ComBtn0', { ...answer, right: 96, bottom: 40, title: '确定' }),
  },
});
