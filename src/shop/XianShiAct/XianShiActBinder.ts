/*
 * Puts the page and its pack row under one binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { XianShiZhiGouItem } from './XianShiZhiGouItem';
import { XianShiZhiGouView } from './XianShiZhiGouView';

export const XianShiActBinder = binder('XianShiActBinder', [XianShiZhiGouView, XianShiZhiGouItem]);
