/*
 * Hands the capsule machine's two panels and its four item components to `binder` under one name,
 * and exports what comes back for the whole folder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComNiuDanItem0 } from './ComNiuDanItem0';
import { ComNiuDanItem1 } from './ComNiuDanItem1';
import { ComNiuDanItem2 } from './ComNiuDanItem2';
import { ComNiuDanItem3 } from './ComNiuDanItem3';
import { NiuDanDaiJingQuanView } from './NiuDanDaiJingQuanView';
import { NiuDanView } from './NiuDanView';

export const NiuDanBinder = binder('NiuDanBinder', [
  NiuDanView,
  ComNiuDanItem1,
  ComNiuDanItem2,
  NiuDanDaiJingQuanView,
  ComNiuDanItem0,
  ComNiuDanItem3,
]);
