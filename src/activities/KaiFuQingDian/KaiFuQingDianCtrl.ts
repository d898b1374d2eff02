/*
 * Holds the client's state of the new-server events and passes it on to the windows. A message
 * from the server is stored first, then the red dots that depend on it are worked out, and last an
 * event tells the open windows to read the state again. Requests are merely sent; nothing is
 * changed until the server answers. Level, bag and task updates come from elsewhere and recheck
 * the dots that hang on them.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import type { BagUpdateVo } from '@/player/Bag/BagUpdateVo';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { TaskKind } from '@/player/Task/TaskKind';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { TOKENS } from './celebration';
import type * as messages from './KaiFuQingDian.messages';
import type { LimitExchangeStruct, SC_31400, SC_31404, SC_31520 } from './KaiFuQingDian.messages';

/**
 * Adds this class to the shared `Classes` interface by declaration merging. It affects types alone
 * and produces no code.
 */
declare module '@/layer/classes' {
  interface Classes {
    KaiFuQingDianCtrl: typeof KaiFuQingDianCtrl;
  }
}

const { kaifu_qingdian, seven_day, xinfu_tehui, shengji_youli, jubao_haoli, limit_exchange } = UIConstEnum;

/** Keeps what the player has of the five events that celebrate a new server, and lights their dots. */
@controller
export class KaiFuQingDianCtrl extends CtrlBase<typeof messages> {
  /** How often each new-server offer was bought. */
  readonly thData = new Map<number, number>();
  /** The level gifts that the player has claimed, and how many of each all players have. */
  levelData?: readonly number[];
  /**
   * Kept apart from the player's own claims, because a gift can run out for everybody before he
   * has claimed it.
   */
  readonly drawLevelData = new Map<number, number>();
  /**
   * Undefined until the first message, so readers fall back to a count of 0 and no claims.
   */
  juBaoData?: SC_31400;
  jubaoRankData?: SC_31404;
  limitExchangeData: readonly LimitExchangeStruct[] = [];
  /** The activities of exchange that the server has told of. */
  readonly limitExchangeCfgIdArr: number[] = [];
  sevenData: SC_31520 | null = null;

  /**
   * The level check and the two followers are needed because a dot can change without a message of
   * these events: through a new level, through tokens gained or spent, or through a target that is
   * finished.
   */
  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.role_level_update, this.checkLevelNot);
    this.onGlobal(MsgType.msg_bag_item_update, this.#followTokens);
    this.onGlobal(MsgType.task_update, this.#followTargets);
    ReddotMgr.gInst().add(kaifu_qingdian, seven_day);
  }

  SC_22000({ infoList }: Of<typeof messages.SC_22000>): void {
    // Counts are set offer by offer, so an offer that a message leaves out keeps its earlier
    // count.
    for (const { cfgId, buyNum } of infoList) this.thData.set(cfgId, buyNum);
    this.checkTh();
    this.notifyGlobal(MsgType.xinfu_tehui);
  }

  /** Claims a free offer. */
  CS_22001(actId: number, cfgId: number): void {
    this.sendSocket(NProtoNum.CS_22001, { actId, cfgId });
  }

  SC_22100({ levels, serverCount }: Of<typeof messages.SC_22100>): void {
    // The player's claims are replaced as a whole, while the server's counts are merged. Both must
    // be in place before `checkLevelNot`, which compares them.
    this.levelData = levels;
    for (const { id, count } of serverCount) this.drawLevelData.set(id, count);
    this.checkLevelNot();
    this.notifyGlobal(MsgType.shengji_youli);
  }

  /** Claims a level gift, by its row. */
  CS_22101(actId: number, level: number): void {
    this.sendSocket(NProtoNum.CS_22101, { actId, level });
  }

  SC_31400(message: SC_31400): void {
    this.juBaoData = message;
    this.checkJuBaoHaoLi();
    this.notifyGlobal(MsgType.jubao_haoli_update);
  }

  /** Claims a tier of gathered treasures. */
  CS_31401(act: number, id: number): void {
    this.sendSocket(NProtoNum.CS_31401, { act, id });
  }

  /** Asks who has gathered most. */
  CS_31403(): void {
    this.sendSocket(NProtoNum.CS_31403, { page: 1 });
  }

  SC_31404(message: SC_31404): void {
    this.jubaoRankData = message;
    // Shares its event with SC_31400, so the tiers and the ranking are both redrawn on either
    // message. No dot depends on the ranking.
    this.notifyGlobal(MsgType.jubao_haoli_update);
  }

  SC_22200({ actId, infoList }: Of<typeof messages.SC_22200>): void {
    this.limitExchangeData = infoList;
    // The id is remembered once, however often the activity reports, since `checkExChangeRed` goes
    // through this list whenever tokens change.
    if (!this.limitExchangeCfgIdArr.includes(actId)) this.limitExchangeCfgIdArr.push(actId);
    this.checkExChangeRed();
    this.notifyGlobal(MsgType.limit_exchange);
  }

  /** Exchanges once. */
  CS_22201(actId: number, cfgId: number): void {
    this.sendSocket(NProtoNum.CS_22201, { actId, cfgId });
  }

  SC_31520(message: SC_31520): void {
    this.sevenData = message;
    this.updateSevenRed();
    this.notifyGlobal(MsgType.seven_days);
  }

  /** Claims a finished target. */
  CS_31521(actId: number, taskId: number): void {
    this.sendSocket(NProtoNum.CS_31521, { actId, taskId });
  }

  /** Takes a gift that costs no money. */
  CS_31523(actId: number, buyGift: number): void {
    this.sendSocket(NProtoNum.CS_31523, { actId, buyGift });
  }

  /** Claims a milestone. */
  CS_31525(actId: number, id: number): void {
    this.sendSocket(NProtoNum.CS_31525, { actId, id });
  }

  getLimitExchangeTimes(bh: number): number {
    // A row that the server has not mentioned counts as never exchanged.
    return this.limitExchangeData.find(({ cfgId }) => cfgId === bh)?.exchangeNum ?? 0;
  }

  /** Whether there are copies of a level gift left for a player who has come so far. */
  isLevelGiftLeft({ bh, rsxz, cjcs: [level = 0] }: Row<'sjyl_241'>): boolean {
    // Without role info the level counts as 0. A gift limited to 100 copies is still left at 99
    // claimed and gone at 100. Whether this player has claimed it already is not asked here;
    // `checkLevelNot` adds that.
    const hasCome = (RoleCtrl.gInst().getRoleInfo()?.level ?? 0) >= level;
    return hasCome && rsxz > (this.drawLevelData.get(bh) ?? 0);
  }

  checkTh(): void {
    // An offer lights the dot when it has no `czsp` and was bought fewer than `gmcs` times, so
    // offers for money never do.
    const isFreeLeft = Object.values(Config.xfth_240).some(
      ({ bh, czsp, gmcs }) => !czsp && gmcs > (this.thData.get(bh) ?? 0),
    );
    ReddotMgr.setValue(`${xinfu_tehui}_1`, isFreeLeft);
  }

  checkLevelNot(): void {
    const { levelData } = this;
    // A level update can arrive before the server has told of the claims. Without this return,
    // gifts claimed long ago would count as ready.
    if (!levelData) return;
    const isReady = Object.values(Config.sjyl_241).some(
      (row) => this.isLevelGiftLeft(row) && !levelData.includes(row.bh),
    );
    ReddotMgr.setValue(`${shengji_youli}_1`, isReady);
  }

  checkJuBaoHaoLi(): void {
    const { time = 0, rewards = [] } = this.juBaoData ?? {};
    // With a count of 6, a tier that needs 6 is ready until it is claimed, and one that needs 10
    // is not.
    const isReady = Object.values(Config.jbhl_242).some(
      ({ bh, cs: [count = 0] }) => count <= time && !rewards.includes(bh),
    );
    ReddotMgr.setValue(`${jubao_haoli}_1`, isReady);
  }

  checkExChangeRed(): void {
    for (const id of this.limitExchangeCfgIdArr) {
      const qs = CustomActCtrl.gInst().getActVoByUid(id)?.qishu;
      // An activity that is unknown or has no period is passed over, and the others are still
      // checked. The period also names the dot, so each period lights its own.
      if (!qs) continue;
      const isAffordable = DBRecord.fetchKvs('xsdh_243', { qs }).some(({ bh, cost, dhcs }) => {
        // Just the first item of the cost is looked at. A row whose cost yields no item gives
        // undefined and does not light the dot.
        const [price] = CommonUtils.makeItemListArr(cost);
        return price && CommonUtils.checkCost(price) && dhcs > this.getLimitExchangeTimes(bh);
      });
      ReddotMgr.setValue(`${limit_exchange}_${qs}`, isAffordable);
    }
  }

  #followTokens(changes: BagUpdateVo): void {
    // The bag changes often, so the rows are gone through only when one of the exchange's tokens
    // is among the changes.
    if (changes.checkItemId(...TOKENS)) this.checkExChangeRed();
  }

  /** Their state comes apart from the event's own. */
  #followTargets(news?: { readonly sysId?: number }): void {
    // Task updates of other systems, and those without any news, end here.
    if (news?.sysId !== seven_day) return;
    this.updateSevenTaskRed();
    this.updateSevenBuyRed();
  }

  updateSevenRed(): void {
    this.updateSevenMbRed();
    this.updateSevenTaskRed();
    this.updateSevenBuyRed();
  }

  updateSevenMbRed(): void {
    const { actId = 0, point = 0, rewards = [] } = this.sevenData ?? {};
    // Without data the period is 0 and the points are 0, so the rows of period 0 are searched.
    const qs = CustomActCtrl.gInst().getActVoByUid(actId)?.qishu ?? 0;
    const isReady = DBRecord.fetchKvs('kfqdmb_244', { qs }).some(
      ({ id, jf }) => jf <= point && !rewards.includes(id),
    );
    ReddotMgr.setValue(ReddotEnum.seven_mb, isReady);
  }

  updateSevenTaskRed(): void {
    // Passed as a function, so the day and the tasks are read when ReddotMgr calls it. A target
    // finished ahead of its day `js` does not count until that day has come.
    ReddotMgr.setValue(ReddotEnum.seven_task, () => {
      const { openDays } = GlobalCtrl.gInst();
      return finishedTargets().some(({ js }) => js <= openDays);
    });
  }

  updateSevenBuyRed(): void {
    // The same finished targets are narrowed to payments, so one of these can light this dot as
    // well as the one for tasks.
    ReddotMgr.setValue(
      ReddotEnum.seven_buy,
      finishedTargets().some(({ rwlx }) => rwlx === TaskKind.Payment),
    );
  }
}

/** The rows whose reward waits to be claimed. */
function finishedTargets(): Row<'kfqd_244'>[] {
  // No tasks from the server give an empty list. Of a claimed, a done and a running task just the
  // done one yields its row, and a done task whose id is not in the table is dropped instead of
  // leaving a gap.
  const tasks = [...(TaskCtrl.gInst().getTaskDataByID(seven_day)?.values() ?? [])];
  return tasks.flatMap(({ id, state }) => (state === TaskState.Done ? (Config.kfqd_244[id] ?? []) : []));
}
