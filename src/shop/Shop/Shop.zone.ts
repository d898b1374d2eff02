/*
 * Sells shop goods on the zone's side and keeps each player's purchases, choices and refreshes.
 * Reports on a whole shop go through tell, which first lets the automatic buying run, so the
 * counts it sends include those purchases. The goods that a shop shows are settled once and kept
 * in the daily state, because a client buys by position in that very list; a refresh drops the
 * list and has it picked anew. Purchases by hand and by themselves share buy, which charges and
 * records, while its callers hand out the goods.
 */
import { type Goods, ITEM, times } from '@zone/goods';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { dailyState, playerState } from '@zone/states';
import { allRows, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Random } from '@/layer/Random';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import type { Row } from '@/tables/Config';
import { Limit } from './Limit';
import { refreshLimits } from './refreshLimits';
import {
  CS_1181,
  CS_1183,
  CS_1185,
  CS_1187,
  CS_1189,
  SC_1184,
  SC_1186,
  SC_1188,
  SC_1190,
} from './Shop.messages';

type Good = Row<'fssp_214'>;

/** So many of its goods a refreshing shop shows at a time. */
const SLOTS = 8;
const MOST_AT_ONCE = 99;
/** A row of the table of status texts. */
const NO_REFRESH_LEFT = 118301;

const customer = playerState(() => ({
  /** The shops of which the client knows. */
  seen: new Set<number>(),
  /** How often limited goods were bought, and in which period. */
  bought: new Map<number, { period: number; count: number }>(),
  /** The shops that buy by themselves, and what. */
  automatic: new Set<number>(),
  chosen: new Map<number, readonly number[]>(),
}));

const today = dailyState(() => ({
  /** What each shop shows. */
  goods: new Map<number, readonly Good[]>(),
  /** Those of whose present goods the player's choice is bought. */
  served: new Set<number>(),
  refreshes: new Map<number, number>(),
}));

export default (zone: Zone): void => {
  const refreshing = allRows('fslx_214').filter(({ shuaxin }) => shuaxin.length);
  // Refreshing shops are told even if the client never asked for them, which also lets their
  // automatic buying run. The Set keeps a shop found in both lists from being told twice.
  zone.onDay((player) => {
    for (const shopId of new Set([...refreshing.map(({ id }) => id), ...customer(player).seen]))
      tell(player, shopId);
  });
  zone.on(CS_1181, (player, { shopId }) => tell(player, shopId));
  zone.on(CS_1183, refresh);
  zone.on(CS_1185, (player, { shopId, position, goodId, count }) => {
    // Positions count from 1. The id must match too, since the list may have changed after the
    // client drew it; a position out of range gives undefined and is refused likewise.
    const good = goodsIn(player, shopId)[position - 1];
    if (good?.id !== goodId || count > mostOf(player, good)) player.refuse(Refusal.NotForSale);
    else if (buy(player, good, count)) award(player, [[ITEM, good.item, good.num * count]]);
  });
  zone.on(CS_1187, (player, { shopId, goodIds }) => {
    customer(player).chosen.set(shopId, goodIds);
    player.send(SC_1188, { goodIds });
  });
  zone.on(CS_1189, (player, { shopId, auto }) => {
    if (auto) customer(player).automatic.add(shopId);
    else customer(player).automatic.delete(shopId);
    player.send(SC_1190, { shopId, auto });
  });
};

function tell(player: Player, shopId: number): void {
  if (!today(player).served.has(shopId)) buyChosen(player, shopId);
  const { seen, automatic, chosen } = customer(player);
  const { free, paid } = refreshesIn(player, shopId);
  seen.add(shopId);
  player.send(SC_1184, {
    shopId,
    shopItems: goodsIn(player, shopId).map((good, index) => slotOf(player, good, index + 1)),
    leftFreshCount: free,
    freshCount: paid,
    auto: Number(automatic.has(shopId)),
    goodIds: chosen.get(shopId),
  });
}

function slotOf(player: Player, good: Good, position: number) {
  return { position, goodId: good.id, count: leftOf(player, good) };
}

/** A refreshing shop shows some of what it has and the player can still buy; all others show everything. */
function goodsIn(player: Player, shopId: number): readonly Good[] {
  const { goods } = today(player);
  const known = goods.get(shopId);
  if (known) return known;
  const stock = allRows('fssp_214').filter(({ shop }) => shop === shopId);
  const shown = table('fslx_214')[shopId]?.shuaxin.length ? pick(player, stock) : stock;
  goods.set(shopId, shown);
  return shown;
}

function pick(player: Player, stock: readonly Good[]): Good[] {
  // A sold-out limited good is dropped; an unlimited one stays, although leftOf gives 0 for it. Of
  // 12 goods left, four are then removed at random and the other 8 keep their order.
  const left = stock.filter((good) => !good.limit.length || leftOf(player, good));
  while (left.length > SLOTS) left.splice(Math.floor(Random.gInst().next() * left.length), 1);
  return left;
}

/** How many free refreshes are left today, and how many were paid. */
function refreshesIn(player: Player, shopId: number) {
  const used = today(player).refreshes.get(shopId) ?? 0;
  const most = table('fslx_214')[shopId]?.shuaxin.length ? limitsOf(shopId).free : 0;
  // With 3 free refreshes and 5 used, free is 0 and paid is 2; with 1 used, free is 2 and paid is
  // 0.
  return { used, free: Math.max(0, most - used), paid: Math.max(0, used - most) };
}

function refresh(player: Player, { shopId }: Of<typeof CS_1183>): void {
  const { used, free, paid } = refreshesIn(player, shopId);
  const cost = table('fslx_214')[shopId]?.shuaxin ?? [];
  if (!cost.length) return;
  if (!free && paid >= limitsOf(shopId).paid) {
    player.refuse(NO_REFRESH_LEFT);
    return;
  }
  if (!free && !player.charge(cost)) return;
  today(player).refreshes.set(shopId, used + 1);
  // Without the list goodsIn picks anew, and without the mark tell buys the player's choice from
  // the new goods.
  today(player).goods.delete(shopId);
  today(player).served.delete(shopId);
  tell(player, shopId);
}

/** Takes the price, and says whether the player has bought. */
function buy(player: Player, good: Good, count: number): boolean {
  if (count < 1 || count > mostOf(player, good) || !player.charge(times(good.cost, count))) return false;
  const position = goodsIn(player, good.shop).indexOf(good) + 1;
  const { bought } = customer(player);
  // Starts from 0 if the last purchase was in an earlier period. With a limit of 5 and 2 bought,
  // buying 2 stores 4, and the slot sent next says 1.
  bought.set(good.id, { period: periodOf(player, good), count: boughtOf(player, good) + count });
  player.send(SC_1186, { shopId: good.shop, shopItemStruct: slotOf(player, good, position) });
  return true;
}

/** Where the shop buys by itself: all that is left of what the player has chosen, as far as he can pay. */
function buyChosen(player: Player, shopId: number): void {
  const { automatic, chosen } = customer(player);
  // Marked even when nothing is bought, so a later tell does not buy from the same goods again.
  // Switching the buying on therefore takes effect only with the next set of goods.
  today(player).served.add(shopId);
  if (!automatic.has(shopId)) return;
  const wanted = goodsIn(player, shopId).filter(({ id }) => chosen.get(shopId)?.includes(id));
  const gains: Goods[] = [];
  // Goods earlier in the list use up the money first. An unlimited good is not bought here at all,
  // as its leftOf is 0.
  for (const good of wanted)
    while (leftOf(player, good) > 0 && player.canPay(good.cost) && buy(player, good, 1))
      gains.push([ITEM, good.item, good.num]);
  if (gains.length) award(player, gains);
}

function mostOf(player: Player, good: Good): number {
  return good.limit.length ? leftOf(player, good) : MOST_AT_ONCE;
}

function leftOf(player: Player, good: Good): number {
  // An empty limit falls back to 0, so callers need limit.length to tell an unlimited good from a
  // sold-out one.
  const [[, most] = [0, 0]] = good.limit;
  return Math.max(0, most - boughtOf(player, good));
}

function boughtOf(player: Player, good: Good): number {
  const latest = customer(player).bought.get(good.id);
  return latest?.period === periodOf(player, good) ? latest.count : 0;
}

function periodOf({ zone: { calendar } }: Player, { limit: [[kind] = [0, 0]] }: Good): number {
  if (kind === Limit.Week) return calendar.week;
  if (kind === Limit.Month) return calendar.month;
  // Life has one constant period, so its count never lapses; the remaining kinds go by the day.
  return kind === Limit.Life ? 0 : calendar.openDays;
}

function limitsOf(shopId: number) {
  const { free, paid } = refreshLimits(shopId);
  return { free: numberIn(free), paid: numberIn(paid) };
}
