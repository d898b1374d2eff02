/*
 * Holds what the server has told of the arena and answers the questions of the views from it. The
 * setters keep whole messages, and the getters fall back to 0 or an empty list, so they can be
 * called before anything has arrived. The season's end is compared with the server's clock. Red
 * dots are only touched while the arena is open and its season runs.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { registered } from '@/layer/classes';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import type { Of } from '@/protocol/message';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { PrizeState, prizeState } from '@/ui/widgets/items/PrizeState';
import { RankPages } from '../Ladder/RankPages';
import { Constant } from './constants';
import type * as messages from './XiuLuoZhanChang.messages';

type Band = Row<'xlzcpm_615'>;

const SETTLEMENT_HOUR = 21;

/** The player's state in the rank-swap arena. */
@registered
export class XiuLuoZhanChangVo extends RankPages<RankStruct> {
  xiuluozhizhanInfo: Partial<messages.SC_31740> = {};
  saijiendTime: messages.SC_31788 | null = null;
  /** Attacks and defences. */
  readonly recordMap = new Map<number, readonly messages.XiuLuoReport[]>();

  setInfo(message: messages.SC_31740): void {
    // The new message replaces the old one whole: a field it lacks falls back to its default and
    // does not keep the earlier value.
    this.xiuluozhizhanInfo = message;
  }

  setSaijiEndTime(message: messages.SC_31788): void {
    this.saijiendTime = message;
  }

  setRecordInfo({ type, reports }: Of<typeof messages.SC_31746>): void {
    this.recordMap.set(type, reports);
  }

  getRecordInfoByType(type: number): readonly messages.XiuLuoReport[] {
    return this.recordMap.get(type) ?? [];
  }

  getChallgeNum(): number {
    const [ticket] = CommonUtils.getConstItems(Constant.Ticket);
    // Counted from the bag and not from the arena's message, so spending or buying tickets shows
    // as soon as the bag changes.
    return ticket ? CommonUtils.getItemCount(Number(ticket.id)) : 0;
  }

  getTotalChallgeNum(): number {
    return this.xiuluozhizhanInfo.totalTime ?? 0;
  }

  getBuyNum(): number {
    return this.xiuluozhizhanInfo.buyTime ?? 0;
  }

  getSaijiEndTime(): number {
    return this.saijiendTime?.seasonEndTime ?? 0;
  }

  getSaijiStartTime(): number {
    return this.saijiendTime?.beginTime ?? 0;
  }

  /** The opponents on offer. */
  getChallengeInfo(): readonly messages.XiuLuoEnemy[] {
    return this.xiuluozhizhanInfo.enemys ?? [];
  }

  /** The top of the ladder. */
  getRankInfo(): readonly messages.XiuLuoEnemy[] {
    return this.xiuluozhizhanInfo.rankList ?? [];
  }

  getMyRank(): number {
    return this.xiuluozhizhanInfo.myRank ?? 0;
  }

  /** 1 while battles are skipped. */
  getJumpState(): number {
    return this.xiuluozhizhanInfo.status ?? 0;
  }

  /** The best place so far. */
  getMyhistoryRank(): number {
    return this.xiuluozhizhanInfo.historyRank ?? 0;
  }

  getcjRewardId(): readonly number[] {
    return this.xiuluozhizhanInfo.ids ?? [];
  }

  getRankRewardArr(): Band[] {
    return Object.values(Config.xlzcpm_615);
  }

  /** Also as long as nothing is known of the season. */
  saijiisEndJieSuan(): boolean {
    // An unknown end counts as 0, which lies before any server time, so the season is taken as
    // over until its message arrives.
    return this.getSaijiEndTime() <= ServerTime.gInst().serverTime;
  }

  /** Between two seasons there is nobody to fight. */
  isOpenAndServerTime(): boolean {
    const isOpen = FuncOpenCtrl.gInst().isOpen(UIConstEnum.xiuLuoZhanchang_Main);
    // Both lists are empty until the state has arrived, so this is false before the first message
    // as well.
    return isOpen && this.getRankInfo().length > 0 && this.getChallengeInfo().length > 0;
  }

  getCjItemState(key: number): PrizeState | undefined {
    const band = Config.xlzcpm_615[key];
    if (!band) return undefined;
    const best = this.getMyhistoryRank();
    // A smaller number is a better place: with a best place of 15, a band ending at 20 is reached
    // and one ending at 10 is not. A best place of 0 means none yet and must not pass as the best
    // of all. The band's lower end plays no part, so a better place also reaches the bands below
    // it.
    return prizeState(this.getcjRewardId().includes(key), best > 0 && best <= band.up);
  }

  /** Milliseconds until this evening's settlement, 0 once it is over. */
  calcTodayOpenRemainTime(milliseconds: number): number {
    const midnight = DateUtil.clearHourse(new Date(milliseconds));
    // setMilliseconds returns the time as a number, so the sum is in milliseconds like the
    // argument. At 20:30 the result is 1,800,000.
    const settlement = midnight.setMilliseconds(0) + SETTLEMENT_HOUR * DateUtil.getHoursSecond * 1000;
    // After the settlement it stays 0 until midnight and does not run on to the next evening.
    return Math.max(0, settlement - milliseconds);
  }

  challengeCountRed(): void {
    this.#setDot(ReddotEnum.XiuLuoZhanchang_Count, () => this.getChallgeNum() > 0);
  }

  chengJiuRewardRed(): void {
    // One band with a prize waiting is enough to light the dot.
    this.#setDot(ReddotEnum.XiuLuoZhanchang_chengJiuRewardRed, () =>
      this.getRankRewardArr().some(({ key }) => this.getCjItemState(key) === PrizeState.Ready),
    );
  }

  /** Until the player looks at his defences. */
  fangshouZhanBaoRed(): void {
    this.#setDot(ReddotEnum.XiuLuoZhanchang_fangshouzhanbaoRed, () => true);
  }

  /** After the season the dots stay as they are. */
  #setDot(key: ReddotEnum, isLit: () => boolean): void {
    // The test is passed as a function so that it runs only once the arena is known to be open.
    if (this.isOpenAndServerTime() && !this.saijiisEndJieSuan()) ReddotMgr.setValue(key, isLit());
  }
}
