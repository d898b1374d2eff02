/*
 * Draws one row of the stage rewards: its goal, the progress towards it, the items, and a state
 * page taken from the controller. The row keeps no state, so it is drawn anew after a claim.
 */
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { stagesCleared } from '../ZhuxianGuaji/stagesCleared';
import type * as BaiChou from './BaiChou.pkg';
import { BaiChouCtrl, ChapterState } from './BaiChouCtrl';

const PAGES = { [ChapterState.Ahead]: 'ahead', [ChapterState.Due]: 'due', [ChapterState.Claimed]: 'claimed' };

/** What clearing a stage brings. */
export class MainLineChapterListItem extends component<typeof BaiChou.MainLineChapterListItem>(
  'BaiChou',
  'MainLineChapterListItem',
) {
  setData({ gk, reward }: Row<'zjjl_227'>): void {
    const stage = Config.zhuxian_601[gk];
    this.txt_desc.text = `通关${stage?.chapter}-${stage?.type}关`;
    // Both ends of the bar count stages, so it fills up when the cleared ones reach this stage's
    // xuhao.
    this.bar_jindu.max = stage?.xuhao ?? 0;
    this.bar_jindu.value = stagesCleared();
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    this.c1.selectedPage = PAGES[BaiChouCtrl.gInst().getChapterIdState(gk)];
    // Sent in any state; the zone ignores a stage that is ahead or already claimed.
    this.btn_touch.onClick(() => BaiChouCtrl.gInst().CS21201(gk));
    this.btn_qianwang.onClick(() => ViewMgr.close(UIConstEnum.baichou_haoli_entry));
  }
}
