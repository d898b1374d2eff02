import { Config, type Row } from '@/tables/Config';

/** The highest level that so much merit reaches. */
export function meritLevelAt(merit: number): Row<'shwdgdb_604'> | undefined {
  return Object.values(Config.shwdgdb_604).findLast(({ gd }) => gd <= merit);
}
