/*
 * Names two states to show: the bag as it opens, and after tapping tab1.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

export default {
  YiShouBagView: { id: UIConstEnum.yishou },
  'YiShouBagView.pictorial': { id: UIConstEnum.yishou, taps: ['YiShouBagView.tab1'] },
} satisfies Samples;
