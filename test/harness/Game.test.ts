import { expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { startGame } from './Game';

const LING_SHI = 5;

test('what the zone grants reaches the client, and is there again after a reload', async () => {
  const game = await startGame();
  const lingShi = () => RoleCtrl.gInst().getMoneyNum(LING_SHI);
  expect(lingShi()).toBe(200_000);
  game.player.grant([[LING_SHI, 0, 500]]);
  await game.settle();
  expect(lingShi()).toBe(200_500);

  await game.reload();
  expect(lingShi()).toBe(0);
  await game.enter();
  expect(lingShi()).toBe(200_500);
});
