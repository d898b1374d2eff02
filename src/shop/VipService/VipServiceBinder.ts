/*
 * Puts the pop and the dialog under one binder for this system.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { VipServicePop } from './VipServicePop';
import { VipServiceView } from './VipServiceView';

export const VipServiceBinder = binder('VipServiceBinder', [VipServicePop, VipServiceView]);
