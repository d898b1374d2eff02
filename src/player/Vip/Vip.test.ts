/*
 * Plays the VIP feature from both ends: each test starts its own game, acts through the views, the
 * zone's state or a message sent straight to the client, and reads what the views then show. The
 * expected numbers follow from the rows in Vip.tables.ts and change with them. After a purchase or
 * a sent message the game needs time to settle before anything is read.
 */
import { startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ChildVip } from './ChildVip';
import { SC_30800 } from './Vip.messages';

const PRODUCT = 1;

test('a purchase brings a level, and the page tells what belongs to it', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.vip);
  expect(game.read('ChildVip.namelb')).toBe('0级 至尊特权');
  buy(game.player, PRODUCT);
  await game.settle();
  // At level 1 the privilege jbp is new (10 * 1 = 10%), so privilegesOf puts it before yishou_bag
  // (100 + 20 * 1 = 120), which began at level 0.
  expect(game.read('VipLevelUpView')).toMatch(/^至尊等级 0 1 聚宝盆产出提高10% 异兽背包容量达到120格/);
  // The reward and the new level each have a pop-up, and both must go before the tab can be
  // tapped.
  for (let popUp = 0; popUp < 2; popUp++) await game.tapBeside();
  await game.tap('ChildVip.list[1]');
  expect(game.read('ChildVip.namelb')).toBe('1级 至尊特权');
  expect(game.read('ChildVip.expBar')).toBe('0/300');
});

test('what was paid while the line was down is celebrated when it is back', async () => {
  const game = await startGame();
  const { player } = game;
  game.reachable = false;
  game.line?.cut();
  await game.settle();
  // VipCtrl compares the level in SC_30800 with the one it last knew, so a level gained offline
  // still counts as a change.
  buy(player, PRODUCT);
  game.reachable = true;
  await game.wait(12);
  expect([game.read('ViewReward'), game.read('VipLevelUpView')]).toEqual([
    expect.stringMatching(/^120 /),
    expect.stringMatching(/^至尊等级 0 1 /),
  ]);
});

test('the box gives experience once a day', async () => {
  const game = await startGame();
  const canTake = () => game.get(ChildVip).boxBt.checkNotice;
  await game.open(UIConstEnum.vip);
  expect(canTake()).toBe(true);
  await game.tap('ChildVip.boxBt');
  await game.tap('VipReward.drawBt');
  expect(game.read('ViewReward')).toContain('10');
  await game.tapBeside();
  expect([game.sees('VipReward'), canTake()]).toEqual([false, false]);
  expect(game.read('ChildVip.expBar')).toBe('10/60');
  await game.tap('ChildVip.boxBt');
  expect(game.read('VipReward')).toContain('已领取');

  // Day 9 differs from the day kept in boxTaken, which is enough to open the box again; no flag is
  // reset.
  game.zone.calendar.openDays = 9;
  await game.wait(3);
  expect(canTake()).toBe(true);
});

test('the gift of a level is taken once, or bought', async () => {
  const game = await startGame();
  const jade = () => RoleCtrl.gInst().getMoneyNum(JADE);
  const before = jade();
  await game.open(UIConstEnum.vip);
  await game.tap('ChildVip.freeBt');
  expect(game.sees('ViewReward')).toBe(true);
  await game.tapBeside();
  expect([jade(), game.read('ChildVip.drawImg')]).toEqual([before + 100, '已领取']);

  // This changes the zone alone; the purchase that follows makes tellAll bring level 3 to the
  // client.
  game.player.role.vipLevel = 3;
  buy(game.player, PRODUCT);
  await game.settle();
  for (let popUp = 0; popUp < 2; popUp++) await game.tapBeside();
  await game.tap('ChildVip.list[3]');
  const rich = jade();
  expect(game.read('ChildVip.buyBt')).toBe('1200');
  await game.tap('ChildVip.buyBt');
  await game.tapBeside();
  // The price is 400 * 3 = 1,200, and the gift itself gives back 100 * (3 + 1) = 400.
  expect(jade()).toBe(rich - 1_200 + 400);
});

test('a gift that is too dear lights no dot, and its button tells what is missing', async () => {
  const game = await startGame();
  // With the box taken and the lower gifts had, the dot depends on the gift of level 3 alone,
  // which costs 1,200 jade.
  game.player.send(SC_30800, { vipLv: 3, vipBags: [0, 1, 2], reward: 1 });
  game.player.charge([[JADE, 0, 4_500]]);
  await game.settle();
  await game.tapBeside();
  await game.open(UIConstEnum.vip);
  expect([ReddotMgr.getValue(UIConstEnum.vip), game.get(ChildVip).buyBt.checkNotice]).toEqual([0, false]);
  await game.tap('ChildVip.buyBt');
  expect(game.read('ItemTips')).toContain('仙玉');
});

test('a level that the tables don’t know yet shows the highest that they do', async () => {
  const game = await startGame();
  game.player.send(SC_30800, { vipLv: 99 });
  await game.settle();
  await game.tapBeside();
  await game.open(UIConstEnum.vip);
  expect(game.read('ChildVip.namelb')).toBe('10级 至尊特权');
});

test('at the top there is nothing to buy any more', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.vip);
  // Level 10 has 0 as its sjexp, so the bar shows its closing words whatever vipExp holds.
  game.player.send(SC_30800, { vipLv: 10, vipExp: 500, vipBags: [0] });
  await game.settle();
  expect(game.read('ChildVip.expBar')).toBe('已满级');
  expect(game.read('ChildVip')).not.toContain('升级还需经验');
});
