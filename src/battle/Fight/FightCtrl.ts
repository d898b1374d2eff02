import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { Requests } from '@/core/ctrl/Requests';
import { clientEvent } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { findInstance } from '@/layer/classes';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { LastTap } from '@/layer/touch/LastTap';
import { PlatformMgr } from '@/platform/PlatformMgr';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { EffectManager } from '@/ui/framework/effects/EffectManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { closeResult } from '../JieSuan/closeResult';
import { isClosedAtOnce, isFinishedAtOnce } from './automaticModes';
import { BattleSpeed } from './BattleSpeed';
import { isLed, isWaitingOutside } from './demonWar';
import { detailsOf } from './detailsOf';
import { EntityMgr } from './EntityMgr';
import type * as messages from './Fight.messages';
import type { SC_690 } from './Fight.messages';
import { ERoundFightType } from './FightConst';
import { useSkinSkills } from './skinSkills';

declare module '@/layer/classes' {
  interface Classes {
    FightCtrl: typeof FightCtrl;
  }
}

const CLOSE_SECONDS = 3;
/** How long a battle waits for the next one, which an answer may do without. */
const NEXT_SECONDS = 5;
/** In seconds; after it the player has to log in anew. */
const LONGEST_OUTAGE = 60;
const SKIP_LEVEL = 103006;

/** Takes the server's battles in, has them played and closes them. */
@controller
export class FightCtrl extends CtrlBase<typeof messages> {
  /** The battle on the scene, or the last one that stood there. */
  fightData: SC_690 | undefined;
  battleId = 0;
  /** Whether the next battle has been asked for: this one then closes without leaving. */
  isNext = false;
  /** The latest battle, as long as its end hasn't been told. */
  #unsettled: SC_690 | undefined;
  readonly #speed = new BattleSpeed();
  /** Only marks when the request for the next battle has been answered. */
  readonly #isAnswered = () => {};
  #fightType: number = ERoundFightType.none;
  #closing: ScheduleEntry | undefined;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.battle_result_close, this.battle_result_close);
    this.onGlobal(NProtoNum.SC_250, this.#hearRefusal);
    this.onGlobal(MsgType.vip_level_update, this.initSpeedStatus);
    this.onGlobal(MsgType.mainlineGuajiguanka_update, this.initSpeedStatus);
  }

  SC_690(report: SC_690): void {
    console.log('后端战斗数据返回 :', report);
    const duel = findInstance('DianFengDuiJueVo');
    if (duel?.passOver(report)) return;
    const isFollowing = this.isNext && this.#fightType > 0;
    this.#take(report);
    this.#tellStageWon(report);
    if (report.sysid === UIConstEnum.DianFengDuiJue_Main) duel?.setHuiFangArr(report);
    else duel?.clearDFDJHuiFang();
    if (!report.record && report.campData.length) this.#unsettled = report;
    this.#play(report, { isFollowing });
  }

  /** Plays the battle on the scene again. */
  replayCurRoundFight(): void {
    ViewMgr.gInst().closeTipsLayer();
    if (this.fightData) this.#play(this.fightData, { isFinished: false });
  }

  /** Plays a battle that was kept. */
  replayCurRoundFightByArr(report: SC_690): void {
    console.log('回放战斗数据返回 :', report);
    this.#take(report);
    this.#play(report, { isFollowing: this.#fightType > 0 });
  }

  /** The last frame has been played, or the player has seen enough. */
  executeFinishFight(): void {
    EffectManager.gInst().stopCameraEff();
    MainManager.gInst().soundManager.stopSkillEff();
    const report = this.fightData;
    if (!report) return;
    this.#unsettled = undefined;
    if (this.getIsRecord() || isClosedAtOnce(report)) {
      this.battle_result_close();
      return;
    }
    if (!this.#fightType) return;
    if (!this.#closing) this.#closeSoon();
    this.notifyGlobal(MsgType.RoundBattle_End, report);
  }

  /** Unless a result takes over, whose pictures may be long on their way. */
  #closeSoon(): void {
    this.#closing = SchedulerManager.gInst().scheduleOnce(CLOSE_SECONDS, () => {
      if (ViewMgr.gInst().isComing(UIConstEnum.MainLineChalReward)) this.#closeSoon();
      else this.battle_result_close();
    });
  }

  battle_result_close(): void {
    this.removeTimeH();
    if (this.isNext) {
      EntityMgr.gInst().fightPassClear();
      // Results are shown wherever the player is: who goes on from there is led to the field.
      if (LastTap.gInst().isNow) ViewMgr.gInst().enterBattle(true);
      this.awaitNext();
    } else this.#leave();
  }

  /** The next battle has been asked for: until it comes, the player does not leave, however slow the line is. */
  awaitNext(seconds = NEXT_SECONDS): void {
    this.isNext = true;
    Requests.gInst().whenAnswered(this.#isAnswered);
    this.#keepWaiting(seconds, LONGEST_OUTAGE);
  }

  #keepWaiting(seconds: number, outage: number): void {
    this.removeTimeH();
    this.#closing = SchedulerManager.gInst().scheduleOnce(seconds, () => {
      const requests = Requests.gInst();
      const isComing = !requests.isSettled || requests.isAwaited(this.#isAnswered);
      if (isComing && outage > 0) this.#keepWaiting(seconds, outage - seconds);
      else this.#leave();
    });
  }

  /** Keeps a battle that has ended from closing by itself. */
  removeTimeH(): void {
    SchedulerManager.gInst().unschedule(this.#closing);
    this.#closing = undefined;
  }

  /** The row in `zdlx_008` of the battle that runs or awaits its close; 0 without one. */
  getFightType(): number {
    return this.#fightType;
  }

  getIsRecord(): boolean {
    return (this.fightData?.record ?? 0) > 0;
  }

  /** Whether the player may skip the battle; tells what is missing. */
  getIsJump(): boolean {
    if (LoginParams.gInst().isDebugModel || this.getIsRecord()) return true;
    if (this.#fightType === ERoundFightType.chanllage) return true;
    const { level = 0, totalRecharge = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
    const needed = CommonUtils.getConstNum(SKIP_LEVEL);
    if (level >= needed || totalRecharge > 0) return true;
    const other = CommonUtils.isIosHide() ? '' : '或者首充';
    ViewMgr.gInst().showTips(`达到${needed}级${other}后才能跳过哦`);
    return false;
  }

  initSpeedStatus(): void {
    if (!RoleCtrl.gInst().getRoleInfo()) return;
    this.#speed.refresh();
    if (!isLed()) this.setCurSpeed(this.#speed.stored);
  }

  get curSpeedIndex(): number {
    return this.#speed.level;
  }
  set curSpeedIndex(level: number) {
    if (isLed()) this.#speed.follow(level);
    else if (level <= this.#speed.highest) this.#speed.set(level);
  }

  get maxSpeedIndex(): number {
    return this.#speed.highest;
  }

  /** Changes the speed of a battle that is being played. */
  setCurSpeed(level: number): void {
    this.curSpeedIndex = level;
    this.#showSpeed();
  }

  /** Asks for a battle between made-up sides. */
  CS_691(): void {
    const fields = { selfNum: 6, enemyNum: 6 };
    console.log('请求战斗数据 :', JSON.stringify(fields, null, 2));
    this.sendSocket(NProtoNum.CS_691, fields);
  }

  #showSpeed(): void {
    EntityMgr.gInst().m_roundFightNode?.setPlayScale(this.curSpeedIndex, this.maxSpeedIndex);
  }

  /** The last battle makes room while its report is known, and its result too: closed later, it would end this one. */
  #take(report: SC_690): void {
    if (this.#unsettled) findInstance('MainLineGuajiCtrl')?.settleBattle(this.#unsettled);
    this.#unsettled = undefined;
    this.isNext = true;
    closeResult();
    EntityMgr.gInst().stopFight();
    this.removeTimeH();
    useSkinSkills(report);
    this.battleId = report.battleUid;
    this.isNext = false;
    this.fightData = report;
  }

  #tellStageWon(report: SC_690): void {
    if (report.sysid !== UIConstEnum.MainLineChallenge || !CommonUtils.getWinInfo(report)) return;
    const { insId } = detailsOf<{ insId: number }>(report);
    PlatformMgr.gInst().clientEvent(clientEvent.mainTask, insId);
  }

  #play(report: SC_690, { isFinished = isFinishedAtOnce(report), isFollowing = false } = {}): void {
    const { battleTypeIndex, campData } = report;
    if (!isFinished && !campData.length) {
      if (this.#fightType) this.battle_result_close();
      return;
    }
    this.#fightType = battleTypeIndex;
    if (isFinished) {
      this.executeFinishFight();
      return;
    }
    // What follows takes nobody away from his mail or another home.
    if (!isFollowing || isWaitingOutside()) ViewMgr.gInst().enterBattle(true);
    EntityMgr.gInst().enterRoundFight(report, Config.zdlx_008[battleTypeIndex]?.huihe ?? 0);
  }

  /** The battle that is waited for won't come. */
  #hearRefusal(): void {
    if (this.isNext && this.#closing) this.#leave();
  }

  #leave(): void {
    this.removeTimeH();
    this.isNext = false;
    EntityMgr.gInst().fightPassClear();
    this.#fightType = ERoundFightType.none;
    // A captain may have set another one.
    this.initSpeedStatus();
    ViewMgr.gInst().enterBattle(false);
    this.notifyGlobal(MsgType.leave_battle);
  }
}
