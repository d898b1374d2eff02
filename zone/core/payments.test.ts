/*
 * Plays a client's orders against a freshly started zone and reads the outcome from the latest
 * messages it was sent. An order stays open until `confirmOrder` is called, by the test itself or
 * by the zone's beat, so where `beat` stands decides what has been paid.
 */
import { expect, test } from 'vitest';
import { CS_135, SC_136, SC_138 } from '@/protocol/role.messages';
import { SC_250 } from '@/protocol/server.messages';
import { rowIn } from '@/tables/rowIn';
import { Refusal } from '../Refusal';
import { startZone } from '../startZone';
import { TestClient } from '../TestClient';
import { allRows, table } from '../tables';
import { confirmOrder } from './payments';

const PRODUCT = 1;
/**
 * Must equal the product's price in `chongzhi_602`, as it is compared with the total paid.
 */
const PRICE = 6;
const VOUCHER = 101;
/** It is bought once. */
const PRIVILEGE = () => allRows('mrtq_616')[0]?.czsp ?? 0;

function start() {
  const zone = startZone();
  const client = TestClient.withRole(zone, '林月');
  const { player } = client;
  const paid = () => client.latest(SC_138)?.totalRecharge;
  return { client, player, paid };
}

test('an order is paid when the platform says so, and once, however often it does', () => {
  const { client, player, paid } = start();
  client.ask(CS_135, { chargeId: PRODUCT });
  const { orderId = '' } = client.latest(SC_136) ?? {};
  expect(paid()).toBe(0);
  // The first call removes the order, so the second and the later beat find nothing to deliver.
  for (let time = 0; time < 2; time++) confirmOrder(player, orderId);
  client.beat();
  expect(paid()).toBe(PRICE);
  expect(client.latest(SC_138)?.chargeInfo).toContainEqual({ chargeId: PRODUCT, hadFirst: true });
});

test('a voucher that covers the price is spent instead of money', () => {
  const { client, player, paid } = start();
  player.grant([[1, VOUCHER, PRICE]]);
  client.ask(CS_135, { chargeId: PRODUCT });
  // Vouchers deliver without an order, hence no SC_136; the price still counts as paid, and all 6
  // vouchers are gone.
  expect([client.latest(SC_136), paid(), player.canPay([[1, VOUCHER, 1]])]).toEqual([
    undefined,
    PRICE,
    false,
  ]);
});

test('what is owned is refused before it costs anything, but whatever was ordered in time is given', () => {
  const { client, player, paid } = start();
  const chargeId = PRIVILEGE();
  const { price } = rowIn(table('chongzhi_602'), chargeId);
  // Both orders come before the beat, while nothing is owned yet, so both are accepted and then
  // delivered: twice the price.
  for (let time = 0; time < 2; time++) client.ask(CS_135, { chargeId });
  client.beat();
  expect([paid(), player.role.totalRecharge]).toEqual([2 * price, 2 * price]);
  client.ask(CS_135, { chargeId });
  expect([client.latest(SC_250)?.code, client.latest(SC_136)]).toMatchObject([
    Refusal.NotForSale,
    { rtn: 0, chargeId },
  ]);
  // The refused order was never stored, so this beat adds nothing.
  client.beat();
  expect(paid()).toBe(2 * price);
});
