/*
 * Registers the window and its step card together, under one binder name.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { BuBuGaoShengItem } from './BuBuGaoShengItem';
import { BuBuGaoShengView } from './BuBuGaoShengView';

export const BuBuGaoShengBinder = binder('BuBuGaoShengBinder', [BuBuGaoShengView, BuBuGaoShengItem]);
