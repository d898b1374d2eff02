/*
 * Sends battle reports from the test server to FightCtrl and checks when a battle ends, closes or
 * makes room for the next. Each test starts a new game and an empty told, which gathers the end
 * and leave events in the order they arrive. The battle tests let seconds pass and compare
 * getFightType with told: a type of 0 with leave_battle last means that the player is out. The
 * last tests turn to skipping and speeds.
 */
import { type Game, startGame } from '@test/harness/Game';
import { Refusal } from '@zone/Refusal';
import { beforeEach, expect, test, vi } from 'vitest';
import { MainLineChalRewardView } from '@/battle/JieSuan/MainLineChalRewardView';
import { clientEvent } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { LoginParams } from '@/core/start/LoginParams';
import { LocalStorageUtils } from '@/core/storage/LocalStorageUtils';
import { UIPackages } from '@/layer/layout/UIPackages';
import { Clock } from '@/layer/time/Clock';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { PlatformMgr } from '@/platform/PlatformMgr';
import type { Values } from '@/protocol/MessageType';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { EntityMgr } from './EntityMgr';
import { SC_690 } from './Fight.messages';
import { FightCtrl } from './FightCtrl';

const TYPE = 1;
const BATTLE = { battleTypeIndex: TYPE, campData: [{ camp: 1 }, { camp: 2 }], extJson: '{}' };
/** Without rounds a battle is over as soon as it has been announced. */
const ANNOUNCED = 2;
/**
 * Longer than two runs of the 3-second close timer, so #closeSoon has to start itself again while
 * the pictures are under way.
 */
const SLOWLY_MS = 8000;

let game: Game;
let told: string[];

beforeEach(async () => {
  game = await startGame();
  told = [];
  for (const event of [MsgType.RoundBattle_End, MsgType.leave_battle]) {
    GameWorld.control.on(event, () => void told.push(event), told);
  }
});

/**
 * Returns when the end has been told but the 3-second timer to close is still running.
 */
async function fight(report: Values<SC_690> = {}): Promise<void> {
  game.player.send(SC_690, { ...BATTLE, ...report });
  await game.wait(ANNOUNCED);
}

test('a battle counts as running until it closes, by itself when no result takes over', async () => {
  await fight();
  expect([FightCtrl.gInst().getFightType(), told]).toEqual([TYPE, [MsgType.RoundBattle_End]]);
  // Two seconds have passed; with three more the close timer must have run out, wherever in those
  // two the battle ended.
  await game.wait(3);
  expect([FightCtrl.gInst().getFightType(), told.at(-1)]).toEqual([0, MsgType.leave_battle]);
  expect(game.sees('FightSkin')).toBe(false);
});

test('it stays on the screen until the pictures of its result have come', async () => {
  const pictures = vi
    .spyOn(UIPackages.prototype, 'loadPictures')
    .mockImplementation(
      (url, done) => void Clock.gInst().after(url === MainLineChalRewardView.URL ? SLOWLY_MS : 0, done),
    );
  await fight({ sysid: UIConstEnum.MainLineChallenge });
  await game.wait(SLOWLY_MS / 1000);
  pictures.mockRestore();
  expect([told, game.sees('MainLineChalRewardView')]).toEqual([[MsgType.RoundBattle_End], true]);
});

test('a result keeps it open, and the next battle follows in its place', async () => {
  await fight();
  // Does what a result does when it takes over: without the timer, nine seconds pass, three times
  // its length, and nothing closes.
  FightCtrl.gInst().removeTimeH();
  await game.wait(9);
  // Must be set before the close is announced, or battle_result_close leaves at once and
  // leave_battle is told.
  FightCtrl.gInst().isNext = true;
  GameWorld.control.notify(MsgType.battle_result_close);
  await fight();
  expect([FightCtrl.gInst().getFightType(), told]).toEqual([
    TYPE,
    [MsgType.RoundBattle_End, MsgType.RoundBattle_End],
  ]);
});

test('a battle that comes while the result of the last one stands takes its place', async () => {
  const stage = { sysid: UIConstEnum.MainLineChallenge };
  await fight(stage);
  await fight(stage);
  expect([told, game.sees('MainLineChalRewardView')]).toEqual([
    [MsgType.RoundBattle_End, MsgType.RoundBattle_End],
    true,
  ]);
});

// The second report arrives before the first battle has told its end, so #take finds that one
// unsettled and has it settled: hence stage 1005 with an empty told.
test('a stage counts as won when another battle cuts its own short', async () => {
  leadTo(game.player, 1004);
  await game.settle();
  const stage = { sysid: UIConstEnum.MainLineChallenge, extJson: '{"insId":1005}' };
  game.player.send(SC_690, { ...BATTLE, ...stage, battleResultStruct: [{ camp: 1, isWin: 1 }] });
  FightCtrl.gInst().CS_691();
  await game.settle();
  expect([told, MainLineGuajiVo.gInst().getCurGuankaId()]).toEqual([[], 1005]);
});

test('a next battle that never comes leaves the player free', async () => {
  await fight();
  FightCtrl.gInst().isNext = true;
  GameWorld.control.notify(MsgType.battle_result_close);
  // No request is open, so the 5-second wait isn't renewed and ends in #leave.
  await game.wait(6);
  expect([FightCtrl.gInst().getFightType(), told.at(-1)]).toEqual([0, MsgType.leave_battle]);
});

test('a next battle is waited for as long as the server takes to answer', async () => {
  await fight();
  game.delayAnswers(8000);
  // Asked before the close, so that the wait sees an open request. At 5 seconds it starts anew; at
  // 7 the old battle still counts, and at 9 the answer, due at 8, has come.
  FightCtrl.gInst().CS_691();
  FightCtrl.gInst().isNext = true;
  GameWorld.control.notify(MsgType.battle_result_close);
  await game.wait(7);
  expect([FightCtrl.gInst().getFightType(), told]).toEqual([TYPE, [MsgType.RoundBattle_End]]);
  await game.wait(ANNOUNCED);
  expect(EntityMgr.gInst().getIsFighting()).toBe(true);
});

test('a next battle that is refused leaves the player free at once', async () => {
  await fight();
  FightCtrl.gInst().isNext = true;
  GameWorld.control.notify(MsgType.battle_result_close);
  expect(FightCtrl.gInst().getFightType()).toBe(TYPE);
  // #hearRefusal leaves only while a next battle is awaited; no time has to pass here.
  game.player.refuse(Refusal.LevelTooLow, 9);
  await game.settle();
  expect([FightCtrl.gInst().getFightType(), told.at(-1)]).toEqual([0, MsgType.leave_battle]);
});

// #take has reset isNext, so the empty report closes the first battle by leaving, and sets no type
// of its own.
test('a report without sides ends the battle before it, and is none itself', async () => {
  await fight();
  await fight({ campData: [] });
  expect([FightCtrl.gInst().getFightType(), game.sees('FightSkin')]).toEqual([0, false]);
});

// A record goes straight to closing, past the notice of RoundBattle_End.
test('a recorded battle ends without a result', async () => {
  await fight({ record: 1 });
  expect(told).toEqual([MsgType.leave_battle]);
});

test('the platform hears of stages that were won', async () => {
  const events = vi.spyOn(PlatformMgr.prototype, 'clientEvent');
  for (const isWin of [0, 1]) {
    await fight({
      sysid: UIConstEnum.MainLineChallenge,
      extJson: '{"insId":1002}',
      battleResultStruct: [{ camp: 1, isWin }],
    });
  }
  expect(events.mock.calls).toEqual([[clientEvent.mainTask, 1002]]);
  events.mockRestore();
});

test.each([
  ['from a level on', 20, 0, true],
  ['after a purchase', 1, 6, true],
  ['not by others', 19, 0, false],
])('battles may be skipped %s', async (_, level, totalRecharge, may) => {
  LoginParams.gInst().isDebugModel = false;
  Object.assign(game.player.role, { level, totalRecharge });
  await game.reload();
  await game.enter();
  // Off again after the new login: debug mode would allow skipping whatever the level.
  LoginParams.gInst().isDebugModel = false;
  expect(FightCtrl.gInst().getIsJump()).toBe(may);
});

test('only unlocked speeds can be chosen, and the choice is kept', () => {
  const control = FightCtrl.gInst();
  const params = LoginParams.gInst();
  control.setCurSpeed(2);
  expect([control.curSpeedIndex, params.globalSpeed]).toEqual([2, 2.4]);
  expect(LocalStorageUtils.gInst().getItem(LocalStorageUtils.battle_speed)).toBe('2');
  // 6 lies above the highest speed, so the setter ignores it and 2 stays.
  control.setCurSpeed(6);
  expect(control.curSpeedIndex).toBe(2);
});

test('a newcomer has one speed, and gets the others on his way', async () => {
  LoginParams.gInst().isDebugModel = false;
  const highest: number[] = [];
  for (const stage of [1003, 1004, 2005, 4005, 8005]) {
    leadTo(game.player, stage);
    // FightCtrl refreshes its speeds on mainlineGuajiguanka_update, so the news has to arrive
    // before the reading.
    await game.settle();
    highest.push(FightCtrl.gInst().maxSpeedIndex);
  }
  expect(highest).toEqual([1, 2, 3, 4, 5]);
});
