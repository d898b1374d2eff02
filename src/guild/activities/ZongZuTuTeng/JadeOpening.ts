import type { EItemSource } from '@/core/enums/BagConst';
import type { Row } from '@/tables/Config';

/** Which jade a screen is about, and where it is. */
export interface JadeOpening {
  readonly source?: EItemSource;
  /** The totem that holds it. */
  readonly type?: number;
  readonly cfg: Row<'zzttby_217'>;
}
