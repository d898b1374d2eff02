import type { UIList } from '@/layer/list/UIList';
import type { UIImage } from '@/layer/pictures/UIImage';
import type { SysTab } from '../tabs/SysTab';

interface TabbedFrame {
  readonly channel: UIImage;
  readonly tabList: UIList<SysTab>;
}

/** Narrower ones can't be read or hit: then the tabs are scrolled. */
const NARROWEST = 88;

/** A tab for each system; many share the width. */
export function showTabs({ channel, tabList }: TabbedFrame, systems: readonly number[]): void {
  const share = Math.floor(tabList.width / systems.length);
  const width = Math.min(tabList.rowSize.width, Math.max(NARROWEST, share));
  channel.visible = systems.length > 0;
  tabList.renderer = (index, tab) => {
    tab.width = width;
    tab.setData(systems[index] ?? 0);
  };
  tabList.numItems = systems.length;
}
