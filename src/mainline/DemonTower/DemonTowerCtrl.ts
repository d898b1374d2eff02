import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { SendResult } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { rankType } from '@/player/Rank/RankConst';
import { RankCtrl } from '@/player/Rank/RankCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as messages from './DemonTower.messages';

declare module '@/layer/classes' {
  interface Classes {
    DemonTowerCtrl: typeof DemonTowerCtrl;
  }
}

const FIRST_TIER = 1;

/** Keeps how far the player has climbed the demon tower, and what he has claimed. */
@controller
export class DemonTowerCtrl extends CtrlBase<typeof messages> {
  /** The highest floor cleared; 0 before the first one. */
  towerId = 0;
  /** 1 once today's reward is claimed. */
  dailyReceive = 0;
  /** The floor on which it is based. */
  dailyReceiveId = 0;
  /** The highest floor whose own reward is claimed. */
  nodeReceiveId = 0;
  /** The levels of the pass whose paid track is bought. */
  buyWarOrderAdv: number[] = [];
  /** Up to this floor the pass is claimed; unset until the server has told. */
  warOrderReceiveId: number | undefined;
  /** The bought levels that have been claimed since. */
  warOrderAdvFirst: number[] = [];
  /** The tower climbs by itself: its battles end unseen. */
  isSkip = false;

  get isAtTop(): boolean {
    return this.towerId === Object.keys(Config.jcyt_213).length;
  }

  /** Fights the next floor; from the top it leads back to the city. */
  CS_901(auto = 0): SendResult {
    if (!this.isAtTop) return this.sendSocket(NProtoNum.CS_901, { towerId: this.towerId + 1, auto });
    ViewMgr.open(UIConstEnum.main_city);
    ViewMgr.open(UIConstEnum.demon_tower);
    this.isSkip = false;
    ViewMgr.gInst().showTips('已达到最大层数');
    return SendResult.Dropped;
  }

  /** Claims the rewards of floors. */
  CS_903(): void {
    this.sendSocket(NProtoNum.CS_903);
  }

  /** Claims the daily reward. */
  CS_905(): void {
    ReddotMgr.setValue(ReddotEnum.demonTower_daily, 0);
    this.sendSocket(NProtoNum.CS_905);
  }

  /** Claims all that the pass has ready. */
  CS_907(): void {
    this.updateZlRedPoint(0);
    this.sendSocket(NProtoNum.CS_907);
  }

  SC_900(state: Of<typeof messages.SC_900>): void {
    Object.assign(this, state);
    this.#updatePassDot();
    this.#updateNodeDot();
    this.#updateDailyDot();
    // A victory may have been lost with the line.
    this.notifyGlobal(MsgType.demon_tower);
    if (ViewMgr.gInst().isShowById(UIConstEnum.demon_zhanling)) this.notifyGlobal(MsgType.demon_tower_zl);
  }

  SC_904({ nodeReceiveId }: Of<typeof messages.SC_904>): void {
    this.nodeReceiveId = nodeReceiveId;
    this.#updateNodeDot();
    this.notifyGlobal(MsgType.demon_tower_nodeReward);
  }

  SC_906(): void {
    this.dailyReceive = 1;
  }

  SC_908({ warOrderAdvFirst }: Of<typeof messages.SC_908>): void {
    this.warOrderReceiveId = this.towerId;
    this.warOrderAdvFirst = warOrderAdvFirst;
    this.notifyGlobal(MsgType.demon_tower_commandReward);
  }

  /** A floor is cleared. */
  challengeBack({ id = this.towerId }: { id?: number }): void {
    this.towerId = id;
    this.#updateNodeDot();
    this.#updatePassDot();
    this.notifyGlobal(MsgType.demon_tower);
    RankCtrl.gInst().CS_1451(rankType.demonTower, 1);
  }

  updateZlRedPoint(value: number | boolean): void {
    ReddotMgr.setValue(ReddotEnum.demonTower_zl, value);
  }

  /** Whether the reward of a floor waits. */
  hasNodeReward(): boolean {
    return Object.values(Config.jcmb_213).some(
      ({ cengshu }) => this.nodeReceiveId < cengshu && cengshu <= this.towerId,
    );
  }

  #updateNodeDot(): void {
    ReddotMgr.setValue(ReddotEnum.demonTower_nodeReward, this.hasNodeReward());
  }

  #updateDailyDot(): void {
    const isReached = this.dailyReceiveId >= rowIn(Config.jcmeiri_213, FIRST_TIER).cengshu;
    ReddotMgr.setValue(ReddotEnum.demonTower_daily, !this.dailyReceive && isReached);
  }

  /** A paid track that was just bought owes the steps reached so far. */
  #updatePassDot(): void {
    const isOwed = this.buyWarOrderAdv.length !== this.warOrderAdvFirst.length;
    const hasNewStep = Object.values(Config.jcytzl_213).some(({ tongguan }) => this.#isNewStep(tongguan));
    this.updateZlRedPoint(isOwed || hasNewStep);
  }

  #isNewStep(floor: number): boolean {
    return this.warOrderReceiveId !== undefined && this.warOrderReceiveId < floor && floor <= this.towerId;
  }
}
