/*
 * Plays the offers through a whole game, from the zone that makes them to the views and city icons
 * that show them. Each test starts a new game, sets the level or the day of the server that makes
 * packs due, and waits for the zone to offer them. The tests then follow a pack through buying,
 * running out, a lost line and being taken back, and check how the tabs divide packs by price.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test, vi } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { DAY } from '@/core/time/duration';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_10180, SC_10184 } from './TimeLimited.messages';
import { TimeLimitedCtrl } from './TimeLimitedCtrl';

const { timeLimited, wakeUpLimited, main_city, bag } = UIConstEnum;
/**
 * How long the test waits after cutting the line, before it looks for the icon again.
 */
const OUTAGE = 12;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const hasIcon = (sysId: number) => CustomActCtrl.gInst().hasIcon(sysId);

test('a pack that has come shows itself once in the city; it is bought out, or runs out', async () => {
  // Level 20 makes two packs due, those for levels 10 and 20. The second is offered last and so is
  // the newest, which is why the view begins with its 1500% and not with 1200%.
  game.player.setLevel(20);
  await game.wait(3);
  expect(hasIcon(timeLimited)).toBe(true);
  await game.open(main_city);
  expect(game.read('TimeLimitedView.lab_rebate')).toBe('1500%');
  await game.tap('TimeLimitedView.btn_buy');
  await game.wait(3);
  // Closes what the purchase has laid over the view, one layer at a time and at most three, and
  // stops once the view is seen.
  for (const _ of [1, 2, 3]) if (!game.sees('TimeLimitedView')) await game.tapBeside();
  // Two packs were offered and one is bought out at its limit of 1, so one is left.
  expect(TimeLimitedCtrl.gInst().aliveGifts(false)).toHaveLength(1);
  // A day is longer than the ten hours of an offer, so the other pack runs out too.
  game.zone.calendar.time += DAY;
  await game.wait(3);
  expect([TimeLimitedCtrl.gInst().isShowEntry(), hasIcon(timeLimited)]).toEqual([false, false]);
});

test('packs for who has been away have a tab for each price, and are offered after the others', async () => {
  game.player.setLevel(10);
  // Day 5 makes the packs at 68 and 128 due, next to the one for level 10.
  game.zone.calendar.openDays = 5;
  await game.wait(3);
  await game.open(main_city);
  expect([game.sees('TimeLimitedView'), game.sees('WakeUpGiftView')]).toEqual([true, false]);
  await game.tapBeside();
  await game.open(bag);
  await game.open(main_city);
  expect(game.sees('WakeUpGiftView')).toBe(true);
  // The pack at 128 came last, but it isn't among those of the first tab, so that tab begins with
  // its own at 68.
  expect(game.read('WakeUpGiftView.btn_buy')).toBe('68元');
  await game.tap('WakeUpGiftView.tabList[1]');
  expect(game.read('WakeUpGiftView.btn_buy')).toBe('128元');
  expect(hasIcon(wakeUpLimited)).toBe(true);
});

test('packs outlast a lost line, also when the server doesn’t tell them again', async () => {
  game.player.setLevel(20);
  await game.wait(3);
  const { player } = game;
  // Bound before the spy is set; calling player.send inside the mock would call the mock again
  // without end.
  const send = player.send.bind(player);
  vi.spyOn(player, 'send').mockImplementation((message: unknown, values: object = {}) => {
    // Only the full list is held back, so the packs seen afterwards must be those that giftData
    // has kept.
    if (message !== SC_10180) send(message as typeof SC_10180, values);
  });
  game.line?.cut();
  await game.wait(OUTAGE);
  expect(hasIcon(timeLimited)).toBe(true);
  await game.open(timeLimited);
  expect(game.sees('TimeLimitedView.btn_buy')).toBe(true);
});

test('a pack that the server takes back keeps its page, without a button', async () => {
  game.player.setLevel(20);
  await game.wait(3);
  await game.open(timeLimited);
  expect(game.sees('TimeLimitedView.btn_buy')).toBe(true);
  // Sent by hand, since the zone's own code for these packs doesn't send this message.
  game.player.send(SC_10184, { giftId: [...TimeLimitedCtrl.gInst().giftData.keys()] });
  await game.settle();
  // The text stays, while the button and the sold-out text are both hidden: a pack that is gone is
  // not a sold-out one.
  const parts = ['lab_desc', 'btn_buy', 'img_sellOut'].map((name) => game.sees(`TimeLimitedView.${name}`));
  expect([parts, hasIcon(timeLimited)]).toEqual([[true, false, false], false]);
});

test('a price without pages has an empty one, not that of the tab before', async () => {
  // 30 is not among the PRICES of WakeUpGiftView, so the second tab still stands but gets an empty
  // list.
  Object.assign(rowIn(Config.chongzhi_602, rowIn(Config.B_116, 10_005).recharge_id), { price: 30 });
  game.zone.calendar.openDays = 5;
  await game.wait(3);
  await game.open(wakeUpLimited);
  expect(game.sees('WakeUpGiftView.btn_buy')).toBe(true);
  await game.tap('WakeUpGiftView.tabList[1]');
  expect(game.sees('WakeUpGiftView.btn_buy')).toBe(false);
  await game.tap('WakeUpGiftView.tabList[0]');
  expect(game.read('WakeUpGiftView.btn_buy')).toBe('68元');
});
