/*
 * Plays through the choice dialog as a player would: choosing, confirming, cancelling and pressing
 * long. `offer` opens it with numbered entries, and the handlers write each answer with its index
 * into `heard`, which the tests compare.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test } from 'vitest';
import { Handler } from '@/core/utils/Handler';
import { makeItemVo } from '../common/itemLists';
import { ClaimState, type GridComStatue } from '../items/GridComStatue';
import { type Choice, ComSelect } from './ComSelect';

const user = new User();
const heard: unknown[] = [];

beforeEach(async () => {
  // Emptied in place, because the array is a constant shared by all tests.
  heard.length = 0;
  await startPopUps();
});

async function offer(count: number, choice: Partial<Choice> = {}): Promise<void> {
  // The entry at index 0 has the count 1, so the text of an entry is its index plus one.
  const itemArr = Array.from({ length: count }, (_, index) => makeItemVo(4, 0, index + 1));
  const callback = (word: string) => Handler.create(null, (index) => heard.push([word, index]));
  // `choice` is spread last and can replace the entries or the handlers.
  ComSelect.showByParame({ itemArr, onOK: callback('ok'), onCancel: callback('cancel'), ...choice });
  await user.settle();
}

/**
 * The chosen entry is the one whose state is `Taken`.
 */
const states = () => user.get(ComSelect).list.children.map((cell) => (cell as GridComStatue).statue);

test('one of several things is chosen by taps', async () => {
  await offer(4);
  // With nothing chosen, confirming shows a hint, calls no handler and leaves the dialog open.
  await user.tap('ComSelect.comfriBtn');
  expect([user.read('FloatTipsView'), heard]).toEqual(['未选择', []]);
  await user.tap('ComSelect.list[1]');
  await user.tap('ComSelect.list[2]');
  expect(states()).toEqual([ClaimState.Idle, ClaimState.Idle, ClaimState.Taken, ClaimState.Idle]);
  await user.tap('ComSelect.comfriBtn');
  expect([heard, user.sees('ComSelect')]).toEqual([[['ok', 2]], false]);
});

test('what is chosen from the start is in view and can be confirmed at once', async () => {
  await offer(60, { indexGou: 43 });
  expect(user.read('ComSelect.list[43]')).toBe('44');
  await user.tap('ComSelect.comfriBtn');
  // Opened again without `indexGou`: the list is back at its top, and cancelling reports -1 and
  // not the earlier 43.
  await offer(60);
  expect(user.read('ComSelect.list[1]')).toBe('2');
  await user.tap('ComSelect.cancelBtn');
  expect(heard).toEqual([
    ['ok', 43],
    ['cancel', -1],
  ]);
});

test.each([true, false])('a long press explains an entry if it may: %s', async (longPress) => {
  await offer(2, { longPress });
  await user.hold('ComSelect.list[1]');
  expect(user.sees('ItemTips')).toBe(longPress);
  // The explanation has to be closed before the dialog below can be tapped. The -1 at the end
  // shows that the long press chose nothing.
  if (longPress) await user.tapBeside();
  await user.tap('ComSelect.cancelBtn');
  expect(heard).toEqual([['cancel', -1]]);
});
