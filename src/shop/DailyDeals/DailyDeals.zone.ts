/*
 * Runs the zone's side of the daily deals: it sells gifts singly or as a bundle, remembers for the
 * day what was paid, and hands gifts out when they are claimed. A payment goes through keep, and
 * the player is then told the new state; a claim picks gifts from those on offer and leaves it to
 * the shared rewards to decide which are ready.
 */
import { startActivity } from '@zone/core/activities';
import { sell } from '@zone/core/payments';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { dailyState } from '@zone/states';
import { allRows, numberIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { CS_21801, SC_21800 } from './DailyDeals.messages';

const { daily_deals } = UIConstEnum;
const ALL = 0;
/** They never end. */
const DAYS = 36_500;

const today = dailyState(() => ({ buyList: [] as number[] }));
/** The free gift, and what was paid. */
const deals = new Rewards({
  name: '每日特惠',
  state: dailyState,
  // A gift without a spid needs no payment, so it is reached each day.
  reachedBy: (player) =>
    offeredTo(player)
      .filter(({ id, spid }) => !spid || today(player).buyList.includes(id))
      .map(({ id, gmnr: reward }) => ({ id, reward })),
});

export default (zone: Zone): void => {
  startActivity(zone, daily_deals, tell, { days: DAYS });
  sell(zone, {
    rowsFor: dealsFor,
    product: 'product',
    // One bought gift bars every product that holds it: after gift 2 the bundle is off, while gift
    // 3 still sells alone. A second payment that comes through all the same is dealt with in keep.
    canBuy: (player, { gifts }) => !gifts.some(({ id }) => today(player).buyList.includes(id)),
    give(player, { gifts }) {
      for (const gift of gifts) keep(player, gift);
      tell(player);
    },
  });
  zone.on(CS_21801, claim);
};

function tell(player: Player): void {
  player.send(SC_21800, {
    actId: daily_deals,
    getList: deals.claimedOf(player),
    buyList: today(player).buyList,
  });
}

/** Today's gifts, one by one and all together. */
function dealsFor(player: Player) {
  const gifts = offeredTo(player).filter(({ spid }) => spid);
  return [
    ...gifts.map((gift) => ({ product: gift.spid, gifts: [gift] })),
    { product: numberIn(Constant.Bundle), gifts },
  ];
}

/** What can't be claimed today is given at once: a gift of yesterday, and one that was paid twice. */
function keep(player: Player, gift: Row<'M_117'>): void {
  const { buyList } = today(player);
  // The row is compared by identity, so allRows has to hand out the same objects each time.
  const isWaiting = offeredTo(player).includes(gift) && !buyList.includes(gift.id);
  if (isWaiting) buyList.push(gift.id);
  else award(player, gift.gmnr);
}

function offeredTo({ zone }: Player): Row<'M_117'>[] {
  const { openDays } = zone.calendar;
  // Both ends of the range count. A row without one falls back to 0 and 0, so no day from 1 on
  // offers it.
  return allRows('M_117').filter(({ kfts: [[first = 0, last = 0] = []] }) => {
    return first <= openDays && openDays <= last;
  });
}

function claim(player: Player, { cfgId }: Of<typeof CS_21801>): void {
  // The client names a gift by its lbid, while claims and payments are kept by id.
  const wanted = offeredTo(player).filter(({ lbid }) => cfgId === ALL || lbid === cfgId);
  const ids = wanted.map(({ id }) => id);
  if (deals.claimAll(player, ids)) tell(player);
  else player.refuse(Refusal.NothingReady);
}
