import { voucherKinds } from '@/core/role/voucherKinds';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_135, SC_136, SC_138 } from '@/protocol/role.messages';
import { rowIn } from '@/tables/rowIn';
import { type Goods, ITEM } from '../goods';
import type { Player } from '../Player';
import { Refusal } from '../Refusal';
import { playerState, zoneState } from '../states';
import { table } from '../tables';
import { Turn, type Zone } from '../Zone';

interface Sale<Row> {
  /** All that is ever sold, also when its time is over. */
  rowsFor(player: Player): readonly Row[];
  /** The column with the product. */
  readonly product: keyof Row;
  /** Whether the player may order it now; an order that he may not place costs nothing. */
  canBuy?(player: Player, row: Row): boolean;
  /** Gives what was paid for, whatever has changed since the order: again if it was paid again. */
  give(player: Player, row: Row, isFirst: boolean): void;
}

/** Something for sale, as it was when the player ordered it. */
interface Offer {
  readonly canBuy: boolean;
  give(isFirst: boolean): void;
}

type Counter = (player: Player, chargeId: number) => Offer[];

interface Order {
  readonly chargeId: number;
  readonly offer?: Offer;
}

enum Answer {
  Refused,
  Accepted,
}

const counters = zoneState(() => [] as Counter[]);
const payments = playerState(() => ({
  /** The products that the player has bought. */
  bought: new Set<number>(),
  /** What still has to be paid, by order. */
  orders: new Map<string, Order>(),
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

/** Sells rows of a table for money. A row may hold what the player has chosen: he gets it as he has ordered it. */
export function sell<Row>(zone: Zone, { rowsFor, product, canBuy, give }: Sale<Row>): void {
  counters(zone).push((player, chargeId) =>
    rowsFor(player)
      .filter((row) => row[product] === chargeId)
      .map((row) => ({
        canBuy: canBuy?.(player, row) ?? true,
        give: (isFirst) => give(player, row, isFirst),
      })),
  );
}

/** Of several offers for a product the one that can be bought. */
function offerOf(player: Player, chargeId: number): Offer | undefined {
  const offers = counters(player.zone).flatMap((offersOf) => offersOf(player, chargeId));
  return offers.find(({ canBuy }) => canBuy) ?? offers[0];
}

/** Vouchers pay at once; for money the client turns to its platform. */
function order(player: Player, { chargeId }: Of<typeof CS_135>): void {
  const product = table('chongzhi_602')[chargeId];
  const offer = offerOf(player, chargeId);
  if (!product || !offer?.canBuy) {
    player.refuse(Refusal.NotForSale);
    player.send(SC_136, { rtn: Answer.Refused, chargeId });
    return;
  }
  const vouchers = voucherKinds(chargeId).map((kind): Goods => [ITEM, kind, product.price]);
  const voucher = vouchers.find((cost) => player.canPay([cost]));
  if (voucher) {
    player.charge([voucher]);
    deliver(player, { chargeId, offer });
    return;
  }
  const state = payments(player);
  const orderId = `${player.id}-${++state.lastOrder}`;
  state.orders.set(orderId, { chargeId, offer });
  player.send(SC_136, { rtn: Answer.Accepted, chargeId, orderId });
}

/** The platform has the money. It may say so twice. */
export function confirmOrder(player: Player, orderId: string): void {
  const { orders } = payments(player);
  const paid = orders.get(orderId);
  orders.delete(orderId);
  if (paid) deliver(player, paid);
}

/** The player has paid for a product without an order. */
export function buy(player: Player, chargeId: number): void {
  if (!table('chongzhi_602')[chargeId]) player.refuse(Refusal.NotForSale);
  else deliver(player, { chargeId, offer: offerOf(player, chargeId) });
}

function deliver(player: Player, { chargeId, offer }: Order): void {
  const { zone, role } = player;
  const { bought } = payments(player);
  const product = rowIn(table('chongzhi_602'), chargeId);
  const isFirst = !bought.has(chargeId);
  role.totalRecharge += product.price;
  zone.countPayment(player, product);
  bought.add(chargeId);
  tellPurchases(player);
  offer?.give(isFirst);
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
