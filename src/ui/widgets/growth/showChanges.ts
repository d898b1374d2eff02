import type { UIList } from '@/layer/list/UIList';
import type { AttrChangeCom } from './AttrChangeCom';
import { popInRows } from './popInRows';

type Totals = ReadonlyMap<number, number>;

/** Compares attributes in a pop-up of success. */
export function showChanges(list: UIList<AttrChangeCom>, before: Totals, after: Totals): void {
  const ids = [...after.keys()].sort((a, b) => a - b);
  list.show(ids, (row, id) => {
    row.setData({ index: id, left: before.get(id) ?? 0, right: after.get(id) ?? 0 });
  });
  popInRows(list);
}
