import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { Singleton } from '@/layer/run';
import { Config, type Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { grouped } from '@/tables/grouped';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { DIFFICULTIES, FIRST_STAGE, FIRST_WAVE, NODES, SYSTEMS } from './road';
import type { SC_20000 } from './XiXingZhiLu.messages';

/** How far a stage is with its node rewards, those first that wait. */
export enum StageRewards {
  Ready,
  Ahead,
  Taken,
}

export interface NodeStates {
  readonly stage: StageRewards;
  /** Of each node, in the order of the waves. */
  readonly nodes: readonly ClaimState[];
  /** The waves whose reward can be claimed. */
  readonly ready: readonly number[];
}

const SHOWN_STAGES = 4;
/** Of the stages shown, those before the player's own. */
const SHOWN_BEHIND = 2;

type Wave = Row<'xxzlbs_216'>;

/** The road, and where the player stands on it. */
export abstract class RoadProgress extends Singleton {
  XiXingzhiluInfo: Partial<SC_20000> = {};
  /** The stages of each difficulty. */
  readonly difficultyleve = idsBy(Config.xxzl_216, ({ nd }) => nd);
  /** The waves of each stage. */
  readonly dygkbyBoshu = idsBy(Config.xxzlbs_216, ({ dygk }) => dygk);

  setXingZhiLuInfo(message: SC_20000): void {
    console.log('xingzhi', message);
    this.XiXingzhiluInfo = message;
  }

  /** The last one cleared. */
  get #wave(): Wave | undefined {
    return Config.xxzlbs_216[this.XiXingzhiluInfo.waveId ?? 0];
  }

  /** Its number within its stage. */
  getNumByBoshuId(wave: number): number {
    return Config.xxzlbs_216[wave]?.bs ?? 0;
  }

  isMaxBoshu(wave: number): boolean {
    const row = Config.xxzlbs_216[wave];
    return row !== undefined && row.bs >= (this.dygkbyBoshu[row.dygk]?.length ?? 0);
  }

  /** The stage to fight. */
  getChallengeGuankaId(): number {
    const last = this.#wave;
    const next = Config.xxzlbs_216[last ? last.next : FIRST_WAVE] ?? last;
    return next?.dygk ?? FIRST_STAGE;
  }

  /** The whole road is cleared. */
  isTongGuan(): boolean {
    const last = this.#wave;
    return last !== undefined && !Config.xxzlbs_216[last.next];
  }

  /** The stage of the last cleared wave, or else the first. */
  getGuankaIdByBoshuId(): number {
    return this.#wave?.dygk ?? FIRST_STAGE;
  }

  /** The same; 0 while no wave is cleared. */
  getGuankaIdByBoshuIdForMe(): number {
    return this.#wave?.dygk ?? 0;
  }

  isPassFirstGuanka(): boolean {
    const last = this.dygkbyBoshu[FIRST_STAGE]?.at(-1) ?? Infinity;
    return (this.XiXingzhiluInfo.waveId ?? 0) >= last;
  }

  /** How many pets may fight. */
  xixingZhiluBuzhenLimitNum(): number {
    return Config.xxzl_216[this.getChallengeGuankaId()]?.slxz ?? 0;
  }

  get #reachedDifficulty(): number {
    return Config.xxzl_216[this.getChallengeGuankaId()]?.nd ?? 0;
  }

  /** The one in which the player walks; the one before while its system is locked. */
  getDifficultyLevelByBoshuId(): number {
    const reached = this.#reachedDifficulty;
    return isOpen(reached) ? reached : reached - 1;
  }

  /** 1 while a difficulty is not reached yet. */
  touchitemState(difficulty: number): 0 | 1 {
    return difficulty <= this.#reachedDifficulty ? 0 : 1;
  }

  /** Whether the player can have its rewards. */
  isModulOpen(difficulty: number): boolean {
    return difficulty in SYSTEMS && isOpen(difficulty) && !this.touchitemState(difficulty);
  }

  /** 1 and 2 in and after the first difficulty, 3 and 4 in and after the second; 4 for the last. */
  getDifficultylevelState(difficulty: number): number {
    if (difficulty >= DIFFICULTIES.length) return 4;
    const isBehind = this.getChallengeGuankaId() > (this.difficultyleve[difficulty]?.at(-1) ?? 0);
    return 2 * difficulty - (isBehind ? 0 : 1);
  }

  /** 1 for a stage that is passed. */
  getGuankaState(difficulty: number, stage: number): 0 | 1 {
    if (difficulty > this.getDifficultyLevelByBoshuId()) return 0;
    return this.getChallengeGuankaId() > stage || this.isTongGuan() ? 1 : 0;
  }

  /** The four stages around the player's, or those of the difficulty that are nearest to him. */
  getCurShowArrBykunNandu(difficulty: number): number[] {
    const stages = this.difficultyleve[difficulty] ?? [];
    const { nd = 0, gk = 0 } = Config.xxzl_216[this.getGuankaIdByBoshuId()] ?? {};
    const place = nd === difficulty ? gk : (nd - difficulty) * stages.length;
    const first = Math.min(place - SHOWN_BEHIND - 1, stages.length - SHOWN_STAGES);
    return stages.slice(Math.max(0, first)).slice(0, SHOWN_STAGES);
  }

  getBoshuRewardState(stage: number): NodeStates {
    const { waveId = 0, waveReceiveId = [] } = this.XiXingzhiluInfo;
    const waves = this.#wavesOf(stage).filter(({ ex_reward }) => ex_reward.length);
    const nodes = waves.map(({ id }) => claimState(waveReceiveId.includes(id), id <= waveId));
    const ready = waves.filter((_, index) => nodes[index] === ClaimState.Ready).map(({ id }) => id);
    const isDone = nodes.every((state) => state === ClaimState.Taken);
    const others = isDone ? StageRewards.Taken : StageRewards.Ahead;
    return { stage: ready.length ? StageRewards.Ready : others, nodes, ready };
  }

  /** What the nodes of a stage bring. */
  getBoshuRewardFromeGuankaId(stage: number): GoodsList {
    const waves = this.#wavesOf(stage);
    return NODES.flatMap((node) => waves[node - 1]?.ex_reward ?? []);
  }

  #wavesOf(stage: number): Wave[] {
    return (this.dygkbyBoshu[stage] ?? []).flatMap((id) => Config.xxzlbs_216[id] ?? []);
  }
}

function isOpen(difficulty: number): boolean {
  return FuncOpenCtrl.gInst().isOpen(SYSTEMS[difficulty] ?? 0);
}

/** The ids of a table's rows, by a key. */
function idsBy<T extends { readonly id: number }>(
  table: Readonly<Record<number, T>>,
  keyOf: (row: T) => number,
): Readonly<Record<number, readonly number[]>> {
  const groups = [...grouped(Object.values(table), keyOf)];
  return Object.fromEntries(groups.map(([key, rows]) => [key, rows.map(({ id }) => id)]));
}
