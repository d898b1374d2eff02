/*
 * Binds the jade page and its product under one name.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { RechargeItem } from './RechargeItem';
import { RechargeView } from './RechargeView';

export const RechargeBinder = binder('RechargeBinder', [RechargeView, RechargeItem]);
