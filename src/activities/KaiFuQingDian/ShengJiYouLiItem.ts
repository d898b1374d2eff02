/*
 * Draws one level gift as locked, ready or claimed and sends the claim for it. The list hands over
 * gift and activity through setData, which keeps them for the button handlers; the player's level
 * comes from RoleCtrl, the claims and stock from KaiFuQingDianCtrl.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { countText } from './countText';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';
import { KaiFuQingDianCtrl } from './KaiFuQingDianCtrl';

const events = () => KaiFuQingDianCtrl.gInst();

/** A gift for a level. */
export class ShengJiYouLiItem extends component<typeof KaiFuQingDian.ShengJiYouLiItem>(
  'KaiFuQingDian',
  'ShengJiYouLiItem',
) {
  #gift!: Row<'sjyl_241'>;
  #activity = 0;

  override onConstruct(): void {
    this.goBtn.onClick(() => ViewMgr.open(UIConstEnum.MainLineGuaji));
    this.claimBtn.onClick(this.#claim, this);
  }

  setData(gift: Row<'sjyl_241'>, activity: number): void {
    this.#gift = gift;
    this.#activity = activity;
    const { bh, cjnr, cjcs, rsxz, reward } = gift;
    const [needed = 0] = cjcs;
    const level = RoleCtrl.gInst().getRoleInfo()?.level ?? 0;
    // The claim is tested first, since a player who has claimed also has the level and would
    // otherwise see 'ready'. At level 25 an unclaimed gift for 20 is ready, one for 30 locked.
    if (events().levelData?.includes(bh)) this.c1.selectedPage = 'claimed';
    else this.c1.selectedPage = level >= needed ? 'ready' : 'locked';
    this.nameLb.text = `${cjnr}${countText(level, needed)}`;
    this.rewardList.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    this.stockLb.text = `剩余${rsxz - (events().drawLevelData.get(bh) ?? 0)}份`;
    this.claimBtn.checkNotice = events().isLevelGiftLeft(gift);
  }

  #claim(): void {
    // Stock is shared, so it is looked up again at the click.
    if (events().isLevelGiftLeft(this.#gift)) events().CS_22101(this.#activity, this.#gift.bh);
    else ViewMgr.gInst().showTips('剩余数量不足');
  }
}
