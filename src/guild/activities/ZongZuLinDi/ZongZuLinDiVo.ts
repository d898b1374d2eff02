/*
 * Holds the client's picture of the territory season and answers the views' questions about it.
 * The season message replaces the whole picture, while claimed tasks, battle reports and the last
 * standings are stored by their own setters. The getters hand out the stored objects themselves,
 * so callers must not change them. Times are compared with the server's clock. The reminder for
 * unused attacks also depends on a mark in the saved data, one for each day.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import type { TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ZongZuBaseCtrl } from '../../core/ZongZuBase/ZongZuBaseCtrl';
import { isFightTime } from './isFightTime';
import { LingdiType } from './LingdiType';
import { SC_21302, SC_21318, type Standings, type TerritoryReportStruct } from './ZongZuLinDi.messages';

declare module '@/layer/classes' {
  interface Classes {
    ZongZuLinDiVo: typeof ZongZuLinDiVo;
  }
}

const SYSTEM = UIConstEnum.ZongZuLinDi_Main;
const NAMES: Readonly<Record<number, string>> = {
  [LingdiType.gaoji]: '高级领地',
  [LingdiType.zhongji]: '中级领地',
  [LingdiType.zhuanshu]: '专属领地',
};
const CLAIMED = 2;

/** The season of the guild's territories, and what the player has in it. */
@registered
export class ZongZuLinDiVo extends Singleton {
  /**
   * Starts as an empty message, so the getters can be called before the server has sent a season.
   */
  #season = SC_21302.create();
  #lastSeason = SC_21318.create();
  /**
   * Ids of tasks whose reward has been taken, kept apart from the season so that one id can be
   * added without a new message.
   */
  #claimed = new Set<number>();
  #reports: readonly TerritoryReportStruct[] = [];

  setInfo(season: SC_21302): void {
    this.#season = season;
    // Rebuilt rather than added to, so ids from an earlier season do not linger.
    this.#claimed = new Set(season.getList);
  }

  updateTaskMap(id: number): void {
    this.#claimed.add(id);
  }

  getZongZuLinDiInfo(): SC_21302 {
    return this.#season;
  }

  saveLastRankMvpInfo(standings: Standings): void {
    this.#lastSeason = standings;
  }

  getLastRankMvpInfo(): Standings {
    return this.#lastSeason;
  }

  saveRecord({ reportList }: { readonly reportList: readonly TerritoryReportStruct[] }): void {
    this.#reports = reportList;
  }

  getRecord(): readonly TerritoryReportStruct[] {
    return this.#reports;
  }

  getTextByType(kind: number): string | undefined {
    return NAMES[kind];
  }

  /** Whether the player stands guard somewhere, or helps. */
  getMyZongZuLinDiState(): boolean {
    // An id of 0 stands for being nowhere.
    return this.#season.territoryId > 0;
  }

  isMyLingdi(id: number): boolean {
    // The first check keeps an id of 0 from matching a player who has no post.
    return this.getMyZongZuLinDiState() && this.#season.territoryId === id;
  }

  /** The attacks that are left today, and those that can be bought. */
  getMyTiaozhanNum(): readonly [attacks: number, forSale: number] {
    return [this.#season.challengeNum, this.#season.buyNum];
  }

  canTiaozhan(): boolean {
    const isOpen = isFightTime(ServerTime.gInst().serverTime);
    console.log(isOpen ? '当前时间在10:00-22:00之间' : '当前时间不在指定范围');
    return isOpen;
  }

  isSameGang(clanId: number): boolean {
    // Without guild data the left side is undefined, which equals no number, so the answer is
    // false.
    return ZongZuBaseCtrl.gInst().myData?.union.id === clanId;
  }

  isMyCity(rid: number): boolean {
    return RoleCtrl.gInst().getRoleInfo()?.heroId === rid;
  }

  getTaskById(id: number): Partial<TaskStruct> {
    return TaskCtrl.gInst().getTaskData(SYSTEM, id) ?? {};
  }

  getTaskLinQuState(id: number): number {
    // Knows just claimed or not. Whether a task is finished has to be read from getTaskById.
    return this.#claimed.has(id) ? CLAIMED : 0;
  }

  saiJiIsOpen(): boolean {
    const { openTime, endTime } = this.#season;
    const now = ServerTime.gInst().serverTime;
    // Both ends belong to the season. An openTime of 0 means that no season is known, and the
    // first check keeps it from counting as long begun.
    return openTime > 0 && openTime <= now && now <= endTime;
  }

  /** When the season begins or is over; 0 if both lie behind. */
  get nextTurn(): number {
    const { openTime, endTime } = this.#season;
    // The end counts as one second later, because endTime itself is still open. With a season from
    // 100 to 200 the answer is 100 at time 50, 201 at time 150 or 200, and 0 from 201 on.
    return [openTime, endTime + 1].find((time) => time > ServerTime.gInst().serverTime) ?? 0;
  }

  /** Who has looked at the map today needs no reminder of his attacks. */
  upRedChalCountPoint(): void {
    // The condition is passed as a function and needs three things: an open season, at least one
    // attack left and no mark for today.
    lightDot(SYSTEM, ReddotEnum.zzldChalCountRed, () => {
      const hasSeen = MainManager.gInst().saveDataManager.getJson(todaysKey()) === true;
      return this.saiJiIsOpen() && this.#season.challengeNum > 0 && !hasSeen;
    });
  }

  /** The player has looked at the map. */
  keepDay(): void {
    // The mark has to be written before the dot is worked out again, or the dot would stay lit.
    MainManager.gInst().saveDataManager.set(todaysKey(), true);
    this.upRedChalCountPoint();
  }
}

function todaysKey(): string {
  // The day is part of the key, so yesterday's mark stops counting by itself and needs no reset.
  return `${LOCAL_STORE_KEY.zongzuLingdiChalCountRed}${DateUtil.getOppositeDays()}`;
}
