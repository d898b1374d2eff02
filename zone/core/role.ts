import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_135, CS_191, SC_108, SC_136, SC_138, SC_192, SC_31750 } from '@/protocol/role.messages';
import { GoodsKind } from '../goods';
import type { Player } from '../Player';
import { purse, purseOf } from '../purse';
import { playerState } from '../states';
import { table } from '../tables';
import { Turn, type Zone } from '../Zone';

/** How often each product was bought. */
const purchases = playerState(() => new Map<number, number>());

const EXP = 3;
const MONEY = 4;
const COIN = 5;
const PURCHASE_ACCEPTED = 1;

/** The role's own data, its purchases, and what others see of it. */
export function serveRole(zone: Zone): void {
  zone.keep(GoodsKind.Currency, purse);
  zone.onEnter(tellRole, Turn.Role);
  zone.onEnter(tellPurchases, Turn.Account);
  zone.onEnter((player) => player.send(SC_31750, { buy: 0 }), Turn.Account);
  zone.on(CS_191, (player, { playerId }) => {
    const asked = zone.find(playerId);
    if (asked) player.send(SC_192, { zoneId: asked.zoneId, playerBase: asked.card });
  });
  zone.on(NProtoNum.CS_137, tellPurchases);
  zone.on(CS_135, (player, { chargeId }) => {
    player.send(SC_136, { rtn: PURCHASE_ACCEPTED, chargeId, orderId: `${player.id}-${zone.time}` });
    buy(player, chargeId);
  });
}

/** The player has paid for a product. */
export function buy(player: Player, chargeId: number): void {
  const bought = purchases(player);
  bought.set(chargeId, (bought.get(chargeId) ?? 0) + 1);
  player.role.totalRecharge += table('chongzhi_602')[chargeId]?.price ?? 0;
  player.zone.deliver(player, chargeId);
  tellPurchases(player);
}

function tellRole(player: Player): void {
  const amounts = purseOf(player);
  player.send(SC_108, {
    ...player.role,
    exp: amounts.get(EXP),
    money: amounts.get(MONEY),
    coin: amounts.get(COIN),
    huobi: [...amounts].map(([huobiType, num]) => ({ huobiType, num })),
  });
}

function tellPurchases(player: Player): void {
  const { vipLevel, vip_exp: vipExp, totalRecharge } = player.role;
  const products = Object.keys(table('chongzhi_602')).map(Number);
  const chargeInfo = products.map((chargeId) => ({ chargeId, hadFirst: purchases(player).has(chargeId) }));
  player.send(SC_138, { vipLevel, vipExp, totalRecharge, chargeInfo });
}
