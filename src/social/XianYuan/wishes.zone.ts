/*
 * Answers a request for wishes: takes the price, draws the prizes into the bag and sends back the
 * counter towards the great prize, which is kept for each player.
 */
import type { Goods } from '@zone/goods';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { rowIn } from '@/tables/rowIn';
import { partnered } from './bonds.zone';
import { CS_31957, SC_31958 } from './XianYuan.messages';

const WISHES_TO_GREAT_PRIZE = 40;

/** So many wishes until the great prize is certain. */
export const tree = playerState(() => ({ baoDi: WISHES_TO_GREAT_PRIZE }));

export default (zone: Zone): void => {
  zone.on(CS_31957, wish);
};

function wish(player: Player, { type: count }: Of<typeof CS_31957>): void {
  const { dcdj, sldj } = rowIn(table('xyxxs_270'), 1);
  const price = { 1: dcdj, 10: sldj }[count];
  // A count other than 1 or 10 has no price and ends here. The charge comes last, so a player
  // without a partner pays nothing.
  if (!price || !partnered(player) || !player.charge(price)) return;
  award(player, Array.from({ length: count }, () => draw(player)).flat());
  player.send(SC_31958, tree(player));
}

/** The first prize is the great one. */
function draw(player: Player): readonly Goods[] {
  const prizes = allRows('xxsjc_270').map(({ item }) => item);
  // Counts down before the draw: from 40, the fortieth wish without the great prize reaches 0 and
  // is certain. Winning it earlier by luck also starts the count anew.
  const isCertain = --tree(player).baoDi === 0;
  const prize = isCertain ? prizes[0] : Random.gInst().pick(prizes);
  if (prize === prizes[0]) tree(player).baoDi = WISHES_TO_GREAT_PRIZE;
  return prize ?? [];
}
