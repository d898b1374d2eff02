/*
 * Draws a zone as a row that folds and unfolds, with its number, total strength and four player
 * cells. Which zone is unfolded is kept by the guess view, which redraws on a click.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { AwmChallengeInfo } from './WanJieBaZhu.messages';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

const [FOLDED, UNFOLDED] = [51, 299];

/** A zone, and its best players once it is unfolded. */
export class WanJieBaZhuGuessItem extends component<typeof WanJieBaZhu.WanJieBaZhuGuessItem, UIButton>(
  'WanJieBaZhu',
  'WanJieBaZhuGuessItem',
  UIButton,
) {
  setData({ zoneid, totalStrength, playerInfo }: AwmChallengeInfo, isUnfolded: boolean): void {
    this.c1.selectedPage = isUnfolded ? 'open' : 'closed';
    this.height = isUnfolded ? UNFOLDED : FOLDED;
    this.serLb.text = `S[${zoneid}]`;
    this.powerLb.text = `战力：${StringUtil.convertNumber(totalStrength, 1)}`;
    // All four cells are set even for a shorter list; a missing player arrives as undefined and
    // empties its cell.
    for (const [index, cell] of [this.item1, this.item2, this.item3, this.item4].entries())
      cell.setData(playerInfo[index]);
  }
}
