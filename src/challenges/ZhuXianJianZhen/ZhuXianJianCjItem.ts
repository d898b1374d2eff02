/*
 * Draws one row of the achievements from a state that the list has worked out beforehand, and
 * reads the current count of clears from the store. The claim button sends a request, while the
 * other one merely closes the window.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { NodeState } from '@/mainline/DemonTower/DemonTowerRewardVo';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

const REACHED = ColorUtil.GREEN;
const MISSING = '#990000';

/**
 * The state is not part of the table row: the list derives it from the store each time it draws.
 */
export interface Achievement {
  readonly statue: NodeState;
  readonly cfg: Row<'zxcj_219'>;
}

/** What so many clears of the third layer bring. */
export class ZhuXianJianCjItem extends component<typeof ZhuXianJianZhen.ZhuXianJianCjItem>(
  'ZhuXianJianZhen',
  'ZhuXianJianCjItem',
) {
  override onConstruct(): void {
    this.goBtn.onClick(() => ViewMgr.close(UIConstEnum.zhuxianjian_cj));
  }

  setData({ statue, cfg: { tgcs, reward } }: Achievement): void {
    const store = ZhuXianJianZhenCtrl.gInst();
    const isClaimed = statue === NodeState.Claimed;
    const isClaimable = statue === NodeState.Claimable;
    // The state serves as the page number, so the pages of c1 have to follow the numbers of
    // NodeState.
    this.c1.selectedIndex = statue;
    this.nameLb.text = `累计通关第三层${tgcs}次`;
    // With 3 clears out of 5 this reads (3/5) in the colour for missing; once claimable it turns
    // green.
    this.numLb.text = StringUtil.formatColorString(
      `(${store.passCont}/${tgcs})`,
      isClaimable ? REACHED : MISSING,
    );
    this.itemList.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    this.getBtn.checkNotice = isClaimable;
    // The request names the achievement by its number of clears, not by the id of its row.
    this.getBtn.onClick(() => store.CS_31013(tgcs));
    this.goBtn.title = isClaimed ? '已领取' : '前 往';
    this.goBtn.enabled = !isClaimed;
  }
}
