/*
 * Puts the popup of the daily recharge in a binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { MeireShouChongView } from './MeireShouChongView';

export const MeireShouChongBinder = binder('MeireShouChongBinder', [MeireShouChongView]);
