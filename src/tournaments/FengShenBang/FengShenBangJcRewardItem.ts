/*
 * Fills one row of the betting rewards: how many won bets a tier needs, how many the player has,
 * and the items it brings. The tier is the key for both the number and the items.
 */
import { component } from '@/layer/layout/component';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as FengShenBang from './FengShenBang.pkg';

/** What so many bets that were won bring, by the constant that says so. */
export class FengShenBangJcRewardItem extends component<typeof FengShenBang.FengShenBangJcRewardItem>(
  'FengShenBang',
  'FengShenBangJcRewardItem',
) {
  setData(tier: number, won: number): void {
    const needed = CommonUtils.getConstNum(tier);
    // With 2 won of 3 needed the 2 is red and the text ends in (2/3); from 3 on it is green.
    const count = HtmlUtil.color(won, won >= needed ? ColorUtil.GREEN : ColorUtil.RED);
    this.desLb.text = `竞猜正确${needed}次(${count}/${needed})`;
    this.list.show(CommonUtils.getConstItems(tier), (cell, item) => cell.setData(item));
  }
}
