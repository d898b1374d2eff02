/*
 * Keeps what the player has passed, earned and collected, and works out stage, chapter and box
 * states from it on request. A message goes through setZhuoLuzhizhanInfo, which stores it and
 * fills the star and box records; upDangeGuankaInfo and collectBoxes can also add to these on
 * their own. The state getters rest on maxPass, the star records and the chapter tables and cache
 * nothing, so they follow the latest data at once. The red dots hand lightDot callbacks that read
 * the same getters.
 */
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import { Config } from '@/tables/Config';
import { grouped } from '@/tables/grouped';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type { ChallengeStateEnum } from './ChallengeStateEnum';
import type { PassStruct, SC_30300 } from './Zhuluzhizhan.messages';

declare module '@/layer/classes' {
  interface Classes {
    ZhuluzhizhanVo: typeof ZhuluzhizhanVo;
  }
}

/** How far a stage or a chapter is. */
export enum Progress {
  /**
   * Done is 0 and therefore falsy, so compare with === and never test a state for truth.
   */
  Done,
  Current,
  Locked,
}

const { Zhuluzhizhan, ZhuluzhizhanZhangjieReward } = UIConstEnum;
/**
 * Stage ids are the chapter times 1000 plus a number: 2003 belongs to chapter 2.
 */
const STAGES = 1000;
const FIRST_STAGE = 1001;
/**
 * Both the maximum of a chapter and the test for missing stars count on three per stage.
 */
export const MOST_STARS = 3;
/** There is no such stage. */
export const NONE = -1;

/** The player's way through the Zhuolu war, and its red dots. */
@registered
export class ZhuluzhizhanVo extends Singleton {
  /** Stages and boxes by chapter, the lowest first. */
  readonly ConfigZhangjieInfo = byChapter(Config.zlzzgk_222, ({ ID }) => ID);
  readonly ConfigZhangjieBoxReward = byChapter(Config.zlzjjl_222, ({ id }) => id);
  /**
   * Empty until the first message, so readers supply 0 for a missing field.
   */
  ZhuoluzhizhanInfo: Partial<SC_30300> = {};
  /** The met conditions of each stage. */
  readonly guankaStarInfo = new Map<number, ReadonlySet<number>>();
  /**
   * Ids of collected boxes; nothing here removes one.
   */
  readonly zhangjieStarBoxInfo = new Set<number>();
  challengeState: ChallengeStateEnum | 0 = 0;

  /**
   * A chapter without rows gives an empty list, so its star sum and its maximum are both 0.
   */
  getConfigZhangjieInfo(chapter: number): readonly number[] {
    return this.ConfigZhangjieInfo.get(chapter) ?? [];
  }

  getConfigZhangBoxReward(chapter: number): readonly number[] {
    return this.ConfigZhangjieBoxReward.get(chapter) ?? [];
  }

  /** Stages and boxes that it doesn't name keep their marks. */
  setZhuoLuzhizhanInfo(message: SC_30300): void {
    console.log('zhuoluzhizhan:>>', message);
    this.ZhuoluzhizhanInfo = message;
    for (const stage of message.passData) this.upDangeGuankaInfo(stage);
    this.collectBoxes(message.rewards);
  }

  /**
   * Replaces the stage's earlier set rather than merging with it, so finishIds must name all
   * conditions met so far.
   */
  upDangeGuankaInfo({ id, finishIds }: PassStruct): void {
    // Only conditions listed for the stage count: with sxtj [1, 2, 3] and finishIds [3, 9], the
    // set is {3}, one star. An unknown stage gets an empty set.
    const conditions = Config.zlzzgk_222[id]?.sxtj ?? [];
    this.guankaStarInfo.set(id, new Set(conditions.filter((condition) => finishIds.includes(condition))));
  }

  collectBoxes(boxes: readonly number[]): void {
    for (const box of boxes) this.zhangjieStarBoxInfo.add(box);
  }

  getGuankaStar(stage: number): number {
    return this.guankaStarInfo.get(stage)?.size ?? 0;
  }

  getZhangjieStar(chapter: number): number {
    return this.getConfigZhangjieInfo(chapter).reduce((sum, stage) => sum + this.getGuankaStar(stage), 0);
  }

  getZhangjieMaxStar(chapter: number): number {
    return MOST_STARS * this.getConfigZhangjieInfo(chapter).length;
  }

  getZuoReStar(): number {
    return this.ZhuoluzhizhanInfo.lastDayStar ?? 0;
  }

  /**
   * The stars are checked first, so a box counts as taken only while its chapter still has enough.
   * For a box that asks 15, a sum of 14 gives Idle, and 15 gives Ready or, once collected, Taken.
   */
  getBoxRewardState(box: number): ClaimState {
    const { zj, star } = rowIn(Config.zlzjjl_222, box);
    if (this.getZhangjieStar(zj) < star) return ClaimState.Idle;
    return this.zhangjieStarBoxInfo.has(box) ? ClaimState.Taken : ClaimState.Ready;
  }

  /** The stage that comes next, or else the last one. */
  getChallengeGuankaId(): number {
    const passed = this.#lastPassed;
    // With nothing passed the first stage is next; with no stage left, the last passed one is
    // returned again.
    return passed ? (this.#nextOf(passed) ?? passed) : FIRST_STAGE;
  }

  getChallengeZhangjie(): number {
    return chapterOf(this.getChallengeGuankaId());
  }

  isMaxGuanka(): boolean {
    const passed = this.#lastPassed;
    return passed > 0 && this.#nextOf(passed) === undefined;
  }

  getGuankaState(stage: number): Progress {
    // This test must come first: at the end of the war the next stage is the last passed one,
    // which would otherwise read as Current.
    if (stage <= this.#lastPassed) return Progress.Done;
    return stage === this.getChallengeGuankaId() ? Progress.Current : Progress.Locked;
  }

  getZhangjieState(chapter: number): Progress {
    const current = this.getChallengeZhangjie();
    // At the end of the war the last chapter is still the current one, so isMaxGuanka is needed to
    // make it Done.
    if (this.isMaxGuanka() || chapter < current) return Progress.Done;
    return chapter === current ? Progress.Current : Progress.Locked;
  }

  /** The first stage of the open chapters that lacks a star, if any does. */
  getChallengeGuankaByJieSuan(): number {
    // The current chapter stays in, and its unplayed stages have 0 stars, so they are found too.
    const open = [...this.ConfigZhangjieInfo].filter(
      ([chapter]) => this.getZhangjieState(chapter) !== Progress.Locked,
    );
    return open.flatMap(([, stages]) => stages).find((stage) => this.lacksStars(stage)) ?? NONE;
  }

  lacksStars(stage: number): boolean {
    return this.getGuankaStar(stage) < MOST_STARS;
  }

  /**
   * False for a chapter without boxes, and for one whose boxes are all out of reach or collected.
   */
  hasBox(chapter: number): boolean {
    return this.getConfigZhangBoxReward(chapter).some(
      (box) => this.getBoxRewardState(box) === ClaimState.Ready,
    );
  }

  upZhuluzhizhanRed(): void {
    this.upmeireRewardRed();
    this.upzhangjieBoxRed();
    this.upZhangjieAllRed();
  }

  upmeireRewardRed(): void {
    lightDot(Zhuluzhizhan, ReddotEnum.zhuoluzhizhan_meireRed, () => {
      // One tier within reach of yesterday's stars is enough. Before the first message the stars
      // are 0.
      const isEarned = Object.values(Config.zlmrjl_222).some(({ zxs }) => zxs <= this.getZuoReStar());
      return this.ZhuoluzhizhanInfo.dayRewarded !== 1 && isEarned;
    });
  }

  upzhangjieBoxRed(): void {
    // Looks at the chapter of the next stage alone, while upZhangjieAllRed goes through all
    // chapters.
    lightDot(Zhuluzhizhan, ReddotEnum.zhuoluzhizhanGK_BoxRed, () => this.hasBox(this.getChallengeZhangjie()));
  }

  upZhangjieAllRed(): void {
    lightDot(ZhuluzhizhanZhangjieReward, ReddotEnum.zhuoluzhizhanZJRed, () =>
      [...this.ConfigZhangjieInfo.keys()].some((chapter) => this.hasBox(chapter)),
    );
  }

  get #lastPassed(): number {
    return this.ZhuoluzhizhanInfo.maxPass ?? 0;
  }

  #nextOf(stage: number): number | undefined {
    // After 1010, 1011 is tried first and then 1000 * (1 + 1) + 1 = 2001; undefined means that
    // neither is in the table.
    const firstOfNext = STAGES * (chapterOf(stage) + 1) + 1;
    return [stage + 1, firstOfNext].find((next) => Config.zlzzgk_222[next]);
  }
}

function chapterOf(stage: number): number {
  return Math.floor(stage / STAGES);
}

function byChapter<T extends { readonly zj: number }>(
  table: Readonly<Record<number, T>>,
  idOf: (row: T) => number,
): ReadonlyMap<number, readonly number[]> {
  // Object.values walks whole-number keys upwards, which gives the lowest-first order that stage
  // searches and the chapter list depend on.
  const chapters = [...grouped(Object.values(table), ({ zj }) => zj)];
  return new Map(chapters.map(([chapter, rows]) => [chapter, rows.map(idOf)]));
}
