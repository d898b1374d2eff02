/*
 * Groups the ranking's view with its card and its row under one binder name.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ChongZhiPaiHangView } from './ChongZhiPaiHangView';
import { ComChongZhiPaiHangItem0 } from './ComChongZhiPaiHangItem0';
import { ComChongZhiPaiHangItem1 } from './ComChongZhiPaiHangItem1';

export const ChongZhiPaiHangBinder = binder('ChongZhiPaiHangBinder', [
  ChongZhiPaiHangView,
  ComChongZhiPaiHangItem0,
  ComChongZhiPaiHangItem1,
]);
