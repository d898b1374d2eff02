import type { UIList } from '@/layer/list/UIList';
import { stopTweens, tween } from '@/layer/tween/tween';
import { popIn } from '../common/popIn';
import type { AttrChangeCom } from './AttrChangeCom';

type Totals = ReadonlyMap<number, number>;

/** The flash on what is new. */
export const NEWS = 222;
const SECONDS_BETWEEN = 0.1;

/** Compares attributes in a pop-up of success: they appear one after the other, each with a flash. */
export function showChanges(list: UIList<AttrChangeCom>, before: Totals, after: Totals): void {
  const ids = [...after.keys()].sort((a, b) => a - b);
  list.show(ids, (row, id, index) => {
    row.setData({ index: id, left: before.get(id) ?? 0, right: after.get(id) ?? 0 });
    for (const object of [row, row.spineComp]) stopTweens(object);
    popIn(row, index);
    tween(row.spineComp)
      .wait(SECONDS_BETWEEN * (index + 1))
      .call(() => row.spineComp.setUIEff(NEWS, false));
  });
}
