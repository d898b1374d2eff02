/*
 * Shows one tier of the treasure event: its state, its progress, its rewards and the two buttons.
 * The state is worked out from the controller's `juBaoData` whenever `setData` runs, so a row
 * changes when its list is shown again.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { countText } from './countText';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';
import { KaiFuQingDianCtrl } from './KaiFuQingDianCtrl';

const events = () => KaiFuQingDianCtrl.gInst();

/** A gift for so many gathered treasures. */
export class JuBaoHaoLiItem extends component<typeof KaiFuQingDian.JuBaoHaoLiItem>(
  'KaiFuQingDian',
  'JuBaoHaoLiItem',
) {
  #tier!: Row<'jbhl_242'>;
  #activity = 0;

  /**
   * The handlers are set once and read the fields when clicked, so a row that is given another
   * tier acts for the new one.
   */
  override onConstruct(): void {
    this.goBtn.onClick(() => ViewMgr.open(this.#tier.tz));
    this.claimBtn.onClick(() => events().CS_31401(this.#activity, this.#tier.bh));
  }

  setData(tier: Row<'jbhl_242'>, activity: number): void {
    this.#tier = tier;
    this.#activity = activity;
    const { bh, cjnr, cs, reward } = tier;
    const [needed = 0] = cs;
    const { time = 0, rewards = [] } = events().juBaoData ?? {};
    // Claimed is tested first, because a claimed tier also has its count reached and would
    // otherwise look ready. Before the server has told anything the count is 0 and no tier is
    // claimed.
    if (rewards.includes(bh)) this.c1.selectedPage = 'claimed';
    else this.c1.selectedPage = time >= needed ? 'ready' : 'running';
    this.nameLb.text = `${cjnr}${countText(time, needed)}`;
    this.rewardList.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    this.claimBtn.checkNotice = true;
  }
}
