import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { IncubationType } from './IncubationType';

/** Whether the player has enough eggs for the button that hatches many, or friendship where it is paid with that. */
export function canHatchMany(type: IncubationType): boolean {
  const { dan_daoju, dan_huobi, lianchou } = rowIn(Config.fuhua_211, type);
  const [price] = dan_daoju.length ? dan_daoju : dan_huobi;
  if (!price) return false;
  const [kind, id, count] = price;
  return CommonUtils.checkCost(CommonUtils.makeItemVo(kind, id, count * lianchou));
}
