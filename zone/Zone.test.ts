/*
 * Plays clients against a whole zone held in memory and checks what they hear. The tests share a
 * clock and a zone, both set anew before each one, so each begins at the same moment in a fresh
 * world. A test logs a client in, or takes one that has a role already, sends requests with `ask`,
 * and compares the latest message of a type or the names heard so far. Time passes only when a
 * test raises `now`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { SocketState } from '@/layer/host/Socket';
import { SC_6602 } from '@/protocol/activity.messages';
import { CS_105, SC_102, SC_106 } from '@/protocol/login.messages';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_191, SC_108, SC_120, SC_140, SC_192 } from '@/protocol/role.messages';
import { SC_250 } from '@/protocol/server.messages';
import { startActivity } from './core/activities';
import { GoodsKind } from './goods';
import { beginMaintenance } from './lobby/lobby';
import { Refusal } from './Refusal';
import { startZone } from './startZone';
import { playerState } from './states';
import { TestClient } from './TestClient';
import { Turn, type Zone } from './Zone';

/**
 * 04:00 UTC is noon at UTC+8, the time by which a day begins at 08:00, that is at 00:00 UTC.
 */
const NOON = Date.UTC(2026, 2, 1, 4);
const HOUR = 3_600_000;

let now: number;
let zone: Zone;

beforeEach(() => {
  now = NOON;
  // The zone gets a function, not a number, so raising `now` later moves its clock as well.
  zone = startZone(() => now);
});

test('an account gets a role, and has it when it comes back', () => {
  const first = new TestClient(zone);
  first.logIn('lin');
  expect(first.latest(SC_102)).toEqual({ rtn: 0 });
  first.ask(CS_105, { type: 1, name: '林月' });
  const { heroId } = first.latest(SC_106) ?? {};
  expect(first.latest(SC_106)).toMatchObject({ rtn: 1, currentTime: NOON / 1000, betweenOpen: 1 });
  first.close();

  const second = new TestClient(zone);
  second.logIn('lin');
  second.ask(NProtoNum.CS_103);
  // The 0 above meant an account without a role; 1 shows that the role outlived its closed
  // connection.
  expect(second.latest(SC_102)).toEqual({ rtn: 1 });
  expect(second.latest(SC_108)).toMatchObject({ heroId, name: '林月', level: 1, money: 5000 });
});

test('who enters, and who comes back, hears everything in the order that the client relies on', () => {
  // The three are registered as Feature, Last and First, yet arrive by their turn: SC_356 after
  // SC_108, SC_560 before SC_104, and SC_906 at the end.
  zone.onEnter((player) => player.send(NProtoNum.SC_560));
  zone.onEnter((player) => player.send(NProtoNum.SC_906), Turn.Last);
  zone.onEnter((player) => player.send(NProtoNum.SC_356), Turn.First);
  const client = TestClient.withRole(zone, '林月');
  const pushes = 'SC_258 SC_272 SC_22900 SC_108 SC_356 SC_138 SC_31750 SC_6600 SC_560 SC_104 SC_906'.split(
    ' ',
  );
  // Features add their own in between.
  const heard = () => client.takeHeard().filter((name) => pushes.includes(name));
  expect(heard()).toEqual(pushes);
  client.ask(NProtoNum.CS_107);
  // Coming back repeats the pushes of entering except SC_272, which is expected again once the day
  // changes.
  expect(heard()).toEqual(pushes.filter((name) => name !== 'SC_272'));
});

// A lone space counts as empty, seven characters are too many, and 玄霄 is taken although the test
// has made no other player.
test.each([
  ['an empty name', ' ', Refusal.NameEmpty],
  ['a name that is too long', '一二三四五六七', Refusal.NameTooLong],
  ['the name of another', '玄霄', Refusal.NameTaken],
])('refuses %s', (_, name, code) => {
  const client = new TestClient(zone);
  client.logIn('lin');
  client.ask(CS_105, { type: 1, name });
  // A refusal comes as two messages: SC_250 with the reason, and SC_106 with 0 where success has
  // 1.
  expect(client.latest(SC_250)).toEqual({ code, params: [] });
  expect(client.latest(SC_106)).toMatchObject({ rtn: 0 });
});

test('a second device ends the first, and a maintenance everyone', () => {
  const [first, second] = [TestClient.withRole(zone, '林月'), TestClient.withRole(zone, '林月')];
  expect(first.latest(SC_140)).toEqual({ type: 0 });
  expect(first.readyState).toBe(SocketState.Closed);
  expect(second.readyState).toBe(SocketState.Open);

  beginMaintenance(zone);
  // This one logs in after the maintenance has begun and is turned away like those who were in the
  // game.
  const late = new TestClient(zone);
  late.logIn('su');
  for (const client of [second, late]) {
    expect(client.latest(SC_140)).toEqual({ type: 1 });
    expect(client.readyState).toBe(SocketState.Closed);
  }
});

test('a charge takes all of a cost or nothing', () => {
  const client = TestClient.withRole(zone, '林月');
  const { player } = client;
  const bag = playerState(() => new Map([[2001, 3]]));
  zone.keep(GoodsKind.Item, {
    count: (owner, id) => bag(owner).get(id) ?? 0,
    change: (owner, amounts) => {
      for (const [id, by] of amounts) bag(owner).set(id, (bag(owner).get(id) ?? 0) + by);
    },
  });
  const cost = [
    [4, 0, 4000],
    [1, 2001, 2],
  ] as const;
  // 5000 - 4000 leaves 1000 of the money, and 3 - 2 leaves one item 2001: too little of both for a
  // second charge.
  expect(player.charge(cost)).toBe(true);
  expect(client.latest(SC_120)).toEqual({ attrJson: '{"4":1000}' });
  client.takeHeard();
  expect(player.charge(cost)).toBe(false);
  expect(client.latest(SC_250)?.code).toBe(Refusal.NotEnough);
  // Five of item 4 go to the same balance as kind 4: 1000 + 10 + 5 = 1015. The bag ends at 3 - 2 +
  // 1 = 2. Neither sum would come out if the refused charge had taken anything.
  player.grant([
    [4, 0, 10],
    [1, 4, 5],
    [1, 2001, 1],
  ]);
  expect(client.latest(SC_120)).toEqual({ attrJson: '{"4":1015}' });
  expect(player && bag(player)).toEqual(new Map([[2001, 2]]));
});

test('a new day begins at 08:00, and everybody hears of it once', () => {
  zone.onDay((player) => player.send(NProtoNum.SC_560));
  const client = TestClient.withRole(zone, '林月');
  const days = [];
  // From noon the clock goes to 13:00, 01:00, 02:00, 10:00 and 11:00, so only the fourth step
  // passes 08:00. There SC_560 comes twice: for the new day, and for CS_107, which repeats the
  // pushes of entering.
  for (const hours of [1, 12, 1, 8, 1]) {
    now += hours * HOUR;
    client.takeHeard();
    client.ask(NProtoNum.CS_251);
    client.ask(NProtoNum.CS_107);
    days.push(client.takeHeard().filter((name) => ['SC_272', 'SC_560'].includes(name)));
  }
  const entering = ['SC_560'];
  expect(days).toEqual([entering, entering, entering, ['SC_272', 'SC_560', ...entering], entering]);
});

test('logs what nobody serves and goes on', () => {
  const log = vi.spyOn(console, 'info').mockReturnValue();
  const client = TestClient.withRole(zone, '林月');
  client.ask(NProtoNum.CS_303);
  expect(log).toHaveBeenCalledWith('The zone does not serve CS_303');
  // A served request straight after shows that the unknown one did not stop the connection.
  client.ask(CS_191, { playerId: zone.players[0]?.id });
  expect(client.latest(SC_192)?.playerBase?.name).toBe(zone.players[0]?.role.name);
  // The spy sits on the global console, which the next test's new zone would not reset.
  log.mockRestore();
});

test('a new activity is announced to those who are present', () => {
  const client = TestClient.withRole(zone, '林月');
  startActivity(zone, 1001, () => {}, { period: 3, days: 1 });
  expect(client.latest(SC_6602)?.activityList).toEqual([
    { cfgId: 1001, state: 1, startTime: zone.time, endTime: zone.time + 86_400, qs: 3 },
  ]);
});
