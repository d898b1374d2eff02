/*
 * Lays out the entry with its two tabs, the pages for grabbing and sending, the cards in their
 * lists and the popup that hands a packet out. Both pages spread the same place and the same list
 * settings, and differ only in the card that fills the list. Both cards build on packet, title and
 * sum, so they keep one size and one look. The classes of the cards are imported as types only,
 * because they take their own types from here; this way there is no cycle at run time.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, INK, look } from '@/ui/look';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { HongBaoRecItem as Packet } from './HongBaoRecItem';
import type { ZongZuHongBaoItem as OwnPacket } from './ZongZuHongBaoItem';

/**
 * The order of the pages is that of the tabs: grab is 0 and send is 1.
 */
export const ZongZuHongBaoEntry = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['grab', 'send'] },
  children: {
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '宗族红包' }),
  },
});

/**
 * Three cards fill the width exactly: 3 * 208 + 2 * 8 = 640 = 720 - 40 - 40. The height of 1280 -
 * 488 - 132 = 660 holds two lines of cards, 2 * 324 + 8 = 656. A change to the size of a card or
 * to the gap must keep these sums.
 */
const packets = {
  left: 40,
  right: 40,
  top: 488,
  bottom: 132,
  rows: 'grid',
  perLine: 3,
  gap: [8, 8],
  selection: 'none',
  virtual: true,
} as const;

/** A beast guards the packets. */
const place = {
  bg: loader({ fill: 0, fit: 'cover' }),
  stage: use('Common/Stage', { centerX: 0, top: 88 }),
  spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 440], scale: [-0.7, 0.7], untouchable: true }),
  panel: use('Common/Panel', { left: 8, right: 8, top: 452, bottom: 108 }),
  countLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 430 }),
  helpBtn: use('Common/HelpBtn', { at: [16, 28] }),
  emptyTip: use<UILabel>('Common/EmptyTip', { centerX: 0, top: 688, title: '暂无红包' }),
};

export const HongBaoRecView = layout({
  size: [720, 1280],
  children: { ...place, list: list<Packet>('ZongZuHongBao/HongBaoRecItem', packets) },
});

export const HongBaoSendView = layout({
  size: [720, 1280],
  children: { ...place, list: list<OwnPacket>('ZongZuHongBao/ZongZuHongBaoItem', packets) },
});

/**
 * The pivot is the middle, so scaling a card keeps its centre in place.
 */
const packet = { size: [208, 324], pivot: [0.5, 0.5] } as const;
/**
 * Centred on the card, as 16 + 176 + 16 = 208. Cards that need another place or height override at
 * and size after the spread.
 */
const title = {
  ...look.cream,
  fontSize: 22,
  bold: true,
  at: [16, 94],
  size: [176, 32],
  align: 'center',
} as const;
/**
 * Starts at 92, just right of the picture, which ends at 44 + 44 = 88.
 */
const sum = { ...look.itemName, fontSize: 28, color: CREAM, at: [92, 228], size: [96, 40] } as const;

/** A packet that somebody of the guild has handed out. */
export const HongBaoRecItem = layout({
  ...packet,
  controllers: { stateCtrl: ['grabbed', 'open', 'gone'] },
  children: {
    paper: image('packet-paper', { fill: 0 }),
    head: use<HeadCom>('Common/HeadCom', { at: [56, 6], scale: 0.8 }),
    nameLb: text({ ...title }),
    itemImg: loader({ at: [44, 226], size: [44, 44] }),
    sumLb: text(sum),
    grabBtn: use<UIButton>('ZongZuHongBao/GrabBtn', { at: [56, 128], show: { stateCtrl: 'open' } }),
    shade: image('packet-shade', { fill: 0, show: { stateCtrl: ['grabbed', 'gone'] } }),
    shareImg: loader({ at: [36, 136], size: [56, 56], show: { stateCtrl: 'grabbed' } }),
    shareLb: text({ ...sum, fontSize: 36, at: [96, 140], size: [100, 48], show: { stateCtrl: 'grabbed' } }),
    goneLb: text({ ...title, text: '已被抢完', at: [16, 150], show: { stateCtrl: 'gone' } }),
  },
});

/**
 * The round face of both seals, which differ only in their word. The label fills the disc and is
 * centred upright, so the seal sets the size alone.
 */
const disc = (word: string) => ({
  disc: image('disc', { fill: 0 }),
  wordLb: text({
    ...look.title,
    fontSize: 44,
    letterSpacing: 0,
    text: word,
    color: INK,
    fill: 0,
    verticalAlign: 'middle',
  }),
});

/**
 * At 56 on a card it is centred: 56 + 96 + 56 = 208. The card shows it on the open page only.
 */
export const GrabBtn = layout({ kind: 'button', size: [96, 96], pivot: [0.5, 0.5], children: disc('抢') });

/** A packet that the player can hand out. */
export const ZongZuHongBaoItem = layout({
  ...packet,
  kind: 'button',
  children: {
    paper: image('packet-paper', { fill: 0 }),
    tipsLb: text({ ...title, at: [20, 28], size: [168, 72], verticalAlign: 'middle' }),
    seal: use<UIButton>('ZongZuHongBao/SendSeal', { at: [56, 128], untouchable: true }),
    itemImg: loader({ at: [44, 226], size: [44, 44] }),
    sumLb: text(sum),
  },
});

/**
 * Not a button, unlike GrabBtn: the whole card around it is one, and the seal is untouchable there
 * so that it does not take the tap.
 */
export const SendSeal = layout({ size: [96, 96], children: disc('发') });

/**
 * Shared by the send and next buttons, which lie on top of each other; HongBaoShowView shows one
 * at a time.
 */
const answer = { centerX: 0, bottom: 52, size: [320, 88] } as const;

/** What a packet holds, before it is handed out. */
export const HongBaoShowView = layout({
  size: [560, 560],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '发红包' }),
    titleLb: text({ ...look.itemName, left: 40, right: 40, top: 120, align: 'center' }),
    countLb: text({ ...look.body, left: 40, right: 40, top: 176, align: 'center' }),
    grid: use<GridCom>('Common/GridCom', { centerX: 0, top: 240 }),
    sendBtn: use<MainBtn>('Common/MainBtn', { ...answer, title: '发送' }),
    nextBtn: use<MainBtn>('Common/MainBtn', { ...answer, title: '下一个' }),
  },
});
