/*
 * Serves the offers, level gifts and exchanges in the zone. Offers and exchanges are shops that
 * build their goods from the tables and the running period; level gifts are rewards with a stock
 * for the whole server on top. Messages from players go to the shops or to claimLevelGift, and the
 * tell functions send the counts back. Those functions are also what the weekly schedule hands
 * over when it starts these events.
 */
import { activityState, periodOf, rowsNow } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import { PackShop } from '@zone/kit/PackShop';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_22001, CS_22101, CS_22201, SC_22000, SC_22100, SC_22200 } from './KaiFuQingDian.messages';

const { xinfu_tehui, shengji_youli, limit_exchange } = UIConstEnum;

const offers = new PackShop(({ zone }) => {
  const period = periodOf(zone, xinfu_tehui);
  // Without a running period the shop has no goods, so nothing can be had after the event.
  const rows = period ? allRows('xfth_240') : [];
  return rows.map(({ bh: id, gmcs: limit, czsp: product, reward }) => ({
    id,
    limit,
    period,
    product,
    reward,
  }));
}, tellOffers);

const exchanges = new PackShop(({ zone }) => {
  const rows = rowsNow(zone, limit_exchange, allRows('xsdh_243'));
  return rows.map(({ bh: id, qs: period, dhcs: limit, cost, reward }) => {
    // An exchange is paid with tokens, hence the cost and a product of 0.
    return { id, limit, period, product: 0, cost, reward };
  });
}, tellExchanges);

/** How many copies players have taken of each gift. */
const copies = zoneState(() => new Map<number, number>());
const levelGifts = new Rewards({
  name: '升级有礼',
  state: activityState(shengji_youli),
  // A gift leaves this list once its stock is gone, even for a player with the level.
  reachedBy({ zone, role }) {
    const gifts = periodOf(zone, shengji_youli) ? allRows('sjyl_241') : [];
    const isReached = ({ cjcs: [level = 0] }: Row<'sjyl_241'>) => level <= role.level;
    return gifts
      .filter((gift) => isReached(gift) && isLeft(zone, gift))
      .map(({ bh: id, reward }) => ({ id, reward }));
  },
});

export default (zone: Zone): void => {
  offers.serve(zone);
  zone.on(CS_22001, (player, { cfgId }) => offers.take(player, cfgId));
  zone.on(CS_22101, claimLevelGift);
  zone.on(CS_22201, (player, { cfgId }) => exchanges.take(player, cfgId));
};

export function tellOffers(player: Player): void {
  const infoList = offers.countsOf(player).map(([cfgId, buyNum]) => ({ cfgId, buyNum }));
  player.send(SC_22000, { infoList });
}

export function tellExchanges(player: Player): void {
  const infoList = exchanges.countsOf(player).map(([cfgId, exchangeNum]) => ({ cfgId, exchangeNum }));
  player.send(SC_22200, { actId: limit_exchange, infoList });
}

export function tellLevelGifts(player: Player): void {
  const gifts = allRows('sjyl_241');
  // Sends how many are taken, not how many are left; the client holds the total in its own table.
  const serverCount = gifts.map((gift) => ({ id: gift.bh, count: claimsOf(player.zone, gift) }));
  player.send(SC_22100, { levels: levelGifts.claimedOf(player), serverCount });
}

/** Made-up players have claimed all that they could. */
function claimsOf(zone: Zone, { bh, cjcs: [level = 0] }: Row<'sjyl_241'>): number {
  // Neighbours count from the moment they have the level, without any message. With 3 of them at
  // level 60 and 4 real claims, 7 of the 20 copies are gone.
  const neighbours = zone.players.filter((player) => isNeighbour(player) && player.role.level >= level);
  return neighbours.length + (copies(zone).get(bh) ?? 0);
}

const isLeft = (zone: Zone, gift: Row<'sjyl_241'>) => claimsOf(zone, gift) < gift.rsxz;

/**
 * The message's field is called level but carries the gift's bh: 3 means the gift for level 30.
 */
function claimLevelGift(player: Player, { level: id }: Of<typeof CS_22101>): void {
  const { zone } = player;
  const gift = table('sjyl_241')[id];
  // The claim comes last because it takes effect; an unknown gift or an empty stock must end the
  // call before it.
  if (!gift || !isLeft(zone, gift) || !levelGifts.claim(player, id)) return;
  // Counted only after a successful claim, so a refused one uses up no copy.
  copies(zone).set(id, (copies(zone).get(id) ?? 0) + 1);
  // The stock has changed for the whole zone, not just for the claimant.
  for (const other of zone.players) tellLevelGifts(other);
}
