/*
 * Walks through the hatching page as a player does: the free egg, skipping the animation, slow
 * answers, camps, the tutorial and the points. Each test starts a new game, opens the page
 * directly or from the city, and reads texts and visible views. Several tests delay the answers or
 * leave the page on purpose, to check that a result is neither lost nor replaced.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { FuHuaCardView } from './FuHuaCardView';
import { FuHuaView } from './FuHuaView';

const { fuhuaYeQian, youqingfuhua, zhenyinfuhua } = UIConstEnum;
const [SPIRIT_EGG, WOOD_EGG] = [1301, 1305];
/**
 * Time allowed for an egg to open before the cards are expected.
 */
const EGG_SECONDS = 2.6;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

test('the first egg of the day is free: it opens, and the next one has to wait until the morning', async () => {
  await game.open(UIConstEnum.main_city);
  await game.tap('CityMain.btn_fuhua');
  expect(game.read('FuHuaView.txt_mianfei')).toBe('免费');
  await game.tap('FuHuaView.btn_fuhua1');
  expect(game.sees('FuHuaCardView')).toBe(false);
  // The egg is still opening, so this second press must be ignored; otherwise another hatch would
  // be requested.
  await game.tap('FuHuaView.btn_fuhua1');
  await game.wait(EGG_SECONDS);
  await game.tap('FuHuaCardView.btn_sure');
  expect(game.read('FuHuaView.txt_mianfeitime')).toMatch(/^免费倒计时：\d\d:\d\d:\d\d$/);
  expect(game.read('FuHuaView.cost_1')).toBe('280');
});

test('who skips the opening of eggs does so after the next login as well', async () => {
  // A function, because after a reload the button has to be looked up in the new view.
  const skips = () => game.get(FuHuaView).btn_jump;
  await game.open(fuhuaYeQian);
  expect(skips().visible).toBe(false);
  game.player.setLevel(10);
  await game.settle();
  // The button is judged when the page is drawn, not when the level changes, so the page is opened
  // once more.
  await game.open(fuhuaYeQian);
  await game.tap('FuHuaView.btn_jump');
  await game.reload();
  await game.enter();
  await game.open(fuhuaYeQian);
  expect(skips().selected).toBe(true);
  await game.tap('FuHuaView.btn_fuhua1');
  // No wait comes before this line: with the skip chosen, the cards follow the answer directly.
  expect(game.sees('FuHuaCardView')).toBe(true);
  await game.tap('FuHuaCardView.btn_sure');
  await game.tap('FuHuaView.btn_jump');
  await game.reload();
  await game.enter();
  await game.open(fuhuaYeQian);
  expect(skips().selected).toBe(false);
});

test('on a slow line no hatch starts whose result would hide that of the first', async () => {
  await game.open(fuhuaYeQian);
  // Eleven eggs pay for ten and one more, so a lack of eggs cannot be what stops the second press.
  game.player.grant([[1, SPIRIT_EGG, 11]]);
  game.delayAnswers(2000);
  await game.tap('FuHuaView.btn_fuhua10');
  await game.tap('FuHuaView.btn_fuhua1');
  await game.wait(6);
  // The title follows the size of the result shown, so it proves that the ten pets were not
  // replaced by a single one.
  expect(game.read('FuHuaCardView.btn_zhao10')).toBe('再招10次');
});

const AWAY = 'FuhuaMainView.baseBg.btnCloseBase';
// The cases are a change of tab during the opening, leaving during it, and leaving while the
// answer is still a second away. In the last one the page is closed when the result arrives, and
// the handler that stays registered shows it.
test.each([
  ['looks at other eggs in the meantime', 'FuHuaView.btn_sele1', 0],
  ['has left meanwhile', AWAY, 0],
  ['has left before the answer', AWAY, 1000],
])('what hatches is shown, also to who %s', async (_, elsewhere, delay) => {
  await game.open(fuhuaYeQian);
  game.delayAnswers(delay);
  await game.tap('FuHuaView.btn_fuhua1');
  await game.tap(elsewhere);
  await game.wait(EGG_SECONDS);
  expect(game.sees('FuHuaCardView')).toBe(true);
});

test('camps wait for their stage; each opening begins with the first one', async () => {
  await game.open(youqingfuhua);
  await game.tap('FuHuaView.btn_sele2');
  // The page stays where it was, and the tip names the stage that is needed.
  expect([game.get(FuHuaView).c1.selectedPage, game.read('FloatTipsView')]).toEqual([
    'friendship',
    '关卡第1章第5关开启',
  ]);
  // This stage meets the condition from the tip, so the same tap now succeeds.
  leadTo(game.player, 1005);
  game.player.grant([[1, WOOD_EGG, 10]]);
  await game.settle();
  // A pet has been composed by itself.
  await game.tapBeside();
  await game.tap('FuHuaView.btn_sele2');
  await game.tap('FuHuaView.campList[2]');
  await game.tap('FuHuaView.btn_fuhua10');
  expect(game.sees('ViewReward')).toBe(true);
  await game.tapBeside();
  await game.open(zhenyinfuhua);
  // The third camp was chosen before, so index 0 shows that opening resets the choice.
  expect(game.get(FuHuaView).campList.selectedIndex).toBe(0);
});

test('the tutorial hatches ten eggs with its own finger', async () => {
  game.player.grant([[1, SPIRIT_EGG, 10]]);
  await game.open(UIConstEnum.fuhuaBase);
  // The number travels with the event to the page, where anything but 1 means the larger hatch.
  GameWorld.control.notify(MsgType.guide, 10);
  await game.wait(EGG_SECONDS + 1);
  expect(game.get(FuHuaCardView).btn_zhao10.title).toBe('再招10次');
});

test('points show what they are good for; the link leads to the privilege that they need', async () => {
  await game.open(fuhuaYeQian);
  await game.tap('FuHuaView.btn_jifen');
  expect(game.read('FuHuaJifenView')).toContain('消耗1000点积分进行积分召唤');
  // The privilege has not been bought, so the refusal names it although points are short as well.
  await game.tap('FuHuaJifenView.btn_zhaohuan');
  expect(game.read('FloatTipsView')).toBe('购买【每日特权】可解锁积分召唤');
  await game.tap('FuHuaJifenView.btn_yulan');
  expect(game.read('FuHuaYuLanView.list_zhenyin[0]')).toBe('轩辕阵营S+异兽 凤凰 烛龙');
  expect(game.read('FuHuaYuLanView.list_zhenyin[1]')).toBe('九黎阵营S+异兽 应龙 鲲');
  await game.tapBeside();
  await game.follow('FuHuaJifenView.txt_limit', 'tequan');
  expect(game.sees('FuHuaJifenView')).toBe(false);
});
