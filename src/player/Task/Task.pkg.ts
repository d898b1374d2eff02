import { image, layout, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import { goods } from '@/ui/widgets/parts';

/** Floats over everything for a moment. */
export const TaskCjTipsView = layout({
  size: [720, 1280],
  opaque: false,
  children: {
    paper: image('tips', { at: [80, 88], size: [560, 168] }),
    heading: text({ ...look.section, text: '成就达成', at: [112, 108] }),
    contentLb: text({ ...look.label, at: [232, 110], size: [376, 28] }),
    rewardList: { ...goods([112, 152], 3), untouchable: true },
    goBtn: use<ComBtn0>('Common/ComBtn0', { at: [456, 156], size: [152, 72], title: '前往' }),
  },
});
