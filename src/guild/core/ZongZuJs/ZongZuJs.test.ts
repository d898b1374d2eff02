/*
 * Plays worship in a started game with its zone: the total shared by the guild, the boxes, the
 * guild's growth and the filling of the bar. Each test starts its own game.
 */
import { type Game, startGame } from '@test/harness/Game';
import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { beforeEach, expect, test } from 'vitest';
import { DAY } from '@/core/time/duration';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { alongMilestones } from '@/ui/widgets/items/alongMilestones';
import { guildOf } from '../ZongZuBase/Guilds.zone';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

test('worships count for the whole guild, whose boxes every member opens once', async () => {
  await expect(game.open(UIConstEnum.zongzu_jisi)).rejects.toThrow('does not open');
  ZongZuBaseCtrl.gInst().CS_30027(0);
  await game.settle();
  await game.open(UIConstEnum.zongzu_jisi);
  const worships = () => ZongZuBaseCtrl.gInst().myData?.godTime ?? 0;
  // Made-up members already count, so the test compares with this number instead of 0.
  const before = worships();
  await game.tap('ZongZuJs.freeBtn');
  expect([worships(), game.read('ViewReward')]).toEqual([before + 1, expect.stringContaining('800')]);
  await game.tapBeside();
  await game.tap('ZongZuJs.costBtn');
  await game.tapBeside();
  expect(game.read('ZongZuJs.costLb')).toBe('剩余次数：2/3');
  // The first box needs 4 worships. The player has added 2, so the made-up members must bring the
  // others.
  await game.tap('ZongZuJs.box0.grid');
  await game.tapBeside();
  expect(ZongZuBaseCtrl.gInst().myData?.personData.rewards).toEqual([1]);

  game.zone.calendar.time += DAY;
  await game.wait(3);
  // The new day drops the player's two worships, while the made-up members' share is counted
  // again.
  expect(worships()).toBe(before);
});

test('a guild that grows has more seats, and another reward for everybody', async () => {
  ZongZuBaseCtrl.gInst().CS_30021('青云门', 12);
  await game.settle();
  await game.tap('ZongZuYard.leader');
  expect(game.read('ZongZuMainInfo')).toMatch(/Lv\.1 .*1\/22/s);
  await game.open(UIConstEnum.zongzu_jisi);
  for (const button of ['freeBtn', 'costBtn', 'costBtn', 'costBtn']) {
    await game.tap(`ZongZuJs.${button}`);
    await game.tapBeside();
  }
  // One free and three paid worships are all that a player has in a day.
  expect(ZongZuBaseCtrl.gInst().myData?.union).toMatchObject({ level: 1, allExp: 400 });
  report(game.player, TaskKind.GuildTrial);
  await game.wait(3);
  expect(ZongZuBaseCtrl.gInst().myData?.union).toMatchObject({ level: 2, allExp: 0 });
  expect(ReddotMgr.getValue(UIConstEnum.zongzu_level_reward)).toBe(1);
  const neighbour = game.zone.players.find((one) => isNeighbour(one) && !guildOf(one)) as Player;
  guildOf(game.player)?.admit(neighbour);
  await game.wait(3);
  // The player's four worships and one for the admitted made-up member make 5.
  expect(ZongZuBaseCtrl.gInst().myData?.godTime).toBe(5);
});

test.each([
  [0, 0],
  [50, 65],
  [100, 300],
  [300, 960],
  [400, 1160],
])('%i of the goals 100, 200, 250 and 300 fill the bar up to %i', (total, value) => {
  // Halfway to the first goal gives half of 130, which is 65, and reaching it jumps the gap to
  // 300. Past the last goal the slope goes on: 860 to 960 over 50 points is 2 a point, so 400
  // gives 860 + 150 * 2 = 1160.
  const segments = { starts: [0, 300, 580, 860], ends: [130, 410, 680, 960] };
  expect(alongMilestones(total, [100, 200, 250, 300], segments)).toBe(value);
});
