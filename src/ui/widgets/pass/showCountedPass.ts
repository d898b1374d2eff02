import { Handler } from '@/core/utils/Handler';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '../CommonUtils';
import { claimState } from '../items/claimState';
import type { ZhanlingComp } from './ZhanlingComp';

interface CountedPass {
  /** Closes when the pass ends. */
  readonly screen: number;
  /** Its row of `zl_010`. */
  readonly id: number;
  /** How far the player has come. */
  readonly count: number;
  /** What the server tells of it: the purchase, and up to which count each track is claimed. */
  readonly order?: {
    readonly buy: number;
    readonly freeFloor: number;
    readonly pubFloor: number;
    readonly endTime: number;
  } | null;
  readonly steps: readonly { readonly need: number; readonly free: GoodsList; readonly paid: GoodsList }[];
  /** Claims all that is due. */
  readonly claim: () => void;
}

/** Fills a pass whose steps take a count of something. */
export function showCountedPass(
  comp: ZhanlingComp,
  { screen, id, count, order, steps, claim }: CountedPass,
): void {
  const isBought = order?.buy === 1;
  const claims = Handler.create(null, claim);
  const all = steps.flatMap(({ free, paid }) => CommonUtils.makeItemListArr([...free, ...paid]));
  comp.setData(screen, id, CommonUtils.combinItemData(all), isBought, claims, order?.endTime);
  const stateOf = (need: number, claimed = -1) => claimState(claimed >= need, count >= need);
  const tiers = steps.map(({ need, free, paid }) => ({
    free: CommonUtils.makeItemListArr(free)[0],
    st_Free: stateOf(need, order?.freeFloor),
    num: String(need),
    awards: CommonUtils.makeItemListArr(paid),
    st_awards: stateOf(need, order?.pubFloor),
    isBuy: !isBought,
  }));
  comp.showTiers(tiers, claims);
}
