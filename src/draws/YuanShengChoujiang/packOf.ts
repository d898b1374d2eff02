import type { Row } from '@/tables/Tables';

const [DAILY, PER_PERIOD] = [1, 2];

/** A row of the packs as packs stand elsewhere. */
export function packOf({ id, name, giftId, qs, xhcs, czid, yb, icon }: Row<'Y_122'>) {
  const limit = czid ? PER_PERIOD : DAILY;
  return { id, name, giftId, qs, czlx: limit, xgcs: xhcs, czsp: czid, cost: yb, reward: icon };
}
