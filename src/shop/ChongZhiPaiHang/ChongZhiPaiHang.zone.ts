/*
 * Runs the ranking of payments on the zone's side. Payments add to the current day's amounts, and
 * each request for a page ranks all players anew from them, so no ladder is stored. When the day
 * changes, the places are paid from the old amounts before these are emptied. Privacy is kept per
 * player and outlasts the day.
 */
import { startActivity } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import { entryOf, type Prize, pageOf, payPlaces, placeOf, type RankedPlace, rank } from '@zone/kit/ladder';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_31301, CS_31303, SC_31302, SC_31304 } from './ChongZhiPaiHang.messages';

const A_YEAR = 365;

const privacy = playerState(() => ({ hide: 0 }));
/** What has been paid on a day that begins at 08:00. */
const payments = zoneState(({ calendar }) => ({
  day: calendar.openDays,
  amounts: new Map<Player, number>(),
}));

export default (zone: Zone): void => {
  startActivity(zone, UIConstEnum.ChongZhiPaiHang, tellPrivacy, { days: A_YEAR });
  zone.onDay(() => endDay(zone));
  zone.onPayment((player, { price }) => {
    // A payment may come before the day's change has been handled; closing the old day first keeps
    // the sum from counting for yesterday.
    endDay(zone);
    payments(zone).amounts.set(player, paidBy(player) + price);
  });
  zone.on(CS_31301, tellPage);
  zone.on(CS_31303, (player, { hide }) => {
    privacy(player).hide = hide;
    tellPrivacy(player);
  });
};

function tellPrivacy(player: Player): void {
  player.send(SC_31304, privacy(player));
}

/**
 * Neighbours have no entry in the map; their sum is worked out from id and day, so it stays the
 * same all day and changes with the next.
 */
function paidBy(player: Player): number {
  const { day, amounts } = payments(player.zone);
  return isNeighbour(player) ? madeUpAmount(player.id, day) : (amounts.get(player) ?? 0);
}

/** Only some of those who are made up pay. */
function madeUpAmount(id: number, day: number): number {
  // Id 3 on day 1 gives 21 + 13 = 34, times 6 is 204; id 4 is not divisible by 3 and pays nothing.
  // The highest sum is 6 * 199 = 1194.
  return id % 3 ? 0 : 6 * ((id * 7 + day * 13) % 200);
}

/**
 * Goes by the day of the payments, not the calendar's. When day 7 is closed the calendar already
 * says 8, yet the cheaper places of days 1 to 7 must still apply.
 */
function prizesOf(zone: Zone): Prize[] {
  const { day } = payments(zone);
  const rows = allRows('czph_237').filter(({ kfts }) => kfts[0] <= day && day <= kfts[1]);
  return rows.map(({ pmqj: places, sbje: least, reward }) => ({ places, least, reward }));
}

/** Whoever has paid the most takes the first place that he has paid enough for. */
function ladderOf(zone: Zone): RankedPlace[] {
  const prizes = prizesOf(zone);
  // Players ranked below the last rewarded place, 50 in the table, are dropped and count as having
  // no place.
  const last = Math.max(...prizes.map(({ places }) => places[1]));
  return rank(zone.players, paidBy, prizes).filter((place) => place.rank <= last);
}

/** Of who hides nobody else learns more than his figure. */
function shownTo(reader: Player, place: RankedPlace) {
  const { hide } = privacy(place.player);
  const entry = entryOf(place);
  const { model } = place.player.card;
  // The replacement keeps only the model, so id and name never leave the zone; the place and the
  // sum still do. The reader sees himself unchanged.
  return { rank: hide && place.player !== reader ? { ...entry, playerInfo: { model } } : entry, hide };
}

function tellPage(player: Player, { page }: Of<typeof CS_31301>): void {
  const ladder = ladderOf(player.zone);
  const own = placeOf(ladder, player);
  // Without a place the rank is 0, but the sum is still sent so that the player sees what he has
  // paid.
  player.send(SC_31302, {
    page,
    myrank: own ? entryOf(own) : { rank: 0, value: paidBy(player) },
    rankList: pageOf(ladder, page).map((place) => shownTo(player, place)),
  });
}

/** The day's places are rewarded by mail, and the list begins anew. */
function endDay(zone: Zone): void {
  const state = payments(zone);
  const { openDays } = zone.calendar;
  // Both the change of day and a payment call this, so the second call of a day must do nothing,
  // or the prizes would go out twice.
  if (state.day === openDays) return;
  payPlaces(ladderOf(zone), prizesOf(zone), { title: '充值排行奖励', ladder: '昨日的充值排行中' });
  // Has to follow the payout, which reads the old day and amounts from this same object.
  Object.assign(state, { day: openDays, amounts: new Map() });
}
