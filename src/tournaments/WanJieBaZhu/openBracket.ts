/*
 * Sends CS_10373 for the groups page or CS_10375 for the other, and only then opens the bracket
 * view on that page.
 */
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { BracketPage, WanJieBaZhuCtrl } from './WanJieBaZhuCtrl';

/** The bracket draws what has been asked for. */
export function openBracket(page: BracketPage): void {
  if (page === BracketPage.Groups) WanJieBaZhuCtrl.gInst().CS_10373();
  else WanJieBaZhuCtrl.gInst().CS_10375();
  ViewMgr.open(UIConstEnum.wanjiebazhu_taotai, page);
}
