/*
 * Leads a player to a late stage within one session, notes which dots are lit, then reloads,
 * enters again and expects the same set. The first set is stored before the reload because
 * `litDots` reads the live state.
 */
import { expect, test } from 'vitest';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { startGame } from './harness/Game';

const LAST_STAGE = 8010;
const TOLD_SECONDS = 4;

test('what opens during play has the dots that a new login would light', async () => {
  const game = await startGame();
  leadTo(game.player, LAST_STAGE);
  await game.wait(TOLD_SECONDS);
  const atOnce = litDots();
  await game.reload();
  await game.enter();
  await game.wait(TOLD_SECONDS);
  expect(atOnce).toEqual(litDots());
});

/** Ladders tell their news only when they are asked. */
function litDots(): ReddotEnum[] {
  // Dots whose value starts with "rank" are left out, as the two sets could differ in them without
  // a fault.
  return Object.values(ReddotEnum).filter((dot) => ReddotMgr.getValue(dot) && !dot.startsWith('rank'));
}
