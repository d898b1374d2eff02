/*
 * Shows today's and the next tier of the daily box and lets the player claim it. What it shows is
 * read from VipCtrl once, on opening. A claim sends the request and closes the view at once, so
 * the outcome arrives through VipCtrl's SC_30804 and not here.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { ItemVo } from '@/core/items/ItemVo';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Vip from './Vip.pkg';
import { VipCtrl } from './VipCtrl';

const AMOUNT_ALONE = '{1}';

/** The box that brings some VIP experience every day. */
@OrvaneViewReg(UIConstEnum.vip_reward, LayerType.tipsLayer)
export class VipReward extends component<typeof Vip.VipReward>('Vip', 'VipReward') {
  override onConstruct(): void {
    this.drawBt.on(UIEvent.CLICK, this.#claim, this);
  }

  open(): void {
    const { day, isDraw } = VipCtrl.gInst();
    const tiers = VipCtrl.gInst().getExpCfg();
    // On day 9 this is the tier from day 8 with 20, and the next is the one from day 15 with 30.
    // From day 30 on there is no later tier, so both sides show 50.
    const current = tiers.findLast(({ ts }) => ts <= day) ?? tiers[0];
    const next = tiers.find(({ ts }) => ts > day) ?? current;
    this.cost0.setData(experience(current?.jyz), AMOUNT_ALONE);
    this.cost1.setData(experience(next?.jyz), AMOUNT_ALONE);
    this.days.dayLb.text = day;
    this.drawImg.visible = isDraw === 1;
    this.drawBt.visible = isDraw === 0;
  }

  #claim(): void {
    VipCtrl.gInst().CS_30803();
    ViewMgr.close(UIConstEnum.vip_reward);
  }
}

function experience(amount: number | undefined): ItemVo {
  return ItemVo.create(AttrNameConst.vip_exp, amount);
}
