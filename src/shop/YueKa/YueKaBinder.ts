/*
 * Binds the monthly card view under the name YueKaBinder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { YueKaView } from './YueKaView';

export const YueKaBinder = binder('YueKaBinder', [YueKaView]);
