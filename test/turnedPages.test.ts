/*
 * Opens views whose list is refilled by several tabs, scrolls the list to its end, taps another
 * tab and expects the scroll position to be zero again. Faults are gathered over all the views in
 * one game, so a single run names each view that fails.
 */
import { expect, test } from 'vitest';
import type { UIList } from '@/layer/list/UIList';
import { find } from './harness/find';
import { startRichly } from './sweeps/beginRichly';
import { open } from './sweeps/openings';

test('a list that several tabs fill begins anew with each of them', async () => {
  const game = await startRichly();
  const faults: string[] = [];
  for (const [view, list, tab] of [
    ['ViewGmPanel', 'list', 'systemsTab'],
    ['MeiZhouMeiYueXianGouView', 'list', 'btn_meiyue'],
    ['HunDunTaskView', 'list', 'tab1'],
    ['HunDunZmRankView', 'list', 'rewardBtn'],
    ['KunLunRankView', 'list', 'rewardBtn'],
    ['KunLunTaskView', 'list', 'dayTaskBtn'],
    ['WanJieBaZhuTaoView', 'rankList', 'rankTabList[1]'],
  ] as const) {
    await open(game, view);
    const { scroll } = find(`${view}.${list}`) as UIList;
    scroll.toEnd();
    // A list too short to scroll would stay at 0 and pass the check after the tap without having
    // tested anything.
    if (!scroll.position) faults.push(`${view} has nothing to scroll`);
    await game.tap(`${view}.${tab}`);
    if (scroll.position) faults.push(`${view} stays at ${scroll.position}`);
  }
  expect(faults).toEqual([]);
});
