import type { Samples } from '@test/samples';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { ServerTime } from '@/core/time/ServerTime';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** The player has come far enough for all of them, and the foot of the game stands below. */
const prepare = (hour = 10) => {
  ServerTime.gInst().serverTime = new Date(2026, 2, 2, hour).getTime() / 1000;
  MainLineGuajiVo.gInst().setCurGuankaId(1010);
  ViewMgr.open(UIConstEnum.main_bottom);
};

export default {
  MainBottomSkin: { prepare: () => prepare() },
  CityMain: { prepare: () => prepare(), id: UIConstEnum.main_city },
  'CityMain.night': { prepare: () => prepare(22), id: UIConstEnum.main_city },
  TrialMainView: { prepare: () => prepare(), id: UIConstEnum.trial },
  'TrialMainView.night': { prepare: () => prepare(22), id: UIConstEnum.trial },
  ZhuzhenView: { prepare: () => prepare(), id: UIConstEnum.zhuzhen, seconds: 3 },
} satisfies Samples;
