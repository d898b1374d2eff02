/*
 * Shows one drift bottle and lets the player take its baits, free within its hours and for a price
 * outside them. The index picks the bottle's hours, and both buttons hand it to one shared claim
 * step, which calls the controller and closes the view. The page is chosen on opening and can turn
 * to late on a tap, while the dot on the paying button is drawn again when the role's attributes
 * change.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { isWithinHours } from '@/core/time/isWithinHours';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as ChuiDiao from './ChuiDiao.pkg';
import { ChuiDiaoCtrl } from './ChuiDiaoCtrl';
import { Constant } from './constants';

/** A drift bottle with baits: free in its hours, else for a price. */
@OrvaneViewReg(UIConstEnum.chuidiao_piaoliuping, LayerType.tipsLayer)
export class ChuiDiaoPiaoLiuView extends component<typeof ChuiDiao.ChuiDiaoPiaoLiuView>(
  'ChuiDiao',
  'ChuiDiaoPiaoLiuView',
) {
  /** One that is claimed has gone. */
  static checkOpen(index: number): boolean {
    return ChuiDiaoCtrl.gInst().hasBottle(index);
  }

  open(index: number): void {
    const hours = CommonUtils.getConstCfg(Constant.BottleHours)?.other?.[index];
    const [price] = latePrice();
    this.grid.setData(
      CommonUtils.makeItemVo(1, ChuiDiaoCtrl.gInst().itemId, CommonUtils.getConstNum(Constant.BaitsInBottle)),
    );
    // Asked again at each tap, since the free hours can end while the view is open; the tap then
    // turns the page to late and claims nothing.
    const isFree = () => isWithinHours(ServerTime.gInst().serverTime, hours);
    this.hoursCtrl.selectedPage = isFree() ? 'free' : 'late';
    this.getBtn.redImg.visible = true;
    this.getBtn.onClick(() => {
      if (isFree()) claim(index);
      else this.hoursCtrl.selectedPage = 'late';
    });
    this.lateBtn.title = `${price?.count ?? 0}补领`;
    CommonManager.setItemIconUrl(this.lateBtn.itemIcon, price?.cfg?.icon ?? '');
    this.#drawDot();
    this.lateBtn.onClick(() => {
      // If the cost can't be met, the view closes without a claim.
      if (CommonUtils.checkCost(latePrice(), true)) claim(index);
      else ViewMgr.close(UIConstEnum.chuidiao_piaoliuping);
    });
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.update_role_attribute, this.#drawDot, this);
  }

  #drawDot(): void {
    this.lateBtn.redImg.visible = CommonUtils.checkCost(latePrice());
  }
}

/**
 * A list of one item at most, as the first entry alone is the price.
 */
const latePrice = () => CommonUtils.getConstItems(Constant.LatePrice).slice(0, 1);

/**
 * Closes the view straight after the call, without waiting for an outcome.
 */
function claim(index: number): void {
  ChuiDiaoCtrl.gInst().CS_23111(index);
  ViewMgr.close(UIConstEnum.chuidiao_piaoliuping);
}
