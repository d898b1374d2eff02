/*
 * Plays whole races through the panels against a test zone. Each test begins with the race panel
 * open, taps through views by name and lets game time pass with wait. Together they cover boosts
 * and pay, the daily limit, leaving, an event that ends in mid-race, other windows and a broken
 * line.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities, endActivity } from '@zone/core/activities';
import { beforeEach, expect, test } from 'vitest';
import { DAY } from '@/core/time/duration';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { getItemCount } from '@/ui/widgets/common/costs';
import { PEACH, SCALE } from '../items';

const { north_fish_run } = UIConstEnum;
const COUNTDOWN = 3;
const BEAT = 3;
/**
 * Seconds to wait for a race without a boost: at 2.5 a frame the 6048 to the finish take 2420
 * frames.
 */
const A_RACE = 42;
const RECONNECT_SECONDS = 10;

let game: Game;
// The activities begin before the panel is opened, and settle lets their messages arrive in
// between.
beforeEach(async () => {
  game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
  await game.open(north_fish_run);
});

/**
 * The player's own racer has index 1 and so swims as racer1.
 */
const ownSpeed = () => game.read('NorthFishRunGameView.course.racer1.speedLb');

test('a boost wins the race, and the place is paid', async () => {
  game.player.grant([[1, PEACH, 3]]);
  await game.tap('NorthFishRunView.startBtn');
  expect(game.read('NorthFishRunGameView.countLb')).toBe('3');
  await game.wait(COUNTDOWN);
  for (const [seconds, left] of [
    [8, 2],
    [8, 1],
    [8, 0],
  ] as const) {
    await game.tap('NorthFishRunGameView.boostBtn');
    // 2.50 and the boost's 1.5 make 4.00, and each round takes one of the three peaches.
    expect([ownSpeed(), getItemCount(PEACH)]).toEqual(['4.00米/秒', left]);
    // A second tap within the 8 seconds is refused, and the unchanged count shows that it cost no
    // peach.
    await game.tap('NorthFishRunGameView.boostBtn');
    expect([game.read('FloatTipsView'), getItemCount(PEACH)]).toEqual(['加速处于CD中', left]);
    await game.wait(seconds);
    expect(ownSpeed()).toBe('2.50米/秒');
  }
  await game.wait(A_RACE);
  expect(game.read('NorthFishRunRewardView.textLb')).toBe('恭喜您在本次奔跑吧鲲中获得第1名');
  await game.tapBeside();
  expect([game.read('NorthFishRunView.countLb'), getItemCount(SCALE)]).toEqual(['2次', 20]);
});

// At a growth of 0 the rivals get 60 and 0. The first runs at 2.581 against the player's 2.5 and
// the other keeps level with him, so chance makes him second or third.
test('without a boost somebody else is faster; three races a day are all', async () => {
  for (const left of [2, 1, 0]) {
    await game.tap('NorthFishRunView.startBtn');
    await game.wait(COUNTDOWN + A_RACE);
    expect(game.read('NorthFishRunRewardView.textLb')).toMatch(/第[23]名$/);
    await game.tapBeside();
    expect(game.read('NorthFishRunView.countLb')).toBe(`${left}次`);
  }
  await game.tap('NorthFishRunView.startBtn');
  expect(game.read('FloatTipsView')).toBe('没有次数了');
});

test('who leaves a race gets nothing for it', async () => {
  await game.tap('NorthFishRunView.startBtn');
  await game.tap('NorthFishRunGameView.quitBtn');
  await game.tap('ViewComAlert.cancelBt');
  expect(game.sees('NorthFishRunGameView')).toBe(true);
  await game.tap('NorthFishRunGameView.quitBtn');
  await game.tap('ViewComAlert.okBt');
  // Time runs on after leaving, so a late reward would show here.
  await game.wait(A_RACE);
  expect(['NorthFishRunGameView', 'NorthFishRunRewardView'].map((name) => game.sees(name))).toEqual([
    false,
    false,
  ]);
  expect(getItemCount(SCALE)).toBe(0);
});

test('a race is paid though the event ends before it', async () => {
  await game.tap('NorthFishRunView.startBtn');
  await game.wait(COUNTDOWN);
  // The prizes were stored when the race began, so finish needs no running event.
  endActivity(game.zone, north_fish_run);
  await game.wait(A_RACE);
  expect(game.read('NorthFishRunRewardView.textLb')).toMatch(/第[23]名$/);
});

test('nothing leads out of a race but its own button', async () => {
  await game.tap('NorthFishRunView.startBtn');
  await game.wait(COUNTDOWN);
  await game.tap('NorthFishRunGameView.boostBtn');
  // costLb is untouchable in the layout, so a tap on it cannot open ItemTips.
  await expect(game.tap('NorthFishRunGameView.costLb')).rejects.toThrow();
  report(game.player, TaskKind.Battle, 1000);
  await game.settle();
  const seen = () => ['ItemTips', 'TaskCjTipsView', 'HunDunActTips'].map((view) => game.sees(view));
  expect([game.read('FloatTipsView'), ...seen()]).toEqual(['逐浪桃不足', false, false, false]);
  game.player.setLevel(30);
  game.zone.calendar.time += DAY;
  await game.wait(BEAT);
  expect(seen()).toEqual([false, false, false]);
  await game.wait(A_RACE - BEAT);
  // The two windows held back during the race come up after it.
  expect(seen()).toEqual([false, true, true]);
});

test('a race that ends on a broken line is paid when that is back, and the next one is as it should be', async () => {
  game.player.grant([[1, PEACH, 1]]);
  await game.tap('NorthFishRunView.startBtn');
  await game.wait(A_RACE - 3);
  await game.tap('NorthFishRunGameView.boostBtn');
  // Set before the cut, so that the game cannot connect again while the race comes to its end.
  game.reachable = false;
  game.line?.cut();
  await game.wait(6);
  expect(game.sees('NorthFishRunGameView')).toBe(false);
  game.reachable = true;
  await game.wait(RECONNECT_SECONDS);
  expect(game.read('NorthFishRunRewardView.textLb')).toMatch(/第[123]名$/);
  await game.tapBeside();
  await game.tap('NorthFishRunView.startBtn');
  // The next race must start from a fresh countdown and the plain speed, with nothing left of the
  // boost before.
  expect([game.read('NorthFishRunGameView.countLb'), ownSpeed()]).toEqual(['3', '2.50米/秒']);
  await game.wait(COUNTDOWN + A_RACE);
  expect(game.read('NorthFishRunRewardView.textLb')).toMatch(/第[23]名$/);
});
