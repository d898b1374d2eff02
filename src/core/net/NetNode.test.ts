/*
 * Runs the connection to the zone against sockets in memory and a clock that the tests move on.
 * Each successful connection adds its server end to `lines`, through which a test sends messages
 * or cuts the line, while `received` collects the ids that the client sent and `dialogs` the
 * alerts it opened. The waiting times in the tests follow the limits of `NetNode`, so a change of
 * those limits shifts what is expected here.
 */
import { pass } from '@test/pass';
import { beforeEach, expect, test, vi } from 'vitest';
import { Requests } from '@/core/ctrl/Requests';
import { GameWorld } from '@/core/GameWorld';
import { LoginParams } from '@/core/start/LoginParams';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { registered } from '@/layer/classes';
import { useHost } from '@/layer/host/currentHost';
import { MemorySocket } from '@/layer/host/MemorySocket';
import { memoryHost } from '@/layer/host/memoryHost';
import { dropRun, Singleton } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import { frame, unframe } from '@/protocol/frame';
import { NProtoNum } from '@/protocol/NProtoNum';
import { SC_252 } from '@/protocol/server.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { AlertParams } from '@/ui/widgets/common/dialogs';
import { NetChannelManager } from './NetChannelManager';

const SECOND = 1000;

// Stands in for the login: its request shows up in `received`, which tells a renewed login from
// other traffic.
registered(
  class LoginCtrl extends Singleton {
    cs_loginInfo(): void {
      channel().send(NProtoNum.CS_103);
    }
  },
);

/** The zone's ends of the connections, and what came over them. */
let lines: MemorySocket[];
let received: number[];
let reachable: boolean;
let dialogs: string[];

beforeEach(() => {
  dropRun();
  lines = [];
  received = [];
  dialogs = [];
  reachable = true;
  useHost(memoryHost({ openSocket: connect }));
  SchedulerManager.gInst().init({});
  vi.spyOn(ViewMgr, 'open').mockImplementation((id, params) => {
    if (id === UIConstEnum.com_alert) dialogs.push((params as AlertParams).text);
    return true;
  });
});

/**
 * Refused attempts leave no entry in `lines`, so its length counts only the connections that
 * opened.
 */
function connect(): MemorySocket {
  if (!reachable) return MemorySocket.refused();
  const [client, server] = MemorySocket.pair();
  server.onmessage = ({ data }) => received.push(unframe(new Uint8Array(data)).id);
  lines.push(server);
  return client;
}

const channel = () => NetChannelManager.gInst().game as NonNullable<NetChannelManager['game']>;

async function open({ inGame = true } = {}): Promise<void> {
  // Decides what a loss leads to: a retry when set, the login dialog at once when not.
  LoginParams.gInst().isEnterGame = inGame;
  NetChannelManager.gInst().gameCreate();
  NetChannelManager.gInst().gameConnect('ws://zone');
  await pass();
}

test('sends what waited for the connection, then a heartbeat every two seconds', async () => {
  NetChannelManager.gInst().gameCreate();
  NetChannelManager.gInst().gameConnect('ws://zone');
  expect(channel().send(NProtoNum.CS_107)).toBe(0);
  // Five seconds hold the heartbeats of seconds 2 and 4, after the message that was queued while
  // connecting.
  await pass(5 * SECOND);
  expect(received).toEqual([NProtoNum.CS_107, NProtoNum.CS_251, NProtoNum.CS_251]);
});

test('a zone that keeps silent until somebody logs in waits for whoever still downloads', async () => {
  await open({ inGame: false });
  // Sixty seconds hold about 30 heartbeats, more than the 20 unanswered ones that end a line. They
  // don't count here, because the counter starts at minus infinity until the zone first answers a
  // heartbeat.
  await pass(60 * SECOND);
  expect([dialogs, channel().isWorking]).toEqual([[], true]);
});

test('the log names the zone without what its address carries', () => {
  const log = vi.spyOn(console, 'log');
  NetChannelManager.gInst().gameCreate();
  NetChannelManager.gInst().gameConnect('ws://zone?key=secret');
  expect(log).toHaveBeenCalledWith('请求连接服务器：', 'ws://zone?key=');
});

test('posts every message under its number and passes over one that does not decode', async () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const heard = vi.fn();
  GameWorld.control.on(NProtoNum.SC_252, heard);
  await open();
  // A lone 0xff is a number cut short, so decoding throws; the message after it must still arrive.
  lines[0]?.send(frame(NProtoNum.SC_252, new Uint8Array([0xff])));
  lines[0]?.send(frame(NProtoNum.SC_252, SC_252.encode({ time: 7 })));
  await pass();
  expect(heard.mock.calls.map(([message]) => message.time)).toEqual([7]);
  expect(errors).toHaveBeenCalledWith('协议解析错误', NProtoNum.SC_252, expect.anything());
});

// The arriving id is settled before the handlers run. In the reverse order, SC_192 would count as
// the answer to the CS_191 that its own handler has just sent, and nothing would be left open.
test('a message answers nothing that it leads to', async () => {
  const { CS_191, SC_192 } = NProtoNum;
  GameWorld.control.on(SC_192, () => Requests.gInst().insist(CS_191));
  await open();
  lines[0]?.send(frame(SC_192, new Uint8Array()));
  await pass();
  expect([received, Requests.gInst().isSettled]).toEqual([[CS_191], false]);
});

test('comes back by itself after a loss and logs in again, without what was asked meanwhile', async () => {
  await open();
  lines[0]?.cut();
  // The retry comes 8 seconds after the loss: at 7 the state is still Closed and a request is
  // dropped, at 9 the second line stands. The login is then the only message, as the first
  // heartbeat follows 2 seconds later.
  await pass(7 * SECOND);
  expect(channel().send(NProtoNum.CS_107)).toBe(-1);
  await pass(2 * SECOND);
  expect(lines).toHaveLength(2);
  expect(received).toEqual([NProtoNum.CS_103]);
  expect(dialogs).toEqual([]);
});

test('gives up after five attempts', async () => {
  await open();
  reachable = false;
  lines[0]?.cut();
  // Five attempts, 8 seconds apart, use up 40 seconds, so the dialog is absent at 39 and there at
  // 42. That stays below the 60 seconds after which an outage ends at the login anyway.
  await pass(39 * SECOND);
  expect(dialogs).toEqual([]);
  await pass(3 * SECOND);
  expect(dialogs).toEqual(['重连失败,返回主界面?']);
});

test('goes on trying for as long as the player is away', async () => {
  await open();
  reachable = false;
  lines[0]?.cut();
  await pass();
  // Time passes without frames, as in the background. Two minutes would exceed both the five
  // attempts and the outage limit, but neither is charged while `running` stands still.
  for (let seconds = 0; seconds < 120; seconds++) await Clock.gInst().passTime(SECOND);
  Clock.gInst().dropFrames();
  reachable = true;
  await pass(9 * SECOND);
  expect([dialogs, channel().isWorking]).toEqual([[], true]);
});

test.each([
  ['before the game is entered', () => open({ inGame: false }), '网络已断开,请重新登录'],
  ['after a kick', () => open().then(() => channel().rejectReconnect()), undefined],
  [
    'after a kick at the door',
    () => open({ inGame: false }).then(() => channel().rejectReconnect()),
    undefined,
  ],
])('does not come back %s', async (_, prepare, dialog) => {
  await prepare();
  lines[0]?.cut();
  // Long enough for two retries, had one been planned.
  await pass(20 * SECOND);
  expect([lines.length, dialogs]).toEqual([1, dialog ? [dialog] : []]);
});

test('the late end of a closed connection leaves the next one alone', async () => {
  await open();
  NetChannelManager.gInst().gameClose();
  await pass();
  await open();
  lines[0]?.cut();
  // Too short for a retry after 8 seconds, so an end wrongly taken for a loss would show as a
  // closed state.
  await pass(SECOND);
  expect([channel().getIsConnected(), lines.length, dialogs]).toEqual([true, 2, []]);
});

test('a connection that was closed makes room for the next one, however late the browser tells of its end', async () => {
  await open();
  // The socket's first `close` does nothing, so no end is reported. As `connect` refuses in any
  // state but Closed, `gameClose` has to reach that state by itself.
  vi.spyOn(MemorySocket.prototype, 'close').mockReturnValueOnce();
  NetChannelManager.gInst().gameClose();
  await open();
  expect([channel().isWorking, lines.length]).toEqual([true, 2]);
});
