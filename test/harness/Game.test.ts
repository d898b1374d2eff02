import { expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { startGame } from './Game';

const LING_SHI = 5;

test('what the zone grants reaches the client, and is there again after a reload', async () => {
  const game = await startGame();
  const amount = () => RoleCtrl.gInst().getMoneyNum(LING_SHI);
  const before = amount();
  game.player.grant([[LING_SHI, 0, 500]]);
  await game.settle();
  expect(amount()).toBe(before + 500);

  await game.reload();
  expect(amount()).toBe(0);
  await game.enter();
  expect(amount()).toBe(before + 500);
});
