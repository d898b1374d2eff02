import type { Row } from '@/tables/Config';
import type { TheurgyUnitStruct } from './ShenTong.messages';

/** A divine ability, and what the player has of it. */
export interface ShenTongEntry {
  readonly cfg: Row<'st_265'>;
  /** The level of its skill. */
  star: number;
  /** The activated units. */
  tUnits: readonly TheurgyUnitStruct[];
  /** The pets that hold it, by their places. */
  generalIds: readonly number[];
}
