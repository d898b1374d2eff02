import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import { Config, type Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { grouped } from '@/tables/grouped';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { PrizeState, prizeState } from '@/ui/widgets/items/PrizeState';
import { Constant } from './constants';
import type * as messages from './NorthFish.messages';

const { NorthFish_cifu, NorthFish_TianGuanCifu, NorthFish_shilian, NorthFish_duihuan, NorthFish_shouchong } =
  UIConstEnum;
const GRAND = 1;
/** So many blessings go before the grand one. */
export const NORMAL_BLESSINGS = 6;
const DAYS_OF_FIRST_RECHARGE = [1, 2, 3];
export const LAST_DAY = 86_400;

/** With whoever has done most damage, once the ranking has told. */
type Trial = Partial<messages.SC_23802> & { hurtRank?: messages.NorthFishRankStrut };

/**
 * What the server has told of the blessing, the trial, the first recharge and the exchange of the great fish. Each of
 * them has its own period.
 */
@registered
export class NorthFishVo extends Singleton {
  shouchongInfo: Partial<messages.SC_23804> = {};
  duihuanInfo: Partial<messages.SC_23806> = {};
  /** How often each offer was exchanged; what a message leaves out stays. */
  readonly yiduihuanMap = new Map<number, number>();
  cifuInfo: Partial<messages.SC_23800> = {};
  challgeInfo: Trial = {};
  challgeRankInfo: Partial<messages.SC_23858> = {};
  challgeRecordInfo: Partial<messages.SC_23860> = {};

  setshouchongInfo(message: messages.SC_23804): void {
    this.shouchongInfo = message;
  }

  getshouchongInfo(): Partial<messages.SC_23804> {
    return this.shouchongInfo;
  }

  setduihuanInfo(message: messages.SC_23806): void {
    this.duihuanInfo = message;
    for (const { key, value } of message.exchangeList) this.yiduihuanMap.set(key, value);
  }

  getduihuanInfo(): Partial<messages.SC_23806> {
    return this.duihuanInfo;
  }

  getDuihuanCount(id: number): number {
    return this.yiduihuanMap.get(id) ?? 0;
  }

  /** The offers of the exchange by layer. */
  getDuihuanCengshuInfo(): Map<number, Row<'bmdh_264'>[]> {
    return grouped(DBRecord.fetchKvs('bmdh_264', { qs: this.duihuanInfo.qs }), ({ dhcs }) => dhcs);
  }

  setciFuInfo(message: messages.SC_23800): void {
    this.cifuInfo = message;
  }

  getciFuInfo(): Partial<messages.SC_23800> {
    return this.cifuInfo;
  }

  getCifuRewardArr(): [normal: Row<'bmygcf_264'>[], grand: Row<'bmygcf_264'>[]] {
    const rows = DBRecord.fetchKvs('bmygcf_264', { qs: this.cifuInfo.qs });
    return [rows.filter(({ dj }) => dj !== GRAND), rows.filter(({ dj }) => dj === GRAND)];
  }

  getcifuRewardLingquState(id: number): boolean {
    return this.cifuInfo.rewardList?.includes(id) ?? false;
  }

  setChallgeInfo(message: messages.SC_23802): void {
    this.challgeInfo = message;
  }

  getChallgeInfo(): Trial {
    return this.challgeInfo;
  }

  /** The milestones of the trial. */
  getChallgeRewardArr(): Row<'kzslmb_264'>[] {
    return DBRecord.fetchKvs('kzslmb_264', { qs: this.challgeInfo.qs });
  }

  setChallgeRankInfo(message: messages.SC_23858): void {
    this.challgeRankInfo = message;
  }

  getChallgeRankInfo(): Partial<messages.SC_23858> {
    return this.challgeRankInfo;
  }

  /** What the places in the trial bring. */
  getKZSLRankDataByConfig(): Row<'kzslph_264'>[] {
    return DBRecord.fetchKvs('kzslph_264', { qs: this.challgeRankInfo.qs });
  }

  setChallgeRecordInfo(message: messages.SC_23860): void {
    this.challgeRecordInfo = message;
  }

  getChallgeRecordInfo(): Partial<messages.SC_23860> {
    return this.challgeRecordInfo;
  }

  /** The targets of the blessing for purchases: what can be claimed first, what has been claimed last. */
  getTianGuancifuCfgArr(): (Row<'bmtg_264'> & { state: PrizeState })[] {
    return DBRecord.fetchKvs('bmtg_264', { qs: this.cifuInfo.qs ?? 1 })
      .map((row) => ({ ...row, state: this.geTtianGuancifuState(row.ID) }))
      .sort((a, b) => a.state - b.state || a.ID - b.ID);
  }

  geTtianGuancifuState(id: number): PrizeState {
    const { recharge = 0, blessList = [] } = this.cifuInfo;
    const row = Config.bmtg_264[id];
    return row ? prizeState(blessList.includes(id), recharge >= row.dj) : PrizeState.Open;
  }

  /** What the creature of a period is called at any stage. */
  qsByWenBen(qs: number): string {
    return DBRecord.fetchKvs('bmyy_264', { qs })[0]?.bpwb ?? '年兽';
  }

  qsAndysByCfg(qs: number, jd: number): Row<'bmyy_264'> | undefined {
    return DBRecord.fetchKvs('bmyy_264', { qs, jd })[0];
  }

  /** The trial lights its dot until the first damage is done, and while a milestone waits. */
  upChallegeRed(): void {
    if (!isOpen(NorthFish_shilian)) return;
    const { qs, totalHurt = 0, rewardList = [] } = this.challgeInfo;
    const isWaiting = ({ ID, shz }: Row<'kzslmb_264'>) => shz <= totalHurt && !rewardList.includes(ID);
    ReddotMgr.setValue(
      `${NorthFish_shilian}_${qs}`,
      totalHurt <= 0 || this.getChallgeRewardArr().some(isWaiting),
    );
  }

  /** Bags change long before the event says anything. */
  upNorthFishDuiHuanRed(): void {
    const { qs, stage } = this.duihuanInfo;
    if (!qs || !isOpen(NorthFish_duihuan)) return;
    const offers = [...this.getDuihuanCengshuInfo()].flatMap(([layer, rows]) =>
      layer <= (stage || 1) ? rows : [],
    );
    const canTake = ({ ID, cost, dhsx }: Row<'bmdh_264'>) =>
      this.getDuihuanCount(ID) < dhsx && CommonUtils.checkCost(CommonUtils.makeItemListArr(cost));
    ReddotMgr.setValue(`${NorthFish_duihuan}_${qs}`, offers.some(canTake));
  }

  upCifuRed(): void {
    const [normal, [grand]] = this.getCifuRewardArr();
    if (!normal.length || !isOpen(NorthFish_cifu)) return;
    const { qs, hasDrawNum = 0, recharge = 0, rewardList = [] } = this.cifuInfo;
    const canDraw =
      hasDrawNum > 0 || CommonUtils.getItemCount(CommonUtils.getConstNum(Constant.BlessingToken)) > 0;
    const isLeft = ({ ID }: Row<'bmygcf_264'>) => !rewardList.includes(ID);
    const hasNormal = recharge >= CommonUtils.getConstNum(Constant.ChargeToDraw) && normal.some(isLeft);
    const hasGrand = rewardList.length >= NORMAL_BLESSINGS && grand !== undefined && isLeft(grand);
    this.#lightBlessing(`bmyyCifuBtn_${qs}`, canDraw && (hasNormal || hasGrand));
  }

  /** On the last day of the blessing purchases bring one, too. */
  upTianGuanciFuRed(): void {
    if (!isOpen(NorthFish_cifu)) return;
    const { qs } = this.cifuInfo;
    const [activity] = CustomActCtrl.gInst().getActVoBySysId(NorthFish_cifu, qs);
    const isLastDay = activity !== undefined && activity.surTime <= LAST_DAY;
    const isReady = () => this.getTianGuancifuCfgArr().some(({ state }) => state === PrizeState.Ready);
    this.#lightBlessing(`${NorthFish_TianGuanCifu}_${qs}`, isLastDay && isReady());
  }

  upShouchongRed(): void {
    if (!isOpen(NorthFish_shouchong)) return;
    const { qs, buy, actDay = 0, rewardList = [] } = this.shouchongInfo;
    const isWaiting = (day: number) => day <= actDay && !rewardList.includes(day);
    ReddotMgr.setValue(`${NorthFish_shouchong}_${qs}`, !!buy && DAYS_OF_FIRST_RECHARGE.some(isWaiting));
  }

  /** Both dots of the blessing light that of its tab. */
  #lightBlessing(key: string, isLit: boolean): void {
    ReddotMgr.gInst().initKey(`${NorthFish_cifu}_${this.cifuInfo.qs}`, [key]);
    ReddotMgr.setValue(key, isLit);
  }
}

function isOpen(sysId: UIConstEnum): boolean {
  return FuncOpenCtrl.gInst().isOpen(sysId);
}
