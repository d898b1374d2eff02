/*
 * Shows a box of the day, whose state the Vo tells by the number of matches it takes, and answers
 * a tap by that state. A ready box is claimed, one still out of reach shows its content, and in
 * any other state the tap does nothing.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { OK } from '@/ui/widgets/common/dialogs';
import { PrizeState } from '@/ui/widgets/items/PrizeState';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { DianFengDuiJueCtrl } from './DianFengDuiJueCtrl';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';

/** A box that the matches of a day open. */
export class ComDianFengDuiJueItem8 extends component<typeof DianFengDuiJue.ComDianFengDuiJueItem8>(
  'DianFengDuiJue',
  'ComDianFengDuiJueItem8',
  UIButton,
) {
  setData(box: Row<'dfmrjl_257'>): void {
    // The tap works with the state read here, so `setData` has to run again once the state has
    // changed.
    const state = DianFengDuiJueVo.gInst().getMeiReRewardState(box.win);
    this.txt_changci.text = `${box.win}场`;
    this.c1.selectedIndex = state;
    this.onClick(() => {
      if (state === PrizeState.Ready) DianFengDuiJueCtrl.gInst().CG31771();
      else if (state === PrizeState.Open) preview(box);
    });
  }
}

function preview({ win, reward }: Row<'dfmrjl_257'>): void {
  CommonUtils.openComAlert({
    option: OK,
    title: '预览',
    text: '开启宝箱,获得以下奖励',
    content1: `当天匹配${win}场可领取`,
    itemListData: CommonUtils.makeItemListArr(reward),
  });
}
