/*
 * Holds the client's picture of the fishing and answers the views' questions about it. The `CS_`
 * methods send requests; the `SC_` methods store the replies and pass the news on, and at
 * `chuidiao_update` the red dots are set anew by `checkNot`. `SC_23100` brings the whole state,
 * and later messages are merged into that object. `awaitsCatch` and `isRefused` follow a cast from
 * sending to its end, and the main view depends on how their changes are ordered with the events.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { grouped } from '@/tables/grouped';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as messages from './ChuiDiao.messages';
import { Constant } from './constants';
import { BAIT } from './fishes';

type Levels = messages.SC_23100['lureList'];

const {
  chuidiao_zhutian,
  chuidiao_chengjiu,
  chuidiao_shuiyu,
  chuidiao_tujian,
  chuidiao_piaoliuping,
  chuidiao_yugan_upstar,
  chuidiao_zhanling,
} = UIConstEnum;

/**
 * The list of caps starts at this quality, so quality 5 finds its cap at index 2.
 */
const FIRST_QUALITY = 3;
/**
 * An area whose level is this high or higher is not announced as the next one.
 */
const NEVER = 9999;

/** Keeps what the server tells of the player's fishing. */
@controller
export class ChuiDiaoCtrl extends CtrlBase<typeof messages> {
  chuidiaoData: messages.SC_23100 | undefined;
  readonly itemId = BAIT;
  /** The levels of the fishes. */
  readonly fishMap = new Map<number, number>();
  /** The fishes that were caught, by water area from the first on. */
  syFishDic: number[][] = [];
  /** A cast is on its way: the catch comes, unless the server refuses or the line breaks. */
  awaitsCatch = false;
  /** The latest cast came to nothing because the server would not have it. */
  isRefused = false;
  /**
   * Built at the first call of `getfishCfgData`, which creates the dots of the areas along with
   * it.
   */
  #fishes: Row<'cdfish_255'>[][] | null = null;

  override regNetLit(): void {
    super.regNetLit();
    ReddotMgr.gInst().initKey(chuidiao_zhutian, [
      chuidiao_chengjiu,
      chuidiao_shuiyu,
      chuidiao_tujian,
      chuidiao_piaoliuping,
      chuidiao_yugan_upstar,
    ]);
    this.onGlobal(MsgType.chuidiao_update, this.checkNot);
    this.onGlobal(MsgType.task_SC_30200, this.checkChengjiu);
  }

  override reqDataBeforeEnter(): void {
    // A cast left without an answer must not make a later refusal look like its own.
    this.awaitsCatch = false;
  }

  /** Tells how a cast has ended. */
  CS_23101(lures: number): void {
    // Both flags are set before sending, so that the answer finds them in place.
    this.awaitsCatch = true;
    this.isRefused = false;
    this.sendSocket(NProtoNum.CS_23101, { lures });
  }

  CS_23103(): void {
    this.sendSocket(NProtoNum.CS_23103);
  }

  CS_23105(buyNum: number): void {
    this.sendSocket(NProtoNum.CS_23105, { buyNum });
  }

  CS_23107(waterArea: number): void {
    this.sendSocket(NProtoNum.CS_23107, { waterArea });
  }

  /**
   * A positive id raises that fish by one level. A negative one stands for an area: -2 raises what
   * can be raised in area 2.
   */
  CS_23109(fishId: number): void {
    this.sendSocket(NProtoNum.CS_23109, { fishId });
  }

  CS_23111(bottleId: number): void {
    this.sendSocket(NProtoNum.CS_23111, { bottleId });
  }

  CS_23113(type: number, id: number): void {
    this.sendSocket(NProtoNum.CS_23113, { type, id });
  }

  SC_23100(message: messages.SC_23100): void {
    this.chuidiaoData = message;
    // Reset because `#takeLevels` adds to the lists. The levels have to be in before the event,
    // whose listeners read them.
    this.syFishDic = [];
    this.#takeLevels(message.lureList);
    this.notifyGlobal(MsgType.chuidiao_update);
  }

  SC_23102({ lv, exp, num, up, fishId }: Of<typeof messages.SC_23102>): void {
    this.#change({ lv, exp });
    if (this.chuidiaoData?.tokenInfo) this.chuidiaoData.tokenInfo.num = num;
    if (up === 1) ViewMgr.open(UIConstEnum.chuidiao_uplevel, lv);
    // `awaitsCatch` is still true here, so the main view merely redraws. Were it cleared first,
    // the view would take this event for a lost cast and go on without showing the catch.
    this.notifyGlobal(MsgType.chuidiao_update);
    this.awaitsCatch = false;
    this.notifyGlobal(MsgType.chuidiao_diaoyu_update, fishId);
  }

  SC_23104({ rodStar }: Of<typeof messages.SC_23104>): void {
    this.#change({ rodStar });
    this.notifyGlobal(MsgType.chuidiao_update);
  }

  SC_23106({ lureBuyNum }: Of<typeof messages.SC_23106>): void {
    this.#change({ lureBuyNum });
    this.notifyGlobal(MsgType.chuidiao_update);
  }

  SC_23108({ waterArea }: Of<typeof messages.SC_23108>): void {
    this.#change({ waterArea });
    // Opens the main view instead of sending `chuidiao_update`; the dots do not depend on the area
    // chosen.
    ViewMgr.open(chuidiao_zhutian);
  }

  SC_23110({ lureList }: Of<typeof messages.SC_23110>): void {
    this.#change({ lureList });
    this.#takeLevels(lureList);
    this.notifyGlobal(MsgType.chuidiao_update);
  }

  SC_23114({ tokenInfo }: Of<typeof messages.SC_23114>): void {
    this.#change({ tokenInfo });
    this.notifyGlobal(MsgType.chuidiao_update);
  }

  /** A refusal may have been the cast's. */
  SC_250(): void {
    // Refusals of other requests pass by while no cast is pending. The flags change ahead of the
    // event, because the main view reads both to tell a refusal from a lost line.
    if (!this.awaitsCatch) return;
    this.awaitsCatch = false;
    this.isRefused = true;
    this.notifyGlobal(MsgType.chuidiao_update);
  }

  /** By water area from the first on, the latest fish first. Each area has a dot of its own. */
  getfishCfgData(): readonly (readonly Row<'cdfish_255'>[])[] {
    if (!this.#fishes) {
      const rows = Object.values(Config.cdfish_255).sort((a, b) => b.ID - a.ID);
      const areas = Math.max(0, ...rows.map(({ sy }) => sy));
      // The index is the area less 1, so an area without fishes keeps an empty list in its place.
      this.#fishes = Array.from({ length: areas }, (_, index) => rows.filter(({ sy }) => sy === index + 1));
      ReddotMgr.gInst().initKey(
        chuidiao_tujian,
        this.#fishes.map((_, index) => areaDot(index + 1)),
      );
    }
    return this.#fishes;
  }

  fishesIn(area: number): readonly Row<'cdfish_255'>[] {
    return this.getfishCfgData()[area - 1] ?? [];
  }

  /** In the order in which they are unlocked. */
  getShuiYuCfg(): Row<'cdsy_255'>[] {
    return Object.values(Config.cdsy_255).sort((a, b) => a.cdlv - b.cdlv);
  }

  /** By lines. */
  getChengJiuCfgData(): Row<'cdcj_255'>[][] {
    // Sorted by ID before grouping, since the achievements view takes the first unclaimed row of a
    // line.
    const rows = Object.values(Config.cdcj_255).sort((a, b) => a.ID - b.ID);
    return [...grouped(rows, ({ cjlx }) => cjlx).values()];
  }

  getZlCfgData(): Row<'cdzl_255'>[] {
    return Object.values(Config.cdzl_255).sort((a, b) => a.id - b.id);
  }

  /** The water area that is unlocked next. */
  getMaxShuiYu(level: number): Row<'cdsy_255'> | undefined {
    // With waters at levels 1, 10 and 20, level 10 gives the one at 20, and level 20 gives
    // undefined.
    return this.getShuiYuCfg().find(({ cdlv }) => cdlv > level && cdlv < NEVER);
  }

  get baits(): number {
    return CommonUtils.getItemCount(this.itemId);
  }

  levelOf({ ID }: Row<'cdfish_255'>): number {
    return this.fishMap.get(ID) ?? 0;
  }

  capOf({ pz }: Row<'cdfish_255'>): number {
    return CommonUtils.getConstCfg(Constant.LevelCaps)?.other?.[pz - FIRST_QUALITY]?.[1] ?? 0;
  }

  /** The level that the fish reaches with all that the player holds of it. */
  levelAhead(fish: Row<'cdfish_255'>): number {
    const [[, item = 0, count = 1] = []] = fish.item;
    const level = this.levelOf(fish);
    // At level 2 with 7 items at 3 a level, 2 more are possible, which makes 4; a cap of 3 lowers
    // that to 3. The outer `Math.max` keeps a missing cap, which counts as 0, from giving less
    // than the present level.
    const possible = level + Math.floor(CommonUtils.getItemCount(item) / count);
    return Math.max(level, Math.min(this.capOf(fish), possible));
  }

  canRise(fish: Row<'cdfish_255'>): boolean {
    return this.levelAhead(fish) > this.levelOf(fish);
  }

  /** Whether a drift bottle lies in the water. */
  hasBottle(index: number): boolean {
    const { showList = [], bottleList = [] } = this.chuidiaoData ?? {};
    return showList.includes(index) && !bottleList.includes(index);
  }

  /** How a step of the pass stands on both tracks, whether the paid one is bought or not. */
  statesOf({ id, cs }: Row<'cdzl_255'>): { free: ClaimState; paid: ClaimState } {
    const { num = 0, freeList = [], buyList = [] } = this.chuidiaoData?.tokenInfo ?? {};
    return {
      free: claimState(freeList.includes(id), num >= cs),
      paid: claimState(buyList.includes(id), num >= cs),
    };
  }

  checkNot(): void {
    const state = this.chuidiaoData;
    if (!state) return;
    ReddotMgr.setValue(chuidiao_shuiyu, this.baits);
    ReddotMgr.setValue(chuidiao_piaoliuping, this.hasBottle(0) || this.hasBottle(1));
    this.getfishCfgData().forEach((fishes, index) => {
      ReddotMgr.setValue(
        areaDot(index + 1),
        fishes.some((fish) => this.canRise(fish)),
      );
    });
    ReddotMgr.setValue(chuidiao_yugan_upstar, this.canStarRod());
    if (state.tokenInfo) ReddotMgr.setValue(chuidiao_zhanling, this.hasPassReward());
  }

  canStarRod(): boolean {
    const star = this.chuidiaoData?.rodStar ?? 0;
    // The present star's row holds the price and the next row must exist, as when the star is
    // bought.
    return Config.cdyg_255[star + 1] !== undefined && CommonUtils.canPay(Config.cdyg_255[star]?.reduce);
  }

  hasPassReward(): boolean {
    // `statesOf` leaves the purchase aside, so a ready paid step counts here if the pass is
    // bought.
    const isBought = this.chuidiaoData?.tokenInfo?.token === 1;
    return this.getZlCfgData().some((row) => {
      const { free, paid } = this.statesOf(row);
      return free === ClaimState.Ready || (isBought && paid === ClaimState.Ready);
    });
  }

  checkChengjiu({ sysId }: { readonly sysId: number }): void {
    // The event carries a system id, and tasks of other systems must not touch this dot.
    if (sysId !== chuidiao_zhutian) return;
    const tasks = TaskCtrl.gInst();
    ReddotMgr.setValue(
      chuidiao_chengjiu,
      Object.values(Config.cdcj_255).some(
        ({ ID }) => tasks.getTaskData(chuidiao_zhutian, ID)?.state === TaskState.Done,
      ),
    );
  }

  #change(news: Partial<messages.SC_23100>): void {
    // News ahead of the first `SC_23100` is dropped; that message brings the complete state
    // anyway.
    if (this.chuidiaoData) Object.assign(this.chuidiaoData, news);
  }

  #takeLevels(levels: Levels): void {
    for (const { key, value } of levels) {
      this.fishMap.set(key, value);
      const area = Config.cdfish_255[key]?.sy;
      // A fish without a row or an area keeps its level but enters no list.
      if (!area) continue;
      const caught = this.syFishDic[area - 1] ?? [];
      // Levels arrive as a full list, so a fish that is already noted must not enter twice.
      this.syFishDic[area - 1] = caught.includes(key) ? caught : [...caught, key];
    }
  }
}

/** Lit while a fish of the area can rise. */
export function areaDot(area: number): string {
  return `${chuidiao_tujian}_${area}`;
}
