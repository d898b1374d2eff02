/*
 * Plays the daily trials through the real views against the zone and checks what the player sees
 * and holds. Each test starts a fresh game at a stage where all lines are open. The helpers fight
 * and sweep go through whole sequences of taps and leave the trial page in front, so that they can
 * be called one after another. Expected amounts follow from the formulas in DailyTrial.tables.ts
 * and change with them.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { DAY } from '@/core/time/duration';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { JADE, STONES } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { TrialLevel, TrialType } from './DailyTrialConst';
import { DailyTrialCtrl } from './DailyTrialCtrl';

const ESSENCE = 110_914;
/** After so many seconds the zone looks at its clock. */
const BEAT = 3;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // Stage 2010 is past 2002, the latest one that a line asks for.
  leadTo(game.player, 2010);
  await game.settle();
});

/**
 * Read afresh at each call, because the controller replaces a line's entry instead of changing it.
 */
const line = (type: TrialType) => DailyTrialCtrl.gInst().trialMap.get(type);
const held = (thing: number) => CommonUtils.getItemCount(thing);
const sweepButton = (row = 0) => `DailyTrialView.list[${row}].saoBtn`;

/**
 * Fights the next difficulty of the shown line and expects to win. The trial page must be open.
 */
async function fight(): Promise<void> {
  await game.tap('DailyTrialView.challengeBtn');
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
  expect(game.sees('DemonTowerBarrleView')).toBe(true);
  await game.tap('MainLineChalRewardView.btn_next');
  // The reward may raise the player by no level or by several, and each page for it would cover
  // the next tap.
  while (game.sees('LevelUpView')) await game.tapBeside();
}

/**
 * Closes the reward with a single tap; if it were shown a second time, the last check would fail.
 */
async function sweep(row = 0): Promise<void> {
  await game.tap(sweepButton(row));
  expect(game.sees('ViewReward')).toBe(true);
  await game.tapBeside();
  expect(game.sees('ViewReward')).toBe(false);
}

test('a line is fought, swept for nothing and then for jade', async () => {
  await game.open(UIConstEnum.daily_trial);
  await fight();
  expect(DailyTrialCtrl.gInst().titleStr).toBe('灵石试炼   灵石1');
  expect([line(TrialType.ling_shi)?.level, game.read(sweepButton())]).toEqual([TrialLevel.lv1, '扫 荡']);
  const [stones, jade] = [held(STONES), held(JADE)];
  await sweep();
  await sweep();
  expect(game.read(sweepButton())).toBe('20扫荡');
  await sweep();
  // One sweep of difficulty 1 brings 4000 + 1600 = 5600 stones and 5 + 1 = 6 jade. Three were
  // made, and the third cost 20.
  expect([held(STONES) - stones, held(JADE) - jade]).toEqual([3 * 5600, 3 * 6 - 20]);
  expect([game.read(sweepButton()), game.read('DailyTrialView.numLb')]).toEqual(['40扫荡', '2']);
  // The second row asks for level 3 * 2 - 2 = 4, which the player has not reached.
  await game.tap(sweepButton(1));
  expect(game.read('FloatTipsView')).toBe('4级开启挑战');
  await game.tap('DailyTrialView.list[0].videoBtn');
  expect(game.sees('ComVideoView')).toBe(true);
});

test('on a slow line the chosen line is fought, whichever the player looks at meanwhile', async () => {
  await game.open(UIConstEnum.daily_trial);
  await game.tap('DailyTrialView.challengeBtn');
  // The delay leaves time to close the formation page and change tabs while the answer is still on
  // its way.
  game.delayAnswers(1_000);
  await game.tap('BuzhenView.btn_challenge');
  await game.tap('BuzhenView.baseBg.btnCloseBase');
  await game.tap('DailyTrialView.baseBg.tabList[1]');
  await game.skipBattle();
  // The title comes from the type in the battle's own details, not from the tab now shown.
  expect(DailyTrialCtrl.gInst().titleStr).toBe('灵石试炼   灵石1');
});

test('a new day brings new sweeps to whatever line is shown', async () => {
  await game.open(UIConstEnum.daily_trial_soul);
  await fight();
  await sweep();
  expect(game.read('DailyTrialView.numLb')).toBe('1');
  // Moving the clock is not enough: the zone notices the new day only at its next beat.
  game.zone.calendar.time += DAY;
  await game.wait(BEAT);
  expect(game.read('DailyTrialView.numLb')).toBe('2');
});

test('swept items are shown once, and no request brings more of them', async () => {
  await game.open(UIConstEnum.daily_trial_soul);
  await fight();
  const before = held(ESSENCE);
  await sweep();
  // The essence for difficulty 1 is 1 + pass = 2.
  expect(held(ESSENCE) - before).toBe(2);
  // Repeats by hand the request that follows a sweep, with a larger amount. The award has been
  // handed out already, so neither the count nor the page may change.
  BagCtrl.gInst().CG207([{ key: ESSENCE, value: 99 }], UIConstEnum.daily_trial_equip);
  await game.settle();
  expect([held(ESSENCE) - before, game.sees('ViewReward')]).toEqual([2, false]);
});

test('a further reward keeps its dot when the last sweep is gone', async () => {
  const isLit = () => ReddotMgr.getValue(ReddotEnum.trial_daily_equip);
  // Level 4 is just enough for the first two difficulties, which ask for 1 and 4; the third asks
  // for 7.
  game.player.setLevel(4);
  await game.open(UIConstEnum.daily_trial_equip);
  await fight();
  await fight();
  // The next difficulty asks for a higher level, so that only sweeps and the reward are left.
  await sweep();
  await sweep();
  // Difficulty 2 has a further reward, and it is still untaken, so the dot stays lit without any
  // free sweep.
  expect([line(TrialType.equip)?.residueFreeNum, isLit()]).toEqual([0, 1]);
  await game.tap('DailyTrialView.reward2.list[0].clickBtn');
  await game.tapBeside();
  expect([line(TrialType.equip)?.getNodeList, isLit()]).toEqual([[2], 0]);
});

test('all lines are swept at once: first what is free, then what can be paid', async () => {
  await game.open(UIConstEnum.daily_trial);
  await game.tap('DailyTrialView.saoDangBtn');
  expect(game.read('FloatTipsView')).toBe('请通关试炼后扫荡');
  await fight();
  // The second one comes before the answer, and would cost jade.
  for (const _ of [1, 2]) DailyTrialCtrl.gInst().CS_30411();
  await game.settle();
  await game.tapBeside();
  // All three paid sweeps are left, so the second request has cost nothing.
  expect(line(TrialType.ling_shi)).toMatchObject({ residueFreeNum: 0, residueBuyNum: 3 });
  const jade = held(JADE);
  await game.tap('DailyTrialView.saoDangBtn');
  expect(game.read('ViewComAlert.contentLb')).toBe('是否花费120个仙玉一键扫荡？');
  await game.tap('ViewComAlert.okBt');
  await game.tapBeside();
  // Three sweeps bring 6 jade each and cost 20 + 40 + 60 = 120.
  expect([line(TrialType.ling_shi)?.residueBuyNum, held(JADE) - jade]).toEqual([0, 3 * 6 - 120]);
  await game.tap('DailyTrialView.saoDangBtn');
  expect(game.read('FloatTipsView')).toContain('暂无扫荡次数');
});
