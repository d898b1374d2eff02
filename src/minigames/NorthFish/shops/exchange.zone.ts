/*
 * Keeps count of what each player took from the exchange and carries out the orders. The offers
 * are those of the running period, and the stage is worked out from the creature's growth whenever
 * it is needed. A successful order ends in tell, which sends the whole state again.
 */
import { activityState, periodOf, rowsNow, startActivity } from '@zone/core/activities';
import { times } from '@zone/goods';
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_23863, SC_23806 } from '../NorthFish.messages';
import { growthOf, stageAt } from '../NorthFish.zone';
import { TERM } from '../term';

const { NorthFish_duihuan } = UIConstEnum;

/** How often the player has taken each offer. */
const taken = activityState(NorthFish_duihuan)(() => new Map<number, number>());

export default (zone: Zone): void => {
  startActivity(zone, NorthFish_duihuan, tell, TERM);
  zone.on(CS_23863, exchange);
};

const stageOf = (player: Player) => stageAt(player.zone, growthOf(player));

function tell(player: Player): void {
  const offers = rowsNow(player.zone, NorthFish_duihuan, allRows('bmdh_264'));
  player.send(SC_23806, {
    qs: periodOf(player.zone, NorthFish_duihuan),
    stage: stageOf(player),
    exchangeList: offers.map(({ ID: key }) => ({ key, value: taken(player).get(key) ?? 0 })),
  });
}

function exchange(player: Player, { id, num }: Of<typeof CS_23863>): void {
  const offer = rowsNow(player.zone, NorthFish_duihuan, allRows('bmdh_264')).find(({ ID }) => ID === id);
  const count = (taken(player).get(id) ?? 0) + num;
  // The new total is compared, not the old one: with 19 of 20 taken, one more passes and two are
  // refused. A num below 1 would lower the count.
  if (!offer || num < 1 || offer.dhcs > stageOf(player) || count > offer.dhsx) return;
  // Comes after the other checks, so that a refused order costs nothing.
  if (!player.charge(times(offer.cost, num))) return;
  taken(player).set(id, count);
  award(player, times(offer.reward, num));
  tell(player);
}
