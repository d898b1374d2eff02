import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './XiXingZhiLu.messages';
import { XiXingZhiLuVo } from './XiXingZhiLuVo';

declare module '@/layer/classes' {
  interface Classes {
    XiXingZhiLuCtrl: typeof XiXingZhiLuCtrl;
  }
}

/** The westward road: stages of twelve waves each, fought in one run with the same team. */
@controller
export class XiXingZhiLuCtrl extends CtrlBase<typeof messages> {
  /** Challenges a stage. The former run may have ended without a settlement. */
  CS20001(id: number): void {
    console.log('挑战关卡id>>>>>>', id);
    XiXingZhiLuVo.gInst().clearJieSuanShouTongRewardInfo();
    this.sendSocket(NProtoNum.CS_20001, { id });
  }

  /** Claims the node rewards of waves. */
  CS20003(waveId: number[]): void {
    this.sendSocket(NProtoNum.CS_20003, { waveId });
  }

  /** Picks a buff. */
  CS20007(buffId: number): void {
    this.insistSocket(NProtoNum.CS_20007, { buffId });
  }

  /** Asks for recommended lineups of a stage. */
  CS20009(id: number): void {
    this.sendSocket(NProtoNum.CS_20009, { id });
  }

  /** Claims today's reward. */
  CS20011(): void {
    this.sendSocket(NProtoNum.CS_20011);
  }

  /** Goes on with the next wave. */
  CS20013(): void {
    this.insistSocket(NProtoNum.CS_20013);
  }

  SC_20000(message: messages.SC_20000): void {
    const road = XiXingZhiLuVo.gInst();
    road.setXingZhiLuInfo(message);
    road.shoutongRewardRed();
    road.meirerewardRed();
    // It also comes with a new day and after a lost line.
    for (const event of CHANGES) this.notifyGlobal(event);
  }

  /** A run begins. The former one may have ended with the line. */
  SC_20002(): void {
    XiXingZhiLuVo.gInst().clearYulanBuff();
    XiXingZhiLuVo.gInst().shoutongRewardRed();
  }

  SC_20004({ waveReceiveId }: Of<typeof messages.SC_20004>): void {
    XiXingZhiLuVo.gInst().XiXingzhiluInfo.waveReceiveId = waveReceiveId;
    XiXingZhiLuVo.gInst().shoutongRewardRed();
    this.notifyGlobal(MsgType.xxzlshoutongReward_up);
  }

  SC_20006({ buffId, hpdata }: Of<typeof messages.SC_20006>): void {
    XiXingZhiLuVo.gInst().setBuffInfo(buffId);
    XiXingZhiLuVo.gInst().setBuffyishou(hpdata);
    this.notifyGlobal(MsgType.xixizhiluTuiJianBuffShow_up);
  }

  SC_20008({ buffId }: Of<typeof messages.SC_20008>): void {
    XiXingZhiLuVo.gInst().setYulanBuffInfo(buffId);
    this.notifyGlobal(MsgType.xxzlTuiJianYuLanBuffShow_up);
  }

  SC_20010(message: messages.SC_20010): void {
    XiXingZhiLuVo.gInst().tuijianZhenRong = message;
    this.notifyGlobal(MsgType.xixizhiluTuiJianZhenrong_up);
  }

  SC_20012({ dailyReward }: Of<typeof messages.SC_20012>): void {
    const road = XiXingZhiLuVo.gInst();
    road.XiXingzhiluInfo.dailyReward = dailyReward;
    road.shoutongRewardRed();
    road.meirerewardRed();
    this.notifyGlobal(MsgType.xixizhiluMeireReaward_up);
  }

  SC_20014({ reward }: Of<typeof messages.SC_20014>): void {
    XiXingZhiLuVo.gInst().setJieSuanShouTongRewardInfo(reward);
    this.notifyGlobal(MsgType.xixizhiluMeireReaward_up);
  }
}

const CHANGES = [
  MsgType.xxzlChallenge_up,
  MsgType.xxzlshoutongReward_up,
  MsgType.xixizhiluMeireReaward_up,
] as const;
