/*
 * Groups the worship view's class for the UI framework to bind.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ZongZuJs } from './ZongZuJs';

export const ZongZuJsBinder = binder('ZongZuJsBinder', [ZongZuJs]);
