/*
 * Plays the server and the clock against `Requests`, to check when a request is held back, what
 * ends its wait and what goes out again on a new line. A mock channel records what is sent.
 * `answer` lets time pass after its message, because a wait ends only a frame after the message
 * that ends it. Tests that call `receive` directly can put several messages into one frame.
 */
import { pass } from '@test/pass';
import { beforeEach, expect, test, vi } from 'vitest';
import { dropRun } from '@/layer/run';
import { NProtoNum } from '@/protocol/NProtoNum';
import { type RequestChannel, Requests, SendResult } from './Requests';

const { CS_135, CS_191, SC_192, CS_193, CS_199, SC_210, SC_250, CS_251, CS_6603, SC_252, SC_690, CS_707 } =
  NProtoNum;

let send: ReturnType<typeof vi.fn<RequestChannel['send']>>;
let requests: Requests;

beforeEach(() => {
  dropRun();
  requests = Requests.gInst();
  send = vi.fn(() => SendResult.Sent);
  requests.channel = { send };
});

const ask = (playerId = 7) => requests.send(CS_191, { playerId });
const sent = (id = CS_191) => send.mock.calls.filter(([other]) => other === id).length;

/** The server answers, if not by a heartbeat, which goes out two seconds later. */
async function answer(message: NProtoNum): Promise<void> {
  // Heartbeats come two seconds apart, but a distinct request has to be 2.5 seconds older than an
  // answered one. Sent at 0, it outlasts the heartbeat of 2000, as 0 < 2000 - 2500 is false, and
  // ends with that of 4000.
  await pass(message === SC_252 ? 2000 : 0);
  if (message === SC_252) requests.beat();
  await pass();
  requests.receive(message);
  await pass();
}

/** The next line's own heartbeat tells nothing of the last one. */
async function breakLine(): Promise<void> {
  requests.forget();
  // `isLost` is still set here, so this answer settles no errand, although its heartbeat is the
  // later one.
  await answer(SC_252);
  requests.resume();
}

test.each([
  ['its own answer', [SC_192], SendResult.Sent],
  ['a gain, which may be one', [SC_210], SendResult.Sent],
  ['something else', [NProtoNum.SC_202], SendResult.HeldBack],
  ['a heartbeat, which may overtake it', [SC_252], SendResult.HeldBack],
  ['heartbeats for seconds', [SC_252, SC_252], SendResult.Sent],
])('after %s the same request is %i', async (_, messages, result) => {
  expect([ask(), ask()]).toEqual([SendResult.Sent, SendResult.HeldBack]);
  for (const message of messages) await answer(message);
  expect(ask()).toBe(result);
});

// No frame passes between the messages, so an answered request is still listed. The battle fits
// 707 best, which ends 191 before it too and leaves 135. Once 192 has begun the answer to 191, a
// gain counts as the rest of it, whereas a second refusal moves on to 135.
test.each([
  ['a gain answers what was asked first', [CS_191, CS_135], [SC_210], [CS_135]],
  ['a battle answers who asked for it, and whoever was first', [CS_191, CS_707, CS_135], [SC_690], [CS_135]],
  ['its number tells an answer from those of its ten', [CS_193, CS_191, CS_199], [SC_192], [CS_199]],
  ['the rest of an answer ends no other wait', [CS_191, CS_135], [SC_192, SC_210], [CS_135]],
  ['each refusal ends a wait', [CS_191, CS_135], [SC_250, SC_250], []],
])('%s', async (_, asked, messages, left) => {
  for (const id of asked) requests.send(id);
  for (const message of messages) requests.receive(message);
  await pass();
  expect(asked.filter((id) => requests.isWaiting(id))).toEqual(left);
});

// The request for 8 follows 1000 ms after that for 7, too late to be distinct, so 192 doesn't end
// it. It is marked as answered all the same, and the refusal passes on to 135.
test('what was asked for two in turn takes no refusal from others', async () => {
  ask();
  await pass(1000);
  ask(8);
  requests.send(CS_135);
  for (const message of [SC_192, SC_192, SC_250]) requests.receive(message);
  await pass();
  expect(requests.isWaiting(CS_135)).toBe(false);
});

// An order has to be 10 seconds older than the heartbeat: four reach only about 8, seven reach 14.
test.each([
  [4, SendResult.HeldBack],
  [7, SendResult.Sent],
])('an order, which waits for a payment service, is %i heartbeats later %i', async (beats, result) => {
  requests.send(CS_135);
  for (let beat = 0; beat < beats; beat++) await answer(SC_252);
  expect(requests.send(CS_135)).toBe(result);
});

// The catalogue gives it an empty list of answers, so `send` doesn't remember it.
test('what has no answer is never held back', () => {
  for (const _ of [1, 2]) requests.send(CS_6603, { cfgId: 7 });
  expect([sent(CS_6603), requests.isBusy]).toEqual([2, false]);
});

// Asked in turn, the last request can't tell its answer from an earlier one's, so it takes a later
// heartbeat to end the wait.
test.each([
  ['in turn', 1000, [SC_192], SendResult.HeldBack],
  ['in turn', 1000, [SC_192, SC_252], SendResult.Sent],
  ['at once', 0, [SC_192], SendResult.Sent],
])(
  'other fields are another request, as of a switch; asked %s, they are answered so',
  async (_, ms, messages, result) => {
    for (const player of [7, 8, 7]) {
      await pass(ms);
      ask(player);
    }
    expect(sent()).toBe(3);
    for (const message of messages) await answer(message);
    expect(ask()).toBe(result);
  },
);

test.each<[string, () => unknown]>([
  ['could not be sent', () => send.mockReturnValueOnce(SendResult.Dropped) && ask()],
  ['was lost with the line', () => ask() && requests.forget()],
])('what %s can be asked again at once', async (_, lose) => {
  lose();
  expect([ask(), requests.isWaiting(CS_191)]).toEqual([SendResult.Sent, true]);
  await answer(SC_192);
  expect(requests.isWaiting(CS_191)).toBe(false);
});

test('who waits for all answers hears once, after the latest, or not at all when the line is lost', async () => {
  const act = vi.fn();
  ask();
  requests.whenAnswered(act);
  requests.send(NProtoNum.CS_2203);
  // The same function replaces its entry, which now names both requests.
  requests.whenAnswered(act);
  await answer(SC_192);
  expect(act).not.toHaveBeenCalled();
  await answer(NProtoNum.SC_2204);
  expect(act).toHaveBeenCalledOnce();
  ask();
  requests.whenAnswered(act);
  requests.forget();
  await answer(SC_192);
  expect(act).toHaveBeenCalledOnce();
});

test.each<[string, () => unknown, number]>([
  ['was answered', () => answer(SC_192), 1],
  ['gave something else', () => answer(SC_210), 2],
  ['knows of a later heartbeat', () => requests.receive(SC_252) ?? answer(SC_252), 1],
  ['knows only of an earlier heartbeat', () => requests.receive(SC_252), 2],
  ['is silent', () => {}, 2],
])('what has to arrive goes out again on the next line if the last one %s', async (_, hear, times) => {
  // This heartbeat is older than the errand, so its answer proves nothing about it.
  requests.beat();
  await pass();
  requests.insist(CS_191, { playerId: 7 });
  await hear();
  await breakLine();
  expect([sent(), requests.isSettled]).toEqual([times, times === 1]);
});

test('what could not go out has not arrived, whatever the server says', async () => {
  send.mockReturnValueOnce(SendResult.Dropped);
  // `sentAt` stays infinite, so no heartbeat counts as later.
  requests.insist(CS_191, { playerId: 7 });
  await answer(SC_252);
  await breakLine();
  expect(sent()).toBe(2);
});

test('all that has to arrive does, however often it is the same', async () => {
  for (let time = 0; time < 3; time++) {
    // Each errand is its own cause, so equal fields aren't held back: three go out now and three
    // more after `resume`.
    requests.insist(CS_191, { playerId: 7 });
    await pass(6000);
  }
  requests.forget();
  requests.resume();
  expect(sent()).toBe(6);
});

// Neither a waiting request nor an act sends a heartbeat; that is left to `beat`.
test('heartbeats go out by themselves alone', async () => {
  ask();
  requests.whenAnswered(() => {});
  await pass(5000);
  expect(sent(CS_251)).toBe(0);
});
