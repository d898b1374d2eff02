/*
 * Gives the MainLineGuajiGuozhangJieMask component of its package a class that adds no behaviour.
 */
import { component } from '@/layer/layout/component';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

export class MainLineGuajiGuozhangJieMask extends component<typeof ZhuxianGuaji.MainLineGuajiGuozhangJieMask>(
  'ZhuxianGuaji',
  'MainLineGuajiGuozhangJieMask',
) {}
