/*
 * Runs the server's side of an event in which a player picks one kind of pet and is rewarded for
 * its stars. The stored state is an SC_22300 message, so what choices keeps is also what tell
 * sends, with the claimed rows added. choiceOf brings maxStar up to date before a purchase is
 * judged or the state is sent. On each beat a rise in stars is noticed and told.
 */
import { activityState, periodOf, startActivity } from '@zone/core/activities';
import { sell } from '@zone/core/payments';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import type { Row } from '@/tables/Tables';
import { CHOSEN_STAR, isCandidate, paidReward } from './chosenStar';
import { CS_22301, CS_22303, SC_22300 } from './ZiXuanShenXing.messages';

/** Every period begins without a pet. */
const state = activityState(CHOSEN_STAR);
const choices = state(({ zone }) => SC_22300.create({ qs: periodOf(zone, CHOSEN_STAR) }));
const gifts = new Rewards({
  name: '自选升星',
  state,
  reachedBy(player) {
    const { qs } = choices(player);
    const stars = starsOf(player);
    const reached = allRows('zxsx_245').filter((row) => row.qs === qs && row.star <= stars);
    return reached.map(({ id, reward1: reward }) => ({ id, reward }));
  },
});

export default (zone: Zone): void => {
  startActivity(zone, CHOSEN_STAR, tell, { from: 15 });
  zone.onBeat((player) => {
    // choiceOf writes into the stored object, so the old number is taken out first; read
    // afterwards, the two would be equal and nobody would be told.
    const { maxStar } = choices(player);
    if (choiceOf(player).maxStar !== maxStar) tell(player);
  });
  zone.on(CS_22301, (player, { cfgId }) => {
    if (gifts.claim(player, cfgId)) tell(player);
  });
  zone.on(CS_22303, choose);
  sell(zone, {
    rowsFor(player) {
      const { gid } = choiceOf(player);
      return allRows('zxsx_245').map((row) => ({ ...row, gid }));
    },
    product: 'czsp',
    canBuy(player, { qs, star, czsp }) {
      const choice = choiceOf(player);
      return choice.qs === qs && choice.maxStar >= star && !choice.rechargeId.includes(czsp);
    },
    give: deliver,
  });
};

/** The most that a pet of the chosen kind has had. */
function starsOf(player: Player): number {
  const { gid, maxStar } = choices(player);
  const own = [...petsOf(player).values()].filter((pet) => pet.gid === gid);
  // The stored record takes part, so losing a pet lowers nothing: a record of 7 with pets of 5 and
  // 6 stars stays 7. Without such a pet the record alone counts.
  return Math.max(maxStar, ...own.map(({ star }) => star));
}

function choiceOf(player: Player): SC_22300 {
  const choice = choices(player);
  choice.maxStar = starsOf(player);
  return choice;
}

function tell(player: Player): void {
  player.send(SC_22300, { ...choiceOf(player), freeList: gifts.claimedOf(player) });
}

function choose(player: Player, { qs, gid }: Of<typeof CS_22303>): void {
  const choice = choiceOf(player);
  const isOffered = [...petsOf(player).values()].some(
    (pet) => pet.gid === gid && isCandidate(table('yishou_209')[gid]?.qiangdu, pet.star),
  );
  if (!choice.qs || choice.qs !== qs || !isOffered) return;
  // Choosing the same kind again keeps its record. For another kind the record restarts, and tell
  // raises it at once: from 9 to 0, then to 6 if the best pet of the new kind has 6 stars.
  // Purchases stay noted.
  if (choice.gid !== gid) Object.assign(choice, { gid, maxStar: 0 });
  tell(player);
}

/** For the pet that was chosen when it was ordered. */
function deliver(player: Player, { gid, ...row }: Row<'zxsx_245'> & { readonly gid: number }): void {
  const { qs, rechargeId } = choiceOf(player);
  if (qs === row.qs && !rechargeId.includes(row.czsp)) rechargeId.push(row.czsp);
  award(player, paidReward(row, gid, table('hecheng_212')));
  tell(player);
}
