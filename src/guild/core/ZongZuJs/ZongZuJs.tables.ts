/*
 * Gives the tables for worship: what each kind costs and brings, and which totals of the guild
 * open a box.
 */
import { ITEM, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';

const [FEATHER, INCENSE, PEACH] = [1201, 1121, 1001];
const [BAG_OF_STONES, LUCKY_BAG, EGG] = [1115, 1101, 1301];

/**
 * In zzjs_217 cs limits a player's worships of that kind in a day; in zzljjs_217 it is the total
 * that the guild must reach.
 */
export default {
  zzjs_217: [
    {
      id: 1,
      cs: 1,
      cost: [],
      reward: [
        [JADE, 0, 20],
        [ITEM, INCENSE, 1],
        [STONES, 0, 800],
      ],
    },
    {
      id: 2,
      cs: 3,
      cost: [[JADE, 0, 50]],
      reward: [
        [ITEM, FEATHER, 20],
        [ITEM, PEACH, 10],
        [STONES, 0, 6000],
      ],
    },
  ],
  zzljjs_217: [
    { id: 1, cs: 4, reward: [[ITEM, INCENSE, 2]] },
    { id: 2, cs: 8, reward: [[ITEM, BAG_OF_STONES, 3]] },
    { id: 3, cs: 12, reward: [[ITEM, LUCKY_BAG, 1]] },
    { id: 4, cs: 16, reward: [[ITEM, EGG, 1]] },
  ],
} satisfies TableRows;
