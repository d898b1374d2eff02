/*
 * Starts the game, gathers the systems from all item rows and makes a button for each.
 */
import { startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { Config } from '@/tables/Config';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { WayBtn } from './WayBtn';

test('each way to get something has a screen, a name and a picture', async () => {
  const game = await startGame();
  // Many items share a way; the set tries each one once.
  const ways = new Set(Object.values(Config.daoju_201).flatMap(({ get }) => get));
  const lost = [...ways].filter((way) => {
    const button = WayBtn.createInstance();
    // Without its picture it would log an error.
    button.setData(way);
    return !ViewMgr.gInst().getUIVoById(way) || !button.title;
  });
  // Gives the pictures time to load before the test ends.
  await game.settle();
  expect(lost).toEqual([]);
});
