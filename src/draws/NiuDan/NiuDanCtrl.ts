/*
 * Sends the player's requests for the capsule machine to the server and writes the replies into
 * `NiuDanVo`. The requests change nothing here; the stored state moves only when a reply arrives.
 * Each reply is stored before its global message goes out, because the views read the store again
 * when they hear it.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './NiuDan.messages';
import { NiuDanVo } from './NiuDanVo';

const MOST_RECORDS = 10;

/** Works the capsule machine. */
@controller
export class NiuDanCtrl extends CtrlBase<typeof messages> {
  CG31971(actId: number): void {
    this.sendSocket(NProtoNum.CS_31971, { actId });
  }

  CG31973(skin: number): void {
    this.sendSocket(NProtoNum.CS_31973, { skin });
  }

  CG31975(actId: number): void {
    this.sendSocket(NProtoNum.CS_31975, { actId });
  }

  SC_31970(info: Of<typeof messages.SC_31970>): void {
    NiuDanVo.gInst().setNiuDanInfo(info);
    NiuDanVo.gInst().upLingquRed();
    this.notifyGlobal(MsgType.nieDan_update);
  }

  SC_31972({ record }: Of<typeof messages.SC_31972>): void {
    const { records } = NiuDanVo.gInst().niudanInfo;
    records.push(record);
    // One record comes per message, so one shift is enough to hold a list of ten at ten.
    if (records.length > MOST_RECORDS) records.shift();
    this.notifyGlobal(MsgType.nieDan_Msgupdate);
  }

  SC_31974(result: Of<typeof messages.SC_31974>): void {
    NiuDanVo.gInst().setchouJiangInfo(result);
    this.notifyGlobal(MsgType.nieDan_chouJiangupdate);
  }

  SC_31976({ actId, rewardProgress }: Of<typeof messages.SC_31976>): void {
    // This reply brings two fields only, so they are merged and the progress and the records stay.
    Object.assign(NiuDanVo.gInst().niudanInfo, { actId, rewardProgress });
    NiuDanVo.gInst().upLingquRed();
    this.notifyGlobal(MsgType.nieDan_lingqu_update);
  }
}
