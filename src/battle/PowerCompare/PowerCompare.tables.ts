/*
 * Writes the systems as JSON pairs of id and name, the form that the comparison screen parses.
 */
import type { TableRows } from '@/tables/Tables';
import { SYSTEMS } from './systems';

export default {
  shuoming_603: [{ id: 1011, neirong: JSON.stringify(SYSTEMS.map(({ id, name }) => [id, name])) }],
} satisfies TableRows;
