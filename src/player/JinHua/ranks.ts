import { TaskKind } from '../Task/TaskKind';

type Goal = readonly [TaskKind, goal: number];

const { Stage, Level, Battle, ClaimIdle, QuickIdle, StrengthenEquipment, UseItem, VipLevel } = TaskKind;

/** The ranks of the path, and what each asks for before the next one. */
export const RANKS: readonly { readonly name: string; readonly goals: readonly Goal[] }[] = [
  {
    name: '小妖',
    // What a newcomer has done by the time the tutorial asks for it.
    goals: [
      [Battle, 2],
      [Stage, 4],
      [Level, 2],
      [Stage, 8],
    ],
  },
  {
    name: '妖灵',
    goals: [
      [Stage, 6],
      [Level, 5],
      [ClaimIdle, 2],
    ],
  },
  {
    name: '妖兵',
    goals: [
      [Stage, 12],
      [StrengthenEquipment, 30],
      [UseItem, 8],
    ],
  },
  {
    name: '妖卫',
    goals: [
      [Stage, 20],
      [Level, 15],
      [QuickIdle, 5],
    ],
  },
  {
    name: '妖将',
    goals: [
      [Level, 25],
      [StrengthenEquipment, 100],
      [ClaimIdle, 20],
    ],
  },
  {
    name: '妖王',
    goals: [
      [Stage, 30],
      [Level, 40],
      [VipLevel, 1],
    ],
  },
  {
    name: '妖皇',
    goals: [
      [Stage, 40],
      [Level, 60],
      [StrengthenEquipment, 300],
    ],
  },
  { name: '妖帝', goals: [] },
];

/** The figure of the first stage; each later one has the next number. */
export const FIRST_FIGURE = 113;
