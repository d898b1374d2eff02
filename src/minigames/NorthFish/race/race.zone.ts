/*
 * Runs the server's side of the race: counts the daily races, finds two rivals, charges for boosts
 * and pays the place. A race spans two messages: begin stores the prizes and sends the rivals, and
 * finish pays from what was stored and empties it. tell reports the races left, for the activity
 * and after a start.
 */
import { periodOf, rowsNow, startActivity } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { allRows, goodsIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { MathUtils } from '@/core/utils/MathUtils';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from '../constants';
import { CS_23875, CS_23877, SC_23812, SC_23874, SC_23876, SC_23878 } from '../NorthFish.messages';
import { growthOf, stageAt } from '../NorthFish.zone';
import { TERM } from '../term';

const { north_fish_run } = UIConstEnum;
const RACES_A_DAY = 3;
/** The others have grown a little more, and a little less than the player's creature. */
const rivalsOf = (growth: number) => [60 + 1.25 * growth, 0.8 * growth].map(Math.round);

const today = dailyState(() => ({ left: RACES_A_DAY }));
/** What the places bring in the race that waits for its end, also when the event is over by then. */
const races = playerState(() => ({ prizes: [] as Row<'bpkk_264'>[] }));

export default (zone: Zone): void => {
  startActivity(zone, north_fish_run, tell, TERM);
  zone.on(NProtoNum.CS_23873, begin);
  zone.on(CS_23875, (player, { qs }) => {
    // The answer goes out only once the boost is paid, so a player short of goods gets none.
    if (player.charge(goodsIn(Constant.BoostCost))) player.send(SC_23876, { qs });
  });
  zone.on(CS_23877, finish);
};

function tell(player: Player): void {
  player.send(SC_23812, { qs: periodOf(player.zone, north_fish_run), num: today(player).left });
}

function begin(player: Player): void {
  const { zone } = player;
  const qs = periodOf(zone, north_fish_run);
  // Without a period or a race left the request goes unanswered, and nothing is counted or stored.
  if (!qs || !today(player).left) return;
  today(player).left--;
  races(player).prizes = rowsNow(zone, north_fish_run, allRows('bpkk_264'));
  const others = zone.players.filter(isNeighbour);
  MathUtils.mix(others);
  const matchList = rivalsOf(growthOf(player)).map((growth, index) => {
    // At a growth of 1000 the rivals get 1310 and 800. With fewer than two neighbours a player
    // stays undefined, while the creature still takes part.
    return { growth, stage: stageAt(zone, growth), player: others[index]?.card };
  });
  player.send(SC_23874, { qs, matchList });
  tell(player);
}

function finish(player: Player, { rank }: Of<typeof CS_23877>): void {
  const { prizes } = races(player);
  if (!prizes.length) return;
  // Emptied so that a repeated CS_23877 stops at the check above: one start pays once.
  races(player).prizes = [];
  // A rank without a row brings no goods, yet the answer is still sent.
  player.grant(prizes.find(({ pm }) => pm === rank)?.reward ?? []);
  player.send(SC_23878, { rank });
}
