/*
 * Plays the three shops through a whole game, with the zone answering what the views send. The
 * helpers pay for a product and move the calendar on, and each test starts with a new game whose
 * activities have begun. Most checks read the screen or the item counts, so they cover view,
 * messages, zone and tables together. The expected numbers come from the shop tables and change
 * with them.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities, beginNextPeriod } from '@zone/core/activities';
import { beforeEach, expect, test, vi } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DAY } from '@/core/time/duration';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { DBRecord } from '@/tables/DBRecord';
import { PassKind } from '@/tables/PassKind';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { getItemCount } from '@/ui/widgets/common/costs';
import { FEED, FINE_FEED, SCALE } from '../items';
import { SC_23812 } from '../NorthFish.messages';
import { NorthFishCtrl } from '../NorthFishCtrl';
import { NorthFishVo } from '../NorthFishVo';
import { NorthFishDuiHuanView } from './NorthFishDuiHuanView';

const { NorthFish_duihuan, NorthFish_shouchong, north_fish, north_fish_weekCard } = UIConstEnum;
const BEAT = 3;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
});

async function pay(button: string): Promise<void> {
  await game.tap(button);
  await game.wait(BEAT);
  // A payment can bring up more than one window, and they have to be gone before the next tap.
  while (game.sees('ViewReward') || game.sees('VipLevelUpView')) await game.tapBeside();
}

async function waitDays(days: number): Promise<void> {
  // Moves the calendar first and then waits, so that the game can take notice of the new day.
  game.zone.calendar.time += days * DAY;
  await game.wait(BEAT);
}

test('a new stage of the creature opens a layer of the exchange', async () => {
  // The 21 scales are just enough for both purchases: 5 for the first offer of layer 1 and 16 for
  // the first of layer 2.
  game.player.grant([
    [1, SCALE, 21],
    [1, FINE_FEED, 20],
  ]);
  await game.open(NorthFish_duihuan);
  const layer = () => game.get(NorthFishDuiHuanView).tabList.selectedIndex + 1;
  await game.tap('NorthFishDuiHuanView.list[0].img_touch');
  await game.tapBeside();
  expect([getItemCount(FEED), game.read('NorthFishDuiHuanView.list[0].txt_limit')]).toEqual([
    10,
    '(限购1/20次)',
  ]);
  await game.tap('NorthFishDuiHuanView.tabList[1]');
  // The creature is at stage 1, so the tap on the second tab brings the tip and the selection goes
  // back to the first.
  expect([game.read('FloatTipsView'), layer()]).toEqual(['将鲲培养至玄鲲可解锁', 1]);

  // Feeds the creature up to stage 2, which takes all 20 FINE_FEED.
  NorthFishCtrl.gInst().CS_23867(2, 1);
  await game.settle();
  await game.tap('NorthFishDuiHuanView.tabList[1]');
  expect([layer(), game.read('NorthFishDuiHuanView.list[0].txt_name')]).toEqual([2, '锦鲤']);
  await game.tap('NorthFishDuiHuanView.list[0].img_touch');
  await game.tapBeside();
  // The 3 are those just bought, as the feeding left none.
  expect([getItemCount(FINE_FEED), getItemCount(SCALE)]).toEqual([3, 0]);
  await waitDays(1);
  // A day and a few beats have gone, so a little less than six days are left. The new day does not
  // change the chosen layer.
  expect([game.read('NorthFishDuiHuanView.timeLb'), layer()]).toEqual(['05天23时', 2]);

  // Both have to move on: the stage comes from the creature's growth, the offers from the
  // exchange's own period.
  for (const id of [north_fish, NorthFish_duihuan]) beginNextPeriod(game.zone, id);
  await game.settle();
  expect([layer(), game.read('NorthFishDuiHuanView.list[0].txt_name')]).toEqual([1, '银鱼']);
});

test('the first recharge pays on three days, and by mail what nobody claims', async () => {
  await game.open(NorthFish_shouchong);
  await pay('NorthFishFristRechargeView.btn_chongzhi');
  // The second card is day 2, which has not come on the day of the purchase.
  await game.tap('NorthFishFristRechargeView.com_reward1.claimBtn');
  expect([game.read('FloatTipsView'), NorthFishVo.gInst().getshouchongInfo().rewardList]).toEqual([
    '没有可领取奖励',
    [],
  ]);
  await game.tap('NorthFishFristRechargeView.com_reward0.claimBtn');
  await game.tapBeside();
  expect([getItemCount(FEED), NorthFishVo.gInst().getshouchongInfo().rewardList]).toEqual([30, [1]]);
  await waitDays(1);
  await game.tap('NorthFishFristRechargeView.com_reward1.claimBtn');
  await game.tapBeside();
  expect(NorthFishVo.gInst().getshouchongInfo().rewardList).toEqual([1, 2]);
  // Seven days have now gone by and day 3 was never claimed, so its reward must come by mail.
  await waitDays(6);
  const titles = [...EmailCtrl.gInst().emailDic.values()].map(({ title }) => title);
  expect(titles).toContain('北冥首充');
});

test('the week card brings something at once, and more on each day', async () => {
  await game.open(north_fish_weekCard);
  await game.tap('NorthFishWeekCardView.getBtn');
  expect(game.read('FloatTipsView')).toBe('解锁后可领取');
  // The free side pays without the card: 10 FEED for day 1.
  await game.tap('NorthFishWeekCardView.list[0].free');
  await game.tapBeside();
  expect(getItemCount(FEED)).toBe(10);
  await pay('NorthFishWeekCardView.buyBtn');
  await game.tap('NorthFishWeekCardView.getBtn');
  await game.tapBeside();
  // These come with the purchase; the paid reward of day 1 is still waiting.
  expect(getItemCount(FINE_FEED)).toBe(20);
  await waitDays(2);
  // One tap collects all that is open: the free rewards of days 2 and 3 and the paid ones of days
  // 1 to 3.
  await game.tap('NorthFishWeekCardView.buyBtn');
  await game.tapBeside();
  const { buyReward, freeList, buyList } = NorthFishCtrl.gInst().SC_23808Data ?? {};
  // FINE_FEED goes from 20 to 35, as the paid side brings 5 on each of the three days.
  expect([buyReward, freeList, buyList, getItemCount(FINE_FEED)]).toEqual([
    1,
    [1001, 1002, 1003],
    [1001, 1002, 1003],
    35,
  ]);
  await game.tap('NorthFishWeekCardView.buyBtn');
  expect(game.read('FloatTipsView')).toBe('没有可领取奖励');
});

test('the week card keeps to its own period, whatever other parts of the event speak of', async () => {
  // Speaks of period 2 while the week card is still in period 1.
  game.player.send(SC_23812, { qs: 2 });
  await game.open(north_fish_weekCard);
  // The mock stops the order here, so the card stays unbought and the free cell can be tapped
  // next.
  const order = vi.spyOn(RoleCtrl.gInst(), 'CS_135').mockReturnValue();
  await game.tap('NorthFishWeekCardView.buyBtn');
  expect(order).toHaveBeenCalledWith(DBRecord.fetchKvs('zl_010', { lx: PassKind.FishCard, qs: 1 })[0]?.cz);
  const ask = vi.spyOn(NorthFishCtrl.gInst(), 'sendSocket');
  await game.tap('NorthFishWeekCardView.list[0].free');
  // The id 0 is what a claim without an argument sends.
  expect(ask).toHaveBeenCalledWith(NProtoNum.CS_23865, { qs: 1, id: 0 });
});
