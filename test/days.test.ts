/*
 * Checks what happens when days, weeks and months turn, for a player who is in the game and for
 * one who comes later. The tests move the zone's calendar by hand, in seconds, and then either
 * wait a few beats, so that a running client meets the change, or reload and enter again. What the
 * client then knows is compared with the zone's calendar, or with what was seen before.
 * `useEverything` and `lookAtCity` at the end serve the test that compares the two ways of
 * arriving at a new day.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities, endActivity, restartActivity } from '@zone/core/activities';
import { buy } from '@zone/core/payments';
import { ITEM } from '@zone/goods';
import type { Player } from '@zone/Player';
import { table } from '@zone/tables';
import { expect, test } from 'vitest';
import { KunLunCtrl } from '@/activities/KunLun/KunLunCtrl';
import { TreasureHuntCtrl } from '@/activities/TreasureHunt/TreasureHuntCtrl';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { DAY, HOUR } from '@/core/time/duration';
import { guarded } from '@/layer/guarded';
import { Clock } from '@/layer/time/Clock';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_135 } from '@/protocol/role.messages';
import { DailyDealsCtrl } from '@/shop/DailyDeals/DailyDealsCtrl';
import { MeireShouChongCtrl } from '@/shop/MeireShouChong/MeireShouChongCtrl';
import { MeireShouChongVo } from '@/shop/MeireShouChong/MeireShouChongVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';

const PRODUCT_FOR_648 = 6;
/** Of the ladder that ends with a great reward. */
const STEPS_FOR_110 = [61_303, 61_306, 61_307];
const FOX_CARDS = 1141;
const BUNDLE = 21_800;
const GIFTS_OF_FIRST_WEEK = [2, 3, 4];
const LAST_DAY_OF_FIRST_WEEK = 7;
const BEAT = 3;
/**
 * `allFields` writes each as a single byte, which is a complete varint only below 128. With 5 the
 * message is 8, 5, 16, 5, 24, 5, 32, 5: fields 1 to 4, each holding 5.
 */
const NUMBERS = [0, 1, 2, 3, 4, 5, 6, 7, 101];

test('a new day’s first login announces nothing that is old, and leaves the bag as it was', async () => {
  const game = await startGame();
  // With the ball machine every morning brings items.
  beginActivities(game.zone, Infinity);
  leadTo(game.player, 1010);
  buy(game.player, PRODUCT_FOR_648);
  game.player.grant([[ITEM, FOX_CARDS, 50]]);
  await game.settle();
  // The level that the payment brought is announced now. These views must be gone first, so that
  // one seen after the next login can only be a repetition.
  while (game.sees('VipLevelUpView')) await game.tapBeside();
  const cards = BagCtrl.gInst().getItemCount(FOX_CARDS);
  game.zone.calendar.time += DAY;
  await game.reload();
  await game.enter();
  await game.wait(BEAT);
  expect([game.sees('VipLevelUpView'), BagCtrl.gInst().getItemCount(FOX_CARDS)]).toEqual([false, cards]);
});

// Days of the game turn at 08:00. So 06:00 on Monday, 9 March, still belongs to the old week, and
// 06:00 on 1 April still to March.
test.each([
  ['by day', '2026-03-05T14:00'],
  ['in the last night of a week', '2026-03-09T06:00'],
  ['in the last night of a month', '2026-04-01T06:00'],
])('%s client and zone count the same days', async (_, time) => {
  const game = await startGame();
  const { calendar } = game.zone;
  // The offset makes this the same moment in whatever time zone the test runs. `Date.parse` gives
  // milliseconds, while the calendar counts seconds.
  calendar.time = Date.parse(`${time}+08:00`) / 1000;
  await game.reload();
  await game.enter();
  const { openDays, open08Days, serverTime } = GlobalCtrl.gInst();
  expect([openDays, open08Days]).toEqual([calendar.openDays, calendar.openDays]);
  // On day 5, for example, the client's countdowns to days 6, 7 and 8 must end exactly where the
  // zone lets these days begin.
  for (const next of [1, 2, 3]) {
    const day = openDays + next;
    expect(serverTime + DateUtil.getSecsToTargetOpenDay(day)).toBe(calendar.beginOf(day));
  }
  const resets = [DateUtil.get8Hourse(), DateUtil.getNextMonday(), DateUtil.getFirstDayOfNextMonth()];
  expect(resets).toEqual([calendar.beginOf(openDays + 1), calendar.weekEnd, calendar.monthEnd]);
});

test('what is paid in the night belongs to the day that still runs', async () => {
  const game = await startGame();
  game.zone.calendar.openDays = LAST_DAY_OF_FIRST_WEEK;
  await game.wait(BEAT);
  // This goes past midnight but not as far as 08:00, so day 7 still runs when the bundle is
  // bought.
  game.zone.calendar.time += 17 * HOUR;
  await game.wait(BEAT);
  buy(game.player, BUNDLE);
  await game.settle();
  const [reward] = MeireShouChongVo.gInst().getcfgRawardArr();
  MeireShouChongCtrl.gInst().CG22401(reward?.id ?? 0);
  await game.settle();
  // Were the day to turn at midnight, this would be day 8 already, and the gifts would no longer
  // be those of the first week.
  expect([
    DailyDealsCtrl.gInst().actVo?.buyList,
    MeireShouChongVo.gInst().meireShouchongInfo?.getList,
  ]).toEqual([GIFTS_OF_FIRST_WEEK, [reward?.id]]);
});

test('what payments have earned and nobody has claimed comes by mail when its time is over', async () => {
  const game = await startGame();
  beginActivities(game.zone, Infinity);
  for (const product of [PRODUCT_FOR_648, ...STEPS_FOR_110]) buy(game.player, product);
  game.zone.calendar.time += 31 * DAY;
  await game.wait(BEAT);
  const titles = [...EmailCtrl.gInst().emailDic.values()].map(({ title }) => title);
  // Other letters may have come as well, and the order is free; each of these titles must be among
  // them.
  expect(titles).toEqual(expect.arrayContaining(['每日首充', '累计充值', '寻宝充值', '步步高升', '赐福']));
});

test.each([
  ['Kunlun', UIConstEnum.kunlun_zl, () => KunLunCtrl.gInst().giftPlace],
  ['the treasure hunt', UIConstEnum.treasure_hunt, () => TreasureHuntCtrl.gInst().data23200?.charge],
])('%s comes again as if it had never been', async (_, id, progress) => {
  const game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
  // `toBe` compares by identity, so `progress` has to give a plain value, or undefined, rather
  // than an object that is changed in place.
  const before = progress();
  // Both deeds are done for either event. The row's own progress merely has to move, else its
  // return to the old value would prove nothing.
  KunLunCtrl.gInst().CS_31725(1);
  buy(game.player, PRODUCT_FOR_648);
  await game.settle();
  expect(progress()).not.toBe(before);
  endActivity(game.zone, id);
  // The end gets a beat of its own, so that the client meets it before the event begins anew.
  await game.wait(BEAT);
  restartActivity(game.zone, id, {});
  await game.settle();
  expect(progress()).toBe(before);
});

test('who is in the game at 08:00 sees the city as who comes later, also when a week or a month begins', async () => {
  const game = await startGame();
  const { player, zone } = game;
  leadTo(player, 2001);
  player.setLevel(90);
  // An ordinary Tuesday, a Monday and the first of a month. They stand in order of time, so the
  // calendar moves forward from one to the next.
  for (const morning of ['2026-03-03', '2026-03-09', '2026-04-01']) {
    const at = (time: string) => Date.parse(`${morning}T${time}+08:00`) / 1000;
    zone.calendar.time = at('03:00:30');
    await game.reload();
    // This works on the zone alone, between reload and login, so the client learns of the results
    // when it enters.
    useEverything(player);
    await game.enter();
    // What nonsense has given him meanwhile is shown, too.
    game.errors.splice(0);
    // One second before the day turns: the wait carries the player across 08:00 while he is in the
    // game.
    zone.calendar.time = at('07:59:59');
    await game.wait(BEAT);
    const seen = await lookAtCity(game);
    await game.reload();
    await game.enter();
    await game.wait(BEAT);
    // The same moment again, but seen after a fresh login. The second argument names the morning
    // if the two differ.
    expect(await lookAtCity(game), morning).toEqual(seen);
  }
});

test('who comes back after an hour sees what is, though the line has held', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.task);
  // Frames rest meanwhile, and with them all that counts.
  await Clock.gInst().passTime(HOUR * 1000);
  // The frames of the past hour are not made up for, so the beat that follows must be enough to
  // correct the countdown.
  Clock.gInst().dropFrames();
  await game.wait(BEAT);
  const left = DateUtil.formatUsedTime(DateUtil.getSecondsTarget(8));
  expect(game.read('TaskView.timeLb')).toContain(left);
});

/** Counts all deeds, orders all that is for sale, and asks everything: nonsense is refused, or fails with a log. */
function useEverything(player: Player): void {
  const { zone } = player;
  // A numeric enum holds its names among its values, too; these are left out.
  for (const kind of Object.values(TaskKind)) if (typeof kind === 'number') report(player, kind, 5);
  for (const chargeId of Object.keys(table('chongzhi_602')).map(Number))
    zone.serve(player, NProtoNum.CS_135, CS_135.encode({ chargeId }));
  zone.beat(player);
  const requests = Object.entries(NProtoNum).filter(([name]) => name.startsWith('CS_'));
  for (const [, id] of requests)
    for (const number of NUMBERS) guarded(() => zone.serve(player, Number(id), allFields(number)));
}

/** The same number in whatever fields a message has for one. */
const allFields = (number: number) => Uint8Array.from([1, 2, 3, 4].flatMap((field) => [field << 3, number]));

/** Icons of equal rank stand in the order in which they came. */
async function lookAtCity(game: Game) {
  await game.open(UIConstEnum.main_city);
  // Keyed by id, so the order in which the activities came doesn't count when two looks are
  // compared.
  const dots = Object.fromEntries(CustomActCtrl.gInst().all_cfgID.map((id) => [id, ReddotMgr.getValue(id)]));
  const words = game.read('MainActView').split(' ').sort();
  return { day: GlobalCtrl.gInst().openDays, dots, words };
}
