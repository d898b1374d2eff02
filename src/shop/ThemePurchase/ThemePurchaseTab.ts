/*
 * Shows a period as a radio tab. Its icon's name is the system's id and the period, joined by an
 * underscore, so each period needs a main icon of its own.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type * as ThemePurchase from './ThemePurchase.pkg';

/** A period that still has packs. */
export class ThemePurchaseTab extends component<typeof ThemePurchase.ThemePurchaseTab, UIButton>(
  'ThemePurchase',
  'ThemePurchaseTab',
  UIButton,
) {
  setData(period: number): void {
    CommonManager.setMainIcon(this.iconImg, `${UIConstEnum.theme_purchase}_${period}`);
  }
}
