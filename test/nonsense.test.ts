import { beginActivities } from '@zone/core/activities';
import { GoodsKind, ITEM } from '@zone/goods';
import type { Player } from '@zone/Player';
import { purseOf } from '@zone/purse';
import { TestClient } from '@zone/TestClient';
import { table } from '@zone/tables';
import { Writer } from 'protobufjs/minimal';
import { expect, test } from 'vitest';
import { NProtoNum } from '@/protocol/NProtoNum';
import { ALL_TABLES } from '@/tables/allTables';
import { decodeTable } from '@/tables/decodeTable';
import { startRichZone } from './collection';
import '@/foundation';
import { loggedErrors } from './harness/loggedErrors';

const NONSENSE = [0, -1, 987_654_321, 1e12];
const SENSIBLE = [1, 2, 3, 101, 1001, 1101];
const FIELDS = [1, 2, 3, 4];
const MORNING = Date.UTC(2026, 2, 2, 2);

function body(valueOf: (field: number) => number): Uint8Array {
  const writer = new Writer();
  for (const field of FIELDS) writer.uint32(field << 3).int64(valueOf(field));
  return writer.finish();
}

test('nonsense', () => {
  const errors = loggedErrors();
  let now = MORNING;
  const zone = startRichZone(() => now);
  TestClient.withRole(zone, '林');
  const player = zone.players.at(-1) as Player;
  beginActivities(zone, Infinity);
  const items = Object.keys(table('daoju_201')).map(Number);
  player.grant(items.map((id) => [ITEM, id, 1000] as const));
  const found = new Map<string, string>();
  const requests = Object.entries(NProtoNum).filter(([name]) => name.startsWith('CS_'));
  const wealth = () =>
    new Map([
      ...[...purseOf(player)].map(([id, n]) => [`c${id}`, n] as const),
      ...items.map((id) => [`i${id}`, zone.keeperOf(GoodsKind.Item).count(player, id)] as const),
    ]);
  let before = wealth();
  const ids = [
    ...new Set(
      Object.values(ALL_TABLES).flatMap(({ key, data }: any) =>
        Object.keys(decodeTable({ key, data })).map(Number),
      ),
    ),
  ].filter((x) => Number.isSafeInteger(x));
  console.warn('ids', ids.length);
  for (const [name, id] of requests) {
    if (name === 'CS_99') continue;
    const t0 = performance.now();
    let n = 0;
    const tryIt = (what: string, valueOf: (f: number) => number) => {
      n++;
      if (performance.now() - t0 > 700) return;
      try {
        zone.serve(player, Number(id), body(valueOf));
      } catch (error) {
        found.set(`${name} ${(error as Error).stack?.split('\n').slice(0, 3).join(' ')}`, what);
      }
      for (const e of errors.splice(0)) found.set(`${name} ${e.slice(0, 300)}`, what);
    };
    for (const w of [1e12, -1, 0])
      for (const one of ids) {
        tryIt(`1=${one}, else ${w}`, (f) => (f === 1 ? one : w));
        tryIt(`2=${one}, 1=1, else ${w}`, (f) => (f === 2 ? one : f === 1 ? 1 : w));
      }
    const after = wealth();
    for (const [key, n] of after) {
      const b = before.get(key) ?? 0;
      if (!Number.isSafeInteger(n) || n < 0 || n - b > 1e7) found.set(`${name} ${key}: ${b} -> ${n}`, '');
    }
    before = after;
    if (performance.now() - t0 > 700) found.set(`${name} cut`, '');
  }
  now += 1;
  console.warn([...found].map(([a, b]) => `${a} [${b}]`).join('\n'));
  console.warn(errors.length);
  expect(found.size).toBe(0);
}, 1_200_000);
