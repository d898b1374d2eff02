/*
 * Sends a zone requests with absurd numbers and checks what becomes of the player's goods and of
 * the answers. Each test starts with a rich zone, a client and its player, made anew in
 * `beforeEach`. The first test serves raw bodies to the zone for each request type there is; the
 * others ask through the client and look at what it has heard since `takeHeard` last emptied the
 * list.
 */
import { beginActivities } from '@zone/core/activities';
import { ITEM } from '@zone/goods';
import type { Player } from '@zone/Player';
import { TestClient } from '@zone/TestClient';
import { table } from '@zone/tables';
import { beforeEach, expect, test } from 'vitest';
import { CS_775 } from '@/battle/BuZhen/BuZhen.messages';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { FEED } from '@/minigames/NorthFish/items';
import { CS_23867, SC_23868 } from '@/minigames/NorthFish/NorthFish.messages';
import { SC_214 } from '@/player/Bag/Bag.messages';
import { NProtoNum } from '@/protocol/NProtoNum';
import { startRichZone } from './collection';
import { bodyOf } from './harness/bodyOf';
import { loggedErrors } from './harness/loggedErrors';
import { wealthOf } from './harness/wealthOf';

const MORNING = Date.UTC(2026, 2, 2, 2);
/**
 * Too large for 32 bits, yet still a safe integer.
 */
const HUGE = 1e12;
const NONSENSE = [0, -1, 987_654_321, HUGE];
const FIELDS = [1, 2, 3, 4];
/**
 * The limit for a single kind of goods in the first test, far above the 100 of each item granted
 * there.
 */
const MUCH = 1e6;
const FOX_CARDS = 1141;

let client: TestClient;
let player: Player;
beforeEach(() => {
  // Whatever fails here fails the test.
  loggedErrors();
  // The zone is told the same time at every call, so for its clock no time passes between
  // requests.
  const zone = startRichZone(() => MORNING);
  client = TestClient.withRole(zone, '林');
  player = client.player;
  beginActivities(zone, Infinity);
});

/** One field holds nonsense, and the others hold the same number. */
const bodyWith = (place: number, nonsense: number, others: number) =>
  bodyOf(FIELDS.map((field) => (field === place ? nonsense : others)));

test('no request fails for what it says, or makes anybody rich', () => {
  // With 100 of each item, requests that cost something can be paid for.
  player.grant(Object.keys(table('daoju_201')).map((id) => [ITEM, Number(id), 100] as const));
  const requests = Object.entries(NProtoNum).filter(([name]) => name.startsWith('CS_'));
  // Four numbers in four places with two fillings make 32 bodies for each request. The player is
  // not reset in between, so later requests meet what earlier ones have left.
  const generous = requests.find(([, id]) => {
    for (const nonsense of NONSENSE)
      for (const place of FIELDS)
        for (const others of [1, HUGE])
          player.zone.serve(player, Number(id), bodyWith(place, nonsense, others));
    // Looked at after all 32 bodies; `find` stops at the first request that breaks a limit, and so
    // names it.
    return Object.values(wealthOf(player)).some(
      (count) => !Number.isSafeInteger(count) || count < 0 || count > MUCH,
    );
  });
  expect(generous).toBeUndefined();
});

test('in every mode somebody waits, whoever is asked for', () => {
  // A numeric enum also lists its names among its values; only the numbers are modes.
  const modes = Object.values(BuzhenType).filter((mode) => typeof mode === 'number');
  for (const sysId of modes)
    for (const key of NONSENSE) {
      // Empties the list, so that only the answer to the next request is compared.
      client.takeHeard();
      client.ask(CS_775, { sysId, key });
      // The mode and the key stand on both sides only to show in a failure which pair it was.
      expect([sysId, key, client.takeHeard()]).toEqual([sysId, key, ['SC_776']]);
    }
});

test.each([
  ['33,000 pieces of food', FEED, 33_000, () => client.ask(CS_23867, { type: 1, all: 1 }), SC_23868],
  ['the cards of 22,000 pets', FOX_CARDS, 220_000, () => client.ask(NProtoNum.CS_215), SC_214],
] as const)('%s are used up step by step, and each step is answered', (_, item, count, useAll, answer) => {
  player.grant([[ITEM, item, count]]);
  const before = wealthOf(player)[item];
  for (const _ of ['once', 'again']) {
    client.takeHeard();
    useAll();
    expect(client.takeHeard()).toContain(answer.name);
  }
  expect(wealthOf(player)[item]).toBeLessThan(before ?? 0);
});
