/*
 * Binds the ComZhuxianGuajiItem3 component of its UI package to a class built on UIBar.
 */
import { component } from '@/layer/layout/component';
import { UIBar } from '@/layer/widgets/UIBar';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

export class ComZhuxianGuajiItem3 extends component<typeof ZhuxianGuaji.ComZhuxianGuajiItem3, UIBar>(
  'ZhuxianGuaji',
  'ComZhuxianGuajiItem3',
  UIBar,
) {}
