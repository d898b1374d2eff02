import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

/** Says so when there is no season. */
export function mayEnter(): boolean {
  const isOpen = XiuLuoZhanChangVo.gInst().isOpenAndServerTime();
  if (!isOpen) ViewMgr.gInst().showTips('周一8点开启,请耐心等待');
  return isOpen;
}
