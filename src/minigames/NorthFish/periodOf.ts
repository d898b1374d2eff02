import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { fishPeriod } from './fishPeriod';
import { NorthFishCtrl } from './NorthFishCtrl';
import { NorthFishVo } from './NorthFishVo';

const { NorthFish_cifu, NorthFish_shouchong, NorthFish_shilian, NorthFish_duihuan } = UIConstEnum;
const { north_fish_weekCard } = UIConstEnum;

/** Some parts of the event keep a period of their own, as soon as they have told it. */
export function periodOf(system: number): number {
  const vo = NorthFishVo.gInst();
  const own: Readonly<Record<number, number | undefined>> = {
    [NorthFish_cifu]: vo.getciFuInfo().qs,
    [NorthFish_shouchong]: vo.getshouchongInfo().qs,
    [NorthFish_shilian]: vo.getChallgeInfo().qs,
    [NorthFish_duihuan]: vo.getduihuanInfo().qs,
    [north_fish_weekCard]: NorthFishCtrl.gInst().SC_23808Data?.qs,
  };
  return own[system] || fishPeriod();
}
