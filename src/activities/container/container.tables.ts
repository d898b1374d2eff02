/*
 * Sample row that allows five trial fights a day.
 */
import type { TableRows } from '@/tables/Tables';
import { Constant } from './constants';

export default {
  xtcs_206: [{ id: Constant.TrialFights, num: 5 }],
} satisfies TableRows;
