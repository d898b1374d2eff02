/*
 * Takes in the whole state of the amount offer and passes claims on to the zone. A claim changes
 * nothing here by itself: the page follows only when the next SC_21600 arrives.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type * as messages from './LeijiChongZhi.messages';
import type { SC_21600 } from './LeijiChongZhi.messages';
import { LeijiChongZhiVo } from './LeijiChongZhiVo';

/** Hears what the player has recharged in all. */
@controller
export class LeijiChongZhiCtrl extends CtrlBase<typeof messages> {
  /**
   * The data is stored first, because the dot is worked out from it, and the page is told last. An
   * endTime of 0 also takes the offer out of the activities.
   */
  SC_21600(message: SC_21600): void {
    console.log('累计充值SC_21600', message);
    LeijiChongZhiVo.gInst().setData(message);
    LeijiChongZhiVo.gInst().upRed();
    if (!message.endTime) CustomActCtrl.gInst().removeSysInfo(UIConstEnum.LeiJiChongZhi);
    this.notifyGlobal(MsgType.leijichongzhi_update);
  }

  /** Claims a reward. */
  CG21601(id: number): void {
    this.sendSocket(NProtoNum.CS_21601, { id });
  }
}
