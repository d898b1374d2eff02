/*
 * Shows a floor's gift with its progress and its state, and lets the player claim it or go on to
 * fight. setData fills the row and keeps the tower's number; the claim button sends that number
 * when it is clicked, so a row that is filled anew claims for its new tower.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { PrizeState } from '@/ui/widgets/items/PrizeState';
import type * as SiXiangTa from './SiXiangTa.pkg';
import { SiXiangTaCtrl } from './SiXiangTaCtrl';
import { type FloorGift, SiXiangTaVo } from './SiXiangTaVo';

/** What clearing a floor brings. */
export class ComSiXiangTaItem0 extends component<typeof SiXiangTa.ComSiXiangTaItem0>(
  'SiXiangTa',
  'ComSiXiangTaItem0',
) {
  #type = 0;

  override onConstruct(): void {
    this.btn_lingqu.onClick(() => SiXiangTaCtrl.gInst().CG31829(this.#type));
    this.btn_qianwang.onClick(() => ViewMgr.close(UIConstEnum.SixiangTa_Task));
  }

  setData({ type, tower, reward, state }: FloorGift): void {
    this.#type = type;
    // Gifts name their floor by its id; the text needs the number within the tower. With 27 floors
    // cleared, a gift for floor 30 reads 27/30.
    const chapter = Config.sxt_261[tower]?.chapter ?? 0;
    const reached = SiXiangTaVo.gInst().getCurrenCengshu(type);
    this.txt_desc.text = `通过${chapter}层(${reached}/${chapter})`;
    // The state serves as the page number, so the controller's pages have to keep the order of
    // PrizeState.
    this.c1.selectedIndex = state;
    this.redImg.visible = state === PrizeState.Ready;
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
