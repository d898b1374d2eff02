/*
 * Checks how the screens of events behave when their event ends or passes into its next period.
 * The pop-ups to try are picked once, while the module loads, from the registered views and the
 * folders of their samples. The first test announces all activities as running, opens a pop-up,
 * announces their end and expects it to be gone. The second compares the looks of a screen before
 * the change, after it, and after opening it again.
 */
import { beginNextPeriod, isAway, restartActivity } from '@zone/core/activities';
import { allRows } from '@zone/tables';
import { expect, test } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { LayerType } from '@/ui/framework/view/LayerType';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { registeredViews } from '@/ui/framework/view/viewRegistry';
import { find } from './harness/find';
import { samplesByFeature } from './samples';
import { startRichly } from './sweeps/beginRichly';
import { differences, lookOf } from './sweeps/lookOf';
import { open, REAL } from './sweeps/openings';

/** No activity announces them. */
const LASTING = /GameClub|QuestionSurvey|ShanCeHuoDong/;
const [RUNNING, ENDED] = [1, 2];
/** Gains stay until the player has seen them. */
const NEWS = ['HunDunShiLianWinView', 'NorthFishRunRewardView'];
/** It belongs to a shop that is always open. */
const SHOP = 'SkinShopRewardView';

/**
 * A view belongs to the feature whose samples name it. Without a sample the feature is an empty
 * string, which matches no event, so the view is left out.
 */
const popUps = registeredViews().filter(({ cls, layer }) => {
  const [feature = ''] = samplesByFeature.find(([, samples]) => cls.name in samples) ?? [];
  const isOfEvent =
    /^activities|NorthFish|SkinZg|ZiXuanShenXing|FirstRecharge/.test(feature) && !LASTING.test(feature);
  return isOfEvent && layer === LayerType.tipsLayer && ![...NEWS, SHOP].includes(cls.name);
});

test('no pop-up outlives its event', async () => {
  const game = await startRichly();
  // Events that are away are started first, so that they can be among the activities copied below.
  for (const { id } of allRows('huodong_209')) if (isAway(game.zone, id)) restartActivity(game.zone, id, {});
  await game.settle();
  // Copied before the first announcement, so that each later one lists the same activities,
  // whatever the client does with its map when they end.
  const activities = [...CustomActCtrl.gInst().actOpenMap.values()].map(
    ({ cfgId, startTime, endTime, qs }) => ({ cfgId, startTime, endTime, qs }),
  );
  const announce = async (state: number) => {
    CustomActCtrl.gInst().SC_6602({ activityList: activities.map((one) => ({ ...one, state })) });
    await game.wait(1);
  };
  const faults: string[] = [];
  for (const { id, viewName } of popUps) {
    // The round before has ended all activities, so they must run again before the next pop-up can
    // open.
    await announce(RUNNING);
    await open(game, viewName);
    if (!ViewMgr.gInst().isShowById(id)) faults.push(`${viewName} does not open`);
    await announce(ENDED);
    if (ViewMgr.gInst().isShowById(id)) faults.push(`${viewName} stays`);
  }
  expect(faults).toEqual([]);
});

test.each([
  'HunDunActMainView',
  'HunDunZhiGouView',
  'SkinZgView',
  'NorthFishMainView',
  'NorthFishFristRechargeView',
])('%s goes on with the next period', async (name) => {
  const game = await startRichly();
  await open(game, name + REAL);
  const before = lookOf(find(name));
  for (const { id } of allRows('huodong_209')) beginNextPeriod(game.zone, id);
  await game.wait(1);
  const after = lookOf(find(name));
  await open(game, name + REAL);
  // The screen has to change while it stays open, before anything opens it again.
  expect(differences(before, after)).not.toEqual([]);
  // Opening it anew must bring nothing more: a difference here means that the open screen was only
  // partly brought up to date.
  expect(differences(after, lookOf(find(name)))).toEqual([]);
});
