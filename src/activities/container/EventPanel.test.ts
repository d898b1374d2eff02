/*
 * Checks that panels of events count down to the end given by the server's state, even where their
 * tab's activity ends later. All activities are started, one that ends sooner is named in the
 * state, and the label must show the time left to that one.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities } from '@zone/core/activities';
import { beforeEach, expect, test } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { SC_10160 } from '@/shop/XianShiAct/XianShiAct.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_31720 } from '../KunLun/KunLun.messages';
import { SC_23200 } from '../TreasureHunt/TreasureHunt.messages';
import { termText } from './termText';

const { kunlun_zl, kunlun_day, kunlun_task, kunlun_active } = UIConstEnum;
const { treasure_rechage, treasure_task, treasure_zl, xianshi_zhigou } = UIConstEnum;
/** It ends before all of them. */
const NAMED = UIConstEnum.TianMingQianChou;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
});

test.each([
  ['KunLunZlView', kunlun_zl],
  ['KunLunDayView', kunlun_day],
  ['KunLunTaskView', kunlun_task],
  ['KunLunActiveView', kunlun_active],
  ['TreasureHuntRechargeView', treasure_rechage],
  ['TreasureHuntTaskView', treasure_task],
  ['TreasureHuntZlView', treasure_zl],
  ['XianShiZhiGouView', xianshi_zhigou],
])('%s counts down to the end that the state names, not to that of its tab', async (view, id) => {
  const named = CustomActCtrl.gInst().getActVoByUid(NAMED) as CustomActVo;
  await game.open(id);
  // All three states are sent whichever view is open, so the table above needs no message for each
  // row. The first two name the activity, the third gives its end directly.
  game.player.send(SC_31720, { qs: 1, actId: NAMED });
  game.player.send(SC_23200, { qs: 1, actId: NAMED, token: {} });
  game.player.send(SC_10160, { qs: 1, endTime: named.endTime });
  // Lets the countdown tick, so the label must hold the right end after redrawing too.
  await game.wait(2);
  // The prefix is left empty and the text only contained, as views may put different words before
  // it.
  expect(game.read(`${view}.timeLb`)).toContain(termText(named, ''));
});
