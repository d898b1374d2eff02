import type { Samples } from '@test/samples';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const { recharge_main, recharge, vip } = UIConstEnum;
const opening = { id: recharge_main, data: { sysId: recharge_main } };

/** More tabs than the screen is wide. */
function crowd(): void {
  const tabs = Array.from({ length: 8 }, (_, index) => (index % 2 ? vip : recharge));
  const activities = CustomActCtrl.gInst();
  activities.actEntryMap.set(
    recharge_main,
    tabs.map((sysId) => activities.addSysInfo(sysId, recharge_main)),
  );
}

export default {
  ActComView: opening,
  'ActComView.crowded': { prepare: crowd, ...opening },
} satisfies Samples;
