/*
 * Drives the store the way the server does: messages go in through PengLaiGeCtrl, and the results
 * are read back from PengLaiGeVo. A new game is started before each test, so no counts or ranks
 * carry over. The expected values rest on rows of the tables, so a change of quotas or gift limits
 * there can break them.
 */
import { startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { RankStruct } from '@/player/Rank/Rank.messages';
import { SC_31856, SC_31858, SC_31870, SC_31876 } from './PengLaiGe.messages';
import { PengLaiGeCtrl } from './PengLaiGeCtrl';
import { GiftState, PengLaiGeVo } from './PengLaiGeVo';

beforeEach(() => startGame());

const store = () => PengLaiGeVo.gInst();
const hear = () => PengLaiGeCtrl.gInst();
const pair = (key: number, value: number) => ({ key, value });

test('the highest floors are shown', () => {
  expect([0, 1, 2, 3, 4].map((floor) => store().getFloorArray(floor))).toEqual([
    [0, 0, 0],
    [1, 0, 0],
    [1, 2, 0],
    [1, 2, 3],
    [2, 3, 4],
  ]);
});

test('layers of the exchange open one after another, and none behind the last', () => {
  const openAfter = (...taken: [id: number, count: number][]) => {
    const convertMap = taken.map(([id, count]) => pair(id, count));
    hear().SC_31876(SC_31876.create({ convertMap }));
    return store().getDuihuanCengshu();
  };
  // Layer 1 needs 5 in total: 4 of one offer is too few, while 2 + 3 of two offers opens layer 2.
  expect([openAfter(), openAfter([1001, 4]), openAfter([1001, 2], [1002, 3])]).toEqual([1, 1, 2]);
  expect(openAfter([1001, 5], [1005, 8])).toBe(3);
  // Layer 4 is the last, so what is taken there must not open a fifth.
  expect(openAfter([1001, 5], [1005, 8], [1009, 10], [1013, 3])).toBe(4);
});

test('what a gift message does not name keeps its count, until the whole state comes', () => {
  hear().SC_31870(SC_31870.create({ giftMap: [pair(1001, 1)] }));
  hear().SC_31856(SC_31856.create({ giftMap: [pair(1002, 2)] }));
  const states = () => [1001, 1002, 1003].map((id) => store().getPLGLibaoItemState(id));
  expect(states()).toEqual([GiftState.SoldOut, GiftState.Paid, GiftState.Paid]);
  // A whole state without gifts empties the counts, so 1001 goes from SoldOut back to Free.
  hear().SC_31870(SC_31870.create({}));
  expect(states()[0]).toBe(GiftState.Free);
});

test('a page of the ranking takes its places back with it', () => {
  const page = (...ranks: number[]) =>
    SC_31858.create({ page: 2, rankList: ranks.map((rank) => RankStruct.create({ rank })) });
  hear().SC_31858(page(11, 12));
  // The same page comes again without 11, which must then be forgotten.
  hear().SC_31858(page(12));
  expect([11, 12].map((rank) => store().getRankInfoByid(rank)?.rank)).toEqual([undefined, 12]);
  hear().SC_31858(page());
  expect(store().getRankInfoByid(12)).toBeUndefined();
});
