/*
 * Describes the dialogs around offers: the wall that lists them, the form that publishes one and
 * the one that accepts one. All three spread the same matchmaker group and differ in the title and
 * in the height of the paper, which starts at 304 and reaches the lower edge of each dialog. The
 * lists name their row by its path, and the rows are laid out here as well, so the sizes of a list
 * and of its row have to be changed together.
 */
import { image, layout, list, listOf, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, INK, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { goods } from '@/ui/widgets/parts';
import type { ComXianYuanItem0 as Offer } from './ComXianYuanItem0';
import type { ComXianYuanItem6 as Party } from './ComXianYuanItem6';
import type { ComXianYuanItem7 as Ring } from './ComXianYuanItem7';
import type { ComXianYuanItem11 as Wish } from './ComXianYuanItem11';

/** The matchmaker rises from the paper. */
const matchmaker = (title: string, height: number) => ({
  sun: use('Common/Sun', { at: [142, 0], untouchable: true }),
  granny: image('people/gourd-granny', { at: [172, 20], size: [360, 480] }),
  baseBg: use<UILabel>('Common/DialogComp', { at: [0, 304], size: [704, height], title }),
});

/** Who seeks a partner. */
export const XianYuanQiangView = layout({
  size: [704, 1212],
  children: {
    ...matchmaker('仙缘墙', 908),
    list: list<Offer>('XianYuan/ComXianYuanItem0', {
      at: [24, 408],
      size: [656, 656],
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
    emptyTip: use<UILabel>('Common/EmptyTip', { centerX: 0, top: 620, title: '暂无人发布仙缘' }),
    btn_shuaxin: use<ComBtn1>('Common/ComBtn1', { at: [48, 1086], size: [248, 84], title: '刷新' }),
    btn_fabu: use<ComBtn0>('Common/ComBtn0', { at: [320, 1086], size: [336, 84], title: '发布仙缘' }),
  },
});

/**
 * Has no place or size of its own; the row adds them when it spreads this into the list that holds
 * the name and the flag.
 */
const names = { rows: 'line', gap: 12 } as const;
/**
 * Needs only a size, since the list around it sets it beside the name.
 */
const vip = use<UILabel>('Common/Flag', { size: [76, 32] });

/**
 * An offer on the wall. Five of these fill the list without scrolling: 5 × 124 and four gaps of 8
 * make 652 of its 656. The button begins at 656 - 20 - 144 = 492, just past the names, which end
 * at 488.
 */
export const ComXianYuanItem0 = layout({
  size: [656, 124],
  children: {
    paper: image('row', { fill: 0 }),
    head: use<HeadCom>('Common/HeadCom', { left: 16, centerY: -2 }),
    names: listOf(
      { ...names, at: [128, 10], size: [360, 36] },
      { txt_name: text({ ...look.section, fontSize: 26, lineHeight: 34 }), com_vip: vip },
    ),
    txt_fight: text({ ...look.body, fontSize: 22, lineHeight: 30, at: [128, 50] }),
    txt_limit: text({ ...look.body, fontSize: 22, lineHeight: 30, at: [128, 82] }),
    btn_jieyuan: use<ComBtn1>('Common/ComBtn1', { right: 20, centerY: 0, size: [144, 72], title: '结缘' }),
  },
});

/**
 * Shared by both dialogs that ask for a ring. Three rows fit exactly, 3 × 172 and two gaps of 6
 * being 528, and the list ends at 1088, above the button at 1100. A higher row or a fourth ring
 * would need scrolling.
 */
const choices = { at: [24, 560], size: [656, 528], rows: 'down', gap: 6, selection: 'none' } as const;
/**
 * The button that closes either dialog's form. It ends at 1180, 40 above the lower edge of the
 * paper; each dialog adds its own title.
 */
const last = { centerX: 0, top: 1100, size: [320, 80] } as const;

/** Publishes an offer: whom the player wants, and the ring that he gives. */
export const XianYuanFbView = layout({
  size: [704, 1220],
  children: {
    ...matchmaker('发布仙缘', 916),
    wishLb: text({ ...look.section, text: '结缘要求', centerX: 0, top: 404 }),
    list_limit: list<Wish>('XianYuan/ComXianYuanItem11', {
      at: [24, 440],
      size: [656, 72],
      rows: 'across',
      gap: 8,
      align: 'middle',
    }),
    ringLb: text({ ...look.section, text: '选择缘戒', centerX: 0, top: 522 }),
    list_jiezhi: list<Ring>('XianYuan/ComXianYuanItem7', choices),
    btn_fabu: use<ComBtn0>('Common/ComBtn0', { ...last, title: '发布' }),
  },
});

/** A VIP level to ask for. */
export const ComXianYuanItem11 = layout({
  kind: 'button',
  toggle: 'radio',
  size: [156, 64],
  pivot: [0.5, 0.5],
  reach: [156, 72],
  controllers: { selected: ['no', 'yes'] },
  children: {
    face: image('second', { fill: 0, when: { selected: { yes: { sprite: 'main' } } } }),
    txt_limit: text({
      ...look.label,
      color: CREAM,
      left: 4,
      right: 4,
      top: 0,
      bottom: 6,
      align: 'center',
      verticalAlign: 'middle',
      when: { selected: { yes: { color: INK } } },
    }),
  },
});

/** Accepts an offer. */
export const XianYuanJieYuanView = layout({
  size: [704, 1220],
  children: {
    ...matchmaker('结缘', 916),
    com_left: use<Party>('XianYuan/ComXianYuanItem6', { at: [60, 404] }),
    heart: image('items/knot', { at: [316, 416], size: [72, 72] }),
    com_right: use<Party>('XianYuan/ComXianYuanItem6', { at: [404, 404] }),
    list: list<Ring>('XianYuan/ComXianYuanItem7', choices),
    btn_jieyuan: use<ComBtn0>('Common/ComBtn0', { ...last, title: '结缘' }),
  },
});

/**
 * One party of a new bond. Two of them stand at 60 and 404, so with a width of 240 they leave 16
 * on either side of the heart, which reaches from 316 to 388. The name lies over the plate, which
 * takes the lowest 40 of the height.
 */
export const ComXianYuanItem6 = layout({
  size: [240, 148],
  children: {
    head: use<HeadCom>('Common/HeadCom', { centerX: 0, top: 0 }),
    com_vip: use<UILabel>('Common/Flag', { right: 0, top: 0, size: [76, 32] }),
    plate: image('plate', { left: 0, right: 0, bottom: 0, size: [240, 40] }),
    txt_name: text({ ...look.cream, bold: true, left: 8, right: 8, bottom: 3, align: 'center' }),
  },
});

/** A ring to give. */
export const ComXianYuanItem7 = layout({
  size: [656, 172],
  opaque: true,
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...look.section, at: [24, 14], size: [400, 34] }),
    nameLb: text({ ...look.body, right: 92, top: 56, size: [140, 34], align: 'center' }),
    list: goods([20, 56], 3, 100),
    costLb: use<CostLb>('Common/CostLb', { right: 92, top: 98, size: [140, 44] }),
    boxBtn: use<UIButton>('Common/CheckBox', { right: 20, top: 92, size: [56, 56] }),
  },
});
