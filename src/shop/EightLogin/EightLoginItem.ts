/*
 * Shows one day with its gift, and claims the gift on a tap or else shows its tips. The item
 * remembers only its day; how that day stands is asked of the controller at each drawing and each
 * tap, so a tap follows the latest state.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as EightLogin from './EightLogin.pkg';
import { EightLoginCtrl } from './EightLoginCtrl';

/** A day and its gift. */
export class EightLoginItem extends component<typeof EightLogin.EightLoginItem, UIButton>(
  'EightLogin',
  'EightLoginItem',
  UIButton,
) {
  /**
   * No row has the id 0, so it means that setData hasn't run yet.
   */
  #day = 0;

  override onConstruct(): void {
    this.onClick(this.#tap, this);
  }

  setData({ id, reward, gk }: Row<'B_115'>): void {
    // Only the first thing of a gift is shown; each row of the table holds just one.
    const [gift] = CommonUtils.makeItemListArr(gk);
    this.#day = id;
    this.labDay.text = `第${StringUtil.arabicToChineseNumber(id)}天`;
    this.showCtrl.selectedIndex = reward;
    this.grid.setData(gift, EightLoginCtrl.gInst().getState(id));
    this.labPz.text = gift.quality;
    // The quality stands where cells mark fragments.
    this.grid.grid.fragImg.visible = false;
  }

  #tap(): void {
    const isReady = EightLoginCtrl.gInst().getState(this.#day) === ClaimState.Ready;
    if (isReady) EightLoginCtrl.gInst().CS_10141(this.#day);
    else if (this.grid.vo) CommonUtils.showTips(this.grid.vo);
  }
}
