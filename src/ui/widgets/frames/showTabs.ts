import type { UIList } from '@/layer/list/UIList';
import type { UIImage } from '@/layer/pictures/UIImage';
import type { UIObject } from '@/layer/tree/UIObject';
import type { SysTab } from '../tabs/SysTab';

interface TabStrip<Tab extends UIObject> {
  /** What the tabs of a frame lie in. */
  readonly channel?: UIImage;
  readonly tabList: UIList<Tab>;
}

/** Narrower ones can't be read or hit, and pictures would be squeezed: then the tabs are scrolled. */
const NARROWEST = 88;

/** Fills a strip, whose width the tabs share; pictures keep their shape. */
export function fillTabs<Tab extends UIObject, Entry>(
  { channel, tabList }: TabStrip<Tab>,
  entries: readonly Entry[],
  draw: (tab: Tab, entry: Entry, index: number) => void,
): void {
  const row = tabList.rowSize;
  const isPicture = row.width === row.height;
  const widest = isPicture ? row.width : tabList.width / 2;
  const share = Math.floor(tabList.width / entries.length);
  const width = Math.min(widest, Math.max(NARROWEST, row.height, share));
  if (channel) channel.visible = entries.length > 0;
  tabList.show(entries, (tab, entry, index) => {
    tab.width = width;
    draw(tab, entry, index);
  });
}

/** A tab for each system. */
export function showTabs(frame: TabStrip<SysTab>, systems: readonly (number | string)[]): void {
  fillTabs(frame, systems, (tab, system) => tab.setData(system));
}

/** Leaves some of the tabs out; the others share the room. */
export function showSomeTabs({ tabList }: TabStrip<SysTab>, isShown: (index: number) => boolean): void {
  const tabs = tabList.children;
  const shown = tabs.filter((_, index) => isShown(index));
  for (const tab of tabs) {
    tab.visible = shown.includes(tab);
    tab.width = tabList.width / shown.length;
  }
}
