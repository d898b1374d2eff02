/*
 * Checks a pass with one free and one paid track against a real zone, with currencies kept in the
 * purse. Each test moves the shared `points` and `period`, which the pass reads through closures,
 * then compares what lands in the purse or in mails. `beforeEach` builds zone, player and pass
 * anew, so no claim carries over between tests.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { SC_312 } from '@/player/Email/Email.messages';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_135, SC_136 } from '@/protocol/role.messages';
import type { Row } from '@/tables/Tables';
import type { Connection } from '../Connection';
import { buy, servePayments } from '../core/payments';
import { GoodsKind } from '../goods';
import type { Player } from '../Player';
import { purse, purseOf } from '../purse';
import { periodStates } from '../states';
import { Zone } from '../Zone';
import { Pass } from './Pass';

/**
 * Ids of currencies, not of tracks: the free track of a pass has the number 0.
 */
const [FREE, PAID] = [900, 901];
const TRACK = 77;
const PRODUCT = 1;

let zone: Zone;
let player: Player;
let period: number;
let points: number;
let pass: Pass;

beforeEach(() => {
  [period, points] = [1, 0];
  zone = new Zone();
  servePayments(zone);
  zone.keep(GoodsKind.Currency, purse);
  zone.keep(GoodsKind.Item, { count: () => 0, change: () => {} });
  player = zone.addPlayer('林月', 1);
  pass = new Pass({
    name: '战令',
    state: periodStates(() => period),
    pointsOf: () => points,
    offersFor: () => [{ id: TRACK, cz: PRODUCT } as Row<'zl_010'>],
    // Each step brings as much as it takes, so a sum tells which steps were given: 10 the first,
    // 20 the second, 30 both.
    stepsFor: () => [10, 20].map((at) => ({ at, free: [[FREE, 0, at]], paid: { [TRACK]: [[PAID, 0, at]] } })),
  });
  pass.serve(zone, () => {});
});

const owned = () => [FREE, PAID].map((currency) => purseOf(player).get(currency) ?? 0);

const order = () => zone.serve(player, NProtoNum.CS_135, CS_135.encode({ chargeId: PRODUCT }));

/** What the mails that come meanwhile have attached. */
function mailedDuring(run: () => void): unknown[] {
  // Clearing matters when a test calls this twice, as the spy would still hold the earlier mails.
  const send = vi.spyOn(player, 'send').mockClear();
  run();
  const mails = send.mock.calls.filter(([message]) => message === SC_312) as unknown as [
    0,
    Of<typeof SC_312>,
  ][];
  return mails.map(([, { mail }]) => mail?.attack.map(({ type, num }) => [type, num]));
}

test('each step pays once; who buys late gets what he has passed, and who pays again all of it again', () => {
  points = 15;
  for (let time = 0; time < 2; time++) pass.claim(player);
  expect([owned(), pass.claimedUpTo(player)]).toEqual([[10, 0], 10]);
  buy(player, PRODUCT);
  pass.claim(player);
  expect(owned()).toEqual([10, 10]);
  // The track is open already, so both of its steps come at once, even the one at 20 that 15
  // points don't reach: 10 + 10 + 20 = 40.
  buy(player, PRODUCT);
  expect(owned()).toEqual([10, 40]);
});

test('what is left comes by mail when the period ends, also what was ordered before and paid after it', () => {
  points = 20;
  zone.beat(player);
  order();
  // The old period has to pay by the 20 points it last saw, not by the present figure.
  points = 0;
  period = 2;
  expect(mailedDuring(() => pass.claim(player))).toEqual([[[FREE, 30]]]);
  // The order holds on to the standing it was made in, so the payment opens the track there and
  // leaves the new period's closed.
  expect(mailedDuring(() => zone.beat(player))).toEqual([[[PAID, 30]]]);
  expect(pass.isOpen(player, TRACK)).toBe(false);
});

test('what was reached with the last request before the end comes by mail, too', () => {
  player.connection = { send: () => {} } as unknown as Connection;
  pass.claim(player);
  zone.on(NProtoNum.CS_309, () => {
    points = 20;
  });
  zone.serve(player, NProtoNum.CS_309, new Uint8Array());
  [points, period] = [0, 2];
  expect(mailedDuring(() => zone.beat(player))).toEqual([[[FREE, 30]]]);
});

test('a track that is open can be ordered no more', () => {
  buy(player, PRODUCT);
  const answer = vi.spyOn(player, 'send');
  order();
  expect(answer).toHaveBeenLastCalledWith(SC_136, { rtn: 0, chargeId: PRODUCT });
});
