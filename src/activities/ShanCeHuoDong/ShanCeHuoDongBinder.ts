/*
 * Gathers both pop-ups and the row class that the rebate's list uses for its factors.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComShanCeHuoDongItem0 } from './ComShanCeHuoDongItem0';
import { HaoPingYouLiView } from './HaoPingYouLiView';
import { ShanCeiChongzhiView } from './ShanCeiChongzhiView';

export const ShanCeHuoDongBinder = binder('ShanCeHuoDongBinder', [
  ShanCeiChongzhiView,
  HaoPingYouLiView,
  ComShanCeHuoDongItem0,
]);
