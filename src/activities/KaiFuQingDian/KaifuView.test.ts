/*
 * Plays the hub of the celebration and the events it leads to through the test harness. Before
 * each test a new game is started, so calendar, player and dots carry nothing over. A test then
 * changes the zone's calendar, the player's level or goods, or ends an event, and waits for the
 * client to take notice. After that it taps by the path of a component and reads texts, visible
 * buttons or red dots. The expected lists of buttons depend on their order in the layout, and the
 * counts on what was done earlier in the same test.
 */
import { type Game, startGame } from '@test/harness/Game';
import { endActivity } from '@zone/core/activities';
import { beforeEach, expect, test } from 'vitest';
import { DAY, HOUR } from '@/core/time/duration';
import { openEntry } from '@/mainline/City/openEntry';
import { XianDingYuanShenCtrl } from '@/shop/XianDingYuanShen/XianDingYuanShenCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { SC_22100 } from './KaiFuQingDian.messages';
import { KaifuView } from './KaifuView';

const { kaifu_qingdian, xinfu_tehui, shengji_youli, jubao_haoli, limit_exchange, jbp, main_city } =
  UIConstEnum;
const JUJUBES = 3100170;
const BEAT = 3;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * Red dots of these events are keyed by system and period, so this looks at the first period and
 * expects 1 or 0.
 */
const isLit = (sysId: number) => ReddotMgr.getValue(`${sysId}_1`);
/**
 * The button of the seven-day targets stands outside the group of the others and is put in front
 * by hand. Hidden buttons are dropped, so the result is what a player could tap, from left to
 * right in layout order.
 */
const ways = () => {
  const { sevenBtn, ways: others } = game.get(KaifuView);
  return [sevenBtn, ...others.children].filter(({ visible }) => visible).map((button) => game.read(button));
};

test('the hub leads to whatever runs, and the second week has fewer ways', async () => {
  openEntry(kaifu_qingdian);
  await game.settle();
  expect(ways()).toEqual(['七日目标', '新服特惠', '升级有礼', '聚宝好礼', '限时兑换', '限定元神']);
  await game.tap('KaifuView.ways.shengjiBtn');
  expect(game.sees('ShengJiYouLiView')).toBe(true);
  await game.tap('ActComView.baseBg.btnCloseBase');
  endActivity(game.zone, jubao_haoli);
  await game.settle();
  expect(ways()).not.toContain('聚宝好礼');

  await game.tap('KaifuView.sevenBtn');
  // The day changes while the seven-day screen lies over the hub. The change has to close that
  // screen and redraw the hub beneath it, which then keeps two ways, with the second button of the
  // exchange in place of the first.
  game.zone.calendar.openDays = 8;
  await game.wait(BEAT);
  expect([game.sees('SevenDayView'), ways()]).toEqual([false, ['七日目标', '限时兑换']]);
  await game.tap('KaifuView.ways.limitExchangeBtn2');
  expect(game.read('LimitExchangeView.tokenLb')).toBe('【庆典莲瓣】');
});

test('the events of the first week last until the morning after it, also for who comes in the night', async () => {
  game.zone.calendar.openDays = 7;
  game.zone.calendar.time += 17 * HOUR;
  // Loading and entering again makes the client build its state at login, rather than from a
  // change of day that reaches it while it runs.
  await game.reload();
  await game.enter();
  await game.open(kaifu_qingdian);
  expect(ways()).toEqual(['七日目标', '新服特惠', '升级有礼', '聚宝好礼', '限时兑换']);
});

test('a new day closes what has ended under the hub, and nothing else', async () => {
  await game.open(kaifu_qingdian);
  for (const [screen, name] of [
    [limit_exchange, 'LimitExchangeView'],
    [UIConstEnum.recharge, 'RechargeView'],
  ] as const) {
    await game.open(screen);
    // The time adds up over the loop, so the second screen is tested one day further on than the
    // first. The exchange must be closed by the change, while the recharge screen must stay.
    game.zone.calendar.time += DAY;
    await game.wait(BEAT);
    expect(game.sees(name)).toBe(screen !== limit_exchange);
  }
});

test.each([
  [5, true],
  [6, false],
])('on day %i of the server the hub leads to the limited spirit: %s', async (day, isShown) => {
  game.zone.calendar.openDays = day;
  await game.wait(BEAT);
  await game.open(kaifu_qingdian);
  expect(ways().includes('限定元神')).toBe(isShown);
});

test('while the large icon of the city shows the spirit, the hub leads to nothing else', async () => {
  game.zone.calendar.openDays = 6;
  await game.wait(BEAT);
  await game.open(main_city);
  // The icon of the city takes turns, so the test waits until the spirit is on it. The hub reads
  // that flag when it is drawn and would otherwise list the other events.
  while (!XianDingYuanShenCtrl.gInst().isXinading) await game.wait(1);
  await game.open(kaifu_qingdian);
  expect(ways()).toEqual(['限定元神']);
});

test('a free offer is claimed once and goes to the end', async () => {
  await game.open(xinfu_tehui);
  expect([game.read('XinFuTeHuiView.list[0].nameLb'), isLit(xinfu_tehui)]).toEqual(['开服贺礼（1/1）', 1]);
  await game.tap('XinFuTeHuiView.list[0].freeBtn');
  await game.closeRewards();
  // The claimed gift has left the top, so index 0 now means the next offer. Its three copies are
  // then bought down to 2/3 and 1/3 by the loop.
  expect([game.read('XinFuTeHuiView.list[0].nameLb'), isLit(xinfu_tehui)]).toEqual(['启程礼包（3/3）', 0]);
  for (const left of [2, 1]) {
    await game.tap('XinFuTeHuiView.list[0].buyBtn');
    await game.wait(BEAT);
    await game.closeRewards();
    expect(game.read('XinFuTeHuiView.list[0].nameLb')).toBe(`启程礼包（${left}/3）`);
  }
});

test('a level gift waits for its level, and is gone once all players have taken its copies', async () => {
  await game.open(shengji_youli);
  expect(isLit(shengji_youli)).toBe(0);
  game.player.setLevel(12);
  await game.settle();
  expect(isLit(shengji_youli)).toBe(1);
  await game.open(shengji_youli);
  await game.tap('ShengJiYouLiView.list[0].claimBtn');
  await game.closeRewards();
  // The reached gift is claimed and no longer first; the next one asks for level 20, of which the
  // player has 12, so the dot goes out.
  expect([game.read('ShengJiYouLiView.list[0].nameLb'), isLit(shengji_youli)]).toEqual([
    '角色等级达到20级（12/20）',
    0,
  ]);
  game.player.setLevel(60);
  await game.open(shengji_youli);
  // The message is sent by hand, so that the copies of one gift are used up without any other
  // player in the zone.
  game.player.send(SC_22100, { levels: [1], serverCount: [{ id: 6, count: 20 }] });
  await game.settle();
  await game.scroll('ShengJiYouLiView.list', 1000);
  expect(game.read('ShengJiYouLiView.list[4]')).toContain('剩余0份');
  await game.tap('ShengJiYouLiView.list[4].claimBtn');
  expect(game.read('FloatTipsView')).toBe('剩余数量不足');
});

test('what is taken out of the bowl counts, for gifts and for a place among all', async () => {
  await game.open(UIConstEnum.jubao_haoli_rank);
  expect([game.read('JuBaoHaoLiRankView.myRankLb'), game.read('JuBaoHaoLiRankView.valueLb')]).toEqual([
    '未上榜',
    '0',
  ]);
  await game.tapBeside();
  await game.open(jbp);
  for (const kind of [1, 2]) {
    await game.tap(`JbpView.claimBtn${kind}`);
    await game.closeRewards();
  }
  expect(isLit(jubao_haoli)).toBe(1);
  await game.tapBeside();
  await game.open(jubao_haoli);
  await game.tap('JuBaoHaoLiView.list[0].claimBtn');
  await game.closeRewards();
  // Both takings from the bowl count: the first gift is already claimed, and the next one stands
  // at 2 of 5, too few for a dot.
  expect([game.read('JuBaoHaoLiView.list[0].nameLb'), isLit(jubao_haoli)]).toEqual(['累计聚宝5次（2/5）', 0]);
  await game.tap('JuBaoHaoLiView.rewardBtn');
  // An unranked player's text would turn into NaN, and no comparison with that holds, so this also
  // proves that there is a rank.
  expect(Number(game.read('JuBaoHaoLiRankView.myRankLb'))).toBeGreaterThan(50);
});

test('tokens are exchanged up to the limit of the period', async () => {
  expect(isLit(limit_exchange)).toBe(0);
  game.player.grant([[1, JUJUBES, 130]]);
  await game.settle();
  expect(isLit(limit_exchange)).toBe(1);
  await game.open(limit_exchange);
  await game.scroll('LimitExchangeView.list', 1000);
  for (let time = 0; time < 2; time++) {
    await game.tap('LimitExchangeView.list[7].exchangeBtn');
    await game.closeRewards();
  }
  // Two exchanges at 60 each leave 10 of the 130 tokens, and use up both times of the period.
  expect([
    game.read('LimitExchangeView.list[7].limitLb'),
    game.read('LimitExchangeView.list[7].needLb'),
  ]).toEqual(['本期兑换：2/2', '10/60']);
  await game.tap('LimitExchangeView.list[7].exchangeBtn');
  expect(game.read('FloatTipsView')).toBe('兑换次数已达上限！');
});
