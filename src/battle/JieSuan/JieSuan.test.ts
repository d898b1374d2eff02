/*
 * Plays through the result of a battle in a started game: which page is seen, how it replaces
 * another, and what is told to the rest of the game when it closes. Most tests open the view with
 * a made-up result, while one sends a whole report and lets the battle run. Every test gets a
 * fresh game, so views and listeners of one don't reach the next.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import {
  BattleCountStruct,
  BattleResultStruct,
  CountStruct,
  GeneralCountStruct,
  SC_690,
} from '@/battle/Fight/Fight.messages';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ComChalRewardView } from '@/mainline/ZhuxianGuaji/ComChalRewardView';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { ResultRecord } from './ResultRecord';

const { MainLineChalReward, MainLineChalSpecificReward, MainLineChallenge } = UIConstEnum;
const FENGHUANG = 404080;
const YOULANG = 404540;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const unit = (gid: number, countValue: number) =>
  GeneralCountStruct.create({ gid, countStruct: [CountStruct.create({ countType: 1, countValue })] });

function resultOf(isWin: boolean, more: Partial<ResultRecord> = {}): ResultRecord {
  // The signs differ on purpose: -90 outweighs 10 only if amounts are compared without them, and
  // the first test expects the name of that second pet.
  const generalCountStruct = [unit(FENGHUANG, 10), unit(YOULANG, -90)];
  const battleCountStruct = [BattleCountStruct.create({ camp: 1, generalCountStruct })];
  return {
    sysid: MainLineChalSpecificReward,
    isWin,
    data: SC_690.create({ battleCountStruct }),
    ...more,
  };
}

test('a result that follows at once takes the place of the one before', async () => {
  // Not awaited, so that the second result arrives while the first is still opening.
  ViewMgr.open(MainLineChalReward, resultOf(true));
  await game.open(MainLineChalReward, resultOf(false));
  expect([game.sees('ComChalRewardView'), game.sees('MainLineChalFailView')]).toEqual([false, true]);
  expect(game.read('MainLineChalRewardView.txt_lihuiName')).toBe('幽狼');
  // Index 1 is the second system in the row of `xtcs_206`, the equipment, so its view has to open
  // and the result has to go.
  await game.tap('MainLineChalFailView.list_wayBtn[1]');
  expect([game.sees('MainLineChalRewardView'), game.sees('EquipView')]).toEqual([false, true]);
});

test('a page that is shown again while its pieces still grow ends at its full size', async () => {
  await game.open(MainLineChalReward, resultOf(true));
  // A quarter of a second stops amid the growth; opening again then has to start over without
  // keeping a half-grown size.
  await game.wait(0.25);
  await game.open(MainLineChalReward, resultOf(true));
  await game.wait(3);
  const pieces = game.get(ComChalRewardView).getAniNodes();
  // The expected list is made from the pieces themselves, so it fits however many there are. A
  // piece must also take taps again, not just have its full scale.
  expect(pieces.map(({ scaleX, touchable }) => [scaleX, touchable])).toEqual(pieces.map(() => [1, true]));
});

test('a lost battle waits on the screen until the player has seen its result', async () => {
  // `isWin: 0` for camp 1 is a defeat of the player.
  const battleResultStruct = [BattleResultStruct.create({ camp: 1, isWin: 0 })];
  const campData = [{ camp: 1 }, { camp: 2 }];
  game.player.send(SC_690, {
    battleTypeIndex: 1,
    sysid: MainLineChallenge,
    extJson: '{}',
    campData,
    battleResultStruct,
  });
  // Long enough for the battle to run out and the result to open by itself.
  await game.wait(9);
  // The fight type is still 1 beneath the open result; only closing it sets the type back to 0.
  expect([game.sees('MainLineChalFailView'), FightCtrl.gInst().getFightType()]).toEqual([true, 1]);
  await game.tap('MainLineChalRewardView.btn_close');
  expect([game.sees('MainLineChalRewardView'), FightCtrl.gInst().getFightType()]).toEqual([false, 0]);
});

// The first two words are the same for both results. Only the last differs: a victory here opens
// the offer of the first recharge with 2, a defeat reports a failure.
test.each([
  ['a victory on the main line', resultOf(true), ['close', 'end', 'open 2']],
  ['a defeat', resultOf(false, { sysid: UIConstEnum.demon_tower_battle }), ['close', 'end', 'fail']],
])('after %s everybody hears in turn that it is over', async (_, result, expected) => {
  const heard: string[] = [];
  const note = (event: MsgType, word: string) =>
    GameWorld.control.on(event, (data?: unknown) => void heard.push([word, data ?? []].flat().join(' ')), {});
  note(MsgType.mainlineGuajia_rewardViewClose, 'close');
  note(MsgType.battle_result_close, 'end');
  note(MsgType.first_charge_fail, 'fail');
  note(MsgType.first_charge_open, 'open');
  await game.open(MainLineChalReward, result);
  // Nothing is awaited between closing and checking, so the events have to be sent during the
  // close itself.
  ViewMgr.close(MainLineChalReward);
  expect(heard).toEqual(expected);
});

test('the next battle is asked for before the result closes', async () => {
  const againFunc = () => {
    // Stands for asking for the next battle. The flag has to be set before the view closes, as
    // closing would otherwise leave the battle.
    FightCtrl.gInst().isNext = true;
  };
  const tower = { sysid: UIConstEnum.demon_tower_battle, systemID: UIConstEnum.demon_tower };
  await game.open(MainLineChalReward, resultOf(false, { ...tower, againFunc }));
  expect(game.read('MainLineChalRewardView.btn_next')).toBe('下一关');
  let left = 0;
  // Counts how often the battle is left; 0 at the end shows that the next one can follow directly.
  GameWorld.control.on(MsgType.leave_battle, () => left++, {});
  await game.tap('MainLineChalRewardView.btn_next');
  expect([game.sees('MainLineChalRewardView'), left]).toEqual([false, 0]);
});
