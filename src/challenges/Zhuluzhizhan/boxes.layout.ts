/*
 * Lays out the screen of chapter rewards, its chapter rows and box cards, and a pop-up that lists
 * boxes as wide rows. A box has the same three pages in both forms, so one state can drive either.
 * The chapter row is a thin shell around a badge that holds the pictures and texts, which lets the
 * badge change its scale while the row keeps its place in the list.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { Fields } from '@/layer/layout/layout';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import { goods } from '@/ui/widgets/parts';
import type { ComZhuluzhizhanItem7 as Chapter } from './ComZhuluzhizhanItem7';
import type { ComZhuluzhizhanItem8 as Box } from './ComZhuluzhizhanItem8';
import type { ComZhuluzhizhanItem9 as PopUpBox } from './ComZhuluzhizhanItem9';

/**
 * Gives code that holds a chapter row typed access to the badge's children. It uses typeof in a
 * type alone, so it may name a layout declared further down.
 */
type Badge = UIComponent & Fields<typeof ComZhuluzhizhanItem7Item, UIComponent>;

/**
 * Two columns with 8 between them and at the edges: the shelf spans 8 to 224 and the paper 232 to
 * 712. Whatever has both top and bottom set has a height that agrees with them at 1280, such as
 * 1280 - 232 - 128 = 920 for the shelf; change these numbers together.
 */
export const ZhuluzhizhanZhangjieRewardView = layout({
  size: [720, 1280],
  opaque: false,
  children: {
    shelf: image('track', { left: 8, top: 232, bottom: 128, size: [216, 920] }),
    list_reward: list<Chapter>('Zhuluzhizhan/ComZhuluzhizhanItem7', {
      left: 16,
      top: 240,
      bottom: 136,
      size: [200, 904],
      rows: 'down',
      padding: [0, 12],
      virtual: true,
      selection: 'none',
    }),
    paper: image('pop', { left: 232, top: 232, bottom: 128, size: [480, 920] }),
    txt_zjdesc: text({ ...look.sign, fontSize: 48, at: [232, 258], size: [480, 56] }),
    list_zj: list<Box>('Zhuluzhizhan/ComZhuluzhizhanItem8', {
      left: 256,
      top: 326,
      bottom: 152,
      size: [432, 802],
      rows: 'down',
      gap: 12,
      selection: 'none',
    }),
  },
});

/**
 * The height of 218 is tied to the 109 in the SIZES of ZhuluzhizhanZhangjieRewardView, which is
 * half of it. The badge sits in the middle with 8 at the sides and 15 above and below, and its
 * central pivot makes it grow evenly. At 1.1 it is 206.8 high and still fits the row.
 */
export const ComZhuluzhizhanItem7 = layout({
  kind: 'button',
  size: [200, 218],
  pivot: [0.5, 0.5],
  children: {
    com_guangquan: use<Badge>('Zhuluzhizhan/ComZhuluzhizhanItem7Item', { at: [8, 15], pivot: [0.5, 0.5] }),
  },
});

/**
 * Page chosen adds the slip and the halo and recolours the description. The dot starts hidden and
 * belongs to no page, so code has to show it.
 */
export const ComZhuluzhizhanItem7Item = layout({
  size: [184, 188],
  opaque: false,
  controllers: { c1: ['chosen', 'other'] },
  children: {
    slip: image('tab', { fill: 0, show: { c1: 'chosen' } }),
    halo: image('halo', { at: [12, -4], size: [160, 160], show: { c1: 'chosen' } }),
    disc: image('disc-plain', { at: [36, 20], size: [112, 112] }),
    imt_item: loader({ at: [56, 40], size: [72, 72] }),
    txt_num: text({ ...look.onPicture, at: [92, 102], size: [64, 28], align: 'right' }),
    txt_desc: text({
      ...look.section,
      fontSize: 22,
      color: ColorUtil.TEXT1,
      at: [0, 140],
      size: [184, 32],
      align: 'center',
      when: { c1: { chosen: { color: ColorUtil.TEXT } } },
    }),
    redimg: image('dot', { at: [132, 14], hidden: true }),
  },
});

/**
 * Shared by the card and the wide row, so a page renamed or moved here changes in both. Each page
 * shows one thing in the place for actions: the button to go, the button to collect, or the flag.
 */
const pages = { c1: ['ahead', 'ready', 'taken'] } as const;
/**
 * The flag's word and page are the same in both forms; only its place differs.
 */
const claimed = { title: '已领取', show: { c1: 'taken' } } as const;

/** A box as a card, its button below. */
export const ComZhuluzhizhanItem8 = layout({
  size: [432, 252],
  controllers: pages,
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...look.section, markup: true, at: [0, 16], size: [432, 32], align: 'center' }),
    list_reward: { ...goods([52, 60], 4), align: 'middle' },
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', {
      at: [96, 156],
      size: [240, 72],
      title: '领 取',
      show: { c1: 'ready' },
    }),
    btn_qianwang: use<ComBtn1>('Common/ComBtn1', {
      at: [96, 156],
      size: [240, 72],
      title: '前 往',
      show: { c1: 'ahead' },
    }),
    claimed: use<UILabel>('Common/Flag', { at: [160, 174], ...claimed }),
  },
});

/**
 * Both buttons of the wide row share this place, which works because they belong to different
 * pages. They start at 656 - 20 - 136 = 500, clear of the description, which ends at 460.
 */
const button = { right: 20, centerY: 0, size: [136, 72] } as const;

/**
 * The wide form for the pop-up, with the same child names as the card, but room for five goods in
 * place of four and the action at the right.
 */
export const ComZhuluzhizhanItem9 = layout({
  size: [656, 134],
  controllers: pages,
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...look.section, markup: true, at: [20, 10], size: [440, 32] }),
    list_reward: goods([20, 46], 5),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', { ...button, title: '领 取', show: { c1: 'ready' } }),
    btn_qianwang: use<ComBtn1>('Common/ComBtn1', { ...button, title: '前 往', show: { c1: 'ahead' } }),
    claimed: use<UILabel>('Common/Flag', { right: 32, centerY: 0, ...claimed }),
  },
});

/** The three chests rise from the paper. */
export const ZhuluzhizhanTargetRewardView = layout({
  size: [720, 780],
  opaque: false,
  children: {
    sun: use('Common/Sun', { at: [170, -40], scale: 0.9, untouchable: true }),
    wood: image('items/chest-wood', { at: [150, 98], size: [152, 144] }),
    silver: image('items/chest-silver', { at: [418, 98], size: [152, 144] }),
    gold: image('items/chest-gold', { at: [254, 30], size: [212, 200] }),
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 228, bottom: 0, title: '星级宝箱' }),
    lsit_target: list<PopUpBox>('Zhuluzhizhan/ComZhuluzhizhanItem9', {
      at: [32, 320],
      size: [656, 420],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});
