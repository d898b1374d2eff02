import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { WenDingSanJieVo } from './WenDingSanJieVo';
import { WenDingSanjieEventStage } from './WenDingSanjieEventStage';

/** Opens what the ladder shows in its present stage, and says whether there is a season. */
export function openByStage(): boolean {
  const stage = WenDingSanJieVo.gInst().getWenDingSanJieOpenState();
  if (!stage) return false;
  if (stage < WenDingSanjieEventStage.Matching) ViewMgr.open(UIConstEnum.WenDingSanJie_BaoMing);
  else if (WenDingSanJieVo.gInst().getBaoMingPos() > 0) ViewMgr.open(UIConstEnum.WenDingSanJie_PiPei);
  else ViewMgr.gInst().showTips('本赛季没有报名');
  return true;
}
