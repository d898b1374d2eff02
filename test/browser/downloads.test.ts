import { expect, test } from 'vitest';
import { downloads, MOST } from './downloads';

test('the way to the city stays short, however many features there are', async () => {
  const { first, city } = await downloads();
  expect(first).toBeLessThan(MOST.first);
  expect(city).toBeLessThan(MOST.city);
});
