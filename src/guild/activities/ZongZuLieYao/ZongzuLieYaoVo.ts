import { RoleCtrl } from '@/core/role/RoleCtrl';
import { TableUtil } from '@/core/utils/TableUtil';
import { Singleton } from '@/layer/run';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { PrizeState, prizeState } from '@/ui/widgets/items/PrizeState';
import { Constant } from './constants';
import type { BossStruct, BoxRewardStruct, SC_30102 } from './ZongZuLieYao.messages';

/** So many stages are listed ahead of the guild. */
const AHEAD = 5;

/** What a stage brings. */
export interface StageReward {
  readonly cfg: Row<'zzlyjd_217'>;
  readonly state: PrizeState;
}

/** The guild's hunt as the server last told it, and its red dots. */
export class ZongzuLieYaoVo extends Singleton {
  /** The bosses of each stage, in the order of their cards. */
  readonly zongzuLieyaoConfig = initConfig();
  /** Null until the server has told it; what changes it before that is ignored. */
  zongzuLieyaoInfo: SC_30102 | null = null;
  readonly zongzuLieyaoBossMap = new Map<number, BossStruct>();
  /** Those of whose boxes the player can still open one. */
  zongzuLieyaoBossArr: readonly BossStruct[] = [];

  setLieYaoData(message: SC_30102): void {
    this.zongzuLieyaoInfo = message;
    this.zongzuLieyaoBossMap.clear();
    for (const boss of message.bossList) this.zongzuLieyaoBossMap.set(boss.id, boss);
    this.upBossBoxLingquArr();
  }

  patch(change: Partial<SC_30102>): void {
    if (this.zongzuLieyaoInfo) Object.assign(this.zongzuLieyaoInfo, change);
  }

  updateBossInfo(boss: BossStruct): void {
    this.zongzuLieyaoBossMap.set(boss.id, boss);
    this.upBossBoxLingquArr();
  }

  /** The entry of the closed box stays before it. */
  upBoxRewardByBossInfo(id: number, opened: BoxRewardStruct): void {
    const boss = this.getBossInfoByid(id);
    if (!boss) return;
    const known = boss.rewards.findIndex(
      ({ index, memberId }) => index === opened.index && memberId === opened.memberId,
    );
    boss.rewards = known < 0 ? [...boss.rewards, opened] : boss.rewards.with(known, opened);
    this.upBossBoxLingquArr();
  }

  upStageInfo(step: number): void {
    this.patch({ stepRewardSet: [...(this.zongzuLieyaoInfo?.stepRewardSet ?? []), step] });
  }

  upBossBoxLingquArr(): void {
    const bosses = [...this.zongzuLieyaoBossMap.values()].sort((a, b) => a.id - b.id);
    this.zongzuLieyaoBossArr = bosses.filter(({ id, rewards }) => rewards.length && this.#hasBoxFor(id));
  }

  getLieYaoData(): SC_30102 | null {
    return this.zongzuLieyaoInfo;
  }

  getStageByConfig(): readonly Row<'zzdtly_217'>[] {
    return this.getStageByConfigByType(this.#stage);
  }

  getStageByConfigByType(stage: number): readonly Row<'zzdtly_217'>[] {
    return this.zongzuLieyaoConfig.get(stage) ?? [];
  }

  getBossInfoByid(id: number): BossStruct | null {
    return this.zongzuLieyaoBossMap.get(id) ?? null;
  }

  getBossIsDie(id: number): boolean {
    return this.getBossInfoByid(id)?.hpPer === 0;
  }

  /** Whether all bosses of a stage are defeated. */
  getFourBossIsDie(stage: number): boolean {
    return this.getStageByConfigByType(stage).every(({ id }) => this.getBossIsDie(id));
  }

  getBossBoxLingquArr(): readonly BossStruct[] {
    return this.zongzuLieyaoBossArr;
  }

  /** Challenges that are left, that were bought today, and that can still be bought. */
  getRemainCount(): readonly [left: number, bought: number, forSale: number] {
    const { key = 0, value = 0 } = this.zongzuLieyaoInfo?.challengeTime ?? {};
    return [key, value, CommonUtils.getConstNum(Constant.Purchases) - value];
  }

  /** What can be claimed comes first, what has been claimed last. */
  getStageInfo(): StageReward[] {
    const rows = Object.values(Config.zzlyjd_217).filter(({ jd }) => jd <= this.#stage + AHEAD);
    return TableUtil.sortByMap(
      rows.map((cfg) => ({ cfg, state: this.#stateOf(cfg) })),
      [{ key: 'state' }],
    );
  }

  /** Whether a boss's card says that a box waits for the player. */
  getMainRadByBossId(id: number): boolean {
    return this.getBossInfoByid(id)?.state === 0 && this.#hasBoxFor(id);
  }

  /** The boxes by their numbers, and whether none is left for the player. */
  getLingquMap(
    rewards: readonly BoxRewardStruct[],
  ): readonly [boxes: ReadonlyMap<number, BoxRewardStruct>, isClosed: boolean] {
    const opened = rewards.filter(({ memberId }) => memberId);
    const isUsedUp = opened.length >= CommonUtils.getConstNum(Constant.Boxes);
    return [new Map(rewards.map((box) => [box.index, box])), isUsedUp || this.hasOwnBox(rewards)];
  }

  hasOwnBox(rewards: readonly BoxRewardStruct[]): boolean {
    return rewards.some(({ memberId }) => this.isMySelf(memberId));
  }

  isMySelf(memberId: number): boolean {
    return memberId === RoleCtrl.gInst().getRoleInfo()?.heroId;
  }

  upRed(): void {
    this.getLieYaoCountRed();
    this.upBoxRed();
    this.getLieYaoStageRed();
  }

  upBoxRed(): void {
    this.getLieYaoStageBoxRed();
    this.getLiezhujieMianBoxRed();
  }

  getLieYaoCountRed(): void {
    light(ReddotEnum.zongzu_dtlieyaoCountRed, () => this.getRemainCount()[0] > 0);
  }

  getLieYaoStageRed(): void {
    light(ReddotEnum.zongzu_dtlieyaoStageRed, () =>
      Object.values(Config.zzlyjd_217).some((stage) => this.#stateOf(stage) === PrizeState.Ready),
    );
  }

  /** As it goes out, the dot of the stages above it does so, too, although a reward may wait there. */
  getLieYaoStageBoxRed(): void {
    const { zongzu_dtlieyaoBoxRed1: dot } = ReddotEnum;
    const wasLit = ReddotMgr.getValue(dot);
    light(dot, () => this.zongzuLieyaoBossArr.length > 0);
    if (wasLit && !ReddotMgr.getValue(dot)) this.getLieYaoStageRed();
  }

  getLiezhujieMianBoxRed(): void {
    light(ReddotEnum.zongzu_dtlieyaoBoxRed0, () =>
      this.getStageByConfig().some(({ id }) => this.#hasBoxFor(id)),
    );
  }

  get #stage(): number {
    return this.zongzuLieyaoInfo?.stage ?? 0;
  }

  #stateOf({ jd }: Row<'zzlyjd_217'>): PrizeState {
    const isClaimed = this.zongzuLieyaoInfo?.stepRewardSet.includes(jd) ?? false;
    return prizeState(isClaimed, jd <= this.#stage && this.getFourBossIsDie(jd));
  }

  #hasBoxFor(id: number): boolean {
    const [, isClosed] = this.getLingquMap(this.getBossInfoByid(id)?.rewards ?? []);
    return this.getBossIsDie(id) && !isClosed;
  }
}

function initConfig(): ReadonlyMap<number, readonly Row<'zzdtly_217'>[]> {
  const stages = new Map<number, Row<'zzdtly_217'>[]>();
  for (const boss of Object.values(Config.zzdtly_217))
    stages.set(boss.jied, [...(stages.get(boss.jied) ?? []), boss]);
  return stages;
}

function light(dot: ReddotEnum, isLit: () => boolean): void {
  lightDot(UIConstEnum.zongzu_dtLieYao, dot, isLit);
}
