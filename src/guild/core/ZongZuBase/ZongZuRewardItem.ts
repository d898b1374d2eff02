/*
 * Shows one level with its items and claim state, and asks for the reward with CS_30047 when the
 * claim button is clicked.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/** The reward of a guild level. */
export class ZongZuRewardItem extends component<typeof ZongZuBase.ZongZuRewardItem>(
  'ZongZuBase',
  'ZongZuRewardItem',
) {
  #level = 0;

  override onConstruct(): void {
    // Registered once; the level is read at the click, so it is the one that setData stored last.
    this.claimBt.on(UIEvent.CLICK, () => ZongZuBaseCtrl.gInst().CS_30047(this.#level));
  }

  setData({ lv, reward }: Row<'zzlv_217'>, state: ClaimState): void {
    this.#level = lv;
    // The state serves directly as a page number, so the values of ClaimState and the order of the
    // controller's pages must agree.
    this.stateCtrl.selectedIndex = state;
    this.titleLb.text = `宗族达到${lv}级`;
    this.list.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }
}
