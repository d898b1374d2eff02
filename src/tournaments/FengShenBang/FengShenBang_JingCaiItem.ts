/*
 * Fills one row of the candidates with position, head, name and power. The last label tells either
 * which place the player has already guessed for this candidate or how many have guessed him for
 * the place in question.
 */
import { showPlace } from '@/arenas/Ladder/showPlace';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { countFor } from './countFor';
import type { GuessStruct } from './FengShenBang.messages';
import type * as FengShenBang from './FengShenBang.pkg';
import { PLACES } from './FengShenBangConst';
import { FengShenBangCtrl } from './FengShenBangCtrl';

const highlighted = (text: string | number) => HtmlUtil.color(text, ColorUtil.GREEN);

/** Somebody who may take a place, and how many believe in him. */
export class FengShenBang_JingCaiItem extends component<typeof FengShenBang.FengShenBang_JingCaiItem>(
  'FengShenBang',
  'FengShenBang_JingCaiItem',
) {
  setData(candidate: GuessStruct, position: number, place: number): void {
    const player = candidate.guessPeronData;
    // Everything below needs the player, so an entry without one ends here.
    if (!player) return;
    showPlace(this, position);
    showHead(this.head, player);
    this.nameLb.text = player.name;
    this.powerLb.text = `战力 ${StringUtil.convertNumber(player.fight)}`;
    // Looked up by the player's id alone, without the place, so a guess for another place also
    // takes the count's room.
    const guessed = FengShenBangCtrl.gInst().getJingCaiRole(player.rid);
    this.numLb.text = guessed
      ? highlighted(`已猜${PLACES[guessed.guessRank - 1]}`)
      : `竞猜人数：${highlighted(countFor(candidate, place))}`;
  }
}
