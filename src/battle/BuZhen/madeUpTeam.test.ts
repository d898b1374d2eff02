import { expect, test } from 'vitest';
import { KINDS } from '@/pets/YiShou/kinds';
import { madeUpTeam } from './madeUpTeam';

test('no kind comes twice in a made-up team', () => {
  const sizes = KINDS.map((_, seed) => new Set(madeUpTeam(seed, 50).map(({ general }) => general)).size);
  expect(new Set(sizes)).toEqual(new Set([6]));
});
