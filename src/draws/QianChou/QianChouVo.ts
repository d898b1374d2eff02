import { TableUtil } from '@/core/utils/TableUtil';
import { Singleton } from '@/layer/run';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { SaveRewardInfo } from './FiveQianChou.messages';

/** A day of an event, as the server tells it. */
export interface DrawDay {
  saveRewardInfo: SaveRewardInfo[];
  newRewardList: number[];
  lotteryNum: number;
  rewardIndex: number;
}

/** So many results are put by without asking. */
const PLACES = 4;
const FIRST = UIConstEnum.FiveQianChou;

/**
 * What the server last said of events in which the player draws often and claims one result a day. They go by the ids
 * of their systems; the event of a server's first days needs none.
 */
export abstract class QianChouVo<Day extends DrawDay> extends Singleton {
  readonly #days = new Map<number, Day>();
  readonly #latest = new Map<number, readonly number[]>();
  /** Events whose places were all taken when the latest result came. */
  readonly #full = new Set<number>();

  /** Lights what waits for the player. */
  abstract upRed(id?: number): void;

  protected keep(day: Day, id: number = FIRST): void {
    this.#days.set(id, day);
    this.setCardIdArr(day.newRewardList, id);
    this.#noteFull(id);
  }

  protected dayOf(id: number = FIRST): Day | undefined {
    return this.#days.get(id);
  }

  /** The place of the result that was claimed today, or 0. */
  getClaimedIndex(id?: number): number {
    return this.dayOf(id)?.rewardIndex ?? 0;
  }

  getCurDayIslingqu(id?: number): boolean {
    return this.getClaimedIndex(id) > 0;
  }

  /** The draws left. */
  getCount(id?: number): number {
    return this.dayOf(id)?.lotteryNum ?? 0;
  }

  setCount(count: number, id?: number): void {
    const day = this.dayOf(id);
    if (day) day.lotteryNum = count;
  }

  /** The result that waits to take the place of another. */
  getTiHuanList(id?: number): readonly number[] {
    return this.dayOf(id)?.newRewardList ?? [];
  }

  setTiHuanList(pets: number[], id?: number): void {
    const day = this.dayOf(id);
    if (day) day.newRewardList = pets;
  }

  /** The results among which the player chooses. */
  getCurBaoCunCardList(id?: number): readonly SaveRewardInfo[] {
    return this.dayOf(id)?.saveRewardInfo ?? [];
  }

  /** Whether the latest result has found no free place. */
  isFiveCount(id: number = FIRST): boolean {
    return this.#full.has(id);
  }

  isChoosing(id?: number): boolean {
    return this.isFiveCount(id) && this.getTiHuanList(id).length > 0;
  }

  protected latestOf(id: number = FIRST): readonly number[] {
    return this.#latest.get(id) ?? [];
  }

  setCardIdArr(pets: readonly number[], id: number = FIRST): void {
    this.#latest.set(id, pets);
  }

  /** The kinds of a result, the best first. */
  getTopCardInfo(pets: readonly number[]): Row<'yishou_209'>[] {
    const rows = pets.flatMap((kind) => Config.yishou_209[kind] ?? []);
    return TableUtil.sortByMap(rows, [
      { key: 'hexin', asc: true },
      { key: 'qiangdu', asc: true },
      { key: 'ID' },
    ]);
  }

  /** A draw has brought this. */
  addResult(gid: number[], id: number = FIRST): void {
    this.setCardIdArr(gid, id);
    this.setTiHuanList(gid, id);
    this.#noteFull(id);
    const saved = this.dayOf(id)?.saveRewardInfo;
    if (saved && !this.isFiveCount(id)) saved.push({ index: saved.length + 1, gid });
  }

  /** The latest result has taken a place. */
  replace(index: number, id?: number): void {
    this.setTiHuanList([], id);
    const replaced = this.getCurBaoCunCardList(id).find((saved) => saved.index === index);
    if (replaced) replaced.gid = [...this.latestOf(id)];
  }

  claim(index: number, id?: number): void {
    const day = this.dayOf(id);
    if (day) Object.assign(day, { rewardIndex: index, newRewardList: [] });
  }

  /** Whether a result waits to be claimed. */
  protected canClaim(id?: number): boolean {
    return this.getCurBaoCunCardList(id).length > 0 && !this.getCurDayIslingqu(id);
  }

  #noteFull(id: number): void {
    if (this.getCurBaoCunCardList(id).length === PLACES) this.#full.add(id);
    else this.#full.delete(id);
  }
}
