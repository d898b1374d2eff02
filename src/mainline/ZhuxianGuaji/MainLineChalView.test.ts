/*
 * Plays the main line through a started game: taps reach the parts of a view by name, and results
 * are read from texts, view objects, controllers or the idle info. Each test gets a fresh game;
 * the first one leaves it alone and questions a zone through a client of its own. Other tests use
 * leadTo to put the player at a stage, and comeBack where hours of idling are needed. Battles and
 * their pop-ups are cleared away by fight and closePopUps, so that the next tap meets the main
 * screen.
 */
import { type Game, startGame } from '@test/harness/Game';
import { startZone } from '@zone/startZone';
import { TestClient } from '@zone/TestClient';
import { allRows } from '@zone/tables';
import { beforeEach, expect, test } from 'vitest';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Clock } from '@/layer/time/Clock';
import { EXPERIENCE, JADE, STONES } from '@/tables/GoodsList';
import { MainLineChalView } from './MainLineChalView';
import { MainLineGameSuggesView } from './MainLineGameSuggesView';
import { MainLineGuajiRewardView } from './MainLineGuajiRewardView';
import { MainLineGuajiView } from './MainLineGuajiView';
import { CS_551 } from './ZhuxianGuaji.messages';
import { leadTo } from './ZhuxianGuaji.zone';

const HOUR_MS = 3_600_000;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * Functions rather than values, because the screen changes between taps and has to be read anew
 * for each expectation.
 */
const stage = () => game.read('MainLineChalView.txt_guankaNum');
const button = () => game.read('MainLineChalView.btn_challenge');
const info = () => MainLineGuajiVo.gInst().getGuajiInfo();

/**
 * Takes one battle from the main screen back to it: the first button opens the seating of the
 * pets, whose own button starts the fight. The next stage must be in reach and its chapter already
 * announced, or the first tap would open another view.
 */
async function fight(): Promise<void> {
  await game.tap('MainLineChalView.btn_challenge');
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
  await game.tap('ComChalRewardView.btn_sure');
}

/** The player comes back after so many hours. */
async function comeBack(hours: number): Promise<void> {
  // Six hours add 21,600,000 ms. The clock moves before the reload, so that the game is entered at
  // the later time.
  Clock.gInst().set(Clock.gInst().now + hours * HOUR_MS);
  await game.reload();
  await game.enter();
}

/**
 * The level is shown above the reward and has to go first. Each view is looked for before the tap,
 * as a battle or a claim need not bring all of them.
 */
async function closePopUps(): Promise<void> {
  for (const name of ['LevelUpView', 'MainLineGuajiRewardView', 'FirstRechargeView']) {
    if (game.sees(name)) await game.tapBeside();
  }
}

// Asks for every stage in table order and does nothing for the pets in between. From 5 to 19
// cleared stages pass, so the test fails both when the start is too hard and when nothing holds a
// newcomer back.
test('newcomers win the first stages, and then their pets have to grow', () => {
  const zone = startZone();
  const client = TestClient.withRole(zone, '梅');
  const stages = allRows('zhuxian_601');
  for (const { id } of stages) client.ask(CS_551, { insId: id });
  const cleared = stages.filter(({ id }) => id <= client.player.role.guanqia).length;
  expect(cleared).toBeGreaterThan(4);
  expect(cleared).toBeLessThan(20);
});

// Twenty victories lead from 1-1 to 3-1. The loop ends before the third chapter is announced, so
// the name of the second one is enough inside it, and the button still offers the next chapter at
// the end.
test('the first two chapters are played by taps alone', async () => {
  expect([stage(), button()]).toEqual(['1-1', '挑 战']);
  for (let count = 0; count < 20; count++) {
    if (button() === '下一章') {
      await game.tap('MainLineChalView.btn_challenge');
      expect(game.read('MainLineChapterPromptView')).toContain('迷雾竹海');
      // The tap on the button has only announced the chapter. Once the prompt is gone, fight has
      // to tap the same button again for the battle.
      await game.tapBeside();
    }
    await fight();
    await closePopUps();
  }
  expect([stage(), button()]).toEqual(['3-1', '下一章']);
});

test('who has won everything is told so; the last stage pays only once', async () => {
  // A high level keeps the level demand of the stage out of the way, and 8009 leaves a single
  // victory to win.
  game.player.setLevel(100);
  leadTo(game.player, 8009);
  await game.settle();
  const jade = () => RoleCtrl.gInst().getMoneyNum(JADE);
  const before = jade();
  await fight();
  await closePopUps();
  const after = jade();
  expect(after).toBeGreaterThan(before);
  expect([stage(), button()]).toEqual(['8-10', '已通关']);
  await game.tap('MainLineChalView.btn_challenge');
  expect(game.read('FloatTipsView')).toContain('全部通关');
  // The tip does not stop the challenge: the seating has opened as well, and the last stage can be
  // fought again.
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
  // The s flag lets the dot pass over line breaks between the texts of the view.
  expect(game.read('ComChalRewardView')).toMatch(/主线已全部通关.*确定$/s);
  await game.tap('ComChalRewardView.btn_sure');
  expect([jade(), stage(), button()]).toEqual([after, '8-10', '已通关']);
});

test('an evening of idling fills the pile, and its claim brings goods and levels', async () => {
  leadTo(game.player, 1009);
  await comeBack(6);
  expect(game.get(MainLineChalView).btn_rongrenguaji.c1.selectedPage).toBe('full');
  await game.tap('MainLineChalView.btn_rongrenguaji');
  const before = RoleCtrl.gInst().getMoneyNum(STONES);
  // Taken as a number before the claim, whose answer replaces the list. If the pile held no
  // stones, the 0 would fail against the 40,000 below instead of passing unnoticed.
  const promised = info().guajiReward?.find(({ type }) => type === STONES)?.num ?? 0;
  await game.tap('MainLineGuajiView.btn_xinshoulingqu');
  // The level lies above the reward, so it is read and closed before the reward's time can be
  // checked.
  expect(game.read('LevelUpView.txt_level')).toBe(String(RoleCtrl.gInst().getRoleInfo()?.level));
  await game.tapBeside();
  expect(game.read('MainLineGuajiRewardView.txt_time')).toBe('06:00:00');
  await game.tapBeside();
  expect(promised).toBeGreaterThan(40_000);
  expect(RoleCtrl.gInst().getMoneyNum(STONES)).toBeGreaterThanOrEqual(before + promised);
  expect(game.get(MainLineGuajiView).rewardList.numItems).toBe(0);
  expect(game.get(MainLineChalView).btn_rongrenguaji.c1.selectedPage).toBe('few');
});

test('the level that idling has brought may be told after its goods', async () => {
  leadTo(game.player, 1009);
  await game.tap('MainLineChalView.btn_rongrenguaji');
  await game.tap('MainLineGuajiView.btn_mianfeiget');
  // The quick idle may bring a level of its own, which would cover the reward view.
  if (game.sees('LevelUpView')) await game.tapBeside();
  const before = game.read('MainLineGuajiRewardView.txt_level');
  // The experience comes while the reward view is still open, so its text has to follow the
  // update. The comparison with the earlier level proves that there was a change to follow.
  game.player.grant([[EXPERIENCE, 0, 1_000_000]]);
  await game.settle();
  const level = String(RoleCtrl.gInst().getRoleInfo()?.level);
  expect(level).not.toBe(before);
  expect(game.read('MainLineGuajiRewardView.txt_level')).toBe(level);
});

test('on a slow line the goods of a quick idle join those of a claim, which leave the pile all the same', async () => {
  leadTo(game.player, 1009);
  await comeBack(1);
  await game.tap('MainLineChalView.btn_rongrenguaji');
  // From here on both buttons can be tapped before the first answer is back, so the two incomes
  // meet in one reward view: one hour claimed and two idled quickly make 03:00:00.
  game.delayAnswers(1000);
  await game.tap('MainLineGuajiView.btn_xinshoulingqu');
  // Counted while the answer is still on its way, so the list holds what is being claimed.
  const claimed = game.get(MainLineGuajiView).rewardList.numItems;
  await game.tap('MainLineGuajiView.btn_mianfeiget');
  await game.wait(2);
  if (game.sees('LevelUpView')) await game.tapBeside();
  expect(game.read('MainLineGuajiRewardView.txt_time')).toBe('03:00:00');
  expect(game.get(MainLineGuajiRewardView).rewardList.numItems).toBeGreaterThan(claimed);
  await closePopUps();
  expect(game.get(MainLineGuajiView).rewardList.numItems).toBe(0);
});

test('the idle income shows itself once after long hours, up to the most that it counts', async () => {
  leadTo(game.player, 1009);
  // Twenty hours have passed, but the clock of the view stands still at twelve.
  await comeBack(20);
  expect(game.read('MainLineGuajiView.txt_time')).toBe('挂机时间:12:00:00');
  // The evening's invitation may lie above it.
  while (game.sees('MainLineGuajiView') || game.sees('CampBattleGoPopup')) await game.tapBeside();
  // Leaving for the town and coming back gives the main line another chance to open the income,
  // which it must not take.
  await game.tap('MainBottomSkin.townBt');
  await game.tap('MainBottomSkin.battleBt');
  expect(game.sees('MainLineGuajiView')).toBe(false);
});

test('a stage that asks for more leads to quick idles, each dearer than the last', async () => {
  leadTo(game.player, 5005);
  await game.settle();
  expect(button()).toBe('49级挑战');
  await game.tap('MainLineChalView.btn_challenge');
  expect(game.read('MainLineGameSuggesView.txt_desc')).toContain('可继续挑战');
  const prices = [];
  for (let count = 0; count < 3; count++) {
    const { c2, btn_yuanbaoget } = game.get(MainLineGameSuggesView);
    // The page of c2 tells whether the next quick idle is free, and the price decides which button
    // is tapped: 0 leads to btn_mianfeiget, 20 and 40 to btn_yuanbaoget. Three of the six times
    // are then left.
    prices.push(c2.selectedPage === 'free' ? 0 : Number(btn_yuanbaoget.title));
    await game.tap(`MainLineGameSuggesView.${prices.at(-1) ? 'btn_yuanbaoget' : 'btn_mianfeiget'}`);
    await closePopUps();
  }
  expect(prices).toEqual([0, 20, 40]);
  expect(game.read('MainLineGameSuggesView.txt_reminCount')).toBe('剩余次数:3/6');
});

test('once idling has brought the level that a stage asks for, nobody is sold more of it', async () => {
  leadTo(game.player, 2005);
  await game.settle();
  expect(button()).toBe('8级挑战');
  await game.tap('MainLineChalView.btn_challenge');
  await game.tap('MainLineGameSuggesView.btn_mianfeiget');
  // closePopUps does not look for the suggestion view, so its absence below shows that it closed
  // by itself when the level came.
  await closePopUps();
  expect([game.sees('MainLineGameSuggesView'), button()]).toEqual([false, '挑 战']);
});
