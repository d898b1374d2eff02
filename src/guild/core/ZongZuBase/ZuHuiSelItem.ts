/*
 * Shows one emblem as a button; flag 3, for example, becomes the picture name zh_3. Which one is
 * chosen is left to the button and its list.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { emblemOf } from './emblemOf';
import type * as ZongZuBase from './ZongZuBase.pkg';

/** An emblem to choose. */
export class ZuHuiSelItem extends component<typeof ZongZuBase.ZuHuiSelItem, UIButton>(
  'ZongZuBase',
  'ZuHuiSelItem',
  UIButton,
) {
  setData(flag: number): void {
    CommonManager.setZongZuIcon(this.emblem, emblemOf(flag));
  }
}
