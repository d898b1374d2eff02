/*
 * Plays the hunt through its screens with taps, then checks the controller's state, item counts
 * and what is on show. Each test starts from a new game with the activities begun and the board
 * open. Most go the whole way from a tap over a request and the zone's answer to the redrawn
 * screen; a few feed messages straight into the controller, to set up a state that play would
 * reach slowly.
 */
import { find } from '@test/harness/find';
import { type Game, startGame } from '@test/harness/Game';
import { OwnAnswers } from '@test/OwnAnswers';
import { beginActivities } from '@zone/core/activities';
import { beforeEach, expect, test } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { DAY } from '@/core/time/duration';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { getItemCount } from '@/ui/widgets/common/costs';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import { floorsAround } from './floorsAround';
import { SC_23200 } from './TreasureHunt.messages';
import { TreasureHuntCtrl } from './TreasureHuntCtrl';
import type { TreasureHuntEgg } from './TreasureHuntEgg';
import { TreasureHuntView } from './TreasureHuntView';

const { recharge, treasure_main, treasure_hunt, treasure_gift, treasure_rank } = UIConstEnum;
const HAMMER = 212_500;
/** Second in the choice of gifts. */
const CHOSEN = 1145;
const BEAT = 3;
/** Until the way to the next floor has opened. */
const OPENED = 1;

let game: Game;
// The activities have to begin and settle before the board is opened, because the view works on
// what the zone has told the controller by then.
beforeEach(async () => {
  game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
  await game.open(treasure_hunt);
});

/**
 * Positions count from 0 and are the same numbers that posList holds, so a tap on egg(3) ends up
 * as [3].
 */
const egg = (position: number) => `TreasureHuntView.list[${position}]`;
const store = () => TreasureHuntCtrl.gInst();

// The first tap has no hammer to spend and brings up the item tip instead. Of the two hammers
// granted then, one is spent; the second tap on the same egg costs nothing, which leaves 1.
test('a hammer smashes one egg and shows what was inside; without one nothing happens', async () => {
  await game.tap(egg(3));
  expect(game.sees('ItemTips')).toBe(true);
  await game.tapBeside();
  game.player.grant([[1, HAMMER, 2]]);
  await game.settle();
  await game.tap(egg(3));
  expect(game.read('FloatTipsView')).toMatch(/ x\d/);
  await game.tap(egg(3));
  await game.wait(1);
  expect([store().data23200?.posList, getItemCount(HAMMER)]).toEqual([[3], 1]);
});

// A floor has 20 eggs, so five floors take 100 hammers at most and 200 are enough wherever the way
// up lies. The loop ends on floor 6 because the first reward belongs to floor 5 and becomes ready
// when that floor is left.
test('all eggs at once lead from floor to floor; beyond a floor its reward waits for a choice', async () => {
  game.player.grant([[1, HAMMER, 200]]);
  await game.settle();
  await game.tap('TreasureHuntView.openBtn');
  for (let floor = 1; floor < 6; floor++) {
    expect([store().cs, store().isNext]).toEqual([floor, true]);
    await game.wait(1);
    await game.tap('TreasureHuntView.enterEffBtn');
    // Right after the tap the floor is still the old one; the climb shows after the wait.
    expect(store().cs).toBe(floor);
    await game.wait(OPENED);
  }
  await game.open(treasure_gift, 1);
  await game.tap('TreasureHuntGiftView.list1[0].getBtn');
  expect(game.read('FloatTipsView')).toContain('请选择奖励');
  await game.tap('TreasureHuntGiftView.list1[0].selectBtn');
  await game.tap('ComSelect.list[1]');
  await game.tap('ComSelect.comfriBtn');
  // Eggs may hold this item too, so the gain is measured as a difference and not as a total.
  const before = getItemCount(CHOSEN);
  await game.tap('TreasureHuntGiftView.list1[0].getBtn');
  await game.tapBeside();
  expect([store().data23200?.csRewardList, getItemCount(CHOSEN) - before]).toEqual([[1], 20]);
});

// The zone tries the eggs in order from position 0. A single hammer therefore pays for egg 0 and
// for no other, and posList becomes [0].
test('the last hammer of all at once breaks its egg as visibly as the others', async () => {
  game.player.grant([[1, HAMMER, 1]]);
  await game.settle();
  await game.tap('TreasureHuntView.openBtn');
  const flash = find(`${egg(0)}.spineEff`) as SpineEffComp;
  expect([store().isAuto, store().data23200?.posList]).toEqual([false, [0]]);
  expect(flash.skeleton.data).not.toBeNull();
});

test('an egg stays broken until the server has spoken, and the way up opens after the last one', async () => {
  game.player.grant([[1, HAMMER, 200]]);
  await game.settle();
  // With the answer held back, the broken look after the first wait can come from the client
  // alone.
  game.delayAnswers(2000);
  await game.tap(egg(3));
  await game.wait(1);
  expect((find(egg(3)) as TreasureHuntEgg).isSmashed).toBe(true);
  await game.wait(2);
  game.delayAnswers(0);
  await game.tap('TreasureHuntView.openBtn');
  // The state knows of the way up at once, but its button has to wait until the eggs have finished
  // breaking.
  expect([store().isNext, game.sees('TreasureHuntView.enterEffBtn')]).toEqual([true, false]);
  await game.wait(1);
  expect(game.sees('TreasureHuntView.enterEffBtn')).toBe(true);
});

test.each([
  ['breaks', false],
  ['lies open at once', true],
])('the last egg that %s opens the way up, though the server tells nothing else', async (_, isSkipped) => {
  game.player.grant([[1, HAMMER, 2]]);
  await game.settle();
  if (isSkipped) await game.tap('TreasureHuntView.skipBtn');
  // Replaces the zone's answer to a smash with SC_23202 alone. The zone would send the full
  // SC_23200 after it, which could hide a view that fails to react to the short message.
  OwnAnswers.gInst().give(NProtoNum.CS_23201, () => store().SC_23202({ pos: 3, next: 1 }));
  await game.tap(egg(3));
  await game.wait(OPENED);
  expect([store().isNext, game.sees('TreasureHuntView.enterEffBtn')]).toEqual([true, true]);
  // A redraw from the same state must not take the button away again.
  game.get(TreasureHuntView).refresh();
  expect(game.sees('TreasureHuntView.enterEffBtn')).toBe(true);
});

test('a free place of the ranking says what it takes, in the list and among the rewards', async () => {
  await game.open(treasure_rank);
  const rank = 'TreasureHuntRankView';
  // An empty list makes each place free, whoever stands in the zone's own ladder.
  TreasureHuntCtrl.gInst().SC_23210({ rank: 0, rankList: [] });
  await game.settle();
  expect([0, 3].map((row) => game.read(`${rank}.list[${row}].scoreLb`))).toEqual(['', '0']);
  expect(game.read(`${rank}.list[0].scoreLb2`)).toBe('本轮层数需达到30层');
  await game.tap(`${rank}.rewardTab`);
  expect(game.read(`${rank}.list[2].scoreLb2`)).toBe('本轮层数需达到20层');
  expect([game.read(`${rank}.myItem.indexLb`), game.read(`${rank}.myItem.scoreLb`)]).toEqual(['未上榜', '1']);
});

// Each row changes one cause of the dot. Floor 5 with nothing claimed is dark and floor 6 is lit,
// since a reward needs its floor to be left; floor 30 cannot be left, so there next: 1 decides.
test.each([
  ['a hammer for an egg', 1, { cs: 8 }, true],
  ['no hammer', 0, { cs: 8 }, false],
  ['a hammer, but the top is cleared', 1, { cs: 30, next: 1 }, false],
  ['the reward of the top, once that is cleared', 0, { cs: 30, next: 1, csRewardList: [1, 2, 3, 4] }, true],
  ['the same while eggs hide the way', 0, { cs: 30, csRewardList: [1, 2, 3, 4] }, false],
  ['a reward whose floor is not left yet', 0, { cs: 5, csRewardList: [] }, false],
  ['a reward below', 0, { cs: 6, csRewardList: [] }, true],
  ['a free gift', 0, { cs: 8, lbRewardList: [] }, true],
])('the dot of the board: %s', async (_, hammers, state, isOn) => {
  if (hammers) game.player.grant([[1, HAMMER, hammers]]);
  await game.settle();
  // By default all floor rewards and the free gift count as taken, so neither lights the dot
  // unless a row's own state, spread after this, says otherwise.
  const taken = { csRewardList: [1, 2, 3, 4, 5], lbRewardList: [{ key: 1, value: 1 }] };
  store().SC_23200(SC_23200.create({ qs: 1, actId: treasure_hunt, ...taken, ...state }));
  expect(ReddotMgr.getValue(`${treasure_hunt}_1`)).toBe(Number(isOn));
});

test('the hunt closes with its last day, and later mornings leave open what is open', async () => {
  const { calendar } = game.zone;
  const isOn = () => [game.sees('TreasureHuntView'), CustomActCtrl.gInst().hasIcon(treasure_main)];
  calendar.time += DAY;
  await game.wait(BEAT);
  expect(isOn()).toEqual([true, true]);
  calendar.time += 30 * DAY;
  await game.wait(BEAT);
  expect(isOn()).toEqual([false, false]);

  // The hunt is over by now, so the next day change meets old hunt data while another screen is
  // open. That screen has to survive it.
  await game.open(recharge);
  calendar.time += DAY;
  await game.wait(BEAT);
  expect(game.sees('RechargeView')).toBe(true);
});

// Three floors are shown. Floor 12 gives the last one reached and the two after it; 30 stops at
// the last three; 99, beyond the table, falls back to the first three.
test.each([
  [1, [5, 10, 15]],
  [12, [10, 15, 20]],
  [30, [15, 20, 30]],
  [99, [5, 10, 15]],
])('around floor %i', (floor, shown) => {
  const floors = [5, 10, 15, 20, 30].map((cs) => ({ cs }));
  expect(floorsAround(floors, floor).map(({ cs }) => cs)).toEqual(shown);
});
