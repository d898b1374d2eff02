/*
 * Plays both gifts through from the entry to the claim, against the zone code or with messages
 * sent by hand. Most checks compare the pair from `marks`, since the controller sets red dot and
 * icon separately.
 */
import { openLogin, startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { expect, test, vi } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { ServerTime } from '@/core/time/ServerTime';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { SC_23700, SC_31800 } from './ShanCeHuoDong.messages';

const { ShanCeFanLi_QuDao: REBATE, HaoPingYouLi_QuDao: REVIEW } = UIConstEnum;
const VOUCHER = 101;
const PRODUCT = 1;
/**
 * Equals the seconds in the constants table; the waits below are counted from it.
 */
const VISIT_SECONDS = 15;
const RECONNECT_SECONDS = 10;
const [FIRST_DAY_OF_REVIEW, FIRST_DAY_OF_REBATE] = [22, 43];

/**
 * Red dot first, then whether the city shows the icon.
 */
const marks = (system: number) => [ReddotMgr.getValue(system), CustomActCtrl.gInst().hasIcon(system)];

test('what a tester has paid comes back once, as vouchers', async () => {
  const game = await openLogin();
  // Set before entering, because the zone says nothing of the rebate before that day.
  game.zone.calendar.openDays = FIRST_DAY_OF_REBATE;
  await game.enter();
  expect(marks(REBATE)).toEqual([0, true]);
  await game.open(REBATE);
  await game.tap('ShanCeiChongzhiView.btn_lingqufanli');
  // Nothing has been paid yet, so the zone refuses the claim.
  expect(game.read('FloatTipsView')).toBe('没有可领取奖励');
  buy(game.player, PRODUCT);
  await game.settle();
  await game.closeRewards();
  expect(marks(REBATE)).toEqual([1, true]);
  await game.tap('ShanCeiChongzhiView.btn_lingqufanli');
  await game.tapBeside();
  // The purchase counts 6 yuan, and each yuan brings one voucher.
  expect([CommonUtils.getItemCount(VOUCHER), game.read('ShanCeiChongzhiView')]).toEqual([
    6,
    expect.stringContaining('已领取'),
  ]);
  // While the test runs, a claim ends the offer, so the icon goes too.
  expect(marks(REBATE)).toEqual([0, false]);
});

test('after the test the days logged in decide, until the time is up', async () => {
  const game = await startGame();
  const { serverTime } = ServerTime.gInst();
  const state = { stage: 1, recharge: 30, rebateNum: 30, loginDay: 7 };
  game.player.send(SC_31800, { ...state, endTime: serverTime + 60 });
  await game.settle();
  // The icon has an end time in this stage, where time and not the claim ends the offer.
  expect(CustomActCtrl.gInst().getIconData(REBATE)?.endTime).toBe(serverTime + 60);
  await game.open(REBATE);
  // 50 hundredths read 0.5, while 100 and 200 keep one decimal as 1.0 and 2.0.
  expect(game.read('ShanCeiChongzhiView.list')).toMatch(
    /^登录1天 0.5 倍 .* 登录3天 1.0 倍 .* 登录14天 2.0 倍$/,
  );
  // One second past the end is enough to take the icon away.
  game.player.send(SC_31800, { ...state, endTime: serverTime - 1 });
  await game.settle();
  expect(marks(REBATE)).toEqual([0, false]);
});

test('a visit to the review page counts when the pop-up has stayed open long enough', async () => {
  const openPage = vi.fn();
  const game = await openLogin('lin', {}, { openPage });
  game.zone.calendar.openDays = FIRST_DAY_OF_REVIEW;
  await game.enter();
  // The dot is lit before any visit, as the zone does not ask for the pop-up to open by itself.
  expect(marks(REVIEW)).toEqual([1, true]);
  await game.open(REVIEW);
  await game.tap('HaoPingYouLiView.btn_qianwang');
  expect(openPage.mock.calls).toEqual([['https://example.com/review?game=jade']]);
  // Two seconds short of a visit, then the pop-up is closed.
  await game.wait(VISIT_SECONDS - 2);
  await game.tapBeside();
  // A whole visit's time passes while it is closed, which shows that the countdown does not run
  // on.
  await game.wait(VISIT_SECONDS);
  await game.open(REVIEW);
  expect(game.read('HaoPingYouLiView')).toContain('前往评价');

  await game.tap('HaoPingYouLiView.btn_qianwang');
  await game.wait(VISIT_SECONDS + 1);
  await game.tap('HaoPingYouLiView.btn_lingqu');
  expect(game.sees('ViewReward')).toBe(true);
  expect(marks(REVIEW)).toEqual([0, false]);
});

test('a visit counts on a phone that lets the line break meanwhile', async () => {
  const game = await openLogin();
  game.zone.calendar.openDays = FIRST_DAY_OF_REVIEW;
  await game.enter();
  await game.open(REVIEW);
  await game.tap('HaoPingYouLiView.btn_qianwang');
  // The line is cut after 14 seconds and stays away past 16, so the visit ends, at 15, while
  // nothing can be sent. The report must arrive after the reconnection.
  game.reachable = false;
  await game.wait(VISIT_SECONDS - 1);
  game.line?.cut();
  await game.wait(2);
  game.reachable = true;
  await game.wait(RECONNECT_SECONDS);
  expect(game.read('HaoPingYouLiView')).toMatch(/领取$/);
});

test('the server can show the gift at once; without a web address nothing opens and no visit counts', async () => {
  const openPage = vi.fn();
  const game = await openLogin('lin', {}, { openPage });
  await game.enter();
  // `open` brings the pop-up, 7 is above the limit of six and hides the icon, and the address is
  // not one of the web.
  game.player.send(SC_23700, { open: 1, popNum: 7, url: 'javascript:alert(1)' });
  await game.settle();
  // The dot stays dark because the pop-up has already opened by itself.
  expect([game.sees('HaoPingYouLiView'), ...marks(REVIEW)]).toEqual([true, 0, false]);
  await game.tap('HaoPingYouLiView.btn_qianwang');
  await game.wait(VISIT_SECONDS + 1);
  expect([openPage.mock.calls, game.read('HaoPingYouLiView')]).toEqual([
    [],
    expect.stringContaining('前往评价'),
  ]);
});

test('the gift for a review waits for the end of a battle', async () => {
  const game = await startGame();
  await game.tap('MainLineChalView.btn_challenge');
  await game.tap('BuzhenView.btn_challenge');
  game.player.send(SC_23700, { open: 1 });
  await game.skipBattle();
  // The battle's result is still on the screen, and the gift waits until that is confirmed.
  expect(game.sees('HaoPingYouLiView')).toBe(false);
  await game.tap('ComChalRewardView.btn_sure');
  expect(game.sees('HaoPingYouLiView')).toBe(true);
});
