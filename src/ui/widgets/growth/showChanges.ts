import type { UIList } from '@/layer/list/UIList';
import type { AttrChangeCom } from './AttrChangeCom';
import { popInRows } from './popInRows';

type Totals = ReadonlyMap<number, number>;

/** Compares attributes in a pop-up of success, in the order of the new ones. */
export function showChanges(list: UIList<AttrChangeCom>, before: Totals, after: Totals): void {
  list.show([...after], (row, [id, right]) => {
    row.setData({ index: id, left: before.get(id) ?? 0, right });
  });
  popInRows(list);
}
