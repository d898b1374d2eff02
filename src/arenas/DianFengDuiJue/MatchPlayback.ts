import { detailsOf } from '@/battle/Fight/detailsOf';
import { EntityMgr } from '@/battle/Fight/EntityMgr';
import type { SC_690 } from '@/battle/Fight/Fight.messages';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RankPages } from '../Ladder/RankPages';
import type { TopRankStruct } from './DianFengDuiJue.messages';
import { DianFengDuiJueCtrl } from './DianFengDuiJueCtrl';

/** What the reports of a match say of their fight. */
export interface FightDetails {
  /** The fight's number, from 1 on. */
  readonly index: number;
  readonly enemy: { readonly icon: number; readonly frame: number; readonly name: string };
  /** How the three fights went so far: "1_2_0". */
  readonly result: string;
  /** Of the fight that decides the match: 1 when the player has won it. */
  readonly final_result: number;
  /** Both scores after the match. */
  readonly score: number;
  readonly enemy_score: number;
  /** Of a recorded match. */
  readonly key: number;
}

const { DianFengDuiJue_Main, DianFengDuiJue_WarCom, DianFengDuiJue_jiesuan, DianFengDuiJue_DuanWeiUp } =
  UIConstEnum;
const FIGHTS = 3;
const FIRST = 1;
const NEXT = 1;
const WON = 1;

/** Leads a match from fight to fight, and plays it again. */
export abstract class MatchPlayback extends RankPages<TopRankStruct> {
  /** The season's best tier has changed, which the next result celebrates. */
  isShowDuanWeiUp = false;
  /** The latest match is being played again from its result. */
  isHuifang = false;
  huifangIndex = 0;
  /** The fights of the latest match. */
  huifangRecord: SC_690[] = [];

  /** A report that the zone repeats after a lost line, since it can't know whether it has come, is played only once. */
  passOver(report: SC_690): boolean {
    const { record, battleUid } = report;
    if (record) return waitsInHall(report);
    const isKnown = battleUid > 0 && this.huifangRecord.some((fight) => fight.battleUid === battleUid);
    if (isKnown && FightCtrl.gInst().isNext) DianFengDuiJueCtrl.gInst().CG31769(NEXT);
    return isKnown;
  }

  setHuiFangArr(report: SC_690): void {
    this.huifangRecord.push(report);
  }

  getHuiFangArr(): readonly SC_690[] {
    return this.huifangRecord;
  }

  /** Goes on to the next fight. */
  setHuiFangIndex(): void {
    this.huifangIndex++;
  }

  getHuiFangIndex(): number {
    return this.huifangIndex;
  }

  clealHuifangArr(): void {
    this.huifangRecord = [];
  }

  clealHuiFangIndex(): void {
    this.huifangIndex = 0;
  }

  clealHuiFangState(): void {
    this.isHuifang = false;
  }

  clearDFDJHuiFang(): void {
    this.clealHuifangArr();
    this.clealHuiFangIndex();
    this.clealHuiFangState();
  }

  /** A fight is over: the next one follows, or the result. */
  passFightChuli(isSkipped: boolean): void {
    const { fightData } = FightCtrl.gInst();
    FightCtrl.gInst().removeTimeH();
    if (this.isHuifang) this.#replayNext(isSkipped);
    else if (fightData?.sysid === DianFengDuiJue_Main) {
      if (fightData.record === 1) askForNextRecorded(fightData);
      else this.#goOn(fightData);
      this.finishFightClear(isSkipped);
    }
  }

  finishFightClear(isSkipped: boolean): void {
    if (isSkipped) EntityMgr.gInst().fightPassClear();
    else EntityMgr.gInst().figthRoundClear();
    ViewMgr.close(DianFengDuiJue_WarCom);
  }

  #replayNext(isSkipped: boolean): void {
    this.setHuiFangIndex();
    this.finishFightClear(isSkipped);
    const next = this.huifangRecord[this.huifangIndex];
    if (next) FightCtrl.gInst().replayCurRoundFightByArr(next);
    else {
      // The third fight has left the battle already.
      if (this.huifangIndex < FIGHTS) FightCtrl.gInst().battle_result_close();
      this.clearDFDJHuiFang();
    }
  }

  #goOn(report: SC_690): void {
    const { final_result } = detailsOf<FightDetails>(report);
    if (final_result) this.#showResult(report, final_result === WON);
    else {
      DianFengDuiJueCtrl.gInst().CG31769(NEXT);
      FightCtrl.gInst().awaitNext();
    }
  }

  #showResult(data: SC_690, isWin: boolean): void {
    const pages = { sysid: DianFengDuiJue_jiesuan, failSysid: DianFengDuiJue_jiesuan };
    ViewMgr.open(UIConstEnum.MainLineChalReward, { ...pages, data, isWin });
    if (this.isShowDuanWeiUp) ViewMgr.open(DianFengDuiJue_DuanWeiUp);
    this.isShowDuanWeiUp = false;
  }
}

/** Between the fights of a record the player stands in the hall, and may have left it for something else. */
function waitsInHall(report: SC_690): boolean {
  const { index = FIRST } = detailsOf<FightDetails>(report);
  const isFollowing = report.sysid === DianFengDuiJue_Main && index > FIRST;
  if (!isFollowing || !ViewMgr.gInst().isShowById(DianFengDuiJue_Main)) return false;
  const hall = ViewMgr.gInst().getViewById(DianFengDuiJue_Main);
  hall?.whenSeen(() => FightCtrl.gInst().replayCurRoundFightByArr(report));
  return true;
}

function askForNextRecorded(report: SC_690): void {
  const { key, index } = detailsOf<FightDetails>(report);
  if (key && index && index < FIGHTS) DianFengDuiJueCtrl.gInst().CG31779(DianFengDuiJue_Main, key, index + 1);
}
