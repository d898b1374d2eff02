/*
 * Shows one pack as a button with its picture, its stars and a mark when it is selected. setData
 * fills it and stores the callback; a tap runs the callback stored last.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as ThemePurchase from './ThemePurchase.pkg';

/** One of the seven packs of a period. */
export class ThiemePurchaseHead extends component<typeof ThemePurchase.ThiemePurchaseHead, UIButton>(
  'ThemePurchase',
  'ThiemePurchaseHead',
  UIButton,
) {
  #choose!: () => void;

  override onConstruct(): void {
    // Added once and reads #choose at the tap, so filling the button again adds no second
    // listener.
    this.onClick(() => this.#choose());
  }

  setData({ dk, icon, star }: Row<'ztzg_246'>, isSelected: boolean, choose: () => void): void {
    this.#choose = choose;
    this.c1.selectedIndex = dk;
    CommonManager.setItemIconUrl(this.iconImg, icon);
    drawStars(this.starList, star);
    this.selectImg.visible = isSelected;
  }
}
