/*
 * Fills the chapter button from the first entry of the reward list: picture, count, and either the
 * stages still to win or the word that it can be claimed.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { BaiChouCtrl } from '../BaiChou/BaiChouCtrl';
import { isBare } from '../City/isBare';
import type { Btn_zhangjieRawerd } from './Btn_zhangjieRawerd';
import { stagesUpTo } from './stagesCleared';

/** Shows the next reward for cleared stages, and how many it still takes. */
export function showChapterReward(button: Btn_zhangjieRawerd): void {
  const rewards = BaiChouCtrl.gInst();
  const next = rewards.getChapterArrInfo()[0];
  const isOpen = FuncOpenCtrl.gInst().isOpen(UIConstEnum.MainLineChapterReward_entry);
  // Set before the early return, so that the button disappears once no reward is left.
  button.visible = !!next && isOpen && !isBare();
  if (!next) return;
  const [reward] = CommonUtils.makeItemListArr(next.reward);
  CommonManager.setItemIconUrl(button.loader_icon, reward?.cfg?.icon ?? '');
  button.txt_num.text = `x${reward?.count ?? 0}`;
  button.c1.selectedPage = rewards.getChapterIdState(next.gk) ? 'due' : 'ahead';
  // With 3 left the text names 3 stages; 0 gives the claim text.
  const left = stagesUpTo(next.gk);
  button.txt_desc.text = left ? `还差${left}关` : '可领取';
}
