/*
 * Merges rows given by made-up features and checks the raw tables, once also after decoding, and
 * then the messages with which bad rows are refused.
 */
import { expect, it } from 'vitest';
import { decodeTable } from './decodeTable';
import { mergeRows } from './mergeRows';
import type { TableRows } from './Tables';

it('joins the rows of several features, and fills what a row leaves out by the kind of its column', () => {
  const bag: TableRows = { Y_120: [{ id: 2, reward: [[1, 7, 3]], text: 'two' }] };
  const shop: TableRows = { Y_120: [{ id: 1, hero: 5 }], B_116: [{ gift_id: 9 }] };
  const pets: TableRows = { Y_120: [{ id: 2, hero: 8 }] };

  const { Y_120, B_116 } = mergeRows([bag, shop, pets]);

  // Row 1 has no reward or text and gets an empty list and an empty text, after the kinds found in
  // row 2. The two halves of row 2 are joined by their id.
  expect(Y_120 && decodeTable(Y_120)).toEqual({
    1: { id: 1, reward: [], text: '', hero: 5 },
    2: { id: 2, reward: [[1, 7, 3]], text: 'two', hero: 8 },
  });
  expect(B_116).toEqual({ key: ['gift_id'], data: [[9]] });
});

it('joins the tabs that several features give an entry', () => {
  const tabs = (...ids: number[]): TableRows => ({ xitong_204: [{ ID: 7, main_icon: ids }] });
  // `main_icon` is one of the shared lists, so the second giver adds to it instead of being
  // refused.
  expect(mergeRows([tabs(1, 2), tabs(3)]).xitong_204?.data).toEqual([[7, [1, 2, 3]]]);
});

it.each<[fault: string, givers: object[], message: string]>([
  [
    'a column of a row given twice',
    [{ Y_120: [{ id: 1, hero: 2 }] }, { Y_120: [{ id: 1, hero: 2 }] }],
    'Two rows of Y_120 with the id 1 give hero',
  ],
  ['an unknown table', [{ B_999: [{ id: 1 }] }], 'There is no table B_999'],
  [
    'a row without its id in front',
    [{ Y_120: [{ id: 1 }, { hero: 2, id: 2 }] }],
    'A row of Y_120 begins with hero',
  ],
])('refuses %s', (_fault, givers, message) => {
  expect(() => mergeRows(givers)).toThrow(message);
});
