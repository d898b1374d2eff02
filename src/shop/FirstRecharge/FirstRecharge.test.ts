/*
 * Plays the offer through from purchase to last claim, and checks the moments when the window
 * opens by itself. Each test starts a fresh game, acts by taps or through the controller, and lets
 * the replies settle before it reads state. Purchases go straight to the zone's payment function,
 * and later days are reached by changing the zone's calendar.
 */
import { type Game, startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { beforeEach, expect, test } from 'vitest';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DAY } from '@/core/time/duration';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { FirstRechargeCtrl } from './FirstRechargeCtrl';

const { first_charge } = UIConstEnum;
const FIRST = 111;
const PRODUCTS = [FIRST, 112, 113, 114, 115];

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const offer = () => FirstRechargeCtrl.gInst();
const isLit = () => ReddotMgr.getValue(first_charge) > 0;

test('the first tier pays on three days, the others at once; then the offer is gone', async () => {
  await game.open(first_charge);
  // Nothing is bought yet, so the card answers with a tip and sends no claim.
  await game.tap('FirstRechargeView.day0.claimBtn');
  expect(game.read('FloatTipsView')).toBe('首充6元后可领取');
  for (const product of PRODUCTS) buy(game.player, product);
  await game.wait(1);
  await game.closeRewards();
  expect([isLit(), offer().rechargeIds]).toEqual([true, PRODUCTS]);
  // Day 2 is asked for first and refused, as the zone's calendar hasn't reached it; day 1 is then
  // granted. That leaves [1] as the claimed rows and the refusal's text on the screen.
  offer().CS_21501(first_charge, 2);
  offer().CS_21501(first_charge, 1);
  await game.settle();
  expect([offer().getList, game.read('FloatTipsView')]).toEqual([
    [1],
    expect.stringContaining('第2天可领取'),
  ]);
  // Three open days make rows 2 and 3 due. Rows 4 to 7 belong to the other tiers and need only
  // their purchase, so with row 1 all seven are claimed.
  game.zone.calendar.openDays = 3;
  await game.reload();
  await game.enter();
  for (const row of [2, 3, 4, 5, 6, 7]) offer().CS_21501(first_charge, row);
  await game.settle();
  expect([offer().checkALlBuy(), isLit()]).toEqual([true, false]);
});

test('each morning lights the dot for the day that has come', async () => {
  buy(game.player, FIRST);
  const lit = [];
  for (const row of [1, 2, 3]) {
    offer().CS_21501(first_charge, row);
    await game.settle();
    lit.push(isLit());
    game.zone.calendar.time += DAY;
    await game.wait(3);
    lit.push(isLit());
  }
  // Two readings for each day: just after the claim, then the next morning. Each new day lights
  // the dot until row 3 is claimed, after which the last morning stays dark.
  expect(lit).toEqual([false, true, false, true, false, false]);
});

test('pages turn one tier beyond what was bought', async () => {
  await game.open(first_charge);
  expect(game.read('FirstRechargeView.buyBtn')).toBe('6元购买');
  // With nothing bought the right arrow is hidden, since page 0 isn't below min(4, 0). One
  // purchase raises the limit to min(4, 1), which opens the second page.
  await expect(game.tap('FirstRechargeView.rightBtn')).rejects.toThrow();
  buy(game.player, 111);
  await game.wait(1);
  await game.open(first_charge);
  await game.tap('FirstRechargeView.rightBtn');
  expect(game.read('FirstRechargeView.buyBtn')).toBe('30元购买');
});

test('after a defeat it shows itself until the first tier is bought', async () => {
  // Stage 2001 lies within 1006 to 4010, the range in which a defeat brings up the offer.
  leadTo(game.player, 2001);
  await game.settle();
  GameWorld.control.notify(MsgType.first_charge_fail);
  await game.settle();
  expect(game.sees('FirstRechargeView')).toBe(true);
  await game.tap('FirstRechargeView.btnCloseBase');
  buy(game.player, 111);
  await game.wait(1);
  GameWorld.control.notify(MsgType.first_charge_fail);
  await game.settle();
  expect(game.sees('FirstRechargeView')).toBe(false);
});

test('it shows itself once the stage is won that is meant for it', async () => {
  leadTo(game.player, 1005);
  await game.settle();
  // The 2 is the reminder for a victory. It wants one exact stage, so 1005 does nothing and 1006
  // opens the window.
  offer().updateOpen(2);
  await game.settle();
  expect(game.sees('FirstRechargeView')).toBe(false);
  leadTo(game.player, 1006);
  await game.settle();
  offer().updateOpen(2);
  await game.settle();
  expect(game.sees('FirstRechargeView')).toBe(true);
});
