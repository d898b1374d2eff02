import type { AnyItem } from '../common/itemLists';
import type { ClaimState } from '../items/GridComStatue';

/** What a feature tells of one step of its pass. */
export interface PassTier {
  readonly free: AnyItem | undefined;
  readonly st_Free: ClaimState;
  /** The threshold, or a picture's path when `isShowImg` is set. */
  readonly num: string;
  readonly awards: readonly AnyItem[];
  /** One state for all paid rewards. */
  readonly st_awards: ClaimState;
  /** True while the paid track is NOT bought. */
  readonly isBuy: boolean;
  readonly isShowImg?: boolean;
}
