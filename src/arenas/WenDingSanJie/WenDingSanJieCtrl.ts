import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { Requests } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as messages from './WenDingSanJie.messages';
import { WenDingSanJieVo } from './WenDingSanJieVo';

/** The weekly ladder: players of all zones sign up for one of three tiers, are matched and fight. */
@controller
export class WenDingSanJieCtrl extends CtrlBase<typeof messages> {
  /** Signs up for a tier. */
  CG23001(type: number): void {
    this.sendSocket(NProtoNum.CS_23001, { type });
  }

  /** Asks for an opponent, unless the battle against the last one is on its way. */
  CG23003(): void {
    if (!Requests.gInst().isWaiting(NProtoNum.CS_23013)) this.sendSocket(NProtoNum.CS_23003);
  }

  /** Claims a task. */
  CG23005(taskId: number): void {
    this.sendSocket(NProtoNum.CS_23005, { taskId });
  }

  /** Asks for the ladder. */
  CG23007(): void {
    this.sendSocket(NProtoNum.CS_23007);
  }

  /** Asks for the player's battles. */
  CG23009(): void {
    this.sendSocket(NProtoNum.CS_23009);
  }

  /** Claims the reward for signing up. */
  CG23011(): void {
    this.sendSocket(NProtoNum.CS_23011);
  }

  /** Fights the opponent who was found. */
  CG23013(): void {
    this.insistSocket(NProtoNum.CS_23013);
  }

  SC_23000(message: messages.SC_23000): void {
    console.log('wenDingSanJieVo.SC_23000', message);
    const vo = WenDingSanJieVo.gInst();
    vo.setDataInfo(message);
    vo.BaoMingRed();
    vo.BaoMingRwardRed();
    vo.MeiRePipeiRed();
    TaskCtrl.gInst().light(UIConstEnum.WenDingSanJie_BaoMing);
    this.notifyGlobal(MsgType.wendingsanjie_update);
  }

  SC_23004(message: messages.SC_23004): void {
    WenDingSanJieVo.gInst().setPipeiPlayer(message);
    ViewMgr.open(UIConstEnum.WenDingSanJie_duiJue);
  }

  SC_23008(message: messages.SC_23008): void {
    const { ranks, rank, score } = message;
    WenDingSanJieVo.gInst().saveRankInfo(message);
    Object.assign(WenDingSanJieVo.gInst().wenDingSanJie, { ranks, rank, score });
    this.notifyGlobal(MsgType.wendingsanjie_Rank_update);
  }

  SC_23010(message: Of<typeof messages.SC_23010>): void {
    WenDingSanJieVo.gInst().saveRecord(message);
    this.notifyGlobal(MsgType.wendingsanjie_recrod_update);
  }

  SC_23012({ getReward }: Of<typeof messages.SC_23012>): void {
    WenDingSanJieVo.gInst().wenDingSanJie.getReward = getReward;
    WenDingSanJieVo.gInst().BaoMingRwardRed();
    this.notifyGlobal(MsgType.wendingsanjie_lingquJiangli_update);
  }

  SC_23006({ getTaskRewards }: Of<typeof messages.SC_23006>): void {
    for (const id of getTaskRewards) WenDingSanJieVo.gInst().updateTaskMap(id);
    this.notifyGlobal(MsgType.wendingsanjie_Task_update);
  }
}
