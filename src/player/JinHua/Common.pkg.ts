import { image, layout, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look } from '@/ui/look';

/** The present task of the path, and how much of the rank is done, on the home screens. */
export const JinHuaEnity = layout({
  kind: 'button',
  size: [272, 104],
  pivot: [0.5, 0.5],
  children: {
    plate: image('name', { fill: 0 }),
    titleLb: text({ ...look.label, at: [20, 8], size: [160, 28] }),
    countLb: text({ ...look.label, at: [152, 8], size: [100, 28], align: 'right' }),
    contentLb: text({ ...look.small, fontSize: 18, at: [20, 36], size: [232, 26] }),
    rankLb: text({ ...look.small, fontSize: 18, text: '进化', at: [20, 66], size: [44, 26] }),
    bar: use<UIBar>('Common/PlainBar', { at: [64, 64], size: [188, 28] }),
    shareLb: text({ ...look.onBar, at: [64, 64], size: [188, 28] }),
    redImg: image('dot', { right: -8, top: -8, hidden: true }),
  },
});
