import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { refusedInBattle } from '@/core/server/refusedInBattle';
import { ServerTime } from '@/core/time/ServerTime';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { FaxiangCtrl } from '../Faxiang/FaxiangCtrl';
import { between } from './between';
import * as messages from './FaxiangGame.messages';

/** Keeps what the player has reached in the score game of the law forms. */
@controller
export class FaxiangGameCtrl extends CtrlBase<typeof messages> {
  /** Undefined until the server has told it. */
  SC_10470Data: messages.SC_10470 | undefined;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.faxian_game_task, this.taskRed);
  }

  /** What screens show: nothing reached, as long as nothing is known. */
  get state(): messages.SC_10470 {
    return this.SC_10470Data ?? messages.SC_10470.create({});
  }

  /** Whether a season of the pass runs. */
  get hasPass(): boolean {
    return FaxiangCtrl.gInst().ZlId > 0 && this.state.orderEndTime > ServerTime.gInst().serverTime;
  }

  /** Starts a round, which the next battle of a run would cover. */
  CS_10471(): void {
    if (!refusedInBattle()) this.sendSocket(NProtoNum.CS_10471);
  }

  /** On the map: the hero has picked up a piece of energy. */
  CS_10473(spiritUid: number): void {
    this.sendSocket(NProtoNum.CS_10473, { spiritUid });
  }

  /** On the map: the hero has beaten a monster. */
  CS_10475(spiritUid: number): void {
    this.sendSocket(NProtoNum.CS_10475, { spiritUid });
  }

  /** Ends the round that is played. */
  CS_10477(score: number): void {
    ViewMgr.close(UIConstEnum.faxiang_game_wal2);
    this.insistSocket(NProtoNum.CS_10477, { copyPoint: score });
  }

  /** Skips a round. */
  CS_10479(): void {
    this.sendSocket(NProtoNum.CS_10479);
  }

  /** Claims all boxes that are reached. */
  CS_10481(): void {
    this.sendSocket(NProtoNum.CS_10481);
  }

  /** Claims all that the pass has ready. */
  CS_10483(): void {
    this.sendSocket(NProtoNum.CS_10483);
  }

  SC_10470(message: messages.SC_10470): void {
    this.SC_10470Data = message;
    this.dayChallengeRed();
    this.zlRed();
    this.taskRed();
    this.boxRed();
    this.notifyGlobal(MsgType.faxian_game_update);
  }

  /** Who began it before the last one's result had come doesn't play below that. */
  SC_10472(): void {
    ViewMgr.close(UIConstEnum.faxiang_game_jiesuan);
    ViewMgr.open(UIConstEnum.faxiang_game_wal2);
  }

  SC_10474(message: Of<typeof messages.SC_10474>): void {
    this.notifyGlobal(MsgType.faxian_game_Role_back, message);
  }

  SC_10478(message: Of<typeof messages.SC_10478>): void {
    const { point, hisPoint, dailyPoint } = message;
    if (!this.#change({ point, hisPoint, dailyPoint })) return;
    this.dayChallengeRed();
    this.zlRed();
    this.boxRed();
    this.notifyGlobal(MsgType.faxian_game);
    ViewMgr.open(UIConstEnum.faxiang_game_jiesuan, message);
  }

  SC_10482({ boxId }: Of<typeof messages.SC_10482>): void {
    if (!this.#change({ boxId })) return;
    this.boxRed();
    this.notifyGlobal(MsgType.faxian_game_box);
  }

  SC_10484({ rewardId, highRewardId }: Of<typeof messages.SC_10484>): void {
    const { orderRewardId, orderHighRewardId } = this.state;
    const claimed = {
      orderRewardId: [...orderRewardId, ...rewardId],
      orderHighRewardId: [...orderHighRewardId, ...highRewardId],
    };
    if (this.#change(claimed)) this.#tellPass();
  }

  SC_10486({ orderBuyState }: Of<typeof messages.SC_10486>): void {
    if (this.#change({ orderBuyState })) this.#tellPass();
  }

  /** The boxes can be claimed anew. */
  SC_10488({ dailyBuyState, dailyPoint }: Of<typeof messages.SC_10488>): void {
    if (!this.#change({ dailyBuyState, dailyPoint, boxId: [] })) return;
    this.dayChallengeRed();
    this.boxRed();
    this.notifyGlobal(MsgType.faxian_game_dailyBuyState);
  }

  /** From 1 to n. */
  getRandomInt(n: number): number {
    return between([1, n]);
  }

  dayChallengeRed(): void {
    ReddotMgr.setValue(ReddotEnum.faxiang_game_dayChallenge, this.state.dailyPoint <= 0);
  }

  boxRed(): void {
    const { boxId, dailyPoint } = this.state;
    const isWaiting = Object.values(Config.sljf_618).some(
      ({ key, fs }) => dailyPoint >= fs && !boxId.includes(key),
    );
    ReddotMgr.setValue(ReddotEnum.faxiang_game_box, isWaiting);
  }

  taskRed(): void {
    const isDone = Object.values(Config.slrw_618).some(
      ({ key }) => TaskCtrl.gInst().getTaskData(UIConstEnum.faxiang_game_task, key)?.state === TaskState.Done,
    );
    ReddotMgr.setValue(ReddotEnum.faxiang_game_task, isDone);
  }

  zlRed(): void {
    const { point, orderBuyState, orderRewardId, orderHighRewardId } = this.state;
    const tracks = orderBuyState ? [orderRewardId, orderHighRewardId] : [orderRewardId];
    const isWaiting = Object.values(Config.slzl_618).some(
      ({ id, cs }) => cs <= point && tracks.some((claimed) => !claimed.includes(id)),
    );
    ReddotMgr.setValue(ReddotEnum.faxiang_game_zl, () => this.hasPass && isWaiting);
  }

  /** False as long as there is no state. */
  #change(values: Partial<messages.SC_10470>): boolean {
    if (this.SC_10470Data) Object.assign(this.SC_10470Data, values);
    return this.SC_10470Data !== undefined;
  }

  #tellPass(): void {
    this.zlRed();
    this.notifyGlobal(MsgType.faxian_game_zl);
  }
}
