/*
 * Fills one row of the candidates for champion with place, portrait, strength and number of
 * guesses. The guess view sorts the candidates and handles the click.
 */
import { showPlace } from '@/arenas/Ladder/showPlace';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { showPerson } from './showPerson';
import type { GuessPlayerInfo } from './WanJieBaZhu.messages';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

/** Somebody who may become champion, and how many believe it. */
export class WanJieBaZhuGuessInfoItem extends component<typeof WanJieBaZhu.WanJieBaZhuGuessInfoItem>(
  'WanJieBaZhu',
  'WanJieBaZhuGuessInfoItem',
) {
  setData(player: GuessPlayerInfo, index: number, isPicked: boolean, isInvited: boolean): void {
    showPlace(this, index + 1);
    showPerson(this.head, player);
    this.nameLb.text = player.name;
    this.powerLb.text = `战力：${StringUtil.convertNumber(player.strength, 1)}`;
    this.numLb.text = player.guessNum;
    // Grey is a look here; the guess view still hears the click and answers it with a tip.
    this.guessBtn.greyed = isPicked;
    this.guessBtn.checkNotice = isInvited;
  }
}
