import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

/** Says so when nobody can be fought any more. */
export function isSeasonOver(): boolean {
  const isOver = XiuLuoZhanChangVo.gInst().saijiisEndJieSuan();
  if (isOver) ViewMgr.gInst().showTips('本赛季已结算，请下赛季周一8点再参与');
  return isOver;
}
