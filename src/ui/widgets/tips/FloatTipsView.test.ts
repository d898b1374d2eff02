/*
 * Checks the timing and stacking of floating tips, and that the view closes, stays open and starts
 * afresh when it should. The expected times follow from the 0.4 seconds between lines, the 1.5
 * seconds that a line lasts and the 2 seconds before closing.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test } from 'vitest';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { ItemStruct } from '@/protocol/ItemStruct';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { FloatTipsView } from './FloatTipsView';

const user = new User();

beforeEach(() => startPopUps());

const tell = (tip: string | ItemStruct) => ViewMgr.gInst().showTips(tip);
const seen = () => (user.sees('FloatTipsView') ? user.read('FloatTipsView') : null);

test('tips queue, rise and fade, and the screen goes after the last of them', async () => {
  for (const tip of ['一', '二', '三', '四', '五']) tell(tip);
  expect(seen()).toBe('一');
  // Lines appear at 0, 0.4, 0.8, 1.2 and 1.6 seconds and go 1.5 seconds later, the last at 3.1.
  // The queue is found empty at 2.0, so the view closes at 4.0.
  const times: [seconds: number, text: string | null][] = [
    [0.45, '一 二'],
    [0.4, '一 二 三'],
    [0.6, '一 二 三 四'],
    [0.1, '二 三 四'],
    [0.1, '二 三 四 五'],
    [1.4, '五'],
    [0.1, ''],
    [0.8, ''],
    [0.1, null],
  ];
  for (const [seconds, text] of times) {
    await user.wait(seconds);
    expect(seen()).toBe(text);
  }
});

test('each line pushes the older ones up, items apart from texts', async () => {
  tell('一');
  tell(ItemStruct.create({ type: 4, configId: 0, num: 5 }));
  tell('二');
  tell(ItemStruct.create({ type: 5, configId: 0, num: 6 }));
  await user.wait(0.8);
  expect(seen()).toBe('一 5 仙玉 x5 二 6 灵石 x6');
  const [com, ...lines] = user.get(FloatTipsView).children;
  // Texts are 56 high and items 76, and each kind stacks by itself: 112 and 56 for the texts, 152
  // and 76 for the items.
  expect(lines.map(({ y }) => Number(com?.y) - y)).toEqual([112, 152, 56, 76]);
});

test('a tip that comes in time keeps the screen open', async () => {
  tell('一');
  // The closing was due at 2.4 seconds; the second tip must call it off.
  await user.wait(2.3);
  tell('二');
  await user.wait(1);
  expect(seen()).toBe('二');
});

test('names in refusals show as they were written', async () => {
  await startPopUps({ ztm_007: [{ id: 9, wz: '{0}拒绝了你' }] });
  GlobalCtrl.gInst().SC_250({ code: 9, params: ['[size=90]林[/size]'] });
  expect(seen()).toBe('[size=90]林[/size]拒绝了你');
});

test.each<[string, () => void]>([
  ['a normal close', () => {}],
  ['a return to the login screen', () => SchedulerManager.gInst().unscheduleAll()],
])('after %s tips come as before, one every 0.4 seconds', async (_, leave) => {
  tell('一');
  tell('二');
  // 二 is still waiting here and must not turn up after the view opens again.
  leave();
  ViewMgr.gInst().closeOtherView();
  for (const tip of ['三', '四', '五']) tell(tip);
  expect(seen()).toBe('三');
  await user.wait(0.45);
  expect(seen()).toBe('三 四');
});
