/*
 * Tests the controller through messages instead of taps. Battle ends are announced inside the
 * client, other messages are sent as if by the server, and the results are read from the idle
 * data, the tips and the fight controller.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { BattleResultStruct, SC_690 } from '@/battle/Fight/Fight.messages';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { SC_430 } from '@/player/Setting/Setting.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { BATTLE_ENDS } from './battleEnds';
import { SC_556 } from './ZhuxianGuaji.messages';

const ANNOUNCED_AND_CLOSED = 6;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const vo = () => MainLineGuajiVo.gInst();

/** The last frame of a battle has been played. */
function endBattle(sysid: number, isWin: number, extJson: string): void {
  const battleResultStruct = [BattleResultStruct.create({ camp: 1, isWin })];
  GameWorld.control.notify(MsgType.RoundBattle_End, SC_690.create({ sysid, extJson, battleResultStruct }));
}

// The player stands at 1003 before each row. Only a victory that names its stage moves him, to
// 2005; a silent victory and a defeat leave him there.
test.each([
  ['a victory', 1, '{"insId":2005}', 2005],
  ['a victory that says nothing', 1, '', 1003],
  ['a defeat', 0, '{"insId":2005}', 1003],
])('after %s the main line is told where the player stands', (_, isWin, extJson, stage) => {
  const heard: number[] = [];
  vo().setCurGuankaId(1003);
  // Listening begins after the stage is set, and the stage is read inside the handler. A single
  // right entry thus proves that the data was changed before the message, and that the message
  // came once.
  GameWorld.control.on(MsgType.mainlineGuajiguanka_update, () => heard.push(vo().getCurGuankaId()));
  endBattle(UIConstEnum.MainLineChallenge, isWin, extJson);
  expect(heard).toEqual([stage]);
});

test('only the latest chapter that was announced is kept', async () => {
  const announce = async (...other: [key: number, value: number][]) => {
    game.player.send(SC_430, { other: other.map(([key, value]) => ({ key, value })) });
    await game.settle();
    return vo().isNottouchtheChapter;
  };
  // Key 11 is that of the chapter: it comes twice, and the later value 2 wins over 1. The list
  // after it has no such key and must leave the chapter as it was.
  expect(await announce([11, 1], [2, 50], [11, 2])).toEqual({ 2: false });
  expect(await announce([1, 50], [2, 50])).toEqual({ 2: false });
});

test('a claim without income says so', async () => {
  // The new start time has to be kept although there are no goods.
  game.player.send(SC_556, { rewardStartTime: 5 });
  await game.settle();
  expect(game.read('FloatTipsView')).toBe('当前暂无奖励可领取');
  expect(vo().getGuajiInfo().rewardStartTime).toBe(5);
});

test('after the battle of any system, known or not, the player can move on', async () => {
  const campData = [{ camp: 1 }, { camp: 2 }];
  // The last one stands for a system without an entry in BATTLE_ENDS. The details are no JSON, so
  // settling has to cope with that too.
  for (const sysid of [...Object.keys(BATTLE_ENDS).map(Number), UIConstEnum.XixingZhiluPutong]) {
    game.player.send(SC_690, { sysid, battleTypeIndex: 1, campData, extJson: 'broken' });
    await game.wait(ANNOUNCED_AND_CLOSED);
    ViewMgr.close(UIConstEnum.MainLineChalReward);
    await game.settle();
    // The system is part of the comparison so that a failure names it. Type 0 means that no fight
    // is left running.
    expect([sysid, FightCtrl.gInst().getFightType()]).toEqual([sysid, 0]);
  }
});
