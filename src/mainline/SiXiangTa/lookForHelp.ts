/*
 * Notes the search in SiXiangTaVo, calls CG31835 on the controller and opens the helpers' window.
 */
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { SiXiangTaCtrl } from './SiXiangTaCtrl';
import { SiXiangTaVo } from './SiXiangTaVo';

/**
 * Index of the page `others` in c1 of that window.
 */
const OTHERS = 0;

/** Shows who could fight for the player. */
export function lookForHelp(): void {
  SiXiangTaVo.gInst().rememberLookForHelp();
  SiXiangTaCtrl.gInst().CG31835();
  ViewMgr.open(UIConstEnum.SixiangTa_ZhuQuan, OTHERS);
}
