/*
 * Makes `purse` the keeper of currencies and sends players their role data and the state of their
 * daily privilege. The privilege is a lasting flag: `giveDailyPrivilege` sets it and tells it at
 * once, and the day hook tells it again.
 */
import { SC_108, SC_31750 } from '@/protocol/role.messages';
import { EXPERIENCE, JADE, STONES } from '@/tables/GoodsList';
import { GoodsKind } from '../goods';
import type { Player } from '../Player';
import { purse, purseOf } from '../purse';
import { playerState } from '../states';
import { Turn, type Zone } from '../Zone';

/** What is bought once and then counts every day. */
export const dailyPrivilege = playerState(() => ({ isBought: false }));

/** The role's own data. */
export function serveRole(zone: Zone): void {
  zone.keep(GoodsKind.Currency, purse);
  zone.onEnter(tellRole, Turn.Role);
  zone.onDay(tellDailyPrivilege, Turn.Account);
}

export function giveDailyPrivilege(player: Player): void {
  dailyPrivilege(player).isBought = true;
  tellDailyPrivilege(player);
}

function tellDailyPrivilege(player: Player): void {
  player.send(SC_31750, { buy: Number(dailyPrivilege(player).isBought) });
}

function tellRole(player: Player): void {
  const amounts = purseOf(player);
  // The role is spread first, so that the purse's amounts replace any fields of the same names in
  // it.
  player.send(SC_108, {
    ...player.role,
    exp: amounts.get(EXPERIENCE),
    money: amounts.get(JADE),
    coin: amounts.get(STONES),
    huobi: [...amounts].map(([huobiType, num]) => ({ huobiType, num })),
  });
}
