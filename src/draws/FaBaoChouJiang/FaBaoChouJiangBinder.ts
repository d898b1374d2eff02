/*
 * Gathers the draw's screens and components under one name for the binder manager.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComFaBaoChouJiangItem0 } from './ComFaBaoChouJiangItem0';
import { ComFaBaoChouJiangItem2 } from './ComFaBaoChouJiangItem2';
import { ComFaBaoChouJiangItem3 } from './ComFaBaoChouJiangItem3';
import { ComFaBaoChouJiangItem4 } from './ComFaBaoChouJiangItem4';
import { ComFaBaoChouJiangItem6 } from './ComFaBaoChouJiangItem6';
import { FaBaoChouJiangLiBaoView } from './FaBaoChouJiangLiBaoView';
import { FaBaoChouJiangTiHuanView } from './FaBaoChouJiangTiHuanView';
import { FaBaoChouJiangView } from './FaBaoChouJiangView';

/**
 * The entries are the classes themselves, not instances, and importing this module loads them all.
 * The screens come first, then the parts they are built from.
 */
export const FaBaoChouJiangBinder = binder('FaBaoChouJiangBinder', [
  FaBaoChouJiangView,
  FaBaoChouJiangTiHuanView,
  FaBaoChouJiangLiBaoView,
  ComFaBaoChouJiangItem0,
  ComFaBaoChouJiangItem2,
  ComFaBaoChouJiangItem3,
  ComFaBaoChouJiangItem4,
  ComFaBaoChouJiangItem6,
]);
