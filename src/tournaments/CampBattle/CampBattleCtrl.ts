import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { ServerTime } from '@/core/time/ServerTime';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as messages from './CampBattle.messages';
import type { CampBattleData, CampStageTime } from './CampBattle.messages';
import { EStatus, ROUNDS } from './CampBattleConst';

declare module '@/layer/classes' {
  interface Classes {
    CampBattleCtrl: typeof CampBattleCtrl;
  }
}

const { campBattle, campBattleSelect, campBattleResult, campBattleEliminate } = UIConstEnum;

/** Follows the camp battle, which goes on by itself. */
@controller
export class CampBattleCtrl extends CtrlBase<typeof messages> {
  /** The camp for which the player has signed up, or 0. */
  is_sign_camp = 0;
  /** The camp in which he is strongest. */
  signCamp = 0;
  stage: CampStageTime | null = null;
  haixuanData: Of<typeof messages.SC_31654> | null = null;
  rankData: Of<typeof messages.SC_31656> | null = null;
  juesaiData: Of<typeof messages.SC_31658> | null = null;
  battleData: readonly CampBattleData[] = [];
  winner: Of<typeof messages.SC_31664> | null = null;
  lineUpData: Of<typeof messages.SC_31670> | null = null;
  /** The invitation comes once. */
  isFirstLogin = true;

  /** The player's camp, also before he has signed up. */
  get camp(): number {
    return this.is_sign_camp || this.signCamp;
  }

  CS_31651(): void {
    this.sendSocket(NProtoNum.CS_31651);
  }

  CS_31653(): void {
    this.sendSocket(NProtoNum.CS_31653);
  }

  CS_31655(): void {
    this.sendSocket(NProtoNum.CS_31655, { camp: this.is_sign_camp });
  }

  CS_31657(camp = this.camp): void {
    this.sendSocket(NProtoNum.CS_31657, { camp });
  }

  CS_31659(index: number, num: number, teamId: number): void {
    this.sendSocket(NProtoNum.CS_31659, { camp: this.camp, index, num, teamId });
  }

  CS_31661(): void {
    this.sendSocket(NProtoNum.CS_31661);
  }

  CS_31663(): void {
    this.sendSocket(NProtoNum.CS_31663);
  }

  CS_31667(): void {
    this.sendSocket(NProtoNum.CS_31667);
  }

  CS_31669(): void {
    this.sendSocket(NProtoNum.CS_31669);
  }

  CS_31675(msg: string): void {
    this.sendSocket(NProtoNum.CS_31675, { msg });
  }

  /** What opens in place of the battle's own id; 0 for nothing. */
  onZhenyingBtn2(): number {
    return FuncOpenCtrl.gInst().isOpen(campBattle, true) ? this.#findScreen() : 0;
  }

  /** Opens the screen of the present stage. */
  onZhenyingBtn(): void {
    const screen = FuncOpenCtrl.gInst().isOpen(campBattle) ? this.#findScreen() : 0;
    if (screen) ViewMgr.open(screen);
  }

  #findScreen(): number {
    if (!this.stage) ViewMgr.gInst().showTips('数据加载中,请稍后');
    return this.screen;
  }

  /** The screen of the present stage; 0 until that is known. */
  get screen(): number {
    if (!this.stage) return 0;
    const { stage } = this.stage;
    if (stage === EStatus.signUpIng) return campBattle;
    if (stage === EStatus.haixuan) return this.is_sign_camp ? campBattleSelect : campBattle;
    return stage === EStatus.unopened ? campBattleResult : campBattleEliminate;
  }

  /** The round of the knock-out, and until when one can bet on it. */
  get round(): { readonly type: number; readonly deadline: number } {
    const [type = 0, deadline = 0] = (this.stage?.extra ?? '').split('_').map(Number);
    return { type, deadline };
  }

  /** Whether one can bet; if not, a tip says so. */
  getPickIsOpen(): boolean {
    const { type, deadline } = this.round;
    const isOpen = type in ROUNDS && deadline > ServerTime.gInst().serverTime;
    if (!isOpen) ViewMgr.gInst().showTips('竞猜尚未开始');
    return isOpen;
  }

  /** Whether nobody stands in a match of the knock-out yet. */
  getJueSaiData(index: number): boolean {
    const match = this.juesaiData?.battleData[index];
    return !match?.oneTeam && !match?.twoTeam;
  }

  /** Whether the player has bet in this round. */
  getCurStageIsVote(type: number): boolean {
    return (this.juesaiData?.battleData ?? []).some((match) => match.type === type && isBacked(match));
  }

  isShowEntry(): boolean {
    return FuncOpenCtrl.gInst().isOpen(campBattle) && this.stage?.stage === EStatus.signUpIng;
  }

  redPointShow(): void {
    ReddotMgr.setValue(campBattle, this.isShowEntry() && !this.is_sign_camp);
  }

  SC_31650({ time }: Of<typeof messages.SC_31650>): void {
    this.#enterStage(time);
  }

  SC_31652({ camp }: Of<typeof messages.SC_31652>): void {
    this.is_sign_camp = camp;
    this.redPointShow();
    this.notifyGlobal(MsgType.campBattleSignUp);
  }

  SC_31654(message: Of<typeof messages.SC_31654>): void {
    this.haixuanData = message;
    this.notifyGlobal(MsgType.campBattle_select);
  }

  SC_31656(message: Of<typeof messages.SC_31656>): void {
    this.rankData = message;
    this.notifyGlobal(MsgType.campBattle_select);
  }

  /** During the knock-out nothing takes the place of the own camp's. */
  SC_31658(message: Of<typeof messages.SC_31658>): void {
    if (this.stage?.stage !== EStatus.zhengsai || message.camp === this.camp) this.juesaiData = message;
    this.notifyGlobal(MsgType.campBattle_eliminate);
  }

  SC_31660({ index, battleData }: Of<typeof messages.SC_31660>): void {
    if (this.juesaiData && battleData) this.juesaiData.battleData[index] = battleData;
    this.notifyGlobal(MsgType.campBattle_vote);
  }

  SC_31662({ battleData }: Of<typeof messages.SC_31662>): void {
    this.battleData = battleData;
    this.notifyGlobal(MsgType.campBattle_schedule);
  }

  SC_31664(message: Of<typeof messages.SC_31664>): void {
    this.winner = message;
    if (message.sign === 1) ViewMgr.open(UIConstEnum.campBattleOverlord);
    else this.notifyGlobal(MsgType.campBattle_winner);
  }

  SC_31666({ camp, signCamp, stage }: Of<typeof messages.SC_31666>): void {
    Object.assign(this, { is_sign_camp: camp, signCamp });
    this.#enterStage(stage);
    this.#showCityIcon();
  }

  SC_31668({ signCamp, stage }: Of<typeof messages.SC_31668>): void {
    Object.assign(this, { signCamp, stage });
    this.redPointShow();
    this.notifyGlobal(MsgType.campBattleSignUp);
  }

  SC_31670(message: Of<typeof messages.SC_31670>): void {
    this.lineUpData = message;
    this.notifyGlobal(MsgType.campBattle_Lineup, message);
  }

  SC_31676(message: Of<typeof messages.SC_31676>): void {
    this.notifyGlobal(MsgType.campBattle_chat, message);
  }

  #enterStage(stage: CampStageTime | null): void {
    this.stage = stage;
    // The next run shows nothing of the last one.
    if (stage?.stage === EStatus.signUpIng) this.haixuanData = this.rankData = this.juesaiData = null;
    this.redPointShow();
    this.#invite();
    this.notifyGlobal(MsgType.campBattle_stage);
  }

  #showCityIcon(): void {
    const city = CustomActCtrl.gInst();
    if (this.isShowEntry()) city.addCityIcon({ sysId: campBattle, startTime: 0, endTime: 0 });
    else city.deleteCityIcon(campBattle);
  }

  /** Calls the player to a run that goes on. */
  #invite(): void {
    const stages: (number | undefined)[] = [EStatus.haixuan, EStatus.zhengsai];
    const isOpen = FuncOpenCtrl.gInst().isOpen(campBattle) && stages.includes(this.stage?.stage);
    if (!isOpen || !this.isFirstLogin || ViewMgr.gInst().isShowById(UIConstEnum.Yijie)) return;
    this.isFirstLogin = false;
    ViewMgr.open(UIConstEnum.CampBattleGoPopup);
  }
}

/** Whether the player has bet on a side of the match. */
export function isBacked({ oneTeam, twoTeam }: CampBattleData): boolean {
  return Boolean(oneTeam?.mySupport || twoTeam?.mySupport);
}
