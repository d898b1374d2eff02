/*
 * Checks the daily pass from both ends, with the client's screen on one side and the zone's state
 * and calendar on the other. The tests cover claiming before and after a purchase, a purchase with
 * nothing to claim, and the last day of a season with the change to the next.
 */
import { startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { allRows } from '@zone/tables';
import { expect, test } from 'vitest';
import { HOUR } from '@/core/time/duration';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { EmailCtrl } from '../Email/EmailCtrl';
import { passOf } from './activity.zone';
import { currentSeason } from './dailyPass';
import { TaskCtrl } from './TaskCtrl';
import { TaskZlView } from './TaskZlView';
import { report } from './taskBook.zone';

const EGG = 1301;
const LAST_DAY_OF_SEASON = 30;

test('activity fills the pass; whoever buys its paid track late gets all that it has passed', async () => {
  const game = await startGame();
  // Written straight into the zone's state, so the client has to reload and enter again before it
  // can show the 250.
  passOf(game.player).historyActive = 250;
  await game.reload();
  await game.enter();
  await game.open(UIConstEnum.task_zl);
  expect(game.read('TaskZlView.getBtn')).toBe('68元解锁');
  await game.tap('TaskZlView.itemList[0].grid');
  expect(game.read('ViewReward')).toContain('60');
  await game.tapBeside();
  expect(TaskCtrl.gInst().receiveActive).toBe(250);
  const { itemList } = game.get(TaskZlView);
  // The list opens at the first tier not yet taken. The first two are claimed by now, so the third
  // stands at the top.
  expect(itemList.rowAt(2)?.y).toBe(itemList.scroll.position);
  buy(game.player, currentSeason()?.cz ?? 0);
  await game.settle();
  await game.tapBeside();
  await game.tap('TaskZlView.getBtn');
  const paid = Config.rchyzl_218[101]?.award2 ?? [];
  expect(paid[0]?.[1]).toBe(EGG);
  // The free rewards were claimed before the purchase, yet the paid ones for the same tiers are
  // still owed and come all together.
  expect(game.read('ViewReward')).toContain('240');
  await game.tapBeside();
  await game.tap('TaskZlView.getBtn');
  // Activity and claimed activity are both 250 and the paid track has been claimed once, so the
  // button has nothing left to ask for.
  expect(game.read('FloatTipsView')).toBe('没有可领取奖励');
});

test('whoever buys the paid track before he has done anything hears that nothing is ready yet', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.task_zl);
  buy(game.player, currentSeason()?.cz ?? 0);
  await game.settle();
  await game.tapBeside();
  // Both activities are 0, but the new purchase has not been claimed yet, so the button still
  // sends its request instead of answering by itself.
  await game.tap('TaskZlView.getBtn');
  expect(game.read('FloatTipsView')).toContain('没有可领取奖励');
  expect(ReddotMgr.getValue(UIConstEnum.task_zl)).toBe(0);
});

test('the season and all that it has brought last until the morning after its last day', async () => {
  const game = await startGame();
  game.zone.calendar.openDays = LAST_DAY_OF_SEASON;
  passOf(game.player).historyActive = 250;
  game.zone.calendar.time += 17 * HOUR;
  await game.reload();
  await game.enter();
  await game.open(UIConstEnum.task_zl);
  buy(game.player, currentSeason()?.cz ?? 0);
  await game.settle();
  await game.tapBeside();
  // The first day's login counts, too, though nobody has claimed its task.
  expect(game.read('TaskZlView')).toMatch(/剩余时间：04时59分.*活跃度260/);
  expect(game.read('TaskZlView.getBtn')).toBe('一键领取');
});

test('what is done on the last day of a season and not claimed counts for that season', async () => {
  const game = await startGame();
  game.zone.calendar.openDays = LAST_DAY_OF_SEASON;
  await game.wait(3);
  // The day's tasks bring the first step.
  passOf(game.player).historyActive = 50;
  for (const { type } of allRows('rcrw_218')) report(game.player, type, 9);
  // The new day belongs to the next season, while the tasks reported above are still unclaimed.
  game.zone.calendar.openDays++;
  await game.wait(3);
  const letter = [...EmailCtrl.gInst().emailDic.values()].find(({ title }) => title === '活跃战令');
  // passOf now gives the new season's state, hence the 0. The old season's reward of 60 arrives by
  // mail.
  expect([passOf(game.player).historyActive, letter?.adjunct.map(({ count }) => count)]).toEqual([0, [60]]);
});
