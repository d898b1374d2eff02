import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { findInstance } from '@/layer/classes';
import { Config } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { isBare } from '../City/isBare';
import type { Btn_zhangjieRawerd } from './Btn_zhangjieRawerd';

interface ChapterRewards {
  /** Those that are left, the next one first. */
  getChapterArrInfo(): readonly { readonly gk: number; readonly reward: GoodsList }[];
  /** 0 while its stage is ahead. */
  getChapterIdState(stage: number): number;
}

const FIRST_STAGE = 1001;

/** Shows the next reward for cleared stages, and how many it still takes. */
export function showChapterReward(button: Btn_zhangjieRawerd): void {
  const rewards = findInstance<ChapterRewards>('BaiChouCtrl');
  const next = rewards?.getChapterArrInfo()[0];
  const isOpen = FuncOpenCtrl.gInst().isOpen(UIConstEnum.MainLineChapterReward_entry);
  button.visible = !!next && isOpen && !isBare();
  if (!rewards || !next) return;
  const [reward] = CommonUtils.makeItemListArr(next.reward);
  CommonManager.setItemIconUrl(button.loader_icon, reward?.cfg?.icon ?? '');
  button.txt_num.text = `x${reward?.count ?? 0}`;
  button.c1.selectedPage = rewards.getChapterIdState(next.gk) ? 'due' : 'ahead';
  const left = stagesUpTo(next.gk);
  button.txt_desc.text = left ? `还差${left}关` : '可领取';
}

function stagesUpTo(stage: number): number {
  const { insId } = MainLineGuajiVo.gInst().getGuajiInfo();
  const count = (id: number) => Config.zhuxian_601[id]?.xuhao ?? 0;
  return insId ? count(stage) - count(insId) : count(stage) - count(FIRST_STAGE) + 1;
}
