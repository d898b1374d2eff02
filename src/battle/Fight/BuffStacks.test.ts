/*
 * Checks how `BuffStacks` pads its icons to lines of four and how it counts stacks down.
 */
import { expect, test } from 'vitest';
import { BuffStacks } from './BuffStacks';

// Five buffs leave a rest of 1, so three blanks follow the first icon; three or eight need none.
test.each([
  [
    [1, 2, 3],
    [1, 2, 3],
  ],
  [
    [1, 2, 3, 4, 5],
    [1, 0, 0, 0, 2, 3, 4, 5],
  ],
  [
    [1, 2, 3, 4, 5, 6, 7, 8],
    [1, 2, 3, 4, 5, 6, 7, 8],
  ],
])('the icons of %j stand in whole lines', (buffs, icons) => {
  const stacks = new BuffStacks();
  for (const buff of buffs) stacks.add(buff, 1);
  expect(stacks.icons).toEqual(icons);
});

test('a buff that lost more stacks than it had comes back with its icon', () => {
  const stacks = new BuffStacks();
  stacks.add(1, 2);
  stacks.take(1, 5);
  expect(stacks.icons).toEqual([]);
  stacks.add(1, 3);
  expect([stacks.icons, stacks.counts.get(1)]).toEqual([[1], 3]);
});
