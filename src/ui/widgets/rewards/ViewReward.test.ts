/*
 * Opens the reward pop-up through ViewMgr and checks how its cells appear, scroll, close and
 * answer taps. Times matter here: cells start 0.1 seconds apart and grow for 0.2 seconds.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test, vi } from 'vitest';
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { hitTest, pathFrom } from '@/layer/touch/hitTest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { makeItemVo } from '../common/itemLists';
import { ViewReward } from './ViewReward';

const user = new User();

beforeEach(() => startPopUps());

/**
 * The item counts rise from first, so each cell can be told by its text: reward(3) reads 2 3 4.
 */
function reward(count: number, first = 2): void {
  const items = Array.from({ length: count }, (_, index) => makeItemVo(5, 0, first + index));
  ViewMgr.open(UIConstEnum.reward_show, items);
}

const alphas = () => user.get(ViewReward).list.children.map(({ alpha }) => alpha);

test('rewards pop up one after the other, and so do others that join them', async () => {
  reward(3);
  expect(alphas()).toEqual([0, 0, 0]);
  await user.wait(0.25);
  // After 0.25 seconds the second cell is 0.15 into its 0.2 seconds, and the third 0.05. With 0
  // digits closeTo allows almost 0.5 either way.
  expect(alphas()).toEqual([1, expect.closeTo(0.75, 0), expect.closeTo(0.25, 0)]);
  reward(8, 10);
  // The eight that join start again from place 0. The last waits 0.7 seconds and is full at 0.9,
  // so 0.88 finds ten full cells and 0.92 all eleven.
  await user.wait(0.88);
  expect(alphas().filter((alpha) => alpha === 1)).toHaveLength(10);
  await user.wait(0.04);
  expect(alphas().filter((alpha) => alpha === 1)).toHaveLength(11);
  expect(user.read('ViewReward.list')).toBe('2 3 4 10 11 12 13 14 15 16 17');
});

test('rewards beyond the third line are scrolled to, and stand there at once', async () => {
  reward(40);
  await user.settle();
  await user.scroll('ViewReward.list', 2000);
  expect(user.read('ViewReward.list[39]')).toBe('41');
  // Scrolling draws this row after open has set the first new index back to infinity, so it
  // doesn't pop in.
  expect(user.get(ViewReward).list.rowAt(39)?.alpha).toBe(1);
  reward(1, 99);
  expect(user.read('ViewReward.list[40]')).toBe('99');
  await user.tapBeside();
  reward(40);
  // Closing has emptied the rewards; otherwise the list would go on from the earlier 41.
  expect([user.read('ViewReward.list[0]'), user.get(ViewReward).list.numItems]).toEqual(['2', 40]);
});

test('a tap beside the rewards closes them and tells it', async () => {
  const closed = vi.fn();
  MsgCenter.on(MsgType.first_charge_close_Reward, closed);
  reward(1);
  await user.settle();
  const view = user.get(ViewReward);
  const besideTheDancer = hitTest(view.toRoot({ x: 20, y: 100 }));
  // The point lies within the bounds of the pop-up, but must not hit it: only then does a tap
  // there count as one beside it.
  expect(besideTheDancer && pathFrom(besideTheDancer)).not.toContain(view);
  await user.tapBeside();
  expect([user.sees('ViewReward'), closed.mock.calls.length]).toEqual([false, 1]);
});

test.each([
  [3001, false],
  [3002, true],
])('at stage %i rewards answer taps: %s', async (stage, touchable) => {
  // The stage is set first, because a cell learns whether it is touchable while it is drawn.
  MainLineGuajiVo.gInst().setCurGuankaId(stage);
  reward(1);
  expect(user.get(ViewReward).list.rowAt(0)?.touchable).toBe(touchable);
});
