import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { LingXiaoCtrl } from '../LingXiao/LingXiaoCtrl';
import { Constant } from './constants';
import { rowsOf } from './rowsOf';
import type * as messages from './TiandiBang.messages';

declare module '@/layer/classes' {
  interface Classes {
    TiandiBangCtrl: typeof TiandiBangCtrl;
  }
}

/** What a battle of the arena says of itself. */
interface Outcome {
  readonly fightTimes?: number;
  readonly freeTimes?: number;
  readonly myScoreChange?: number;
  readonly enemyScoreChange?: number;
}

/** The score arena: the ladder of the player's own zone. */
@controller
export class TiandiBangCtrl extends CtrlBase<typeof messages> {
  /** Free fights that are left today, and tickets bought today. */
  freeTimes = 0;
  buyTimes = 0;
  /** All fights so far, and the rows of `T_106` whose reward is taken. */
  fightTimes = 0;
  fightTimesReceive: number[] = [];
  maxTargetNum = 0;
  /** Whom the player has chosen last. */
  EnemyRole: messages.ArenaEnemyStrut | null = null;
  /** 0 as long as nothing is known of the season. */
  seasonEndTime = 0;
  myScore = 0;
  /** The tiers whose reward is taken. */
  levelReceive: number[] = [];
  /** Battles end at once. */
  isSkip = false;
  lastFightTime = 0;
  /** 0 without a place. */
  myRank = 0;
  /** What the last victory has brought to both. */
  myScoreChange = 0;
  enemyScoreChange = 0;
  #freshAt = 0;

  /** Seconds until other opponents can be asked for. */
  get idCd(): number {
    return Math.max(0, this.#freshAt - ServerTime.gInst().serverTime);
  }

  refreshCd(): void {
    this.#freshAt = ServerTime.gInst().serverTime + CommonUtils.getConstNum(Constant.Cooldown) + 1;
  }

  CS_20201(): void {
    this.sendSocket(NProtoNum.CS_20201);
  }

  /** Fights the chosen opponent. */
  CS_20203(): void {
    if (!this.EnemyRole) return;
    this.lastFightTime = ServerTime.gInst().serverTime;
    this.updateTodayRedPoint();
    this.sendSocket(NProtoNum.CS_20203, { rid: this.EnemyRole.rid });
  }

  CS_20205(): void {
    this.sendSocket(NProtoNum.CS_20205);
  }

  CS_20207(num: number): void {
    this.sendSocket(NProtoNum.CS_20207, { num });
  }

  CS_20209(): void {
    this.sendSocket(NProtoNum.CS_20209);
  }

  CS_20211(id: number): void {
    this.sendSocket(NProtoNum.CS_20211, { id });
  }

  CS_20213(id: number): void {
    this.sendSocket(NProtoNum.CS_20213, { id });
  }

  SC_20200({ score, ...state }: Of<typeof messages.SC_20200>): void {
    Object.assign(this, state, { myScore: score });
    this.getMaxTargetNum();
    this.setMbRedPoint();
    this.setDwRedPoint();
    this.updateTodayRedPoint();
  }

  SC_20202(message: messages.SC_20202): void {
    const { myScore, seasonEndTime, myRank } = message;
    Object.assign(this, { myScore, seasonEndTime, myRank });
    // Only the best may climb to the platforms.
    LingXiaoCtrl.gInst().rankIndex = myRank;
    this.setMbRedPoint();
    this.setDwRedPoint();
    this.notifyGlobal(MsgType.tiandibang, message);
  }

  SC_20206({ fightInfo }: Of<typeof messages.SC_20206>): void {
    this.notifyGlobal(MsgType.tiandibang_refresh_opponent, fightInfo);
  }

  SC_20208({ buyTimes }: Of<typeof messages.SC_20208>): void {
    this.buyTimes = buyTimes;
    this.notifyGlobal(MsgType.tiandibang_num);
  }

  SC_20210({ reportList }: Of<typeof messages.SC_20210>): void {
    ViewMgr.open(UIConstEnum.tiandibang_record, reportList);
  }

  SC_20212({ id }: Of<typeof messages.SC_20212>): void {
    this.fightTimesReceive.push(id);
    this.setMbRedPoint();
    this.notifyGlobal(MsgType.tiandibang_reward);
  }

  SC_20214({ id }: Of<typeof messages.SC_20214>): void {
    this.levelReceive.push(id);
    this.setDwRedPoint();
    this.notifyGlobal(MsgType.tiandibang_dw);
  }

  SC_20216({ rankInfo }: Of<typeof messages.SC_20216>): void {
    this.notifyGlobal(MsgType.tiandibang_qs, rankInfo);
  }

  /** After each battle. A victory that gains nothing leaves the former gain. */
  challengeBack(outcome: Outcome): void {
    this.fightTimes = outcome.fightTimes || this.fightTimes;
    this.freeTimes = outcome.freeTimes ?? this.freeTimes;
    this.myScoreChange = outcome.myScoreChange || this.myScoreChange;
    this.enemyScoreChange = outcome.enemyScoreChange || this.enemyScoreChange;
    this.notifyGlobal(MsgType.tiandibang_num);
    this.updateTodayRedPoint();
    this.setMbRedPoint();
  }

  /** How many fights the last reward takes. */
  getMaxTargetNum(): void {
    const rows = rowsOf('T_106');
    if (rows) this.maxTargetNum = Math.max(0, ...rows.map(({ tzcs }) => tzcs));
  }

  setMbRedPoint(): void {
    const isReady = ({ id, tzcs }: { readonly id: number; readonly tzcs: number }) =>
      tzcs <= this.fightTimes && !this.fightTimesReceive.includes(id);
    const rows = rowsOf('T_106');
    if (rows) this.updateMbRedPoint(Number(rows.some(isReady)));
  }

  setDwRedPoint(): void {
    const isReady = ({ dw, dcjf }: { readonly dw: string; readonly dcjf: string }) =>
      Number(dcjf) <= this.myScore && !this.levelReceive.includes(Number(dw));
    const rows = rowsOf('T_107');
    if (rows) this.updateDwRedPoint(Number(rows.some(isReady)));
  }

  updateMbRedPoint(value: number): void {
    ReddotMgr.setValue(ReddotEnum.tiandibang_mb, value);
  }

  updateDwRedPoint(value: number): void {
    ReddotMgr.setValue(ReddotEnum.tiandibang_dw, value);
  }

  /** Lit until the day's first fight. */
  updateTodayRedPoint(): void {
    ReddotMgr.setValue(
      ReddotEnum.tiandibang,
      () => !DateUtil.isSameDay(this.lastFightTime, ServerTime.gInst().serverTime),
    );
  }
}
