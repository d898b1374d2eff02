/*
 * Plays the event in a started game, from the tap on the screen to the zone and back, and reads
 * the result from the views. The first test walks the whole way: progress, the claims of the
 * tasks, the great reward and a reload. The second opens the event while no activity runs.
 */
import { startGame } from '@test/harness/Game';
import { beginActivities } from '@zone/core/activities';
import { expect, test } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { openEntry } from '@/mainline/City/openEntry';
import { kindCalled } from '@/pets/YiShou/kinds';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

const { emperor_arrival } = UIConstEnum;
/**
 * Must match the rows of rhjl_225: with one task left unclaimed the great reward would stay
 * closed.
 */
const TASKS = 5;

test('the tasks lead to the great pet, and then the event is over for the player', async () => {
  const game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
  const isLit = () => ReddotMgr.getValue(emperor_arrival);
  openEntry(emperor_arrival);
  await game.settle();
  expect(game.read('ActEmperorArrivalView.list[1]')).toBe('挑战主线10次 0/10 5 10 80 前往');
  expect([game.read('ActEmperorArrivalView.timeLb'), isLit()]).toEqual(['活动倒计时：14天00时', 0]);

  const { Battle, StrengthenEquipment, QuickIdle, UseItem, Login } = TaskKind;
  // 20 is the highest goal among the tasks, so one report finishes each of them.
  for (const kind of [Login, Battle, StrengthenEquipment, QuickIdle, UseItem]) report(game.player, kind, 20);
  await game.settle();
  expect(isLit()).toBe(1);
  for (let task = 0; task < TASKS; task++) {
    await game.scroll('ActEmperorArrivalView.list', task ? 100 : 0);
    await game.tap(`ActEmperorArrivalView.list[${task}].claimBtn`);
    await game.tapBeside();
  }
  // Still lit although the tasks are claimed, for now the great reward waits. The progress reads
  // 3/3 despite the 20 reported.
  expect([game.read('ActEmperorArrivalView.list[0]'), isLit()]).toEqual([
    '累计登录3天 3/3 20 50 6 已领取',
    1,
  ]);
  await game.tap('ActEmperorArrivalView.grid');
  expect(YiShouCtrl.gInst().getYsDataById(kindCalled('zhulong'))).toHaveLength(1);
  expect([isLit(), CustomActCtrl.gInst().hasIcon(emperor_arrival)]).toEqual([0, false]);
  // The icon must stay away when the state comes anew from the zone.
  await game.reload();
  await game.enter();
  expect(CustomActCtrl.gInst().hasIcon(emperor_arrival)).toBe(false);
});

test('without its activity the event does not open', async () => {
  const game = await startGame();
  expect(ViewMgr.open(emperor_arrival)).toBe(false);
  await game.settle();
  expect(game.read('FloatTipsView')).toBe('活动已结束');
});
