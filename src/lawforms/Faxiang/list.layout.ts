/*
 * Lays out the main screen with its three tabs, the row of forms, the pictorial with its cards,
 * and the dialog that shows a form in detail. The layouts hold places and looks only; `show` and
 * `when` tie parts to the pages of a controller, and code that picks a page thereby switches all
 * parts bound to it. Cards are nested in pictorial rows and again in the dialog, so a change to
 * the card reaches both. Forms and cards share `DIMMED` for their first page.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { stars } from '@/ui/widgets/parts';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { FaxiangItem as Form } from './FaxiangItem';
import type { FaxiangSkillItem as Skill } from './FaxiangSkillItem';
import type { FaxiangTujianCard as Card } from './FaxiangTujianCard';
import type { FaxiangTujianItem as CardRow } from './FaxiangTujianItem';

/** The pages lie above the scenery and below the frame. */
export const FaxiangMainView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['game', 'pictorial', 'list'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '法相' }),
  },
});

/** Of forms that are still to be won. */
const DIMMED = '#a3a8b8';

/** The forms stand in a row to push. */
export const FaxiangView = layout({
  size: [720, 1280],
  children: {
    channel: image('track', { at: [32, 132], size: [656, 76] }),
    tabList: list<SysTab>('Common/SysTab', { at: [40, 132], size: [640, 76], rows: 'across' }),
    ...middle({
      effComp: use<SpineEffComp>('Common/SpineEffComp', { at: [360, 592], untouchable: true }),
      list: list<Form>('Faxiang/FaxiangItem', {
        at: [0, 240],
        size: [720, 704],
        rows: 'across',
        gap: 8,
        padding: 8,
        virtual: true,
        selection: 'none',
      }),
    }),
    ...foot({
      fenjieBtn: use<ComBtn1>('Common/ComBtn1', { at: [84, 1056], size: [264, 80], title: '分解' }),
      exchangeBtn: use<ComBtn0>('Common/ComBtn0', { at: [372, 1056], size: [264, 80], title: '兑换' }),
    }),
  },
});

/**
 * Flag, bar and stars share one strip near the lower edge, from about 594 to 642, so c1 keeps the
 * bar to `locked` and the flag to `ready`. The stars, the grey star and the dot are bound to no
 * page; the last two start hidden and appear only when code shows them. The background juts out 8
 * on either side, as 198 + 2 * 8 = 214. With the list's padding of 8 above and below, the height
 * of 688 fills its 704.
 */
export const FaxiangItem = layout({
  kind: 'button',
  size: [198, 688],
  pivot: [0.5, 0.5],
  controllers: { c1: ['locked', 'ready', 'active'] },
  children: {
    bg: loader({
      at: [-8, -4],
      size: [214, 696],
      when: { c1: { locked: { color: DIMMED } } },
    }),
    nameLb: text({ ...look.sign, outline: look.onLight.outline, at: [0, 536], size: [198, 56] }),
    lvlb: text({ ...look.onPicture, fontSize: 24, at: [20, 16], show: { c1: 'active' } }),
    detailBtn: use<UIButton>('Common/LensBtn', { right: 14, top: 14 }),
    starList: stars([9, 596], 180, 34),
    grayImg: image('star-off', { at: [81, 596], size: [36, 36], hidden: true }),
    bar: use<UIBar>('Common/BarCom0', { at: [16, 600], size: [166, 32], show: { c1: 'locked' } }),
    readyImg: use<UILabel>('Common/Flag', {
      at: [34, 594],
      size: [130, 48],
      title: '激活',
      show: { c1: 'ready' },
    }),
    redImg: image('dot', { right: -2, top: -2, hidden: true }),
  },
});

/**
 * The insets have to agree with the row: 720 less 24 on either side leaves 672, the width of
 * `FaxiangTujianItem`. The list keeps 20 inside the paper above and below, and 16 at the sides.
 * Its height comes to 996, whereas three rows of 367 with two gaps of 8 need 1117, so the third is
 * cut off until the list is scrolled.
 */
export const FaxiangTujianView = layout({
  size: [720, 1280],
  children: {
    paper: image('pop', { left: 8, right: 8, top: 128, bottom: 116 }),
    list: list<CardRow>('Faxiang/FaxiangTujianItem', {
      left: 24,
      right: 24,
      top: 148,
      bottom: 136,
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});

/** Up to three cards; the first row of a quality tells which. */
export const FaxiangTujianItem = layout({
  size: [672, 367],
  controllers: { c1: ['q5', 'q4', 'q3'], c2: ['first', 'other'] },
  children: {
    titleIcon: text({
      ...look.sign,
      text: '白金',
      at: [0, 6],
      size: [672, 56],
      show: { c2: 'first' },
      when: { c1: { q4: { text: '红色' }, q3: { text: '橙色' } } },
    }),
    card0: use<Card>('Faxiang/FaxiangTujianCard', { left: 24, bottom: 0 }),
    card1: use<Card>('Faxiang/FaxiangTujianCard', { left: 236, bottom: 0 }),
    card2: use<Card>('Faxiang/FaxiangTujianCard', { left: 448, bottom: 0 }),
  },
});

/**
 * Two controllers work apart: c1 tells how far the card has come, c2 where it is used. On
 * `details` the plate and its text vanish, which leaves the picture and stars for a place that
 * writes the text beside the card. The width of 200 is built into the row above: cards at 24, 236
 * and 448 stand 12 apart, and the last ends at 648, again 24 from the edge of 672. A wider card
 * needs new places there.
 */
export const FaxiangTujianCard = layout({
  kind: 'button',
  size: [200, 300],
  pivot: [0.5, 0.5],
  controllers: { c1: ['missing', 'ready', 'registered'], c2: ['pictorial', 'details'] },
  children: {
    cardImg: loader({ at: [0, 0], size: [200, 280], when: { c1: { missing: { color: DIMMED } } } }),
    plate: image('plate', { at: [8, 158], size: [184, 132], alpha: 0.85, show: { c2: 'pictorial' } }),
    contentLb: text({
      ...look.cream,
      fontSize: 17,
      lineHeight: 22,
      at: [12, 180],
      size: [176, 92],
      align: 'center',
      show: { c2: 'pictorial' },
    }),
    starList: stars([0, 240], 200, 32),
    readyImg: use<UILabel>('Common/Flag', {
      at: [35, 132],
      size: [130, 44],
      title: '登记',
      show: { c1: 'ready' },
    }),
  },
});

/** What the shards of a form can become. */
export const FaxiangDetailTipsView = layout({
  size: [560, 700],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '法相详情' }),
    fxItem: use<Card>('Faxiang/FaxiangTujianCard', { at: [48, 112], untouchable: true }),
    nameLb: text({ ...look.sign, at: [272, 120], size: [240, 56], align: 'left' }),
    skillItem: use<Skill>('Faxiang/FaxiangSkillItem', { at: [272, 196], untouchable: true }),
    desLb: text({ ...look.section, text: '最高天赋', at: [48, 440] }),
    well: image('well', { at: [40, 484], size: [480, 152] }),
    contentLb: text({ ...look.body, markup: true, at: [60, 500], size: [440, 120] }),
  },
});
