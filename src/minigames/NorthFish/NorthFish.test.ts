/*
 * Plays the feeding and the entrance of the event through a whole game joined to a zone: the tests
 * tap as a player would, then compare what the screens show with what the controller holds. Each
 * test gets a fresh game with the activities begun. Some send an answer by hand instead, to fix
 * the numbers or the moment at which it comes.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities, beginNextPeriod, endActivity } from '@zone/core/activities';
import { beforeEach, expect, test, vi } from 'vitest';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Random } from '@/layer/Random';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { getItemCount } from '@/ui/widgets/common/costs';
import { FEED, FINE_FEED } from './items';
import { SC_23810, SC_23868 } from './NorthFish.messages';
import { NorthFishCtrl } from './NorthFishCtrl';
import { NorthFishFeedView } from './NorthFishFeedView';
import { NorthFishMainView } from './NorthFishMainView';

const { north_fish_main, north_fish, NorthFish_shouchong } = UIConstEnum;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // The activities begin before the game settles, so each test finds the event running when it
  // opens a screen.
  beginActivities(game.zone, Infinity);
  await game.settle();
});

const isLit = () => ReddotMgr.getValue(`${north_fish}_1`) > 0;

/** No feeding is better than the others. */
const feedEvenly = () => vi.spyOn(Random.gInst(), 'pick').mockImplementation(([first]) => first);

/**
 * Expects the feeding panel to be open. It taps only once, so a count above 1 is used up only
 * after checkBox2 has been switched on.
 */
async function feedFine(count: number): Promise<void> {
  game.player.grant([[1, FINE_FEED, count]]);
  await game.settle();
  await game.tap('NorthFishFeedView.highBtn');
}

// With even feeding a fine food brings 100 growth, so the 500 that are fed here end exactly at
// 50000.
test('a creature is fed by one key from its first stage to its last', async () => {
  feedEvenly();
  await game.open(north_fish);
  await game.tap('NorthFishFeedView.checkBox2');
  const view = game.get(NorthFishFeedView);
  // Reads the screen anew at each call. The reward's text counts only while its group is visible,
  // hence the empty string in the last row.
  const seen = () => [
    game.read('NorthFishFeedView.growthLb'),
    game.read('NorthFishFeedView.jielb'),
    view.rewardGro.visible ? game.read('NorthFishFeedView.contentLb') : '',
    view.c2.selectedPage,
    view.titleIcon.url,
  ];
  // The state before any food comes first, so seven feedings give eight rows.
  const path = [seen()];
  for (const food of [1, 7, 4, 38, 120, 30, 300]) {
    await feedFine(food);
    path.push(seen());
    expect([view.bar.value, getItemCount(FINE_FEED), isLit()]).toEqual([
      NorthFishCtrl.gInst().northFishGrowth,
      0,
      true,
    ]);
  }
  // Reaching a bound already counts as the next step: 100 shows step 2, and 1200 shows step 1 of
  // the next creature. At the very end the bar stays full at 50000/50000.
  expect(path).toEqual([
    ['0/100', '1', '灵鲲·3阶领取', 'growing', 'northFish/kun_1'],
    ['100/250', '2', '灵鲲·3阶领取', 'growing', 'northFish/kun_1'],
    ['800/1200', '5', '玄鲲·3阶领取', 'growing', 'northFish/kun_1'],
    ['1200/1800', '1', '玄鲲·3阶领取', 'growing', 'northFish/kun_2'],
    ['5000/6500', '5', '星鲲·3阶领取', 'growing', 'northFish/kun_2'],
    ['17000/20000', '5', '大鹏·3阶领取', 'growing', 'northFish/kun_3'],
    ['20000/24000', '1', '大鹏·3阶领取', 'grown', 'northFish/kun_4'],
    ['50000/50000', '5', '', 'grown', 'northFish/kun_4'],
  ]);
});

// The rates are hundredths of the usual growth. The ten add up to 1070, and at 10 growth for a
// usual feeding that makes the 107 of the message.
test('critical feedings float up one after the other, and no more of them once the panel is closed', async () => {
  await game.open(north_fish);
  const told: number[] = [];
  GameWorld.control.on(MsgType.update_northFish_feed_growth, (rate: number) => told.push(rate));
  const num = [100, 110, 110, 150, 100, 100, 100, 100, 100, 100];
  game.player.send(SC_23868, { qs: 1, type: 1, num });
  // Only rates above 100 are told, and with a pause between them: one has come after 0.25 seconds,
  // the second by 0.55 and the third by 0.85.
  await game.wait(0.25);
  expect(game.read('FloatTipsView')).toBe('进行10次普通投喂,触发2次1.1倍暴击,触发1次1.5倍暴击,获得107成长值');
  expect(told).toEqual([110]);
  await game.wait(0.3);
  expect(told).toEqual([110, 110]);
  await game.wait(0.3);
  expect(told).toEqual([110, 110, 150]);

  // Five more critical rates wait in line when the panel closes. Past the three from before, only
  // two are ever told, though three seconds go by.
  game.player.send(SC_23868, { qs: 1, type: 1, num: [120, 120, 120, 120, 120] });
  await game.wait(0.1);
  await game.tap('ActComView.baseBg.btnCloseBase');
  await game.wait(3);
  expect(told.slice(3)).toEqual([120, 120]);
});

// Twelve fine foods bring 1200 growth, the start of the second stage. Six rewards are due then:
// the five steps of the first stage and the first of the second.
test('a new stage keeps the dot of what waits from the one before, until all is claimed', async () => {
  feedEvenly();
  await game.open(north_fish);
  await game.tap('NorthFishFeedView.checkBox2');
  await feedFine(12);
  const store = NorthFishCtrl.gInst();
  expect([store.northFishStatue, store.getFeedStageRed()]).toEqual([2, true]);
  await game.tap('NorthFishFeedView.stageBtn');
  for (let step = 1; step <= 6; step++) {
    expect(store.getFeedStageRed()).toBe(true);
    // The top row is tapped each time, so a claimed step has to make way for the next one that is
    // due. After six, the top row is the step at 1800, which isn't reached yet.
    await game.tap('NorthFishFeedRewardView.list[0].btn_lingqu');
    await game.tapBeside();
    await game.wait(1);
  }
  expect(store.getFeedStageRed()).toBe(false);
  expect(game.read('NorthFishFeedRewardView.list[0]')).toContain('玄鲲·2阶（成长值1800）');
  await game.tap('NorthFishFeedRewardView.list[0].btn_weiwanchen');
  expect([game.sees('NorthFishFeedRewardView'), game.sees('NorthFishFeedView')]).toEqual([false, true]);
});

// The food adds up as 10 from the free gift, 20 from the one that is confirmed first, and 60 from
// the one for money: 10, 30, 90.
test('gifts bring food, each up to its limit; what they cost is asked for first', async () => {
  await game.open(north_fish);
  await game.tap('NorthFishFeedView.giftBtn');
  await game.tap('NorthFishFeedGiftView.list[0].freeBtn');
  await game.tapBeside();
  expect([getItemCount(FEED), game.get(NorthFishFeedView).giftBtn.checkNotice]).toEqual([10, false]);
  await game.wait(1);
  await game.tap('NorthFishFeedGiftView.list[0].costBtn');
  await game.tap('ViewComAlert.okBt');
  await game.tapBeside();
  expect([getItemCount(FEED), game.read('NorthFishFeedGiftView.list[0].nameLb')]).toEqual([
    30,
    '银鱼满篓 每日限购(1/5)',
  ]);
  // The feeding panel has to follow the new amount while the gifts are still open.
  expect(game.read('NorthFishFeedView.cost1')).toBe('30');
  await game.tap('NorthFishFeedGiftView.list[2].payBtn');
  await game.wait(3);
  await game.tapBeside();
  expect(getItemCount(FEED)).toBe(90);
});

test('who has grown most stands beside the creature; free places say what they take', async () => {
  await game.open(north_fish);
  expect(game.read('NorthFishFeedView.scoreLb')).toBe('成长值：22500');
  await game.tap('NorthFishFeedView.rankBtn');
  expect(game.read('NorthFishFeedRankView.list[0].scoreLb')).toBe('22500');
  expect(game.read('NorthFishFeedRankView.ownItem')).toContain('未上榜');
  await game.tap('NorthFishFeedRankView.rewardBtn');
  expect(game.read('NorthFishFeedRankView.list[3].indexLb')).toBe('4-10');
  await game.tapBeside();

  // The ranking says 2900 while the player's own growth is already 3000. When he leads himself,
  // the newer number has to show.
  const growthRank = { rank: 1, num: 2900, player: game.player.card };
  game.player.send(SC_23810, { qs: 1, stage: 2, growth: 3000, growthRank });
  await game.settle();
  expect(game.read('NorthFishFeedView.scoreLb'), 'his own present growth').toBe('成长值：3000');
});

// Three touches from off end at on, so 1 is expected; the single touch later on ends at off.
test('the last touch of a switch counts, however quickly it follows', async () => {
  await game.open(north_fish);
  for (let touch = 0; touch < 3; touch++) await game.tap('NorthFishFeedView.checkBox1');
  expect(NorthFishCtrl.gInst().SC_23810Data?.allIn1).toBe(1);

  // Answers now come late. Leaving the tab, asking for the ranking and coming back leaves requests
  // open while the switch is touched, and what they bring must not turn it back.
  game.delayAnswers(1000);
  await game.tap('ActComView.tabList[1]');
  NorthFishCtrl.gInst().CS_23871();
  await game.wait(0.4);
  await game.tap('ActComView.tabList[0]');
  await game.tap('NorthFishFeedView.checkBox1');
  await game.wait(3);
  const shown = game.get(NorthFishFeedView).checkBox1.selected;
  expect([shown, NorthFishCtrl.gInst().SC_23810Data?.allIn1], 'on a slow line').toEqual([false, 0]);
});

// Both the sign in the sea and the button above have to open the same panel, so the loop closes it
// again before it tries the second way.
test('the sea leads to every part of the event, by its sign and by what stands above', async () => {
  await game.open(north_fish_main);
  expect(['108200', '108250', '108210'].map((id) => game.read(`NorthFishMainView.btn${id}`))).toEqual([
    '饲鲲',
    '周卡',
    '首充',
  ]);
  const { redImg } = game.get(NorthFishMainView).btn108200;
  expect(redImg.visible).toBe(true);
  for (const way of ['btn108200', 'northFishBtn']) {
    await game.tap(`NorthFishMainView.${way}`);
    expect(game.sees('NorthFishFeedView')).toBe(true);
    await game.tap('ActComView.baseBg.btnCloseBase');
  }
  await game.tap('NorthFishMainView.northshouchongBtn');
  expect(game.sees('NorthFishFristRechargeView')).toBe(true);
  await game.tapBeside();
  // The same button that has just opened the first recharge now has to give a message and leave
  // the player at the sea.
  endActivity(game.zone, NorthFish_shouchong);
  await game.settle();
  await game.tap('NorthFishMainView.northshouchongBtn');
  expect([game.read('FloatTipsView'), game.sees('NorthFishMainView')]).toEqual(['活动已结束', true]);
});

// One fine food gives growth to lose: 100/250 must fall back to 0/100 with the new period, while
// the panel stays open. The entrance is opened only afterwards, and its page has to be that of the
// second period.
test('the next period has a new creature, and another entrance', async () => {
  feedEvenly();
  await game.open(north_fish);
  await feedFine(1);
  expect(game.read('NorthFishFeedView.growthLb')).toBe('100/250');
  beginNextPeriod(game.zone, north_fish);
  await game.settle();
  expect(game.read('NorthFishFeedView.growthLb')).toBe('0/100');
  await game.tap('ActComView.baseBg.btnCloseBase');
  await game.open(north_fish_main);
  expect(game.get(NorthFishMainView).c1.selectedPage).toBe('sea');
});
