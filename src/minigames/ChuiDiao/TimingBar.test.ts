/*
 * Checks the limits of the timing bar over many random casts, since the zone differs with each.
 */
import { expect, test } from 'vitest';
import { TimingBar } from './TimingBar';

test('the zone ends before the last third of the channel, and the float never leaves the channel', () => {
  for (let cast = 0; cast < 200; cast++) {
    const bar = new TimingBar([12, 23]);
    expect(bar.left).toBeGreaterThanOrEqual(91);
    expect(bar.left + bar.width).toBeLessThan(447);
    while (!bar.isInZone) bar.run();
    expect(bar.at - bar.left).toBeLessThan(2);
    // One step from 628 gives 630, past the end at 629, so the float starts over.
    bar.at = 628;
    bar.run();
    expect(bar.at).toBe(91);
  }
});
