/*
 * Shows the player's points against the price of one summons and sends the request if both the
 * privilege and the points are there. The price comes from the table row for points and serves the
 * drawing as well as the check before the request. #draw runs on opening and again whenever the
 * bag, the role or a finished hatch may have changed the amounts.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { StringUtil } from '@/core/utils/StringUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as FuHua from './FuHua.pkg';
import { IncubationType } from './IncubationType';
import { requestHatch } from './requestHatch';

const NUMBER = ColorUtil.GREEN1;

/** Summons a pet for the points that hatching brings; only the daily privilege allows it. */
@OrvaneViewReg(UIConstEnum.fuhuaJifen, LayerType.tipsLayer)
export class FuHuaJifenView extends component<typeof FuHua.FuHuaJifenView>('FuHua', 'FuHuaJifenView') {
  override onConstruct(): void {
    this.btn_yulan.onClick(() => ViewMgr.open(UIConstEnum.fuhuaYuLan));
    this.btn_zhaohuan.onClick(this.#summon, this);
    this.txt_limit.text = `购买[color=${NUMBER}][u][url=tequan]补给特权[/url][/u][/color]可召唤`;
    // The link inside the text leads to the page of daily privileges and closes this one behind
    // it.
    this.txt_limit.on(UIEvent.LINK, () => {
      ViewMgr.open(UIConstEnum.meiri_tequan);
      ViewMgr.close(UIConstEnum.fuhuaJifen);
    });
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    // With on set to false the same calls take the handlers off again.
    for (const event of [MsgType.msg_bag_item_update, MsgType.update_role_attribute, MsgType.FuHua_complete])
      GameWorld.control.register(on, event, this.#draw, this);
    ReddotMgr.registerEvent(on, ReddotEnum.fuhua_jifen, this.btn_zhaohuan.redImg);
  }

  get #price() {
    return CommonUtils.makeItemListArr(rowIn(Config.fuhua_211, IncubationType.Points).dan_huobi);
  }

  #draw(): void {
    const [points] = this.#price;
    // A row without a price leaves the display as it is.
    if (!points) return;
    this.bar_jindu.max = points.count;
    // With a price of 1000 and 400 points owned, the bar stands at 400 of 1000, while the text
    // below names the full price.
    this.bar_jindu.value = CommonUtils.getItemCount(Number(points.id));
    const count = StringUtil.formatColorString(String(points.count), NUMBER);
    this.txt_costdesc.text = `消耗${count}点积分进行积分召唤`;
    // Page 0 is for owners of the privilege, page 1 for everybody else.
    this.c1.selectedIndex = RoleCtrl.gInst().isBuy ? 0 : 1;
  }

  #summon(): void {
    const refuse = (tip: string) => ViewMgr.gInst().showTips(tip);
    // The privilege is checked before the points, so a player who lacks both is told about the
    // privilege. Only the last branch sends anything, and it asks for one pet.
    if (!RoleCtrl.gInst().isBuy) refuse('购买【每日特权】可解锁积分召唤');
    else if (!CommonUtils.checkCost(this.#price)) refuse('积分不足，无法召唤');
    else requestHatch(IncubationType.Points, 1);
  }
}
