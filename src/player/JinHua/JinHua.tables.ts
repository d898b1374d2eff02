/*
 * Builds the tables of the path from RANKS and declares the types of three of them. Each rank
 * yields a row of attributes, its tasks and one row of the pass, while PASSES yields the two terms
 * on sale. The rows refer to each other by computed ids, so a change in one formula must be
 * followed wherever the id is used.
 */
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { TaskKind } from '../Task/TaskKind';
import { FIRST_FIGURE, RANKS } from './ranks';

declare module '@/tables/Tables' {
  interface Tables {
    jhrw_113: jhrw_113;
    jhrwdy_114: jhrwdy_114;
    jhzl_115: jhzl_115;
  }

  /** Ranks on the path of evolution, from 1 on. */
  interface jhrw_113 {
    readonly id: number;
    readonly name: string;
    /** The rank as skins name it. */
    readonly type: number;
    /** Its tasks. */
    readonly jd: readonly number[];
    /** Four attributes. */
    readonly jhsx: readonly (readonly [attribute: number, value: number])[];
    /** The player's figure: ranks that share it are one stage. Stages follow each other by ones. */
    readonly gjmx: number;
    /** The portrait. */
    readonly mxid: number;
  }

  /** Tasks of the path. */
  interface jhrwdy_114 {
    /**
     * Made of rank and place: the second task of rank 5 is 602.
     */
    readonly id: number;
    readonly rwbt: string;
    readonly rwms: string;
    readonly sl: GoodsList;
    /** Its last entry is what has to be reached. */
    readonly mbz: readonly number[];
    /** The screen where it is done. */
    readonly qwgn: number;
    readonly type: TaskKind;
  }

  /** The pass of the path, a row a rank. */
  interface jhzl_115 {
    readonly unique_id: number;
    readonly jhid: number;
    /**
     * The row in `zl_010` has this plus 3000 as its id.
     */
    readonly term_id: number;
    readonly award: GoodsList;
    readonly award2: GoodsList;
  }
}

const RANKS_OF_STAGE = 2;
const RANKS_OF_TERM = 4;

/** Their names and prices. */
const PASSES = [
  ['下阶战令', 30],
  ['上阶战令', 68],
] as const;

const { MainLineChallenge, MainLineGuaji, Equip, bag, vip } = UIConstEnum;

/**
 * Title, wording and screen for a kind of task. A kind left out gets an empty title, the bare goal
 * as text and screen 0.
 */
const WAYS: Partial<Record<TaskKind, readonly [title: string, text: (goal: number) => string, number]>> = {
  [TaskKind.Battle]: ['历练', (goal) => `挑战主线${goal}次`, MainLineChallenge],
  [TaskKind.Stage]: ['闯关', (goal) => `主线通关${goal}关`, MainLineChallenge],
  [TaskKind.Level]: ['修行', (goal) => `角色等级达到${goal}级`, MainLineChallenge],
  [TaskKind.ClaimIdle]: ['收获', (goal) => `领取挂机收益${goal}次`, MainLineGuaji],
  [TaskKind.QuickIdle]: ['疾行', (goal) => `快速挂机${goal}次`, MainLineGuaji],
  [TaskKind.StrengthenEquipment]: ['炼器', (goal) => `强化装备${goal}次`, Equip],
  [TaskKind.UseItem]: ['开悟', (goal) => `打开${goal}件灵物`, bag],
  [TaskKind.VipLevel]: ['尊荣', (goal) => `至尊等级达到${goal}级`, vip],
};

/**
 * Indexes 0 and 1 give stage 0, 2 and 3 give stage 1.
 */
const stageOf = (index: number) => Math.floor(index / RANKS_OF_STAGE);
/**
 * Terms count from 1: index 3 is the last of term 1 and index 4 opens term 2.
 */
const termOf = (index: number) => Math.floor(index / RANKS_OF_TERM) + 1;
/** Those of the first rank begin at 201. */
const taskId = (rank: number, index: number) => 100 * (rank + 1) + index + 1;

/**
 * Attributes grow with the rank, the first two by its square: rank 3 has 200 * 9 = 1800 of 101 and
 * 30 * 9 = 270 of 102, but 200 + 200 * 2 = 600 of 203.
 */
export default {
  jhrw_113: RANKS.map(({ name, goals }, index) => ({
    id: index + 1,
    name,
    type: index + 1,
    jd: goals.map((_, task) => taskId(index + 1, task)),
    jhsx: [
      [101, 200 * (index + 1) ** 2],
      [102, 30 * (index + 1) ** 2],
      [203, 200 + 200 * index],
      [401, 100 + 150 * index],
    ] as const,
    gjmx: FIRST_FIGURE + stageOf(index),
    mxid: FIRST_FIGURE + stageOf(index),
  })),
  jhrwdy_114: RANKS.flatMap(({ goals }, index) =>
    goals.map(([type, goal], task) => {
      const [rwbt, text, qwgn] = WAYS[type] ?? ['', String, 0];
      const reward = [
        [JADE, 0, 20 * (index + 1)],
        [1, 1201, 20 * (index + 1)],
        [STONES, 0, 5_000 * (index + 1)],
      ] as const;
      // The slice keeps a list of a single reward, in turn by place: the fourth task has index 3,
      // 3 % 3 = 0, and gets jade again.
      return {
        id: taskId(index + 1, task),
        rwbt,
        rwms: text(goal),
        sl: reward.slice(task % reward.length, (task % reward.length) + 1),
        mbz: [goal],
        qwgn,
        type,
      };
    }),
  ),
  jhzl_115: RANKS.map((_, index) => ({
    unique_id: index + 1,
    jhid: index + 1,
    term_id: termOf(index),
    award: [[1, 1120, 2 + index]],
    award2: [
      [JADE, 0, 100 * (index + 1)],
      [1, 1201, 50 * (index + 1)],
      [1, 1145, 1 + index],
    ] as const,
  })),
  zl_010: PASSES.map(([name], index) => ({
    id: 3001 + index,
    cz: 11301 + index,
    mf: '免费',
    tj: '妖阶',
    jj: '进阶',
    bjt: `jinhua${index + 1}`,
    name,
  })),
  chongzhi_602: PASSES.map(([name, price], index) => product(11301 + index, price, name)),
} satisfies TableRows;
