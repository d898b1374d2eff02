import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { TaskState } from '@/player/Task/Task.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { getItemCount } from '@/ui/widgets/common/costs';
import { clubProgress } from './clubProgress';
import { GameClubCtrl } from './GameClubCtrl';
import { taskOf } from './showClubTask';

const { game_club, game_club_circle } = UIConstEnum;
const TICKET = 206_100;
const FIRST_SHARE = 101;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

test('a burst of shares counts once; its tickets turn the wheel', async () => {
  await game.open(game_club);
  await game.tap('GameClubShareView.drawBtn');
  expect(game.read('FloatTipsView')).toBe('抽奖次数不足');
  for (const _ of [1, 2, 3]) await game.tap('GameClubShareView.list[0].shareBtn');
  await game.wait(6);
  expect(taskOf(FIRST_SHARE)?.state).toBe(TaskState.Done);
  await game.tap('GameClubShareView.list[0].getBtn');
  await game.tapBeside();
  expect([getItemCount(TICKET), game.read('GameClubShareView.ticketLb')]).toEqual([1, ':1次']);
  game.player.grant([[1, TICKET, 1]]);
  await game.settle();
  // Two quick touches, on a line that is slower than they are.
  for (const _ of [1, 2]) GameClubCtrl.gInst().CS_22603();
  await game.wait(3);
  expect(game.sees('ViewReward')).toBe(true);
  expect([getItemCount(TICKET), GameClubCtrl.gInst().indexList.length]).toEqual([1, 1]);
});

test('what the platform measures counts for its tasks', async () => {
  await game.open(game_club, game_club_circle);
  expect(game.read('GameClubCircleView.list[0].desLb')).toBe('加入游戏圈（1/1）');
  await game.tap('GameClubCircleView.list[0].getBtn');
  await game.tapBeside();
  expect(taskOf(1)?.state).toBe(TaskState.Claimed);
});

test('the time at which somebody has joined counts as one', () => {
  const datum = (type: number, value: number) => ({ dataType: { type }, value });
  const data = JSON.stringify({ dataList: [datum(1, 1_700_000_000), datum(4, 7)] });
  expect(clubProgress(data, [11, 12])).toEqual([
    { key: 11, value: 1 },
    { key: 12, value: 7 },
  ]);
});
