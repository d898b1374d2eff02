import { detailsOf } from '@/battle/Fight/detailsOf';
import { EntityMgr } from '@/battle/Fight/EntityMgr';
import type { SC_690 } from '@/battle/Fight/Fight.messages';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { registered } from '@/layer/classes';
import type { ItemStruct } from '@/protocol/ItemStruct';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RoadProgress, StageRewards } from './RoadProgress';
import { SYSTEMS } from './road';
import type { HpData, SC_20010 } from './XiXingZhiLu.messages';
import { XiXingZhiLuCtrl } from './XiXingZhiLuCtrl';

declare module '@/layer/classes' {
  interface Classes {
    XiXingZhiLuVo: typeof XiXingZhiLuVo;
  }
}

/** What the reports of the road say of their battle. */
export interface WaveDetails {
  readonly wareId: number;
}

/** What the settlement of a run is opened with. */
export interface RunResult extends ResultRecord {
  /** The last wave that was fought. */
  readonly curBoshu?: number;
}

/** Of the rewards that wait, by difficulty. */
export const DOTS: Readonly<Record<number, ReddotEnum>> = {
  1: ReddotEnum.xixizhiluRed_shoutongputongRed,
  2: ReddotEnum.xixizhiluRed_shoutongkunanRed,
  3: ReddotEnum.xixizhiluRed_shoutongemengRed,
};

/** The player's state on the westward road, and what follows each battle of a run. */
@registered
export class XiXingZhiLuVo extends RoadProgress {
  /** The buffs offered last, and what the pets had left then. */
  buffArr: readonly number[] = [];
  buffyishou: readonly HpData[] = [];
  /** The buffs picked in this run. */
  yulanbuffArr: number[] = [];
  tuijianZhenRong: SC_20010 | undefined;
  /** What the run has brought, until its settlement closes. */
  jiesuanshoutongReward: ItemStruct[] = [];

  setBuffInfo(ids: readonly number[]): void {
    this.buffArr = ids;
  }

  getBuffInfo(): readonly number[] {
    return this.buffArr;
  }

  setBuffyishou(pets: readonly HpData[]): void {
    this.buffyishou = pets;
  }

  getYishouBuffInfo(): readonly HpData[] {
    return this.buffyishou;
  }

  setYulanBuffInfo(id: number): void {
    this.yulanbuffArr.push(id);
  }

  getYulanBuffInfo(): readonly number[] {
    return this.yulanbuffArr;
  }

  clearYulanBuff(): void {
    this.yulanbuffArr = [];
  }

  setJieSuanShouTongRewardInfo(rewards: readonly ItemStruct[]): void {
    this.jiesuanshoutongReward.push(...rewards);
  }

  getJieSuanShouTongRewardInfo(): readonly ItemStruct[] {
    return this.jiesuanshoutongReward;
  }

  clearJieSuanShouTongRewardInfo(): void {
    this.jiesuanshoutongReward = [];
  }

  /** The dots of all difficulties. */
  shoutongRewardRed(): void {
    for (const difficulty of Object.keys(DOTS)) this.checkShouTongRed(Number(difficulty));
  }

  /** Whether a difficulty has a reward ready. It brings the dot of the daily reward up to date as well. */
  checkShouTongRed(difficulty: number): boolean {
    const isLit = this.isModulOpen(difficulty) && (this.meirerewardRed() || this.hasNodeReward(difficulty));
    const dot = DOTS[difficulty];
    if (dot) ReddotMgr.setValue(dot, isLit);
    return isLit;
  }

  hasNodeReward(difficulty: number): boolean {
    const stages = this.difficultyleve[difficulty] ?? [];
    return stages.some((stage) => this.getBoshuRewardState(stage).stage === StageRewards.Ready);
  }

  /** The dot of the daily reward. */
  meirerewardRed(): boolean {
    const isLit =
      this.isPassFirstGuanka() &&
      this.isModulOpen(this.getDifficultyLevelByBoshuId()) &&
      !this.XiXingzhiluInfo.dailyReward;
    ReddotMgr.setValue(ReddotEnum.xixizhiluRed_meiReRed, isLit);
    return isLit;
  }

  /** A wave is over: the next one follows, perhaps after a pick, or the settlement. */
  finishFightChuli(isSkipped = false): void {
    FightCtrl.gInst().removeTimeH();
    const { fightData } = FightCtrl.gInst();
    if (!fightData || !Object.values(SYSTEMS).includes(fightData.sysid)) return;
    const { wareId = 0 } = detailsOf<WaveDetails>(fightData);
    const hasWon = Boolean(CommonUtils.getWinInfo(fightData));
    console.log('西行之路', wareId, hasWon);
    if (hasWon) this.#passWave(wareId);
    if (!hasWon || this.isMaxBoshu(wareId)) this.#settle(fightData, wareId, hasWon);
    else if (Config.xxzlbs_216[wareId]?.buff.length) {
      EntityMgr.gInst().showVictors();
      ViewMgr.open(UIConstEnum.XiXingZhiLuGainSelec);
    } else this.goOn(isSkipped);
  }

  /** Asks for the next wave; until it comes, those who have won stand on the field. */
  goOn(isSkipped = false): void {
    XiXingZhiLuCtrl.gInst().CS20013();
    FightCtrl.gInst().awaitNext();
    this.finishFightClear(isSkipped);
    EntityMgr.gInst().showVictors();
  }

  finishFightClear(isSkipped = false): void {
    if (isSkipped) EntityMgr.gInst().fightPassClear();
    else EntityMgr.gInst().figthRoundClear();
    ViewMgr.close(UIConstEnum.XiXingZhiLuWarCom);
  }

  #passWave(wave: number): void {
    if (wave < (this.XiXingzhiluInfo.waveId ?? 0)) return;
    this.XiXingzhiluInfo.waveId = wave;
    GameWorld.control.notify(MsgType.xxzlChallenge_up);
  }

  /** Whoever has won a wave sees how far he has come, however the run has ended. The field stays below the result. */
  #settle(data: SC_690, curBoshu: number, hasWon: boolean): void {
    this.clearYulanBuff();
    ViewMgr.close(UIConstEnum.XiXingZhiLuWarCom);
    const isWin = hasWon || this.getNumByBoshuId(curBoshu) > 1;
    const sysid = UIConstEnum.XiXingZhiLuJiesuan;
    const result: RunResult = { sysid, curBoshu, data, isWin, isLost: !hasWon };
    ViewMgr.open(UIConstEnum.MainLineChalReward, result);
  }
}
