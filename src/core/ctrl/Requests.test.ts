import { beforeEach, expect, test, vi } from 'vitest';
import { dropRun } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import { NProtoNum } from '@/protocol/NProtoNum';
import { type RequestChannel, Requests, SendResult } from './Requests';

const { CS_191, CS_251, SC_138, SC_192, SC_194, SC_210, SC_250, SC_252, SC_690 } = NProtoNum;

let send: ReturnType<typeof vi.fn<RequestChannel['send']>>;

beforeEach(() => {
  dropRun();
  send = vi.fn(() => SendResult.Sent);
  Requests.gInst().channel = { send };
});

const ask = (playerId = 7) => Requests.gInst().send(CS_191, { playerId });
const receive = (message: number) => () => Requests.gInst().receive(message);

test.each<[string, () => unknown, number]>([
  ['its answer', receive(SC_192), 2],
  ["the feature's state", receive(SC_194), 2],
  ['a refusal', receive(SC_250), 2],
  ['a gain', receive(SC_210), 2],
  ['a battle', receive(SC_690), 2],
  ['a lost line', () => Requests.gInst().forget(), 2],
  ['five seconds', () => Clock.gInst().passTime(5000), 2],
  ['another message', receive(SC_138), 1],
  ['four seconds', () => Clock.gInst().passTime(4000), 1],
])('after %s a request that is asked again has gone out %3$i times', async (_, pass, times) => {
  ask();
  await pass();
  expect(ask()).toBe(SendResult.Sent);
  expect(send).toHaveBeenCalledTimes(times);
  expect(Requests.gInst().isWaiting(CS_191)).toBe(true);
});

test('other fields are another request, as of a switch, and a heartbeat waits for nothing', () => {
  for (const player of [7, 8, 7]) ask(player);
  for (const _ of [1, 2]) Requests.gInst().send(CS_251);
  expect(send).toHaveBeenCalledTimes(5);
});

test('what could not be sent can be asked again at once', () => {
  send.mockReturnValueOnce(SendResult.Dropped);
  expect([ask(), ask()]).toEqual([SendResult.Dropped, SendResult.Sent]);
  expect(send).toHaveBeenCalledTimes(2);
});

test.each([
  ['was answered by a later heartbeat', [CS_251, SC_252], 1],
  ['knows only of an earlier heartbeat', [SC_252], 2],
  ['could not go out', [], 2],
])('what has to arrive goes out again on the next line when the last one %s', (_, traffic, times) => {
  const requests = Requests.gInst();
  requests.send(CS_251);
  if (!traffic.length) send.mockReturnValueOnce(SendResult.Dropped);
  requests.insist(CS_191, { playerId: 7 });
  for (const id of traffic.length > 1 ? [SC_252, ...traffic] : traffic)
    if (id === CS_251) requests.send(id);
    else requests.receive(id);
  requests.forget();
  // The next line's own heartbeat tells nothing of the last one.
  requests.send(CS_251);
  requests.receive(SC_252);
  requests.resume();
  expect(send.mock.calls.filter(([id]) => id === CS_191)).toHaveLength(times);
  expect(requests.isSettled).toBe(times === 1);
});
