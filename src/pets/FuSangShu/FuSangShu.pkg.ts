import { layout, use } from '@/layer/layout';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';

export * from './decompose/decompose.layout';
export * from './dismissal/dismissal.layout';
export * from './recultivate/recultivate.layout';
export * from './smelting/smelting.layout';
export * from './stars/stars.layout';

/** The pages stand below the frame. */
export const FuSangShuView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['decompose', 'smelting', 'recultivate', 'dismissal', 'stars'] },
  children: {
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '扶桑树' }),
  },
});
