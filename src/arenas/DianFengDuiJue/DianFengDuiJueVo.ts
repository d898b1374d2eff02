/*
 * Keeps what the messages have told about the season and answers the views from it. Setters store
 * a message, getters fall back to a default until one has come, and the states of tiers, boxes and
 * pass steps are worked out anew from those fields and the Config tables. A rise to another big
 * tier sets isShowDuanWeiUp, which the inherited playback reads and clears when it shows a result.
 * The lineup setters light their red dot themselves, while the other setters leave that to their
 * callers.
 */
import type { SC_770, SC_772 } from '@/battle/BuZhen/BuZhen.messages';
import { ServerTime } from '@/core/time/ServerTime';
import { registered } from '@/layer/classes';
import type { Of } from '@/protocol/message';
import type { TeamDataStruct } from '@/protocol/structs';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { PrizeState, prizeState } from '@/ui/widgets/items/PrizeState';
import type * as messages from './DianFengDuiJue.messages';
import { MatchPlayback } from './MatchPlayback';
import { FIRST_SCORE, TIER } from './tiers';

declare module '@/layer/classes' {
  interface Classes {
    DianFengDuiJueVo: typeof DianFengDuiJueVo;
  }
}

/** A tier with what it brings, and how far the player is with that. */
export type TierPrize = Row<'dfdw_257'> & { readonly state: PrizeState };

/**
 * Lies below a need of 0, so a track without a floor counts no step as claimed, not even one that
 * needs nothing.
 */
const NOTHING_CLAIMED = -1;

/** The player's state in the peak duel. */
@registered
export class DianFengDuiJueVo extends MatchPlayback {
  dianfenduijueInfo: Partial<messages.SC_31760> = {};
  pipeiInfo: Partial<messages.SC_31768> = {};
  recordArr: readonly messages.TopBattleRecord[] = [];
  zlCfgData: Row<'dfzl_257'>[] = [];
  #teams: readonly TeamDataStruct[] = [];

  /** After a match it may tell the new tier before the match itself does. */
  setInfo(message: messages.SC_31760): void {
    // The old best has to be read before the message replaces it. If none is known yet, or it is
    // 0, no rise is flagged, so the first message celebrates nothing.
    const { historyScore: known } = this.dianfenduijueInfo;
    if (known && this.#bigTierOf(message.historyScore) > this.#bigTierOf(known)) this.isShowDuanWeiUp = true;
    this.dianfenduijueInfo = message;
  }

  getInfo(): Partial<messages.SC_31760> {
    return this.dianfenduijueInfo;
  }

  getMyScore(): number {
    // A score of 0 falls back as well as a missing one, since this uses || where the getters below
    // use ??.
    return this.dianfenduijueInfo.score || FIRST_SCORE;
  }

  /** The best score of the season. */
  getMyhistoryScore(): number {
    return this.dianfenduijueInfo.historyScore ?? 0;
  }

  getMyRank(): number {
    return this.dianfenduijueInfo.myRank ?? 0;
  }

  /** Matches of today. */
  getJoinCount(): number {
    return this.dianfenduijueInfo.count ?? 0;
  }

  /** Matches of the season. */
  getTiaoZhanCount(): number {
    return this.dianfenduijueInfo.challengeTime ?? 0;
  }

  getFreeCount(): number {
    return this.dianfenduijueInfo.freeCount ?? 0;
  }

  /** Tickets that can still be bought today. */
  getBuyNum(): number {
    return this.dianfenduijueInfo.canBuyCount ?? 0;
  }

  getTopRankInfo(): readonly messages.TopRankStruct[] {
    return this.dianfenduijueInfo.rank ?? [];
  }

  getSaijiStartTime(): number {
    return this.dianfenduijueInfo.season?.beginTime ?? 0;
  }

  getSaijiEndTime(): number {
    return this.dianfenduijueInfo.season?.endTime ?? 0;
  }

  /** The tiers whose reward is claimed. */
  getTaskLingquArr(): readonly number[] {
    return this.dianfenduijueInfo.rewardIds ?? [];
  }

  getMeiReRewardLingquArr(): readonly number[] {
    return this.dianfenduijueInfo.dayReward ?? [];
  }

  setPipeiPlayer(message: messages.SC_31768): void {
    this.pipeiInfo = message;
  }

  /** The opponent. */
  getPipeiPlayer(): messages.TopRankStruct | null | undefined {
    return this.pipeiInfo.playerData;
  }

  saveRecord({ records }: Of<typeof messages.SC_31776>): void {
    this.recordArr = records;
  }

  getRecord(): readonly messages.TopBattleRecord[] {
    return this.recordArr;
  }

  getDFDJRankDataByConfig(): Row<'dfpm_257'>[] {
    return Object.values(Config.dfpm_257);
  }

  getZlCfgData(): Row<'dfzl_257'>[] {
    // Sorted once and kept, while an empty result is fetched again at the next call. Callers get
    // the kept array itself, so they must not reorder it.
    if (!this.zlCfgData.length) this.zlCfgData = Object.values(Config.dfzl_257).sort((a, b) => a.ID - b.ID);
    return this.zlCfgData;
  }

  getXdwAndStarByScore(score: number): { xdw: number; star: number } {
    // Undoes tier * TIER + stars: a score of 2 * TIER + 1 gives xdw 2 and star 1.
    return { xdw: Math.floor(score / TIER), star: score % TIER };
  }

  getDaDwByxdw(xdw: number): number {
    // Tiers with the same rank_pic count as one big tier when a rise is looked for. An xdw without
    // a row gets 1.
    return Config.dfdw_257[xdw]?.rank_pic ?? 1;
  }

  isSaijiOpenstate(): boolean {
    const now = ServerTime.gInst().serverTime;
    // Both ends belong to the season. Before any info has come both are 0, which no positive
    // server time fits, so the season counts as closed.
    return this.getSaijiStartTime() <= now && now <= this.getSaijiEndTime();
  }

  /** Of the box that so many matches open. */
  getMeiReRewardState(win: number): PrizeState {
    return prizeState(this.getMeiReRewardLingquArr().includes(win), this.getJoinCount() >= win);
  }

  getTaskRewardItemState(id: number): PrizeState | undefined {
    if (!Config.dfdw_257[id]) return undefined;
    // Goes by the best score and not the current one, so a defeat doesn't take back a reward that
    // was already reached.
    const best = this.getXdwAndStarByScore(this.getMyhistoryScore()).xdw;
    return prizeState(this.getTaskLingquArr().includes(id), best >= id);
  }

  /** All tiers, first those whose reward waits. */
  getTaskRewardArr(): TierPrize[] {
    // The rows are copied, so the added state and the sorting leave the Config table as it is.
    const prizes = Object.values(Config.dfdw_257).map((row) => {
      return { ...row, state: this.getTaskRewardItemState(row.ID) ?? PrizeState.Open };
    });
    // Relies on the numeric order of PrizeState; rows in the same state follow their ID.
    return prizes.sort((a, b) => a.state - b.state || a.ID - b.ID);
  }

  /** Of a step of the pass, on a track that is claimed up to a count of challenges. */
  getZLLingquState(floor = NOTHING_CLAIMED, count: number, need: number): ClaimState {
    // With a floor of 10 and a count of 25, a need of 10 is claimed, a need of 20 is reached but
    // unclaimed, and a need of 30 is not reached.
    return claimState(floor >= need, count >= need);
  }

  /** Takes in what a match has changed. */
  setDuanWei({ score, myRank, historyScore }: messages.SC_31778): void {
    // Compares before the assignment below overwrites the old best. If setInfo has already brought
    // the new best, both sides are equal here and the flag it set stays on.
    if (this.#bigTierOf(this.getMyhistoryScore()) !== this.#bigTierOf(historyScore))
      this.isShowDuanWeiUp = true;
    // Changes the stored info in place and touches these three fields alone, so the season, the
    // counts and the claimed rewards survive.
    Object.assign(this.dianfenduijueInfo, { score, myRank, historyScore });
  }

  #bigTierOf(score: number): number {
    return this.getDaDwByxdw(this.getXdwAndStarByScore(score).xdw);
  }

  upFreeMatchRed(): void {
    light(ReddotEnum.DianFengDuiJue_MFtiaozhan_Red, () => this.isSaijiOpenstate() && this.getFreeCount() > 0);
  }

  upDayBoxRed(): void {
    const isReady = ({ win }: Row<'dfmrjl_257'>) => this.getMeiReRewardState(win) === PrizeState.Ready;
    light(
      ReddotEnum.DianFengDuiJue_MeiReBaoXiang_Red,
      () => this.isSaijiOpenstate() && Object.values(Config.dfmrjl_257).some(isReady),
    );
  }

  upTierRewardRed(): void {
    light(ReddotEnum.DianFengDuiJue_DuanWei_Red, () =>
      this.getTaskRewardArr().some(({ state }) => state === PrizeState.Ready),
    );
  }

  upPassRed(): void {
    const { buy, freeFloor, pubFloor } = this.dianfenduijueInfo.topOderData ?? {};
    // The second track counts once buy is 1. A floor that is still undefined becomes
    // NOTHING_CLAIMED through the default in getZLLingquState.
    const floors = buy === 1 ? [freeFloor, pubFloor] : [freeFloor];
    const isReady = (floor?: number) =>
      this.getZlCfgData().some(
        ({ tzcs }) => this.getZLLingquState(floor, this.getTiaoZhanCount(), tzcs) === ClaimState.Ready,
      );
    light(ReddotEnum.DianFengDuiJue_ZhanLing_Red, () => floors.some(isReady));
  }

  setDFDJBuZhenRed({ teamList }: Of<typeof SC_770>): void {
    this.#teams = teamList;
    this.upLineupRed();
  }

  updateDFDJBuZhenRed({ teamData }: Of<typeof SC_772>): void {
    this.#teams = teamData;
    this.upLineupRed();
  }

  /** A team without pets can't fight. */
  upLineupRed(): void {
    // Until a lineup has come the dot stays dark, because some() on an empty list is false.
    light(
      ReddotEnum.DianFengDuiJue_Buzhen_Red,
      () => this.isSaijiOpenstate() && this.#teams.some(({ pointData }) => !pointData.length),
    );
  }
}

function light(key: ReddotEnum, isLit: () => boolean): void {
  lightDot(UIConstEnum.DianFengDuiJue_Main, key, isLit);
}
