import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { Requests } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as messages from './DianFengDuiJue.messages';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';

/** The peak duel: three teams against three, for tiers and places among players of all zones. */
@controller
export class DianFengDuiJueCtrl extends CtrlBase<typeof messages> {
  /** Buys tickets. */
  CG31761(count: number): void {
    this.sendSocket(NProtoNum.CS_31761, { count });
  }

  /** Asks for a page of the ladder. */
  CG31763(page: number): void {
    this.sendSocket(NProtoNum.CS_31763, { page });
  }

  /** Claims the reward of a tier. */
  CG31765(id: number): void {
    this.sendSocket(NProtoNum.CS_31765, { id });
  }

  /** Asks for an opponent, unless the next fight of a match is on its way. */
  CG31767(): void {
    if (!Requests.gInst().isWaiting(NProtoNum.CS_31769)) this.sendSocket(NProtoNum.CS_31767);
  }

  /** Begins the next fight of the match, which has been paid for. */
  CG31769(index: number): void {
    this.insistSocket(NProtoNum.CS_31769, { index });
  }

  /** Claims the boxes of the day. */
  CG31771(): void {
    this.sendSocket(NProtoNum.CS_31771);
  }

  /** Claims all that the pass has ready. */
  CG31773(): void {
    this.sendSocket(NProtoNum.CS_31773);
  }

  /** Asks for the matches of the past. */
  CG31775(): void {
    this.sendSocket(NProtoNum.CS_31775);
  }

  /** Asks for a recorded fight. */
  CG31779(sysId: number, key: number, index: number): void {
    this.sendSocket(NProtoNum.CS_31779, { sysId, key, index });
  }

  /** Asks for the whole state. */
  CG31781(): void {
    this.sendSocket(NProtoNum.CS_31781);
  }

  SC_31760(message: messages.SC_31760): void {
    const vo = DianFengDuiJueVo.gInst();
    vo.setInfo(message);
    vo.upFreeMatchRed();
    vo.upDayBoxRed();
    vo.upTierRewardRed();
    vo.upPassRed();
    vo.upLineupRed();
    this.notifyGlobal(MsgType.DianFengDuiJue_update);
  }

  SC_31762({ canBuyCount }: Of<typeof messages.SC_31762>): void {
    DianFengDuiJueVo.gInst().dianfenduijueInfo.canBuyCount = canBuyCount;
    this.notifyGlobal(MsgType.DianFengDuiJue_buyCount);
  }

  SC_31764(message: Of<typeof messages.SC_31764>): void {
    DianFengDuiJueVo.gInst().saveRankListInfo(message);
    this.notifyGlobal(MsgType.DianFengDuiJue_RankUpdate);
  }

  SC_31766({ rewardIds }: Of<typeof messages.SC_31766>): void {
    DianFengDuiJueVo.gInst().dianfenduijueInfo.rewardIds = rewardIds;
    DianFengDuiJueVo.gInst().upTierRewardRed();
    this.notifyGlobal(MsgType.DianFengDuiJue_saijiTaskUpdate);
  }

  SC_31768(message: messages.SC_31768): void {
    const vo = DianFengDuiJueVo.gInst();
    vo.dianfenduijueInfo.freeCount = message.freeCount;
    vo.setPipeiPlayer(message);
    vo.upFreeMatchRed();
    vo.upDayBoxRed();
    this.notifyGlobal(MsgType.DianFengDuiJue_PiPeiUpdate);
    ViewMgr.open(UIConstEnum.DianFengDuiJue_duiJue);
  }

  SC_31772({ dayReward }: Of<typeof messages.SC_31772>): void {
    DianFengDuiJueVo.gInst().dianfenduijueInfo.dayReward = dayReward;
    DianFengDuiJueVo.gInst().upDayBoxRed();
    this.notifyGlobal(MsgType.DianFengDuiJue_meireLingquUpdate);
  }

  SC_31774({ topOrderData }: Of<typeof messages.SC_31774>): void {
    DianFengDuiJueVo.gInst().dianfenduijueInfo.topOderData = topOrderData;
    DianFengDuiJueVo.gInst().upPassRed();
    this.notifyGlobal(MsgType.DianFengDuiJue_ZhanlingUpdate);
  }

  SC_31776(message: Of<typeof messages.SC_31776>): void {
    DianFengDuiJueVo.gInst().saveRecord(message);
    this.notifyGlobal(MsgType.DianFengDuiJue_RecrodUpdate);
  }

  SC_31778(message: messages.SC_31778): void {
    DianFengDuiJueVo.gInst().setDuanWei(message);
    DianFengDuiJueVo.gInst().upTierRewardRed();
    this.notifyGlobal(MsgType.DianFengDuiJue_DuanWei_update);
  }
}
