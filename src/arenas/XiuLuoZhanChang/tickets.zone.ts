import type { Goods } from '@zone/goods';
import type { Player } from '@zone/Player';
import { dailyState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { Of } from '@/protocol/message';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import { standing } from './places.zone';
import { CS_31753, SC_31754 } from './XiuLuoZhanChang.messages';

const TICKET = 212301;
const PRICE = 212302;
const MOST_BOUGHT = 212303;
const FREE_A_DAY = 5;

export const boughtToday = dailyState(() => ({ buyTime: 0, hasFree: false }));

export default (zone: Zone): void => {
  zone.on(CS_31753, buy);
};

/** What a constant lists. */
export const goodsIn = (id: number) => (table('xtcs_206')[id]?.other ?? []) as GoodsList;

export function ticketsFor(fights: number): Goods[] {
  return goodsIn(TICKET).map(([type, id, each]) => [type, id, each * fights]);
}

/** On the first visit of a day. */
export function giveFreeTickets(player: Player): void {
  const state = boughtToday(player);
  if (!state.hasFree) player.grant(ticketsFor(FREE_A_DAY));
  state.hasFree = true;
}

function buy(player: Player, { buyTime }: Of<typeof CS_31753>): void {
  const state = boughtToday(player);
  const [price, limit] = [PRICE, MOST_BOUGHT].map((id) => table('xtcs_206')[id]?.num ?? 0);
  if (buyTime < 1 || state.buyTime + buyTime > Number(limit)) return;
  if (!player.charge([[JADE, 0, buyTime * Number(price)]])) return;
  state.buyTime += buyTime;
  player.grant(ticketsFor(buyTime));
  player.send(SC_31754, { ...standing(player), buyTime: state.buyTime });
}
