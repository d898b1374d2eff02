import type { UIList } from '@/layer/list/UIList';
import type { CampTab } from '@/ui/widgets/tabs/CampTab';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import type { YiShouVo } from '../YiShou/YiShouVo';

/** All camps first. Chaos has no tab of its own. */
const CAMPS = [0, 1, 2, 3, 4];

/** Begins with all camps. */
export function showCamps(tabs: UIList<CampTab>): void {
  tabs.show(CAMPS, (tab, camp) => tab.setData(camp));
  tabs.selectedIndex = 0;
}

/** The player's pets of the chosen camp, in the order in which they came. */
export function petsBelow(tabs: UIList<CampTab>): YiShouVo[] {
  const camp = tabs.selectedIndex;
  return [...YiShouCtrl.gInst().yiShouData.values()].filter(({ realm }) => camp <= 0 || realm === camp);
}
