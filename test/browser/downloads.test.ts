/*
 * Holds the built game to the limits in `MOST`, and the lists of pictures for the arrival and the
 * first battle to what is shown.
 */
import { expect, test } from 'vitest';
import { battleStrays, downloads, MOST } from './downloads';

test('the way to the city stays short, however many features there are', async () => {
  const { first, city, strays } = await downloads();
  expect(strays).toEqual([]);
  expect(first).toBeLessThan(MOST.first);
  expect(city).toBeLessThan(MOST.city);
});

test('what the first battle shows lies in files of its own', async () => {
  expect(await battleStrays()).toEqual([]);
});
