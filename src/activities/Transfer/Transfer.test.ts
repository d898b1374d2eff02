/*
 * Plays the event from both ends. The first test goes through the zone, with a day that passes, a
 * payment and taps on the pages; the second hands messages straight to the controller to see when
 * the page and the entry go.
 */
import { startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { DAY } from '@/core/time/duration';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { SC_24000, SC_24002 } from './Transfer.messages';
import { TransferCtrl } from './TransferCtrl';

const { transfer_enter, transfer_login, transfer_recharge } = UIConstEnum;
const YUAN_6 = 58_001;
const ALL = [1, 2, 3, 4, 5, 6, 7];

test('who has moved here is welcomed for seven days, and for what he recharges', async () => {
  const game = await startGame();
  expect(CustomActCtrl.gInst().hasIcon(transfer_enter)).toBe(false);
  // One short of the zone's FIRST_DAY of 22, so the day that passes next brings the welcome.
  game.zone.calendar.openDays = 21;
  game.zone.calendar.time += DAY;
  await game.wait(2);
  await game.open(transfer_login);
  expect(ReddotMgr.getValue(transfer_enter)).toBe(1);
  await game.tap('TransferLoginView.getBtn');
  await game.tapBeside();
  // Day 2 has not come yet, so with row 1 claimed nothing is ready and the dot goes out.
  expect([TransferCtrl.gInst().rewardList, ReddotMgr.getValue(transfer_login)]).toEqual([[1], 0]);
  game.zone.countPayment(game.player, rowIn(Config.chongzhi_602, YUAN_6));
  await game.settle();
  await game.tapBeside();
  await game.open(transfer_recharge);
  await game.tap('TransferRechargeView.list[0].btn_lingqu');
  await game.tapBeside();
  // The claimed row of 6 yuan has moved to the end, which leaves the goal of 30 at the top.
  expect(game.read('TransferRechargeView.list[0].txt_desc')).toBe('充值达30元 (6/30)');
});

test('the page of the days goes with its last reward, the entry when nothing is left at all', async () => {
  await startGame();
  const store = TransferCtrl.gInst();
  store.SC_24000(SC_24000.create({ day: 1, rewardList: ALL }));
  // One of six recharge rows is claimed, so the entry stays although the days are done. This
  // message has to follow SC_24000, as only SC_24002 settles the icon.
  store.SC_24002(SC_24002.create({ recharge: 648, rewardList: [1] }));
  expect([store.hideLoginView, CustomActCtrl.gInst().hasIcon(transfer_enter)]).toEqual([true, true]);
  store.SC_24002(SC_24002.create({ recharge: 648, rewardList: ALL.slice(0, 6) }));
  expect(CustomActCtrl.gInst().hasIcon(transfer_enter)).toBe(false);
});
