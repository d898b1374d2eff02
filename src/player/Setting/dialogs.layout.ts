/*
 * Lays out the three small dialogs for name, code and volumes, which share one size and one pair
 * of answer buttons. The two with a text field share that as well. The dialog classes reach the
 * children by the names given here, so renaming one means changing the class too.
 */
import { image, input, layout, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { UISlider } from '@/layer/widgets/UISlider';
import { look } from '@/ui/look';
import type { CostLb } from '@/ui/widgets/costs/CostLb';

/**
 * The width leaves a gap of 32 between the answers: 560 less two margins of 64 and two buttons of
 * 200.
 */
const size = [560, 400] as const;

const answers = {
  cancelBtn: use<UIButton>('Common/ComBtn1', { left: 64, bottom: 48, size: [200, 72], title: '取消' }),
  confirmBtn: use<UIButton>('Common/ComBtn0', { right: 64, bottom: 48, size: [200, 72], title: '确定' }),
};

/**
 * Used for the picture and the input alike, so that the text lies exactly on its background. With
 * 64 on either side, 432 fills the width of 560.
 */
const field = { at: [64, 128], size: [432, 60] } as const;

const typed = (hint: string) => ({
  well: image('well', field),
  inputText: input({ ...look.section, ...field, align: 'center', hint, hintColor: '#a08f6a' }),
});

/**
 * The pages of `c1` show either the free notice or the price in the same spot, never both.
 */
export const ChangeName = layout({
  size,
  controllers: { c1: ['free', 'paid'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '改名' }),
    ...typed('请输入1-6个字符'),
    txt_mf: text({ ...look.body, text: '本次改名免费', centerX: 0, top: 216, show: { c1: 'free' } }),
    costLb: use<CostLb>('Common/CostLb', { centerX: 0, top: 212, show: { c1: 'paid' } }),
    ...answers,
  },
});

export const DuihuanCode = layout({
  size,
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '兑换码' }),
    ...typed('请输入兑换码'),
    ...answers,
  },
});

/**
 * The 50 is only a starting value, replaced when the dialog opens. From 152, a width of 344 ends
 * at 496, which leaves the margin of 64.
 */
const slider = { size: [344, 56], value: 50 } as const;

export const YinLiang = layout({
  size,
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '音量' }),
    music: text({ ...look.section, text: '音乐', at: [72, 128] }),
    yinYueBar: use<UISlider>('Common/NumSlider', { ...slider, at: [152, 116] }),
    effects: text({ ...look.section, text: '音效', at: [72, 204] }),
    yinXiaoBar: use<UISlider>('Common/NumSlider', { ...slider, at: [152, 192] }),
    ...answers,
  },
});
