/*
 * Gathers the component classes of both pages and their rows in one binder, under which the
 * framework knows them.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { TransferLoginItem } from './TransferLoginItem';
import { TransferLoginView } from './TransferLoginView';
import { TransferRechargeItem } from './TransferRechargeItem';
import { TransferRechargeView } from './TransferRechargeView';

export const TransferBinder = binder('TransferBinder', [
  TransferLoginView,
  TransferLoginItem,
  TransferRechargeView,
  TransferRechargeItem,
]);
