/*
 * Tests the harness itself: a change in the zone has to reach the client, and the harness has to
 * find the right player there. What the client knows is read through RoleCtrl, after the time that
 * an answer needs.
 */
import { TestClient } from '@zone/TestClient';
import { expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { STONES } from '@/tables/GoodsList';
import { openLogin, startGame } from './Game';

const PRODUCT = 1;
const PAYING_SECONDS = 2;

test('what the zone grants reaches the client, and is there again after a reload', async () => {
  const game = await startGame();
  // Fetches the controller anew at each call, as a reload starts the client afresh.
  const amount = () => RoleCtrl.gInst().getMoneyNum(STONES);
  const before = amount();
  game.player.grant([[STONES, 0, 500]]);
  await game.settle();
  expect(amount()).toBe(before + 500);

  await game.reload();
  expect(amount()).toBe(0);
  await game.enter();
  expect(amount()).toBe(before + 500);
});

test('the player is the one of this client, whoever else has come before', async () => {
  const game = await openLogin();
  // Another role joins before this client does, so picking the zone's first player would fail.
  TestClient.withRole(game.zone, '梅');
  await game.enter();
  expect(game.player.id).toBe(RoleCtrl.gInst().getRoleInfo()?.heroId);
});

test('a product counts as bought from its first purchase on', async () => {
  const game = await startGame();
  const isBought = () => RoleCtrl.gInst().rechargeData[PRODUCT];
  expect(isBought()).toBe(false);
  RoleCtrl.gInst().CS_135(PRODUCT);
  await game.wait(PAYING_SECONDS);
  expect(isBought()).toBe(true);
});
