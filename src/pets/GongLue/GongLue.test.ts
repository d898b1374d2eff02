/*
 * Plays the lineup page through taps and checks what it then shows: rewards that follow one
 * another, seats, and recordings. Each test begins with a game started by beforeEach and the page
 * already open. The last one passes the page by and asks the zone for the recordings directly.
 */
import { type Game, startGame } from '@test/harness/Game';
import { TestClient } from '@zone/TestClient';
import { allRows } from '@zone/tables';
import { beforeEach, expect, test, vi } from 'vitest';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { shi_wan } from '@/core/enums/ComConst';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { CS_707 } from '@/protocol/server.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { FEATHER } from '../YiShou/growth';
import { GongLueView } from './GongLueView';

/**
 * Places in the list of tabs, from 0 on; the second lineup is skipped. A place is one less than
 * the lineup's key.
 */
const [FIRE, , FOUR_SPIRITS, OMENS] = [0, 1, 2, 3];

let game: Game;
beforeEach(async () => {
  game = await startGame();
  await game.open(UIConstEnum.gong_lue);
});

const choose = (lineup: number) => game.tap(`GongLueView.list[${lineup}]`);

test('a complete tier pays out, and the next one shows', async () => {
  const before = BagCtrl.gInst().getItemCount(FEATHER);
  expect(game.read('GongLueView.rewLb')).toBe('集齐2种异兽可领');
  await game.tap('GongLueView.grid');
  expect(BagCtrl.gInst().getItemCount(FEATHER)).toBe(before + 50);
  await game.tapBeside();
  expect(game.read('GongLueView.rewLb')).toBe('集齐3种异兽可领');
});

test('once every tier is taken there is no reward left; one that waits for more pets explains itself', async () => {
  await choose(FOUR_SPIRITS);
  const view = game.get(GongLueView);
  // The red dot tells that the tier can be taken. How many tiers that is depends on the pets the
  // player starts with, so the loop runs until the dot or the whole reward is gone.
  while (view.rewGroup.visible && view.grid.redImg.visible) {
    await game.tap('GongLueView.grid');
    await game.tapBeside();
  }
  expect(view.grid.redImg.visible).toBe(false);
  await game.tap('GongLueView.grid');
  expect(game.sees('ItemTips')).toBe(true);
});

test('a lineup shows as many seats as it has pets, and plays its recording if there is one', async () => {
  const replay = vi.spyOn(GlobalCtrl.gInst(), 'CS_707').mockReturnValue();
  const view = game.get(GongLueView);
  const seats = [view.item0, view.item1, view.item2, view.item3, view.item4, view.item5];
  const shown: number[] = [];
  for (const lineup of [FIRE, FOUR_SPIRITS, OMENS]) {
    await choose(lineup);
    shown.push(seats.filter(({ visible }) => visible).length);
    await game.tap('GongLueView.btnVideo');
  }
  expect(shown).toEqual([6, 4, 6]);
  // Three taps make two calls: the last lineup has recording 0.
  expect(replay.mock.calls).toEqual([
    [102, 1],
    [102, 3],
  ]);
});

test('the recording of a lineup shows how it wins', () => {
  const client = TestClient.withRole(game.zone, '梅');
  for (const { array, luxiang } of allRows('tjzr_209').filter((lineup) => lineup.luxiang)) {
    client.ask(CS_707, { sysid: shi_wan, recordUid: luxiang });
    const { campData, battleResultStruct } = client.latest(SC_690) ?? expect.fail('There is no recording');
    // Seats without a pet have no gid and turn into an empty list, which flatMap drops, so what
    // remains can be compared with the lineup's array.
    const pets = campData[0]?.formStrut.flatMap(({ gid }) => gid || []);
    expect([pets, battleResultStruct[0]?.isWin]).toEqual([array, 1]);
  }
});
