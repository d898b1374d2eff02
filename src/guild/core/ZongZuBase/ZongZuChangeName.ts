/*
 * Asks for a new guild name and sends it once the price can be paid. The price shown on opening
 * and the one checked on confirming come from the same constant, and the new name appears
 * elsewhere only after the server's answer has updated the guild data.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { typeOnHost } from '@/ui/widgets/typeOnHost';
import { Constant } from './constants';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

const AMOUNT_ALONE = '{1}';

/** Gives the guild a new name, for a price. */
@OrvaneViewReg(UIConstEnum.zongzu_change_name, LayerType.tipsLayer)
export class ZongZuChangeName extends component<typeof ZongZuBase.ZongZuChangeName>(
  'ZongZuBase',
  'ZongZuChangeName',
) {
  override onConstruct(): void {
    this.okBt.on(UIEvent.CLICK, this.#rename, this);
    this.cancelBt.on(UIEvent.CLICK, leave);
    typeOnHost(this.nameInput);
  }

  open(): void {
    this.nameInput.text = '';
    const [price] = CommonUtils.getConstItems(Constant.PriceOfName);
    if (price) this.costLb.setData(price, AMOUNT_ALONE);
  }

  /**
   * Does nothing without a guild or when the cost check fails, and the dialog then stays open with
   * the typed name. Only the first configured item is checked, the same one that open shows.
   */
  #rename(): void {
    const guild = ZongZuBaseCtrl.gInst();
    if (
      !guild.myData ||
      !CommonUtils.checkCost(CommonUtils.getConstItems(Constant.PriceOfName).slice(0, 1), true)
    )
      return;
    // The request carries name and emblem together, so the current flag goes along to keep it.
    guild.CS_30041(this.nameInput.text, guild.myData.union.flag);
    leave();
  }
}

function leave(): void {
  ViewMgr.close(UIConstEnum.zongzu_change_name);
}
