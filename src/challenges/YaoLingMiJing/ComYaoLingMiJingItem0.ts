/*
 * Shows one box of a realm with its condition, progress and rewards, and lets the player claim it
 * or go back to the spirits. The row may be filled again with another box, so the click handlers
 * are set once and read the box number at the time of the click.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { PrizeState } from '@/ui/widgets/items/PrizeState';
import type * as YaoLingMiJing from './YaoLingMiJing.pkg';
import { YaoLingMiJingCtrl } from './YaoLingMiJingCtrl';
import { type RealmBox, YaoLingMiJingVo } from './YaoLingMiJingVo';

/** A box that four spirits of a level earn. */
export class ComYaoLingMiJingItem0 extends component<typeof YaoLingMiJing.ComYaoLingMiJingItem0>(
  'YaoLingMiJing',
  'ComYaoLingMiJingItem0',
) {
  #box = 0;

  override onConstruct(): void {
    this.btn_lingqu.onClick(() => YaoLingMiJingCtrl.gInst().CS_24205(this.#box));
    this.btn_qianwang.onClick(() => ViewMgr.close(UIConstEnum.yaoLingMiJing_Task));
  }

  setData({ bh, mjlx, tj, reward, state }: RealmBox): void {
    this.#box = bh;
    const { count } = YaoLingMiJingVo.gInst().getTaskIsFinish(mjlx, bh);
    this.txt_desc.text = StringUtil.format1('成功挑战4个%s级妖灵(%s/%s)', tj, count, 4);
    // The state serves directly as the page index, so the pages of c1 have to keep the order of
    // PrizeState.
    this.c1.selectedIndex = state;
    this.redImg.visible = state === PrizeState.Ready;
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
