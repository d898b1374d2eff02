import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** Opens what an icon of the city stands for, with its activities if it has some. */
export function openEntry(id: number): void {
  const activities = CustomActCtrl.gInst().getEntryActs(id);
  if (!activities?.length) ViewMgr.open(id);
  else if (CustomActCtrl.gInst().isSingleEntry(id)) ViewMgr.open(id, activities[0]);
  else if (id === UIConstEnum.XianMoZhiZhan_porch && isWarmUpDay())
    ViewMgr.open(UIConstEnum.XianMoZhiZhan_YueLe);
  else ViewMgr.open(id, { sysId: id });
}

function isWarmUpDay(): boolean {
  return findInstance('XianMoZhiZhanVo')?.getHasYuLeData() ?? false;
}
