/*
 * Shows a prize with its icon and count, marks whether it is won, and opens its tips on a click.
 * The click handler is set once and reads the field that setData fills, so a slot that is drawn
 * anew shows the tips of its present prize.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as GameClub from './GameClub.pkg';

/** A prize of the wheel. */
export class GameClubDrawCom extends component<typeof GameClub.GameClubDrawCom, UIButton>(
  'GameClub',
  'GameClubDrawCom',
  UIButton,
) {
  #prize: AnyItem | undefined;

  override onConstruct(): void {
    this.onClick(() => {
      if (this.#prize) CommonUtils.showTips(this.#prize);
    });
  }

  setData(prize: AnyItem, isWon: boolean): void {
    this.#prize = prize;
    this.c1.selectedPage = isWon ? 'won' : 'open';
    CommonManager.setItemIconUrl(this.iconImg, prize.cfg?.icon ?? '');
    this.countLb.text = StringUtil.convertNumber(prize.count, 0);
  }
}
