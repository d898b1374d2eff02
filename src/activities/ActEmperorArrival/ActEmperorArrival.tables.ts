/*
 * Supplies the table rows that make up the event: its tasks, the recording, the great reward and
 * the entry by which it is opened. Two tables are declared here, and the others only get further
 * rows. The rows hang together by their ids: the constant for the great reward gives the egg, and
 * the egg's row in hecheng_212 leads to the pet.
 */
import { EFragmentType } from '@/core/enums/BagConst';
import { item_type, MAIN_TYPE } from '@/core/enums/ComConst';
import { kindCalled } from '@/pets/YiShou/kinds';
import { TaskKind } from '@/player/Task/TaskKind';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';

/**
 * Merged into the shared interface, so that the rows below are checked against it and readers of
 * the tables get their types.
 */
declare module '@/tables/Tables' {
  interface Tables {
    rhjl_225: rhjl_225;
    zdlx_011: zdlx_011;
  }

  /** Tasks of the emperor's arrival. */
  interface rhjl_225 {
    readonly id: number;
    readonly name: string;
    readonly reward: GoodsList;
    /** Its last entry is what has to be reached. */
    readonly value: readonly number[];
    /** The screen where it is done; 0 for none. */
    readonly tz: number;
    readonly type: TaskKind;
  }

  /** Kinds of battles. */
  interface zdlx_011 {
    readonly id: number;
    /** The recording that shows one; 0 for none. */
    readonly luxiang: number;
  }
}

const { emperor_arrival, MainLineChallenge, MainLineGuaji, Equip, bag } = UIConstEnum;
const EGG = 1035001;
const DRAGON = kindCalled('zhulong');

/**
 * Whatever follows the first four entries is the reward, so its length is free.
 */
type Task = readonly [name: string, TaskKind, goal: number, screen: number, ...GoodsList];

/**
 * The place in this list gives a task its id. A row put in between would shift the ids after it,
 * and records with the old ids would then mean other tasks.
 */
const TASKS: readonly Task[] = [
  ['累计登录3天', TaskKind.Login, 3, 0, [1, 1001, 20], [JADE, 0, 50], [1, 1123, 6]],
  ['挑战主线10次', TaskKind.Battle, 10, MainLineChallenge, [1, 1124, 5], [1, 1120, 10], [JADE, 0, 80]],
  ['强化装备20次', TaskKind.StrengthenEquipment, 20, Equip, [1, 1201, 30], [1, 1115, 2], [JADE, 0, 100]],
  ['快速挂机3次', TaskKind.QuickIdle, 3, MainLineGuaji, [1, 1121, 8], [1, 1101, 1], [JADE, 0, 100]],
  ['打开灵物8件', TaskKind.UseItem, 8, bag, [1, 1003, 10], [1, 1202, 30], [JADE, 0, 100]],
];

export default {
  rhjl_225: TASKS.map(([name, type, goal, tz, ...reward], index) => {
    // The second task becomes id 2 with value [10]. Ids start from 1 because 0 stands for the
    // great reward in claims.
    return { id: index + 1, name, type, value: [goal], tz, reward };
  }),
  zdlx_011: [{ id: 10201, luxiang: 12 }],
  xtcs_206: [
    { id: Constant.GreatReward, other: [[1, EGG, 1]] },
    { id: 201102, num: DRAGON },
  ],
  daoju_201: [
    {
      id: EGG,
      name: '烛龙元卵',
      icon: EGG,
      quality: 7,
      star: 5,
      leixing: item_type.frag,
      leixing2: EFragmentType.Card,
      miaoshu: '卵中隐隐有火光，破壳便是烛龙。',
      fangshi: 1,
    },
  ],
  hecheng_212: [{ id: EGG, hero: DRAGON, num: 1 }],
  huodong_209: [
    {
      id: emperor_arrival,
      type: emperor_arrival,
      main_icon: emperor_arrival,
      main_icon2: 'emperor',
      duli: 1,
      name: '帝君降临',
    },
  ],
  xitong_204: [{ ID: emperor_arrival, name: '帝君降临', or: 1, weizhi: MAIN_TYPE.MIDDLE, paixu: 10, ios: 1 }],
} satisfies TableRows;
