/*
 * Gathers the hub's view classes into one binder for the framework: the hub itself, its pages, the
 * dialogs they open and the rows of their lists.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ChildFuSangFenjie } from './decompose/ChildFuSangFenjie';
import { ChildFuSangBingJie } from './dismissal/ChildFuSangBingJie';
import { FuSangShuView } from './FuSangShuView';
import { ChildFuSangCx } from './recultivate/ChildFuSangCx';
import { YiShouChongXiu } from './recultivate/YiShouChongXiu';
import { YiShouChongXiuItem } from './recultivate/YiShouChongXiuItem';
import { EquipSmeltingView } from './smelting/EquipSmeltingView';
import { ChildFuSangUpSatr } from './stars/ChildFuSangUpSatr';
import { YiJianShengXIngDlg } from './stars/YiJianShengXIngDlg';
import { YiJianShengXIngItem } from './stars/YiJianShengXIngItem';

/**
 * Holds the classes themselves, not their names, so importing the binder loads every view of the
 * hub along with it.
 */
export const FuSangShuBinder = binder('FuSangShuBinder', [
  FuSangShuView,
  ChildFuSangUpSatr,
  YiJianShengXIngDlg,
  YiShouChongXiu,
  ChildFuSangCx,
  YiShouChongXiuItem,
  YiJianShengXIngItem,
  ChildFuSangBingJie,
  EquipSmeltingView,
  ChildFuSangFenjie,
]);
