/*
 * Checks that a page which comes again replaces its former entries and leaves other pages alone.
 */
import { expect, test } from 'vitest';
import { RankPages } from './RankPages';

class Ladder extends RankPages<{ rank: number; name: string }> {}

/**
 * Ranks follow from ten places a page: the first name on page 3 gets 2 * 10 + 1 = 21.
 */
const page = (number: number, ...names: string[]) => ({
  page: number,
  ranks: names.map((name, index) => ({ rank: (number - 1) * 10 + index + 1, name })),
  myRank: null,
});

test('pages replace what they told before, in whatever order they come', () => {
  const ladder = new Ladder();
  const own = { rank: 21, name: '梅' };
  ladder.saveRankListInfo({ ...page(3, '梅'), myRank: own });
  ladder.saveRankListInfo(page(1, '竹', '兰'));
  expect(ladder.getRankListData().map(({ name }) => name)).toEqual(['竹', '兰', '梅']);
  // The later page brought no own place, and the latest message counts.
  expect(ladder.getMyRankData()).toBe(null);

  ladder.saveRankListInfo(page(1, '菊'));
  expect([1, 2, 21].map((rank) => ladder.getRankInfoByid(rank)?.name)).toEqual(['菊', undefined, '梅']);
  // An empty page still clears the ranks it held.
  ladder.saveRankListInfo(page(3));
  expect(ladder.getRankInfoByid(21)).toBe(undefined);
});
