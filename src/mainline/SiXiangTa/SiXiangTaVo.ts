import { RoleCtrl } from '@/core/role/RoleCtrl';
import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { DateUtil } from '@/core/time/DateUtil';
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import { Config, type Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { PrizeState, prizeState } from '@/ui/widgets/items/PrizeState';
import type { IvoryTeam, LvoryTower, SC_31820, WatchStarStruct, ZhuQuanHeroInfo } from './SiXiangTa.messages';
import { floorIdOf } from './towers';

/** What a floor brings once, and how far the player is with it. */
export type FloorGift = Row<'sxcj_261'> & { readonly state: PrizeState };

const { SixiangTa_MainView, SixiangTa_Guanxing } = UIConstEnum;

/** What the server last said of the towers, the stars and those who lend their teams, and the red dots of it. */
@registered
export class SiXiangTaVo extends Singleton {
  sixiangtaInfo: Partial<SC_31820> = {};
  /** By their numbers from 1 on. */
  readonly taMap = new Map<number, LvoryTower>();
  /** Whom the player can invite. */
  zhuquanListInfo: ZhuQuanHeroInfo[] = [];
  /** The challenges go on by themselves: their battles end unseen. */
  isAutoChallenge = false;

  setData(message: SC_31820): void {
    this.sixiangtaInfo = message;
    for (const tower of message.tower) this.setTower(tower);
  }

  getData(): Partial<SC_31820> {
    return this.sixiangtaInfo;
  }

  setTower(tower: LvoryTower | null): void {
    if (tower) this.taMap.set(tower.type, tower);
  }

  getTaInfo(type: number): LvoryTower | undefined {
    return this.taMap.get(type);
  }

  /** The highest row of gifts that is claimed. */
  getLingquId(type: number): number {
    return this.getTaInfo(type)?.rewardFloor ?? 0;
  }

  /** The highest floor cleared. */
  getCurId(type: number): number {
    return this.getTaInfo(type)?.floorId ?? 0;
  }

  /** The same as players count it. */
  getCurrenCengshu(type: number): number {
    return Config.sxt_261[this.getCurId(type)]?.chapter ?? 0;
  }

  getChallgeCount(): number {
    return this.sixiangtaInfo.leftPassCount ?? 0;
  }

  getIsAutoChallenge(): boolean {
    return this.sixiangtaInfo.auto === 1;
  }

  /** The two floors to look at, and the one to fight. At the top the last two stay. */
  getChallengeId(type: number): [left: number, right: number, next: number] {
    const cleared = this.getCurId(type) || floorIdOf(type, 0);
    const [next, afterNext] = [cleared + 1, cleared + 2];
    if (cleared === floorIdOf(type, 0) || Config.sxt_261[afterNext]) return [next, afterNext, next];
    return Config.sxt_261[next] ? [cleared, next, next] : [cleared - 1, cleared, cleared];
  }

  getSXTTaskRewardArr(type: number): FloorGift[] {
    return Object.values(Config.sxcj_261)
      .filter((row) => row.type === type)
      .map((row) => ({ ...row, state: this.getSXTTaskRewardItemState(type, row.ID) }))
      .sort((a, b) => a.state - b.state || a.ID - b.ID);
  }

  getSXTTaskRewardItemState(type: number, rowId: number): PrizeState {
    const { ID, tower } = rowIn(Config.sxcj_261, rowId);
    return prizeState(this.getLingquId(type) >= ID, this.getCurId(type) >= tower);
  }

  /** Whether any floor of a tower has something to claim. */
  hasGift(type: number): boolean {
    return this.getSXTTaskRewardArr(type).some(({ state }) => state === PrizeState.Ready);
  }

  /** The state of a step of the pass, claimed up to a count of gazes. */
  getZLLingquState(claimed: number | undefined, count: number, need: number): ClaimState {
    return claimState((claimed ?? -1) >= need, count >= need);
  }

  getZlCfgData(): Row<'gxzl_262'>[] {
    return Object.values(Config.gxzl_262).sort((a, b) => a.ID - b.ID);
  }

  /** Whether a pass runs. */
  zhenlingOpen(): boolean {
    return Boolean(this.sixiangtaInfo.comOrder?.qs);
  }

  setGuanXinInfo({ starStruct }: { readonly starStruct: WatchStarStruct | null }): void {
    this.sixiangtaInfo.starStruct = starStruct;
  }

  /** All gazes so far. */
  getGuanXingCount(): number {
    return this.sixiangtaInfo.starStruct?.totalCount ?? 0;
  }

  /** Those that are left today. */
  getGuanXingRemineCount(): number {
    return this.sixiangtaInfo.starStruct?.leftSeeCount ?? 0;
  }

  getGuanXingFreeShuaXinCount(): number {
    return this.sixiangtaInfo.starStruct?.freeFreshTime ?? 0;
  }

  getGuanXingPayShuaXinCount(): number {
    return this.sixiangtaInfo.starStruct?.payFreshTime ?? 0;
  }

  /** The prize that waits. */
  getGuanXingReward(): GoodsList | undefined {
    const { starStruct } = this.sixiangtaInfo;
    return starStruct ? Config.gxjc_262[starStruct.rewardId]?.item : [];
  }

  /** The player himself is no help. */
  setZhuQuanList(list: readonly ZhuQuanHeroInfo[]): void {
    const ownId = RoleCtrl.gInst().getRoleInfo()?.heroId;
    this.zhuquanListInfo = list.filter(({ playerBase }) => playerBase && playerBase.rid !== ownId);
  }

  getZhuQuanList(): readonly ZhuQuanHeroInfo[] {
    return this.zhuquanListInfo;
  }

  setInvited(invited: ZhuQuanHeroInfo | null): void {
    this.sixiangtaInfo.zhuQuanHero = invited;
    this.zhuquanListInfo = this.zhuquanListInfo.map((one) =>
      invited && one.playerBase?.rid === invited.playerBase?.rid ? invited : one,
    );
  }

  /** Whom the player has invited. */
  getMyZhuquanInfo(): ZhuQuanHeroInfo | null | undefined {
    return this.sixiangtaInfo.zhuQuanHero;
  }

  /** The team that the player lends to others. */
  getMyBuzhenInfo(): IvoryTeam | null | undefined {
    return this.sixiangtaInfo.uploadTeam;
  }

  /** Whether the invited player fights in place of the own team. */
  getIsHelpMe(): boolean {
    return this.getMyZhuquanInfo()?.zhuZhan === 1;
  }

  upTiaozhanCishuRed(): void {
    lightDot(SixiangTa_MainView, ReddotEnum.sxiangta_tiaozhancishu, () => this.getChallgeCount() > 0);
  }

  upGuanXingishuRed(): void {
    lightDot(SixiangTa_Guanxing, ReddotEnum.sxiangta_guanxincishu, () => this.getGuanXingRemineCount() > 0);
  }

  upZhanLingRed(): void {
    const { comOrder } = this.sixiangtaInfo;
    if (!comOrder || !this.zhenlingOpen()) return;
    const { freeFloor, pubFloor, buy } = comOrder;
    const tracks = buy === 1 ? [freeFloor, pubFloor] : [freeFloor];
    const count = this.getGuanXingCount();
    const isReady = (claimed: number) =>
      this.getZlCfgData().some(
        ({ gxcs }) => this.getZLLingquState(claimed, count, gxcs) === ClaimState.Ready,
      );
    lightDot(SixiangTa_MainView, ReddotEnum.sxiangta_ZhanLing_Red, () => tracks.some(isReady));
  }

  upZhangjieRed(): void {
    lightDot(SixiangTa_MainView, ReddotEnum.sxiangta_zhangjieReward_Red, () =>
      Object.values(Config.sxtkq_261).some(({ ID }) => this.hasGift(ID)),
    );
  }

  upmeitianZhuquanRed(): void {
    lightDot(SixiangTa_MainView, ReddotEnum.sxiangta_meitianZhuquan_Red, () => !hasLookedForHelpToday());
  }

  /** The player has looked today who could help. */
  rememberLookForHelp(): void {
    MainManager.gInst().saveDataManager.set(todaysKey(), true);
    this.upmeitianZhuquanRed();
  }
}

function hasLookedForHelpToday(): boolean {
  const looked = MainManager.gInst().saveDataManager.getJson(todaysKey());
  return looked === true || looked === 1;
}

function todaysKey(): string {
  return `${LOCAL_STORE_KEY.qsixiangta_meitianZhuli}${DateUtil.getOppositeDays()}`;
}
