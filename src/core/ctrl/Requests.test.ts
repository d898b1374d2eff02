import { beforeEach, expect, test, vi } from 'vitest';
import { dropRun } from '@/layer/run';
import { NProtoNum } from '@/protocol/NProtoNum';
import { type RequestChannel, Requests, SendResult } from './Requests';

const { CS_191, CS_193, CS_251 } = NProtoNum;

let send: ReturnType<typeof vi.fn<RequestChannel['send']>>;
let requests: Requests;

beforeEach(() => {
  dropRun();
  requests = Requests.gInst();
  send = vi.fn(() => SendResult.Sent);
  requests.channel = { send };
});

const ask = (playerId = 7) => requests.send(CS_191, { playerId });
const sent = () => send.mock.calls.map(([id]) => id);
/** All that is asked at once has gone out, and its heartbeat. */
const moment = () => Promise.resolve();

test('a heartbeat follows all that is asked at once, and its answer lets the same be asked again', async () => {
  requests.beat();
  expect([ask(), ask(), requests.send(CS_193)]).toEqual([
    SendResult.Sent,
    SendResult.HeldBack,
    SendResult.Sent,
  ]);
  await moment();
  expect(sent()).toEqual([CS_251, CS_191, CS_193, CS_251]);
  requests.hear();
  expect([ask(), requests.isWaiting(CS_191)]).toEqual([SendResult.HeldBack, true]);
  requests.hear();
  expect([requests.isWaiting(CS_191), ask()]).toEqual([false, SendResult.Sent]);
});

test('what a message leads to goes out once, whatever is on its way', () => {
  ask();
  requests.follow({}, () => expect([ask(), ask()]).toEqual([SendResult.Sent, SendResult.HeldBack]));
  expect(ask()).toBe(SendResult.HeldBack);
});

test('other fields are another request, as of a switch', async () => {
  for (const player of [7, 8, 7]) ask(player);
  expect(send).toHaveBeenCalledTimes(3);
});

test.each<[string, () => unknown]>([
  ['could not be sent', () => send.mockReturnValueOnce(SendResult.Dropped) && ask()],
  ['was lost with the line', () => ask() && requests.forget()],
])('what %s can be asked again at once', async (_, lose) => {
  lose();
  expect(ask()).toBe(SendResult.Sent);
  await moment();
  // The heartbeat tells of the second one.
  expect(requests.isWaiting(CS_191)).toBe(true);
  requests.hear();
  expect(requests.isWaiting(CS_191)).toBe(false);
});

test('who waits for all answers hears once, after the latest, or not at all when the line is lost', async () => {
  const act = vi.fn();
  for (const _ of [1, 2]) {
    requests.whenAnswered(act);
    await moment();
  }
  requests.hear();
  expect(act).not.toHaveBeenCalled();
  requests.hear();
  expect(act).toHaveBeenCalledOnce();
  requests.whenAnswered(act);
  await moment();
  requests.forget();
  requests.beat();
  requests.hear();
  expect(act).toHaveBeenCalledOnce();
});

test('what is asked before there is a line keeps no later heartbeat from following', async () => {
  send.mockReturnValueOnce(SendResult.Dropped);
  requests.whenAnswered(() => {});
  await moment();
  ask();
  await moment();
  expect(sent()).toEqual([CS_251, CS_191, CS_251]);
});

test.each([
  ['was answered by a later heartbeat', 2, 1],
  ['knows only of an earlier heartbeat', 1, 2],
  ['could not go out', 0, 2],
])('what has to arrive goes out again on the next line when the last one %s', async (_, answers, times) => {
  requests.beat();
  if (!answers) send.mockReturnValueOnce(SendResult.Dropped);
  requests.insist(CS_191, { playerId: 7 });
  await moment();
  for (let answer = 0; answer < answers; answer++) requests.hear();
  requests.forget();
  // The next line's own heartbeat tells nothing of the last one.
  requests.beat();
  requests.hear();
  requests.resume();
  expect(sent().filter((id) => id === CS_191)).toHaveLength(times);
  expect(requests.isSettled).toBe(times === 1);
});
