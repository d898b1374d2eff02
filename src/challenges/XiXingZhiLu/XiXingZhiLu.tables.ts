import { FEATHER } from '@/pets/YiShou/growth';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { BLESSINGS } from './blessings';
import { DifficultType } from './DifficultType';
import { guardianOf } from './keepers';
import { DIFFICULTIES, FIRST_STAGE, NODES, STAGES, SYSTEMS, WAVES, waveAt } from './road';
import { terrainOf } from './terrains';

declare module '@/tables/Tables' {
  interface Tables {
    xxzl_216: xxzl_216;
    xxzlbs_216: xxzlbs_216;
    xxbuff_216: xxbuff_216;
  }

  /** Stages of the westward road. */
  interface xxzl_216 {
    readonly id: number;
    /** Its difficulty, from 1 on. */
    readonly nd: number;
    /** Its number within the difficulty. */
    readonly gk: number;
    /** How many pets may fight. */
    readonly slxz: number;
    /** Seats that the stage marks. */
    readonly sxzw: readonly number[];
    /** What it says of them. */
    readonly jcms: string;
    /** Pictures of its guardian, whole and as a head. */
    readonly pic: number;
    readonly tx: number;
    /** What it brings every day. */
    readonly reward: GoodsList;
  }

  /** Waves of the westward road. */
  interface xxzlbs_216 {
    readonly id: number;
    /** Its stage, with difficulty and number. */
    readonly dygk: number;
    readonly nd: number;
    readonly gk: number;
    /** Its number within the stage. */
    readonly bs: number;
    /** The wave behind it; that of the last one doesn't exist. */
    readonly next: number;
    /** What a node brings once. */
    readonly ex_reward: GoodsList;
    /** The qualities of the buffs that are offered after it. */
    readonly buff: readonly number[];
  }

  /** Buffs that are picked on the road. */
  interface xxbuff_216 {
    readonly id: number;
    readonly xgmc: string;
    readonly ms: string;
    readonly tb: string;
    readonly pz: number;
  }
}

const PEACH = 3_200_010;
const FEWEST_PETS = 4;
/** Waves after which buffs are offered, and of which qualities. */
const OFFERS: Readonly<Record<number, readonly number[]>> = { 2: [2, 3], 5: [2, 3], 8: [3, 4], 11: [3, 4] };

const stages = DIFFICULTIES.flatMap((nd) =>
  fromTo(1, STAGES).map((gk) => ({ id: FIRST_STAGE + STAGES * (nd - 1) + gk - 1, nd, gk })),
);
/** From 1 on along the whole road. */
const stepOf = (stage: number) => stage - FIRST_STAGE + 1;

/** What the nodes of a stage bring. */
const nodeRewards = (step: number): Readonly<Record<number, GoodsList>> => ({
  6: [[ITEM, FEATHER, 100 + 20 * step]],
  9: [[JADE, 0, 50 + 5 * step]],
  12: [[ITEM, PEACH, 5 + step]],
});

export default {
  xxzl_216: stages.map((stage) => ({
    ...stage,
    slxz: FEWEST_PETS + ((stage.gk + 1) % 3),
    sxzw: terrainOf(stage.gk).seats,
    jcms: terrainOf(stage.gk).words,
    pic: guardianOf(stage.id),
    tx: guardianOf(stage.id),
    reward: [
      [JADE, 0, 20 + 2 * stepOf(stage.id)],
      [STONES, 0, 5000 + 1000 * stepOf(stage.id)],
    ] as const,
  })),
  xxzlbs_216: stages.flatMap(({ id: dygk, nd, gk }) =>
    fromTo(1, WAVES).map((bs) => ({
      id: waveAt(dygk, bs),
      dygk,
      nd,
      gk,
      bs,
      next: waveAt(dygk, bs) + 1,
      ex_reward: nodeRewards(stepOf(dygk))[bs] ?? [],
      buff: OFFERS[bs] ?? [],
    })),
  ),
  xxbuff_216: BLESSINGS.map(({ name, words, icon, quality }, index) => ({
    id: index + 1,
    xgmc: name,
    ms: words,
    tb: icon,
    pz: quality,
  })),
  xitong_204: Object.values(SYSTEMS).map((ID) => ({ ID, name: '西行之路', open: [[1, 1005]], ios: 1 })),
  xbq_117: DIFFICULTIES.map((nd) => ({ id: SYSTEMS[nd], name: DifficultType[nd] })),
  ztm_007: [
    { id: 20_004, wz: '通过该波后方可领取' },
    { id: 20_012, wz: '通关第1关后方可领取每日奖励' },
  ],
  shuoming_603: [
    {
      id: 1701,
      neirong: [
        '[b]西行之路[/b]',
        `1. 每关共有${WAVES}波敌人，以同一阵容连续迎战。`,
        '2. 异兽的伤势会带入下一波，倒下的异兽不再出战。',
        '3. 途中可选择增益，增益在本次挑战中一直有效。',
        `4. 首次通过第${NODES.join('、')}波可领取节点奖励；中途落败，下次从第1波重新开始。`,
        '5. 通关第1关后，每日八点起可领取[color=#0b6000]每日奖励[/color]，关卡越高奖励越丰厚。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
