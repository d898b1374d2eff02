import { voucherKinds } from '@/core/role/voucherKinds';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_135, SC_136, SC_138 } from '@/protocol/role.messages';
import { type Goods, ITEM } from '../goods';
import type { Player } from '../Player';
import { playerState } from '../states';
import { table } from '../tables';
import { Turn, type Zone } from '../Zone';

const ACCEPTED = 1;

const payments = playerState(() => ({
  /** The products that the player has bought. */
  bought: new Set<number>(),
  /** What still has to be paid, by order. */
  orders: new Map<string, number>(),
  lastOrder: 0,
}));

/** The one road of all that costs money. */
export function servePayments(zone: Zone): void {
  zone.onEnter(tellPurchases, Turn.Account);
  zone.on(NProtoNum.CS_137, tellPurchases);
  zone.on(CS_135, order);
  // The platforms of development take no money, so nobody else confirms an order.
  zone.onBeat((player) => {
    for (const orderId of payments(player).orders.keys()) confirmOrder(player, orderId);
  });
}

/** Vouchers pay at once; for money the client turns to its platform. */
function order(player: Player, { chargeId }: Of<typeof CS_135>): void {
  const { price } = table('chongzhi_602')[chargeId];
  const vouchers = voucherKinds(chargeId).map((kind): Goods => [ITEM, kind, price]);
  const voucher = vouchers.find((cost) => player.canPay([cost]));
  if (voucher) {
    player.charge([voucher]);
    buy(player, chargeId);
    return;
  }
  const state = payments(player);
  const orderId = `${player.id}-${++state.lastOrder}`;
  state.orders.set(orderId, chargeId);
  player.send(SC_136, { rtn: ACCEPTED, chargeId, orderId });
}

/** The platform has the money. It may say so twice. */
export function confirmOrder(player: Player, orderId: string): void {
  const { orders } = payments(player);
  const chargeId = orders.get(orderId);
  orders.delete(orderId);
  if (chargeId) buy(player, chargeId);
}

/** The player has paid for a product. */
export function buy(player: Player, chargeId: number): void {
  const { zone, role } = player;
  const product = table('chongzhi_602')[chargeId];
  role.totalRecharge += product.price;
  zone.countPayment(player, product);
  const isFirst = !payments(player).bought.has(chargeId);
  payments(player).bought.add(chargeId);
  tellPurchases(player);
  zone.deliver(player, chargeId, isFirst);
}

function tellPurchases(player: Player): void {
  const { vipLevel, vip_exp: vipExp, totalRecharge } = player.role;
  const products = Object.keys(table('chongzhi_602')).map(Number);
  const chargeInfo = products.map((chargeId) => ({
    chargeId,
    hadFirst: payments(player).bought.has(chargeId),
  }));
  player.send(SC_138, { vipLevel, vipExp, totalRecharge, chargeInfo });
}
