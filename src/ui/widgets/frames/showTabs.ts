import type { UIList } from '@/layer/list/UIList';
import type { SysTab } from '../tabs/SysTab';

/** A tab for each system. */
export function showTabs(list: UIList<SysTab>, systems: readonly number[]): void {
  list.renderer = (index, tab) => tab.setData(systems[index] ?? 0);
  list.numItems = systems.length;
}
