/*
 * Plays through guild activity once: finish a task, claim it, see the ranks change, then claim the
 * first milestone.
 */
import { startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';

test('a finished task moves the guild and its member up; what all have reached is paid once', async () => {
  const game = await startGame();
  const guild = ZongZuBaseCtrl.gInst();
  guild.CS_30027(0);
  await game.settle();
  await game.tap('ZongZuMain.baseBg.tabList[1]');
  const before = guild.myData?.active ?? 0;
  expect(game.read('ChildZongZuHuoYue.myRankNumLb')).toBe('0');
  // Five battles are the whole goal of the third task, so one report finishes it.
  report(game.player, TaskKind.Battle, 5);
  await game.settle();
  // The finished task is expected at the top, although its row is the third in the table.
  expect(game.read('ChildZongZuHuoYue.list[0]')).toContain('降妖伏魔(5/5)');
  await game.tap('ChildZongZuHuoYue.list[0].claimBtn');
  await game.tapBeside();
  expect([guild.myData?.active, guild.myData?.personData.active]).toEqual([before + 10, 10]);
  expect(game.read('ChildZongZuHuoYue.myRankNumLb')).toBe('10');
  await game.tap('ChildZongZuHuoYue.tier0.grid');
  await game.tapBeside();
  // Claimed milestones are recorded by threshold, hence 100 and not row id 1.
  expect(guild.myData?.personData.activeReward).toEqual([100]);
  await game.open(UIConstEnum.zongzu_huoyue_rank);
  expect(game.read('ZongZuHuoYueRank.ownRow.numLb')).toBe('10');
});
