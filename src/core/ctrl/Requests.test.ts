import { beforeEach, expect, test, vi } from 'vitest';
import { dropRun } from '@/layer/run';
import { UIRoot } from '@/layer/stage/UIRoot';
import { Clock } from '@/layer/time/Clock';
import { TouchInput } from '@/layer/touch/TouchInput';
import { NProtoNum } from '@/protocol/NProtoNum';
import { type RequestChannel, Requests, SendResult } from './Requests';

const { CS_191, SC_138, SC_192, SC_194, SC_210, SC_250, SC_690 } = NProtoNum;

let send: ReturnType<typeof vi.fn<RequestChannel['send']>>;

beforeEach(() => {
  dropRun();
  send = vi.fn(() => SendResult.Sent);
  Requests.gInst().channel = { send };
});

const ask = (playerId = 7) => Requests.gInst().send(CS_191, { playerId });

/** Asks as a button does. */
function tap(playerId?: number): SendResult | undefined {
  let result: SendResult | undefined;
  UIRoot.gInst().view.onClick(() => {
    result = ask(playerId);
  });
  TouchInput.gInst().begin(1, 9, 9);
  TouchInput.gInst().end(1);
  return result;
}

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
])('after %s a second tap has sent its request %3$i times', async (_, pass, times) => {
  tap();
  await pass();
  expect(tap()).toBe(SendResult.Sent);
  expect(send).toHaveBeenCalledTimes(times);
});

test('other fields are another request, and what no finger has done goes out as often as it is asked', () => {
  tap();
  tap(8);
  ask();
  ask();
  expect(send).toHaveBeenCalledTimes(4);
});

test('what could not be sent can be asked again at once', () => {
  send.mockReturnValueOnce(SendResult.Dropped);
  expect([tap(), tap()]).toEqual([SendResult.Dropped, SendResult.Sent]);
  expect(send).toHaveBeenCalledTimes(2);
});
