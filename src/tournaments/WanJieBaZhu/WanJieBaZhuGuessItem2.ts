/*
 * Fills one of the four player cells in a zone's row; without a player the portrait helper gets
 * undefined, and so do the name and the strength.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { showPerson } from './showPerson';
import type { PlayerInfo } from './WanJieBaZhu.messages';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

/** One of a zone's best players. */
export class WanJieBaZhuGuessItem2 extends component<typeof WanJieBaZhu.WanJieBaZhuGuessItem2>(
  'WanJieBaZhu',
  'WanJieBaZhuGuessItem2',
) {
  setData(player: PlayerInfo | undefined): void {
    showPerson(this.head, player);
    this.nameLb.text = player?.name;
    this.powerLb.text = player && `战力：${StringUtil.convertNumber(player.strength, 1)}`;
  }
}
