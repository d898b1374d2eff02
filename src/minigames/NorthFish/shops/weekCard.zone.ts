/*
 * Runs the week card on the server as a pass whose steps are the days of the event, with one step
 * for the purchase put before them. The activity, the pass and the claim message all report
 * through `tell`, which sends the player's whole state anew rather than a change.
 */
import { activityState, dayOf, periodOf, rowsNow, startActivity } from '@zone/core/activities';
import { Pass } from '@zone/kit/Pass';
import type { Player } from '@zone/Player';
import { allRows, goodsIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { PassKind } from '@/tables/PassKind';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from '../constants';
import { CS_23865, SC_23808 } from '../NorthFish.messages';
import { TERM } from '../term';

const { north_fish_weekCard } = UIConstEnum;
const OF_THE_PURCHASE = -1;
/** It goes before the days. */
const PURCHASE = 0;

const daysIn = (zone: Zone) => rowsNow(zone, north_fish_weekCard, allRows('bmykzk_264'));
const cardsFor = ({ zone }: Player) =>
  rowsNow(zone, north_fish_weekCard, allRows('zl_010')).filter(({ lx }) => lx === PassKind.FishCard);
const cardOf = (player: Player) => cardsFor(player)[0]?.id ?? 0;

const pass = new Pass({
  name: '鲲周卡',
  state: activityState(north_fish_weekCard),
  pointsOf: dayNow,
  offersFor: cardsFor,
  // Paid goods are keyed by the card's id, so without a card on offer there are no steps at all.
  stepsFor(player) {
    const card = cardOf(player);
    if (!card) return [];
    const days = daysIn(player.zone).map(({ ts: at, reward1: free, reward2 }) => {
      return { at, free, paid: { [card]: reward2 } };
    });
    return [{ at: PURCHASE, free: [], paid: { [card]: goodsIn(Constant.WithTheCard) } }, ...days];
  },
});

export default (zone: Zone): void => {
  startActivity(zone, north_fish_weekCard, tell, TERM);
  pass.serve(zone, tell);
  zone.on(CS_23865, (player, { id }) => {
    const isPurchase = id === OF_THE_PURCHASE;
    // For -1 only the purchase step matches. Any other id matches all the steps but that one, so a
    // claim isn't limited to the day it names.
    if (pass.claim(player, ({ at }) => (at === PURCHASE) === isPurchase).length) tell(player);
  });
};

export function hasWeekCard(player: Player): boolean {
  return cardOf(player) > 0 && pass.isOpen(player, cardOf(player));
}

function dayNow({ zone }: Player): number {
  // Stays at the last day once the term is over.
  return Math.min(TERM.days, dayOf(zone, north_fish_weekCard));
}

function tell(player: Player): void {
  const { zone } = player;
  const qs = periodOf(zone, north_fish_weekCard);
  // A card can be paid late.
  if (!qs) return;
  const [free, paid] = [undefined, cardOf(player)].map((track) => pass.claimedOf(player, track));
  // The pass remembers days, the client wants row IDs. The purchase step comes from no row, so
  // `buyReward` tells of it apart.
  const idsOf = (claimed: readonly number[] = []) =>
    daysIn(zone).flatMap(({ ID, ts }) => (claimed.includes(ts) ? ID : []));
  player.send(SC_23808, {
    qs,
    actDay: dayNow(player),
    buy: Number(hasWeekCard(player)),
    buyReward: Number(paid?.includes(PURCHASE)),
    freeList: idsOf(free),
    buyList: idsOf(paid),
  });
}
