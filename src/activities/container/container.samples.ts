/*
 * Sample states of the hall: one with the tabs it has anyway, one with so many that the strip must
 * scroll.
 */
import type { Samples } from '@test/samples';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const { recharge_main, recharge, vip } = UIConstEnum;
const opening = { id: recharge_main, data: { sysId: recharge_main } };

/** More tabs than the screen is wide; those of other samples stay. */
function crowd(): void {
  const activities = CustomActCtrl.gInst();
  const own = activities.actEntryMap.get(recharge_main) ?? [];
  // Fills up to eight tabs: with three there already, five are added, and with eight or more none.
  const more = Array.from({ length: 8 }, (_, index) => (index % 2 ? vip : recharge)).slice(own.length);
  const tabs = more.map((sysId) => activities.addSysInfo(sysId, recharge_main));
  activities.actEntryMap.set(recharge_main, [...own, ...tabs]);
}

export default {
  ActComView: opening,
  'ActComView.crowded': { prepare: crowd, ...opening },
} satisfies Samples;
