/*
 * Asks the zone's web pages directly through `answer`, without a web server, and checks who is
 * refused, what the server list says about an account and which paths exist. One zone serves a
 * whole test, so a role or a ban added midway shows in the next answer.
 */
import { expect, test } from 'vitest';
import { md5 } from '@/layer/host/md5';
import { startZone } from '../startZone';
import { TestClient } from '../TestClient';
import { answer } from './answer';
import { lobby } from './lobby';
import { SIGNING_KEY } from './signature';

const HOST = 'http://localhost:5173';
const QUERY = 'cmd=202&openid=lin&pf=test_inside';

function get(zone: ReturnType<typeof startZone>, path: string) {
  const { status, text } = answer(zone, { method: 'GET', address: HOST + path });
  // A refusal comes back as its bare status, so tests can compare it with 403 or 404.
  return status === 200 ? JSON.parse(text) : status;
}

test('the server list answers signed requests only, and knows the account', () => {
  const zone = startZone();
  // Names in sorted order, pairs joined without a separator, the key at the end: the text that
  // isSigned builds.
  const sign = md5(`cmd=202openid=linpf=test_inside${SIGNING_KEY}`);
  const signed = `/servers?sign=${sign}&${QUERY}`;
  expect(get(zone, `/servers?${QUERY}`)).toBe(403);
  expect(get(zone, signed)).toMatchObject({ white: 0, black: 0, newPlayer: 1, recent: [] });

  const client = TestClient.withRole(zone, 'lin');
  // A ban doesn't refuse the list; it only turns `black` to 1.
  lobby(zone).banned.add('lin');
  const list = get(zone, signed);
  expect(list).toMatchObject({ black: 1, newPlayer: 0, recent: [{ zoneid: 1, level: 1 }] });
  expect(list.formal[0].clienturl).toBe('ws://localhost:5173/zone');
  client.close();
});

test('tells the review state and the notices, and nothing else', () => {
  const zone = startZone();
  expect(get(zone, '/ov/server/bringInfo?pfCode=x').data).toMatchObject({ bring: 0, keFu: 1 });
  expect(get(zone, '/ov/server/notice?zoneId=1&pfCode=x')).toMatchObject({ code: 0 });
  // Plain objects inherit this name, so it shows that only the table's own paths count as pages.
  expect(get(zone, '/constructor')).toBe(404);
});
