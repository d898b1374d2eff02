/*
 * Checks the server-wide controller by posting server messages on the game's control bus and
 * reading the clock, the list of closed systems, the tips and the outgoing requests. Each test
 * begins with a new run in which the controller is registered and its one-second tick is running.
 * The tests of the clock and of the new day depend on the order of messages and on the time that
 * passes between them. A small FightCtrl decides whether a battle is on.
 */
import { pass } from '@test/pass';
import { beforeEach, expect, test, vi } from 'vitest';
import { type RequestChannel, Requests, SendResult } from '@/core/ctrl/Requests';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { DAY, HOUR } from '@/core/time/duration';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { registered } from '@/layer/classes';
import { dropRun, Singleton } from '@/layer/run';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { mergeRows } from '@/tables/mergeRows';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { GlobalCtrl } from './GlobalCtrl';

const { MainLineChallenge, main_city, comVideo } = UIConstEnum;

@registered
class FightCtrl extends Singleton {
  /**
   * 0 means that no battle is on; the tests use 7 for a running one.
   */
  type = 0;

  getFightType(): number {
    return this.type;
  }
}

const post = (id: number, message: object) => GameWorld.control.notify(id, message);

let ctrl: GlobalCtrl;
let tips: unknown[];

// The scheduler has to be ready before regNetLit, which starts the tick of the clock on it. Tips
// are collected as plain values, and the platform is named because closed systems can exempt it.
beforeEach(() => {
  dropRun();
  Config.init(mergeRows([{ ztm_007: [{ id: 5, wz: '{0}与{1}，还是{0}' }] }]));
  SchedulerManager.gInst().init({});
  tips = [];
  vi.spyOn(ViewMgr.gInst(), 'showTips').mockImplementation((tip) => void tips.push(tip));
  LoginParams.gInst().platform = 'here';
  ctrl = GlobalCtrl.gInst();
  ctrl.regNetLit();
});

test('the clock goes on by itself, however many logins there were, until the server corrects it', async () => {
  // A second login must replace the tick and not add one: with two of them, three seconds would
  // lead to 1006 instead of 1003.
  ctrl.regNetLit();
  post(NProtoNum.SC_252, { time: 1000, gmt: 8 });
  await pass(3000);
  expect(ctrl.serverTime).toBe(1003);
  // The server's time wins even when it is behind the client's.
  post(NProtoNum.SC_252, { time: 1001, gmt: 8 });
  expect(ctrl.serverTime).toBe(1001);
});

test('however often the server is asked for the time, no second comes twice', async () => {
  const shown: number[] = [];
  // The server's seconds begin later than the client's.
  let now = -600;
  for (const ms of [900, 200, 100, 750, 100, 940, 20, 970]) {
    await pass(ms);
    now += ms;
    // Read before and after each answer, so that a step back by the answer itself is seen as well.
    shown.push(ctrl.serverTime);
    post(NProtoNum.SC_252, { time: 1000 + Math.floor(now / 1000), gmt: 8 });
    shown.push(ctrl.serverTime);
  }
  expect(shown).toEqual(shown.toSorted());
});

test('refusals of the server are shown in its words', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  // The row for code 5 uses its first parameter twice, and both places must be filled.
  post(NProtoNum.SC_250, { code: 5, params: ['甲', '乙'] });
  // No row has code 0, so it leads to a warning and not to an empty tip.
  post(NProtoNum.SC_250, { code: 0, params: [] });
  expect(tips).toEqual(['甲与乙，还是甲']);
  expect(warn).toHaveBeenCalledExactlyOnceWith('未找到错误码配置', 0);
});

test('systems close and open again, but for the platforms that stay exempt', () => {
  const closed = () => LoginParams.gInst().closeList;
  const change = (sysId: number, state: number, filterList: string[] = []) =>
    post(NProtoNum.SC_22902, { closeStruct: { sysId, state, filterList } });
  // Only system 1 ends up closed: 2 exempts the platform "here", and 3 is open.
  const list = [
    { sysId: 1, state: 1, filterList: ['there'] },
    { sysId: 2, state: 1, filterList: ['here'] },
    { sysId: 3, state: 0, filterList: [] },
  ];
  post(NProtoNum.SC_22900, { closeList: list });
  expect(closed()).toEqual([1]);
  change(4, 1);
  // Closing the same system again must not list it twice.
  change(4, 1);
  change(1, 0);
  // System 2 was never listed, so opening it changes nothing.
  change(2, 0);
  expect(closed()).toEqual([4]);
  // Still closed by its state, but now this platform is exempt, so 4 leaves the list.
  change(4, 1, ['here']);
  expect(closed()).toEqual([]);
});

// The music follows the system alone, while the battle is seen only in the main line and only when
// one is running.
test.each([
  [MainLineChallenge, 7, 'music/fight', true],
  [MainLineChallenge, 0, 'music/fight', false],
  [main_city, 7, 'music/city', false],
])('in system %i with battle %i: %s, battle seen: %o', (system, battle, music, isSeen) => {
  const play = vi.spyOn(MainManager.gInst().soundManager, 'playerMusicLoop').mockReturnValue();
  // Set before sysId, whose setter asks for the battle just once.
  FightCtrl.gInst().type = battle;
  ctrl.sysId = system;
  expect(play).toHaveBeenCalledExactlyOnceWith(music);
  // A hidden battle layer is taken out of its parent.
  expect(ViewMgr.gInst().battleLayer.parent !== null).toBe(isSeen);
});

test('recorded battles wait until the present one is over', () => {
  const send = vi.fn<RequestChannel['send']>(() => SendResult.Sent);
  Requests.gInst().channel = { send };
  // The third request belongs to RoleCtrl and goes through the same check, so all three are
  // refused with the same tip.
  const ask = () => [ctrl.CS_707(1, 2), ctrl.CS_30901(3, 4), RoleCtrl.gInst().CS_199(5, 6, 7)];
  FightCtrl.gInst().type = 7;
  ask();
  expect([tips, send.mock.calls]).toEqual([Array(3).fill('当前正在战斗中'), []]);
  // Nothing was queued meanwhile: the requests go out because they are asked for again.
  FightCtrl.gInst().type = 0;
  ask();
  expect(send.mock.calls).toEqual([
    [NProtoNum.CS_707, { sysid: 1, recordUid: 2 }],
    [NProtoNum.CS_30901, { sysId: 3, passId: 4 }],
    [NProtoNum.CS_199, { battleId: 5, heroId: 6, type: 7 }],
  ]);
});

test('the best battles of a stage are listed if there are any', () => {
  const open = vi.spyOn(ViewMgr.gInst(), 'open').mockReturnValue(true);
  post(NProtoNum.SC_30902, { fastest: null, lowest: null, sysId: 3, passId: 4 });
  expect([tips, open.mock.calls]).toEqual([['暂无记录'], []]);
  // One record is enough, and even an empty object counts as one.
  const records = { fastest: null, lowest: {}, sysId: 3, passId: 4 };
  post(NProtoNum.SC_30902, records);
  expect(open).toHaveBeenCalledExactlyOnceWith(comVideo, records);
});

test('on a new day, and on no other, screens wait for the answers to all that was asked', async () => {
  const refresh = vi.spyOn(ViewMgr.gInst(), 'refresh').mockReturnValue();
  const requests = Requests.gInst();
  requests.channel = { send: () => SendResult.Sent };
  // Before the player has entered the game, a new day renews no screens.
  LoginParams.gInst().isEnterGame = true;
  // This request stays open, and the screens must wait for its answer.
  requests.send(NProtoNum.CS_191);
  // The first message brings a new day; the second repeats the same numbers and must not ask for
  // another renewal.
  for (const _ of ['new', 'the same']) {
    post(NProtoNum.SC_272, { openDays: 2, open08Day: 2 });
    await pass();
  }
  expect(refresh).not.toHaveBeenCalled();
  // Answers the open request. The same day posted once more afterwards leaves it at one refresh.
  requests.receive(NProtoNum.SC_192);
  await pass();
  post(NProtoNum.SC_272, { openDays: 2, open08Day: 2 });
  await pass();
  expect(refresh).toHaveBeenCalledOnce();
});

test('a clock that is late catches up with the new day, and no other one does', () => {
  Requests.gInst().channel = { send: () => SendResult.Sent };
  LoginParams.gInst().isEnterGame = true;
  // A whole number of days is midnight UTC, which is 08:00 at gmt 8, when the day turns.
  const reset = 10 * DAY;
  const times = [reset - 2, reset - HOUR, reset + 2].map((time, index) => {
    post(NProtoNum.SC_252, { time, gmt: 8 });
    // The day count grows each time, so only the distance to the next reset decides: 2 seconds are
    // made up, an hour is not, and just after a reset the next one is almost a day away.
    post(NProtoNum.SC_272, { openDays: 2 + index, open08Day: 2 + index });
    return ctrl.serverTime;
  });
  expect(times).toEqual([reset, reset - HOUR, reset + 2]);
});
