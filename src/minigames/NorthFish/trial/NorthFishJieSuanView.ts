/*
 * Shows the result of a trial battle. What it draws comes from the common `DamageResult`; only the
 * button that closes it is added here.
 */
import { closeResult } from '@/battle/JieSuan/closeResult';
import { DamageResult } from '@/battle/JieSuan/DamageResult';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as NorthFish from '../NorthFish.pkg';

/** A battle of the great fish's trial is over. */
@OrvaneViewReg(UIConstEnum.NorthFish_tiaozhanJieSuan)
export class NorthFishJieSuanView extends component<typeof NorthFish.NorthFishJieSuanView, DamageResult>(
  'NorthFish',
  'NorthFishJieSuanView',
  DamageResult,
) {
  override onConstruct(): void {
    this.btn_sure.onClick(closeResult);
  }

  /**
   * Puts the button after the base class's own nodes, so that it takes part in the same animation.
   */
  override getAniNodes(): UIObject[] {
    return [...super.getAniNodes(), this.btn_sure];
  }
}
