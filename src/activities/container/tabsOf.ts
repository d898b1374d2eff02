/*
 * Turns the activities under an entry into a list of tabs: those with screens of their own are
 * dropped, the rest go by `paixu` and, where that is equal, by `sysId`.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** What stands under an entry, in the order of its tabs. */
export function tabsOf(entry: number): CustomActVo[] {
  const tabs = CustomActCtrl.gInst().getEntryActs(entry) ?? [];
  // `filter` makes a new array, so `sort` does not disturb the list that the controller returned.
  return tabs
    .filter(({ sysId }) => !isLeftOut(sysId))
    .sort((a, b) => place(a) - place(b) || a.sysId - b.sysId);
}

/** They have screens of their own. */
const APART: readonly number[] = [UIConstEnum.NorthFish_shouchong, UIConstEnum.seven_day];

function isLeftOut(sysId: number): boolean {
  if (APART.includes(sysId)) return true;
  const transfer = findInstance('TransferCtrl');
  return sysId === UIConstEnum.transfer_login && transfer?.hideLoginView === true;
}

function place({ config }: CustomActVo): number {
  return config?.paixu ?? 0;
}
