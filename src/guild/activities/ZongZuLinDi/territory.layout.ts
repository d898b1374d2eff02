/*
 * Lays out the two dialogs about a territory and the small button that stands for a helper's
 * place. The first dialog shows the holder, the state of the defence and a row of helpers, and its
 * controller c1 decides between challenging the holder and giving up one's own post. The second
 * one offers to move into a territory without a fight. Texts without a fixed string are left blank
 * here.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { Fields } from '@/layer/layout/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';

/**
 * A row of helperList, seen both as a button and by the named children of its layout. The list
 * finds that layout by a string of its own, so a new name has to be entered in both places. Four
 * rows take 4 × 136 + 3 × 8 = 568 of the 592 pixels.
 */
type Place = UIButton & Fields<typeof ComZongZuLinDiItem2, UIButton>;

/**
 * Both buttons share this spot, which works because c1 shows one of them at a time. "as const"
 * keeps size a pair of numbers instead of an array of any length.
 */
const action = { centerX: 0, top: 576, size: [320, 88] } as const;

/** Who holds a territory, and who helps. */
export const ZongZuLinDiChalView = layout({
  size: [656, 704],
  controllers: { c1: ['others', 'own'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0 }),
    well: image('well', { at: [32, 104], size: [592, 180] }),
    head: use<HeadCom>('Common/HeadCom', { at: [56, 138] }),
    txt_gh: text({ ...look.section, at: [176, 122], size: [424, 32] }),
    txt_name: text({ ...look.itemName, at: [176, 154], size: [260, 40] }),
    powerLb: text({ ...look.section, at: [440, 158], size: [160, 32], align: 'right' }),
    bar_jindu: use<UIBar>('Common/PlainBar', { at: [176, 204], size: [424, 24] }),
    txt_zsjifen: text({ ...look.body, at: [176, 238], size: [424, 34] }),
    left: image('rule-l', { at: [56, 316] }),
    helpLb: text({ ...look.section, text: '协助驻守', centerX: 0, top: 306 }),
    right: image('rule-r', { right: 56, top: 316 }),
    txt_xzjifen: text({ ...look.body, at: [32, 346], size: [592, 34], align: 'center' }),
    helperList: list<Place>('ZongZuLinDi/ComZongZuLinDiItem2', {
      at: [32, 404],
      size: [592, 148],
      rows: 'across',
      align: 'middle',
      gap: 8,
      selection: 'none',
    }),
    btn_tiaozhan: use<MainBtn>('Common/MainBtn', { ...action, title: '挑 战', show: { c1: 'others' } }),
    btn_fqzs: use<ComBtn1>('Common/ComBtn1', { ...action, title: '放弃驻守', show: { c1: 'own' } }),
  },
});

/** A place for somebody who helps. */
export const ComZongZuLinDiItem2 = layout({
  kind: 'button',
  size: [136, 148],
  pivot: [0.5, 0.5],
  controllers: { c1: ['empty', 'taken'] },
  children: {
    head: use<HeadCom>('Common/HeadCom', { at: [20, 0], untouchable: true }),
    plus: image('plus', { at: [46, 26], size: [44, 44], show: { c1: 'empty' } }),
    txt_name: text({
      ...look.section,
      fontSize: 22,
      at: [0, 108],
      size: [136, 32],
      align: 'center',
      text: '协助',
    }),
  },
});

/** A territory that nobody fights for. */
export const ZongZuLinDiZhuShouView = layout({
  size: [560, 536],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '专属领地' }),
    well: image('well', { at: [32, 104], size: [496, 240] }),
    img_city: loader({ centerX: 0, top: 108, size: [256, 232] }),
    txt_jifen: text({ ...look.section, at: [32, 360], size: [496, 32], align: 'center' }),
    txt_zhushou: use<MainBtn>('Common/MainBtn', { centerX: 0, top: 408, size: [320, 88], title: '入 驻' }),
  },
});
