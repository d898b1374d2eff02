/*
 * Tests the cards from purchase to expiry, reading the result from TeQuanCtrl just as the screen
 * does.
 */
import { startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { expect, test } from 'vitest';
import { ServerTime } from '@/core/time/ServerTime';
import { SC_20102 } from './TeQuan.messages';
import { TeQuanCtrl } from './TeQuanCtrl';

const FOR_EVER = 1;
const FOR_A_MONTH = 2;
const PRODUCT = 23102;

test('cards are bought with goods or money and remembered', async () => {
  const game = await startGame();
  const held = () => [FOR_EVER, FOR_A_MONTH].map((card) => TeQuanCtrl.gInst().getTqIsEffect(card));
  expect(held()).toEqual([false, false]);
  TeQuanCtrl.gInst().CS_20103(FOR_EVER);
  await game.settle();
  // The table ties this product to card 2, so paying for it must make the monthly card count as
  // held.
  buy(game.player, PRODUCT);
  await game.settle();
  expect(held()).toEqual([true, true]);
  await game.reload();
  await game.enter();
  expect(held()).toEqual([true, true]);
});

test('a card ends with its last second, and tidings of one leave the others alone', async () => {
  const game = await startGame();
  const now = ServerTime.gInst().serverTime;
  game.player.send(SC_20102, { infoList: [{ cfgId: 8, time: -1 }] });
  // An end equal to the present second is already over, since getTqIsEffect asks for a later one.
  // Card 10 is never mentioned and so isn't held.
  game.player.send(SC_20102, { infoList: [{ cfgId: 9, time: now }] });
  await game.settle();
  expect([8, 9, 10].map((card) => TeQuanCtrl.gInst().getTqIsEffect(card))).toEqual([true, false, false]);
});
