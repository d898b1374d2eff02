import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { NorthFishCtrl } from './NorthFishCtrl';
import { NorthFishVo } from './NorthFishVo';

/** The period of the event. Until its own data has come, the announcement tells it. */
export function fishPeriod(): number {
  const [announced] = CustomActCtrl.gInst().getActVoBySysId(UIConstEnum.north_fish);
  return NorthFishCtrl.gInst().curQs || NorthFishVo.gInst().getduihuanInfo().qs || announced?.qishu || 0;
}
