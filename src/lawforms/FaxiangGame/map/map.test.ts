/*
 * Plays rounds through the game harness, with the waves that sendOut has made for the player. Each
 * test gets a new game, in which the countdown is waited out and the view pressed before the hero
 * is pulled about. What counts is then read from the map and the view: points, monsters, and
 * whether the hero is busy.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { FaxiangGameCtrl } from '../FaxiangGameCtrl';
import { FaxiangGameWalMap } from './FaxiangGameWalMap';
import type { FaxiangModelwarRole3 } from './FaxiangModelwarRole3';
import { sendOut } from './map.zone';

const { faxiang_game_wal } = UIConstEnum;
const SECONDS_TO_START = 3;
const ROUND_SECONDS = 30;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  await game.open(faxiang_game_wal, sendOut(game.player));
  // The 2.5 seconds leave room for the first wave, whose energy is due at 1,000 ms and whose
  // monsters are due at 2,000 ms.
  await game.wait(SECONDS_TO_START + 2.5);
  game.press('FaxiangGameWalView');
});

const map = () => game.get(FaxiangGameWalMap);
const points = () => Number(game.read('FaxiangGameWalView.addLb'));
const monsters = () => map().monsters.children as readonly FaxiangModelwarRole3[];

/** The hero comes from the left, as the finger pulls him. */
async function meet({ x, y }: UIObject): Promise<void> {
  const { hero } = map();
  hero.setPosition(x - hero.width - 60, y);
  await game.move([60, 0]);
  await game.wait(0.5);
  await game.move([-60, 0]);
}

test('the hero collects energy and beats the weak, and the clock ends it', async () => {
  // slice makes a copy, so the loop doesn't walk the live list while the hero takes energy out of
  // it.
  for (const energy of map().energies.children.slice(0, 1)) await meet(energy);
  const collected = points();
  expect(collected).toBeGreaterThan(0);
  const weak = monsters().find(({ vo }) => vo.level === 1) as FaxiangModelwarRole3;
  await meet(weak);
  await game.wait(2);
  expect([points() > collected, monsters().includes(weak), map().hero.isBusy]).toEqual([true, false, false]);

  const before = points();
  // The number is sent a second time. The zone has already deleted it, so take returns early and
  // the points stay.
  FaxiangGameCtrl.gInst().CS_10475(weak.vo.spiritUid);
  await game.settle();
  expect(points()).toBe(before);

  // Fetched before the wait, because the view is closed afterwards.
  const { energies } = map();
  await game.wait(ROUND_SECONDS);
  expect([game.sees('FaxiangGameWalView'), energies.numChildren]).toEqual([false, 0]);
});

test('a finger that is lifted while the hero fights stops him', async () => {
  const { hero } = map();
  const weak = monsters().find(({ vo }) => vo.level === 1) as FaxiangModelwarRole3;
  hero.setPosition(weak.x - hero.width - 60, weak.y);
  await game.move([60, 0]);
  // Short steps notice the fight soon after it begins, so that the finger is lifted in the middle
  // of it.
  while (!hero.isBusy) await game.wait(0.02);
  const play = vi.spyOn(hero.hero, 'play');
  await game.lift();
  await game.wait(1);
  expect([hero.isBusy, play.mock.lastCall]).toEqual([false, ['Idle']]);
});

test('who is stronger ends the walk; leaving asks first', async () => {
  // Level 5 is far above the hero's first level. The number 0 can't clash with those of the waves,
  // which start at 100.
  map().add({ spiritUid: 0, spiritType: 2, type: 1, level: 5 });
  const strong = monsters().find(({ vo }) => vo.level > 1) as FaxiangModelwarRole3;
  await meet(strong);
  await game.wait(2);
  const { x } = map().hero;
  await game.move([60, 0]);
  expect([map().hero.isBusy, map().hero.x]).toEqual([true, x]);
  await game.lift();
  await game.tap('FaxiangGameWalView.closeBtn');
  expect(game.read('ViewComAlert')).toContain('确认退出战斗');
  await game.tap('ViewComAlert.okBt');
  expect(game.sees('FaxiangGameWalView')).toBe(false);
});
