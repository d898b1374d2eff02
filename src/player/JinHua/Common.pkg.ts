import { image, layout, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look } from '@/ui/look';

/** The present task of the path, on the home screens. */
export const JinHuaEnity = layout({
  kind: 'button',
  size: [272, 104],
  pivot: [0.5, 0.5],
  children: {
    plate: image('name', { fill: 0 }),
    titleLb: text({ ...look.label, at: [20, 8], size: [232, 28] }),
    contentLb: text({ ...look.small, fontSize: 18, at: [20, 36], size: [232, 26] }),
    bar: use<UIBar>('Common/PlainBar', { at: [20, 64], size: [232, 28] }),
    shareLb: text({ ...look.onBar, at: [20, 64], size: [232, 28] }),
    redImg: image('dot', { right: -8, top: -8, hidden: true }),
  },
});
