/*
 * Holds the last state of the ladder that the server sent and passes the player's claims on to it.
 * A new message replaces the old state whole, wakes the view, and then settles the city icon and
 * the red dot.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './BuBuGaoSheng.messages';
import type { SC_31712 } from './BuBuGaoSheng.messages';
import { greatRewardOf, stepsOf } from './ladder';

/** Keeps how far the player has climbed the ladder of gifts. */
@controller
export class BuBuGaoShengCtrl extends CtrlBase<typeof messages> {
  data: SC_31712 | null = null;
  /** The period. */
  curQs = 0;

  CS_31713(actId: number, rewardId: number): void {
    this.sendSocket(NProtoNum.CS_31713, { actId, rewardId });
  }

  CS_31715(actId: number, rewardId: number): void {
    this.sendSocket(NProtoNum.CS_31715, { actId, rewardId });
  }

  SC_31712(message: SC_31712): void {
    CommonUtils.print({ title: 'SC_31712', arg: message });
    // Stored before the notice goes out, because the view reads its data from here when it
    // redraws.
    this.data = message;
    this.curQs = message.qs;
    this.notifyGlobal(MsgType.bubugaosheng);
    const { actId, qs, rewardIds, rewardProcess } = message;
    const isOver = rewardProcess && rewardIds.length === stepsOf(qs).length;
    const system = Config.huodong_209[actId]?.type;
    if (isOver && system) CustomActCtrl.gInst().deleteCityIcon(system);
    this.updateRed();
  }

  updateRed(): void {
    if (!this.data) return;
    const { qs, process, rewardIds, rewardProcess } = this.data;
    // Without a row for the period the goal is Infinity, so no reward can be waiting.
    const isRewardWaiting = !rewardProcess && process >= (greatRewardOf(qs)?.ds ?? Infinity);
    // Repeated ids count once: with [a, b, b] taken, two steps are behind and the one with paixu 3
    // is next. After the last step nothing is found.
    const next = stepsOf(qs).find(({ paixu }) => paixu === new Set(rewardIds).size + 1);
    ReddotMgr.setValue(UIConstEnum.bubugaosheng, isRewardWaiting || next?.free === 1);
  }
}
