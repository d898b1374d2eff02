import { periodOf } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import { sell } from '@zone/core/payments';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_22001, CS_22101, CS_22201, SC_22000, SC_22100, SC_22200 } from './KaiFuQingDian.messages';

const { xinfu_tehui, shengji_youli, limit_exchange } = UIConstEnum;

/** By row: how often an offer was bought, and something exchanged. */
const counts = playerState(() => ({
  offers: new Map<number, number>(),
  exchanges: new Map<number, number>(),
}));
const claimedLevels = playerState(() => new Set<number>());

export default (zone: Zone): void => {
  zone.on(CS_22001, claimOffer);
  zone.on(CS_22101, claimLevelGift);
  zone.on(CS_22201, exchange);
  sell(zone, {
    rowsFor: () => Object.values(table('xfth_240')),
    product: 'czsp',
    canBuy: isLeft,
    give: giveOffer,
  });
};

export function tellOffers(player: Player): void {
  const infoList = [...counts(player).offers].map(([cfgId, buyNum]) => ({ cfgId, buyNum }));
  player.send(SC_22000, { infoList });
}

export function tellLevelGifts(player: Player): void {
  const gifts = Object.values(table('sjyl_241'));
  const serverCount = gifts.map((gift) => ({ id: gift.bh, count: claimsOf(player.zone, gift) }));
  player.send(SC_22100, { levels: [...claimedLevels(player)], serverCount });
}

export function tellExchanges(player: Player): void {
  const infoList = [...counts(player).exchanges].map(([cfgId, exchangeNum]) => ({ cfgId, exchangeNum }));
  player.send(SC_22200, { actId: limit_exchange, infoList });
}

const add = (counter: Map<number, number>, id: number) => counter.set(id, (counter.get(id) ?? 0) + 1);

function isLeft(player: Player, { bh, gmcs }: Row<'xfth_240'>): boolean {
  return periodOf(player.zone, xinfu_tehui) > 0 && (counts(player).offers.get(bh) ?? 0) < gmcs;
}

function claimOffer(player: Player, { cfgId }: Of<typeof CS_22001>): void {
  const offer = table('xfth_240')[cfgId];
  if (offer && !offer.czsp && isLeft(player, offer)) giveOffer(player, offer);
}

function giveOffer(player: Player, { bh, reward }: Row<'xfth_240'>): void {
  add(counts(player).offers, bh);
  award(player, reward);
  tellOffers(player);
}

/** Made-up players have claimed all that they could. */
function claimsOf({ players }: Zone, { bh, cjcs: [level = 0] }: Row<'sjyl_241'>): number {
  return players.filter((player) =>
    isNeighbour(player) ? player.role.level >= level : claimedLevels(player).has(bh),
  ).length;
}

function claimLevelGift(player: Player, { level: id }: Of<typeof CS_22101>): void {
  const gift = table('sjyl_241')[id];
  const [level = 0] = gift?.cjcs ?? [];
  const isLeft = gift && claimsOf(player.zone, gift) < gift.rsxz && periodOf(player.zone, shengji_youli);
  if (!isLeft || player.role.level < level || claimedLevels(player).has(id)) return;
  claimedLevels(player).add(id);
  award(player, gift.reward);
  for (const other of player.zone.players) tellLevelGifts(other);
}

function exchange(player: Player, { cfgId }: Of<typeof CS_22201>): void {
  const row = table('xsdh_243')[cfgId];
  const { exchanges } = counts(player);
  const isOffered =
    row?.qs === periodOf(player.zone, limit_exchange) && (exchanges.get(cfgId) ?? 0) < row.dhcs;
  if (!isOffered || !player.charge(row.cost)) return;
  add(exchanges, cfgId);
  award(player, row.reward);
  tellExchanges(player);
}
