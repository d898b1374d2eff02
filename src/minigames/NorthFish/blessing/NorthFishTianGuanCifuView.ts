/*
 * Lists the recharge targets of the blessing's last day, with progress and a claim or recharge
 * action in each row. NorthFishVo supplies the rows already sorted and with their state, so the
 * view just formats them. The blessing update event runs open() again, which is how a claimed row
 * changes and moves down.
 */
import { during } from '@/activities/container/during';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { PrizeState } from '@/ui/widgets/items/PrizeState';
import type * as NorthFish from '../NorthFish.pkg';
import { NorthFishCtrl } from '../NorthFishCtrl';
import { NorthFishVo } from '../NorthFishVo';

const [MET, UNMET] = [ColorUtil.GREEN, ColorUtil.CRIMSON];

/** On the last day of the blessing purchases bring one, too. */
@OrvaneViewReg(UIConstEnum.NorthFish_TianGuanCifu, LayerType.tipsLayer)
@during(UIConstEnum.NorthFish_cifu)
export class NorthFishTianGuanCifuView extends component<typeof NorthFish.NorthFishTianGuanCifuView>(
  'NorthFish',
  'NorthFishTianGuanCifuView',
) {
  open(): void {
    // Before any message has come the period counts as 1, the same default getTianGuancifuCfgArr()
    // takes, so picture and rows agree.
    const { qs = 1, recharge = 0 } = NorthFishVo.gInst().getciFuInfo();
    CommonManager.setNorthFish(this.giver, Config.bmrk_264[qs]?.tgcf ?? '');
    this.list.show(NorthFishVo.gInst().getTianGuancifuCfgArr(), (row, { ID, dj, state, reward }) => {
      // Open means that the target is not reached: with 30 recharged, (30/98) is crimson and
      // (30/30) green, whether claimed or not.
      const progress = HtmlUtil.color(`(${recharge}/${dj})`, state === PrizeState.Open ? UNMET : MET);
      row.setData({
        text: StringUtil.format1('今日累充%s元%s', dj, progress),
        state,
        reward,
        // Claiming changes nothing locally; the row waits for the server's update.
        claim: () => NorthFishCtrl.gInst().CG23885(qs, ID),
        go: goToRecharge,
      });
    });
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.kunzhishilian_cifu_update, this.open, this);
  }
}

function goToRecharge(): void {
  ViewMgr.close(UIConstEnum.NorthFish_TianGuanCifu);
  ViewMgr.open(UIConstEnum.recharge_main);
}
