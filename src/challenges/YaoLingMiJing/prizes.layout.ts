/*
 * Builds the screens for the boxes and for the passes out of shared parts. The pass screen adds a
 * caption and a number; the number has no text here because the view writes it at each refresh.
 */
import { layout, text } from '@/layer/layout';
import { look } from '@/ui/look';
import { giftsByPlace, passTabs, tabbedPass } from '@/ui/widgets/parts';
import type { ComYaoLingMiJingItem0 as Box } from './ComYaoLingMiJingItem0';

export const YaoLingMiJingRewardView = layout({
  size: [720, 1000],
  children: giftsByPlace<Box>('YaoLingMiJing/ComYaoLingMiJingItem0', '秘境宝匣'),
});

export const YaoLingMiJingZhanLingView = layout({
  size: [720, 1228],
  opaque: false,
  children: {
    tab: passTabs,
    ...tabbedPass,
    countLb: text({ ...look.body, text: '当前进度', at: [512, 428] }),
    numLb: text({ ...look.section, at: [616, 429] }),
  },
});
