/*
 * Shows the prize of a tier with its state, and claims it by the `ID` of the tier when the button
 * is tapped. The other button merely closes this screen.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { PrizeState } from '@/ui/widgets/items/PrizeState';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { DianFengDuiJueCtrl } from './DianFengDuiJueCtrl';
import type { TierPrize } from './DianFengDuiJueVo';

/** What a tier brings, once a season. */
export class ComDianFengDuiJueItem2 extends component<typeof DianFengDuiJue.ComDianFengDuiJueItem2>(
  'DianFengDuiJue',
  'ComDianFengDuiJueItem2',
) {
  override onConstruct(): void {
    this.btn_qianwang.onClick(() => ViewMgr.close(UIConstEnum.DianFengDuiJue_DwRward));
  }

  setData({ ID, name, reward, state }: TierPrize): void {
    // `Open` means that the tier is still to be reached and shows 0/1; the other states, a claimed
    // prize included, show 1/1.
    const count = HtmlUtil.font(state === PrizeState.Open ? '(0/1)' : '(1/1)', ColorUtil.RED);
    this.txt_desc.text = `赛季达到${name}段位${count}`;
    // The state is used as a page number, so the pages of `c1` have to keep the order of
    // `PrizeState`.
    this.c1.selectedIndex = state;
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    this.btn_lingqu.onClick(() => DianFengDuiJueCtrl.gInst().CG31765(ID));
  }
}
