/*
 * Plays through the bag in a started game: the order and count of pets, camps, pictorial rewards
 * and their dots, scrolling, and the way to the formation. Each test gets a new game with the view
 * already open, so it starts on the pets with all camps chosen. Server-side helpers change the
 * player's data, and game.settle lets the news arrive before the view is read.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { BuzhenVo } from '@/battle/BuZhen/BuzhenVo';
import type { UIList } from '@/layer/list/UIList';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { kindCalled } from '../YiShou/kinds';
import { grantPets, tellStrength } from '../YiShou/YiShou.zone';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import { pictorialRows } from './pictorialRows';
import { YiShouBagView } from './YiShouBagView';

const PICTORIAL = 'YiShouBagView.tab1';
/**
 * The index is also the camp's number, because the view lists its camps as 0 to 5 in that order.
 */
const camp = (number: number) => `YiShouBagView.campList[${number}]`;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  await game.open(UIConstEnum.yishou);
});

const bag = () => game.get(YiShouBagView);
const cards = () => rowsOf(bag().list).map(({ card }) => card.vo);

function rowsOf<Row extends UIObject>(list: UIList<Row>): Row[] {
  // A list can count more items than it has row objects for; rowAt gives null for those, and they
  // are dropped. The helpers thus see only the rows that exist at the moment.
  return Array.from({ length: list.numItems }, (_, index) => list.rowAt(index)).filter((row) => row !== null);
}

/** The first kind in the pictorial whose reward waits, as the harness names its card. */
function firstReward(): string {
  for (const [index, row] of rowsOf(bag().list1).entries()) {
    const place = rowsOf(row.list).findIndex(({ rewardGroup }) => rewardGroup.visible);
    if (place >= 0) return `YiShouBagView.list1[${index}].list[${place}]`;
  }
  // expect.fail throws, so the function never returns without a path. The test of the rewards
  // relies on that to show that none is left.
  return expect.fail('No reward waits');
}

test('the pets of the formation come first, then the strongest, and a camp shows its own', async () => {
  const isOut = cards().map((pet) => Number(pet?.pos) > 0);
  // The last pet in the formation must stand before the first one outside it: for true, true,
  // false that is 1 < 2. A list without any pet outside would fail, since indexOf then gives -1.
  expect(isOut.lastIndexOf(true)).toBeLessThan(isOut.indexOf(false));
  expect(bag().numLb.text).toBe('27/100');
  await game.tap(camp(5));
  expect(cards().map((pet) => pet?.cfg?.name)).toEqual(['混沌', '饕餮']);
  expect(bag().numLb.text).toBe('2/100');
});

test('a pet that comes while the bag is open stands in it, and its kind in the pictorial', async () => {
  await game.tap(camp(5));
  grantPets(game.player, [kindCalled('youlang')]);
  await game.settle();
  // The newcomer is at level 1 and is expected behind the stronger pets of its camp, hence at(-1).
  expect(cards().at(-1)).toMatchObject({ cfg: { name: '幽狼' }, lev: 1 });
  await game.tap(PICTORIAL);
  expect(bag().campList.rowAt(5)?.redImg.visible).toBe(true);
});

test('the rewards of the pictorial are taken one by one, until its dot goes out', async () => {
  await game.tap(PICTORIAL);
  await game.tap(camp(5));
  await game.tap(firstReward());
  expect(game.read('FloatTipsView')).toContain('250');
  expect(firstReward).toThrow('No reward waits');
  expect(bag().campList.rowAt(5)?.redImg.visible).toBe(false);
  // Asks for every known kind, whatever its state, so that no reward can keep the dot lit.
  for (const kind of YiShouCtrl.gInst().tujianData.keys()) YiShouCtrl.gInst().CS_543(kind);
  await game.settle();
  expect(ReddotMgr.getValue(UIConstEnum.yishou_tujian)).toBe(0);
});

test('news of his pets leave the player where he reads in the pictorial', async () => {
  await game.tap(PICTORIAL);
  // Scrolls away from the top first; otherwise a jump back to the start would go unnoticed.
  await game.scroll('YiShouBagView.list1', 1500);
  const shown = game.read('YiShouBagView.list1');
  tellStrength(game.player);
  await game.settle();
  expect(game.read('YiShouBagView.list1')).toBe(shown);
});

test('grades stand in rows of four, the highest first, with their names at their first row', () => {
  // A grade of 0 marks a row that continues the one above. The expected rows thus read as two
  // kinds of grade 5, then twelve of grade 4 in three rows, then the first four of grade 3.
  const rows = pictorialRows(0).map(({ grade, pets }) => [grade, pets.length]);
  expect(rows.slice(0, 5)).toEqual([
    [5, 2],
    [4, 4],
    [0, 4],
    [0, 4],
    [3, 4],
  ]);
  expect(pictorialRows(5).map(({ grade }) => grade)).toEqual([5, 4]);
});

test('the formation opens from here', async () => {
  await game.tap('YiShouBagView.embattleBt');
  expect(game.sees('BuzhenView')).toBe(true);
  expect(BuzhenVo.gInst().getCurgamePlayType()).toBe(UIConstEnum.MainLineChallenge);
});
