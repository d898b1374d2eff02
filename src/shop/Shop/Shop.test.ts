/*
 * Plays the shops through the screen, the controller and the zone together. Most tests open a
 * shop, tap as a player would and read the texts back; some change the zone's clock, the data or
 * the connection in between, to reach what a player meets only after a night or a lost line. After
 * each such change the game needs time to settle before anything is read.
 */
import { startGame } from '@test/harness/Game';
import { expect, test, vi } from 'vitest';
import { ItemVo } from '@/core/items/ItemVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { Config } from '@/tables/Config';
import { JADE } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ShopCtrl } from './ShopCtrl';
import { ShopMain } from './ShopMain';

const { shop, shop_honghuang, shop_fabao, shop_battle, shop_xiuluozhanchang, shop_auto_buy } = UIConstEnum;
const LUCKY_BAG = 1101;
const TEMPERING_STONE = 3_100_040;
const HOURS = 3600;
/**
 * The VIP level that the hint for locked automatic buying names.
 */
const CAN_BUY_AUTOMATICALLY = 10;

// Follows one good through its whole day: a sold-out mark takes the place of the discount, a
// further tap brings a message instead of the dialog, and the new day restores the first text.
test('a daily good is bought out, and back after 08:00', async () => {
  const game = await startGame();
  await game.open(shop);
  const good = () => game.read('ShopMain.list[0]');
  const before = BagCtrl.gInst().getItemCount(LUCKY_BAG);
  expect(good()).toBe('山海福袋 本日限购：1 60 5折');
  await game.tap('ShopMain.list[0]');
  expect(game.read('ShopBuyDlg')).toContain('本日最大可购买1次');
  await game.tap('ShopBuyDlg.ok_btn');
  await game.tapBeside();
  expect([good(), BagCtrl.gInst().getItemCount(LUCKY_BAG) - before]).toEqual([
    '山海福袋 本日限购：0 60 已售罄',
    1,
  ]);
  await game.tap('ShopMain.list[0]');
  expect([game.sees('ShopBuyDlg'), game.read('FloatTipsView')]).toEqual([false, '无购买次数']);

  // The clock has to pass the next 08:00; the wait then gives the open screen time to show the new
  // goods.
  game.zone.calendar.time += 22 * HOURS;
  await game.wait(3);
  expect(good()).toBe('山海福袋 本日限购：1 60 5折');
});

// The everyday shops share one way, "商店", however many of them sell the stone, and it comes first.
// Special shops are listed one by one, so index 1 is "封神商店".
test('whoever lacks something is led to a shop that has it', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.itemTips, ItemVo.create(TEMPERING_STONE));
  expect(game.read('ItemTips.list.wayComp')).toBe('获取途径 商店 封神商店 诛仙商店');
  await game.tap('ItemTips.list.wayComp.list[1]');
  expect(game.read('ShopMain')).toContain('淬灵石');
});

// The tabs stand with the last kind first, which is why "养成" comes before "日常". Its dot stays to
// the end, as it belongs to another shop with a free refresh of its own.
test('goods are refreshed for free, then for jade; the dots go out with the last free one', async () => {
  const game = await startGame();
  await game.open(shop, shop_honghuang);
  const jade = () => RoleCtrl.gInst().getMoneyNum(JADE);
  const before = jade();
  const left = () => game.read('ShopMain.numLb');
  const dots = () => [game.get(ShopMain).tabList, game.get(ShopMain).smallTabList].map(dotsOf);
  expect([left(), dots()]).toEqual(['免费刷新 3/3', [['养成', '日常'], ['洪荒']]]);
  // Uses up the three free refreshes. Jade must be unchanged after them, and 20 lower after the
  // first paid one.
  for (let time = 0; time < 3; time++) await game.tap('ShopMain.refBt');
  expect([left(), dots(), jade()]).toEqual(['刷新次数 10/10', [['养成'], []], before]);
  await game.tap('ShopMain.moneyBt');
  expect([left(), jade()]).toEqual(['刷新次数 9/10', before - 20]);
});

// The shop opened here has no refresh, while the everyday shops still have free ones. Their dot
// must not be lost when data for just this one shop comes in.
test('the first shop that is opened after a reconnection leaves the dots of the others alone', async () => {
  const game = await startGame();
  ShopCtrl.gInst().reqDataBeforeEnter();
  await game.open(shop_fabao);
  expect(ReddotMgr.getValue(shop)).toBe(1);
});

test('over night a good moves, or is gone: who still buys it gets it, or is told', async () => {
  const game = await startGame();
  game.player.grant([[JADE, 0, 100_000]]);
  await game.open(shop, shop_honghuang);
  // Whether a good is still there the next day differs from day to day, so nights pass until both
  // outcomes have been seen. The dialog stays open over the night, and the name is read beforehand
  // because the place may hold another good afterwards. The jade granted above pays for all the
  // rounds.
  for (const outcomes = new Set<boolean>(); outcomes.size < 2; ) {
    const name = game.read('ShopMain.list1[4].nameLb');
    await game.tap('ShopMain.list1[4]');
    game.zone.calendar.time += 24 * HOURS;
    await game.wait(3);
    const isThere = game.read('ShopMain.list1').includes(name);
    await game.tap('ShopBuyDlg.ok_btn');
    expect(game.sees('ViewReward')).toBe(isThere);
    if (isThere) await game.closeRewards();
    else expect(game.read('FloatTipsView')).toBe('该商品暂时无法购买');
    outcomes.add(isThere);
  }
});

test('of a good that stands at two places the one that was tapped is bought', async () => {
  const game = await startGame();
  const [first, second] = ShopCtrl.gInst().shopData[shop_honghuang]?.shopItems ?? [];
  // Gives the second place the same good as the first, so that the good's id alone cannot tell
  // them apart.
  Object.assign(second ?? {}, { goodId: first?.goodId });
  const buy = vi.spyOn(ShopCtrl.gInst(), 'send1185').mockReturnValue();
  await game.open(shop, shop_honghuang);
  await game.tap('ShopMain.list1[1]');
  await game.tap('ShopBuyDlg.ok_btn');
  // Places count from 1, the list from 0: the item tapped at index 1 has to be sent as position 2.
  expect(buy.mock.calls).toEqual([[shop_honghuang, 2, first?.goodId, 1]]);
});

test('each shop begins with its first goods, however many it has', async () => {
  const game = await startGame();
  await game.open(shop);
  await game.tap('ShopMain.smallTabList[2]');
  // Feeds each shop three times its goods, as if the zone had sent them, so that the list is long
  // enough to scroll.
  for (const data of Object.values(ShopCtrl.gInst().shopData))
    ShopCtrl.gInst().SC_1184({
      ...data,
      shopItems: [...data.shopItems, ...data.shopItems, ...data.shopItems],
    });
  const { scroll } = game.get(ShopMain).list;
  scroll.toEnd();
  const before = scroll.position;
  await game.tap('ShopMain.smallTabList[0]');
  // The first value proves that the list had really been scrolled; without it, a list too short to
  // move would pass as well.
  expect([before > 0, scroll.position]).toEqual([true, 0]);
});

/**
 * Titles of the tabs that show a dot, in the order of the list. A place without a row is passed
 * over.
 */
function dotsOf(list: ShopMain['tabList'] | ShopMain['smallTabList']): string[] {
  return list.children
    .map((_, index) => list.rowAt(index))
    .flatMap((tab) => (tab?.checkNotice ? [tab.title] : []));
}

test('the id of a shop leads to its tabs', async () => {
  const game = await startGame();
  await game.open(shop_fabao);
  const { tabList, smallTabList } = game.get(ShopMain);
  // Opening by the id alone has to select both the kind and the shop within it.
  expect([tabList, smallTabList].map((list) => list.rowAt(list.selectedIndex)?.title)).toEqual([
    '养成',
    '法宝',
  ]);
  // The last kind stands first, and tapping it opens its first shop.
  await game.tap('ShopMain.tabList[0]');
  expect(game.read('ShopMain.baseBg')).toBe('诛仙商店');

  // The first shop of its kind is closed.
  LoginParams.gInst().closeList = [shop_battle];
  // Asks for the second shop of a kind whose first one is closed; it must open all the same.
  await game.open(shop_xiuluozhanchang);
  expect(game.read('ShopMain.baseBg')).toBe('修罗商店');
});

// Here the closed shop itself is asked for, through the id of the shop screen with the shop as
// data. Falling back to a neighbour would be wrong, so the screen must stay away.
test('a shop that is closed says so, and no other one opens in its place', async () => {
  const game = await startGame();
  LoginParams.gInst().closeList = [shop_fabao];
  ViewMgr.open(shop, shop_fabao);
  await game.settle();
  expect([game.sees('ShopMain'), game.read('FloatTipsView')]).toEqual([false, '功能暂未开启']);
});

test('a shop that is entered on a dead line is filled when the line is back', async () => {
  const game = await startGame();
  await game.open(shop);
  game.line?.cut();
  await game.tap('ShopMain.smallTabList[2]');
  // Drops the errors gathered up to here, which the cut line makes likely.
  game.errors.splice(0);
  await game.wait(10);
  expect(game.read('ShopMain.list[0]')).toContain('本月限购：1');
});

// Goes through automatic buying from the locked check box to the next day's goods: first the VIP
// level, then ticking and unticking, then the purchase itself, and last a return to the game.
test('two goods that are ticked quickly are both kept, and bought as soon as the shop has them anew', async () => {
  const game = await startGame();
  await game.open(shop, shop_honghuang);
  await game.tap('ShopMain.autoBt');
  expect([game.read('FloatTipsView'), game.get(ShopMain).autoBt.selected]).toEqual([
    '至尊10级解锁自动购买',
    false,
  ]);

  Object.assign(RoleCtrl.gInst().roleData ?? {}, { vipLevel: CAN_BUY_AUTOMATICALLY });
  await game.tap('ShopMain.autoBt');
  ViewMgr.open(shop_auto_buy, Config.fslx_214[shop_honghuang]);
  await game.settle();
  const [first = 0, second = 0] = ShopCtrl.gInst()
    .getitemData(shop_honghuang)
    .map(({ id }) => id);
  // Sent without waiting in between. Each message carries the whole list of ticked goods, so the
  // second must already include the first or it would wipe it out.
  for (const id of [first, second]) ShopCtrl.gInst().send1187(shop_honghuang, id, true);
  await game.settle();
  const data = () => rowIn(ShopCtrl.gInst().shopData, shop_honghuang);
  expect([data().auto, data().goodIds]).toEqual([1, [first, second]]);
  ShopCtrl.gInst().send1187(shop_honghuang, first, false);
  await game.settle();
  expect(data().goodIds).toEqual([second]);

  // The shop shows eight of its goods, others each day. The player can pay for all of them.
  game.player.grant([
    [4, 0, 1_000_000],
    [5, 0, 100_000_000],
  ]);
  const goods = ShopCtrl.gInst().getitemData(shop_honghuang);
  // Ticks half of all the goods, so that some of the next day's eight are likely among them.
  for (const { id } of goods.slice(0, goods.length / 2)) ShopCtrl.gInst().send1187(shop_honghuang, id, true);
  game.zone.calendar.time += 22 * HOURS;
  await game.wait(3);
  const bought = data().shopItems.filter((slot) => data().goodIds.includes(slot.goodId));
  // Bought goods have nothing left to buy. The reward matters as well: if no ticked good were on
  // show, both lists would be empty and equal.
  expect([game.sees('ViewReward'), bought.map(({ count }) => count)]).toEqual([true, bought.map(() => 0)]);

  // What is ticked now is bought with the next goods, not when the player comes back.
  const stock = data().shopItems.map(({ count }) => count);
  // Ticks everything on show after the day's purchase is over. Coming back loads the shop again,
  // which must not be taken for new goods, so the counts stay as they were.
  for (const slot of data().shopItems) ShopCtrl.gInst().send1187(shop_honghuang, slot.goodId, true);
  await game.settle();
  await game.reload();
  await game.enter();
  expect(data().shopItems.map(({ count }) => count)).toEqual(stock);
});
