/*
 * Sends the requests for hatching and buying eggs, and passes the server's answers on to the
 * store, the red dots and the views. An answer is stored before anything is opened or announced,
 * because the views read the result from the store. Changes to the bag or the role light the dots
 * anew without any answer.
 */
import { PengLaiGeVo } from '@/activities/PengLaiGe/PengLaiGeVo';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { Requests } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { findInstance } from '@/layer/classes';
import { NorthFishVo } from '@/minigames/NorthFish/NorthFishVo';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './FuHua.messages';
import { fuhuaVo } from './fuhuaVo';
import { IncubationType, isCampType } from './IncubationType';

/** Hatches, and shows what has hatched. */
@controller
export class fuhuaCtrl extends CtrlBase<typeof messages> {
  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.msg_bag_item_update, this.updateRed);
    this.onGlobal(MsgType.update_role_attribute, this.updateRed);
  }

  /** One at a time: a second result would take the place of the first before that is seen. */
  sendFuhua(hatch: Of<typeof messages.CS_803>): void {
    // A call during the wait is dropped, not queued.
    if (!Requests.gInst().isWaiting(NProtoNum.CS_803)) this.sendSocket(NProtoNum.CS_803, { ...hatch });
  }

  goumaiYishoudan(count: number): void {
    this.sendSocket(NProtoNum.CS_805, { count });
  }

  SC_802({ recruitData }: Of<typeof messages.SC_802>): void {
    fuhuaVo.gInst().setFuhuaInfo(recruitData);
    fuhuaVo.gInst().upRed();
    this.notifyGlobal(MsgType.FuHua_complete);
  }

  SC_804(message: messages.SC_804): void {
    const { type } = message;
    fuhuaVo.gInst().setCardReward(message);
    fuhuaVo.gInst().upRed();
    if (isCampType(type)) showInPopUp(type);
    else if (type === IncubationType.Advanced) {
      // The old cards close before the egg's animation is announced. `FuHua_complete` is not sent
      // on this way.
      ViewMgr.close(UIConstEnum.fuhuaCard);
      this.notifyGlobal(MsgType.FuHua_gaojiAni_Show, type);
    } else {
      ViewMgr.open(UIConstEnum.fuhuaCard, type);
      this.notifyGlobal(MsgType.FuHua_complete);
    }
  }

  /** What the player has decides about the red dots of all draws. */
  updateRed(): void {
    fuhuaVo.gInst().upRed();
    // Either of these two may not be there, and its dot is then left as it is.
    findInstance('YuanShengChoujiangVo')?.tenCountRed();
    findInstance('FaBaoChouJiangVo')?.tenCountRed();
    PengLaiGeVo.gInst().upJianZaoRed();
    PengLaiGeVo.gInst().upduihuanRed();
    NorthFishVo.gInst().upNorthFishDuiHuanRed();
  }
}

/** The pets first. */
function showInPopUp(type: IncubationType): void {
  const result = fuhuaVo.gInst();
  const rewards = [...result.getCardRewardArr(type), ...result.getjifenRewardArr(type)];
  // A reward without an item counts as no pet, so it comes with the second lot and is dropped
  // here. Currencies have an item and stay.
  const items = rewards.flatMap(({ item }) => item ?? []);
  ViewMgr.open(UIConstEnum.reward_show, CommonUtils.makeItemListArr(items));
}
