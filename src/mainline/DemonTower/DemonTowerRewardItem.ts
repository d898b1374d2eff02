/*
 * Draws one floor reward in one of three states and offers the button that fits it. Claiming goes
 * through `DemonTowerCtrl`; the row itself changes only when the list above it draws again.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as DemonTower from './DemonTower.pkg';
import { DemonTowerCtrl } from './DemonTowerCtrl';
import { type DemonTowerRewardVo, NodeState } from './DemonTowerRewardVo';

const REACHED = ColorUtil.GREEN;
const MISSING = '#990000';

/** What clearing a floor brings. */
export class DemonTowerRewardItem extends component<typeof DemonTower.DemonTowerRewardItem>(
  'DemonTower',
  'DemonTowerRewardItem',
) {
  override onConstruct(): void {
    this.claimBtn.onClick(() => {
      // The notice goes out at once, without waiting for the server. The next `setData` sets it
      // anew.
      this.claimBtn.checkNotice = false;
      // The request names no floor: the server pays every reward that is reached, so one row
      // claims for all.
      DemonTowerCtrl.gInst().CS_903();
    });
    // Going there means closing this window.
    this.goBtn.onClick(() => ViewMgr.close(UIConstEnum.demon_tower_reward));
  }

  setData({ statue, cengshu, award }: DemonTowerRewardVo): void {
    const isClaimed = statue === NodeState.Claimed;
    const isClaimable = statue === NodeState.Claimable;
    const progress = `(${DemonTowerCtrl.gInst().towerId}/${cengshu})`;
    // The number of the `NodeState` is the page index, so the order of that enum is tied to the
    // pages.
    this.c1.selectedIndex = statue;
    this.nameLb.text = `通关九层妖塔 ${cengshu} 层`;
    this.numLb.text = StringUtil.formatColorString(progress, isClaimable ? REACHED : MISSING);
    this.itemList.show(CommonUtils.makeItemListArr(award), (cell, item) => cell.setData(item));
    this.claimBtn.checkNotice = isClaimable;
    this.goBtn.title = isClaimed ? '已领取' : '前 往';
    // The button stays on claimed rows only as a label.
    this.goBtn.enabled = !isClaimed;
  }
}
