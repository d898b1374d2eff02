import type { Row, Table } from './Tables';

/** The pass of a kind that runs on a day; days count from the opening of the server. */
export function passOn(day: number, kind: number, passes: Table<'zl_010'>): Row<'zl_010'> | undefined {
  return Object.values(passes).find(({ lx, qsts, jsts }) => lx === kind && qsts <= day && day <= jsts);
}
