/*
 * Plays the fishing game on its main screen against a zone that answers, and checks buttons, bag,
 * red dots and the store. Each test gets a fresh game with the screen open. Most steps are taps,
 * as a player makes them; where a state would take long to reach, a test writes to the store,
 * grants or charges goods, or hands over a message itself. Broken connections are played by
 * holding the answers back and cutting the line.
 */
import { find } from '@test/harness/find';
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { HOUR } from '@/core/time/duration';
import { Config } from '@/tables/Config';
import { JADE } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { getItemCount } from '@/ui/widgets/common/costs';
import { SC_23102 } from './ChuiDiao.messages';
import { anglers } from './ChuiDiao.zone';
import { areaDot, ChuiDiaoCtrl } from './ChuiDiaoCtrl';
import { ChuiDiaoMainView } from './ChuiDiaoMainView';
import { BAIT, BAMBOO, WATERS } from './fishes';

const { chuidiao_zhutian, chuidiao_chengjiu, chuidiao_tujian, chuidiao_shuiyu, chuidiao_piaoliuping } =
  UIConstEnum;
/** Until the zone and the client have told each other the time. */
const BEAT = 2.5;
/**
 * Long enough for the throw to end, after which the button for lifting is enabled.
 */
const CAST = 1.1;
const CATCH = 2;
/**
 * Added to a cast, it gives the automatic lift time to happen.
 */
const A_SWEEP = 4.5;
const RECONNECT = 10;

let game: Game;
let view: ChuiDiaoMainView;
// `view` has to be fetched anew each time, because it belongs to the game just started.
beforeEach(async () => {
  game = await startGame();
  await game.open(chuidiao_zhutian);
  view = game.get(ChuiDiaoMainView);
});

const store = () => ChuiDiaoCtrl.gInst();
const page = () => view.stateCtrl.selectedPage;

async function cast(): Promise<void> {
  await game.tap(view.diaoyuBtn);
  await game.wait(CAST);
}

/** Until the float runs through the zone. */
async function lift(): Promise<void> {
  // The float moves 120 a second, so a step of 0.05 brings it 6 further. The lift thus comes some
  // 10 to 16 past the left edge of the zone.
  while (view.jdImg.x < view.xuliImg.x + 10) await game.wait(0.05);
  await game.tap(view.tiganBtn);
}

test('a hit brings a fish, experience and points, and takes a bait', async () => {
  const baits = getItemCount(BAIT);
  await cast();
  expect([page(), view.tiganBtn.enabled]).toEqual(['casting', true]);
  await lift();
  // The page is idle at once, but the button stays off until the catch has been shown.
  expect([page(), view.diaoyuBtn.enabled, view.verdict.selectedPage]).toEqual(['idle', false, 'hit']);
  expect(view.angler.attachImg?.url).toMatch(/^item\/fish-/);
  await game.wait(CATCH);
  expect([view.diaoyuBtn.enabled, getItemCount(BAIT)]).toEqual([true, baits - 1]);
  expect(store().chuidiaoData).toMatchObject({ exp: 25, tokenInfo: { num: 3 } });
  expect(store().syFishDic[0]).toHaveLength(1);
});

test('at the last level the bar is full and stays so', async () => {
  const last = Object.values(Config.cdlv_255).length;
  const { exp } = rowIn(Config.cdlv_255, last);
  // Set in the zone, which works out the next answer. One point is missing, so a hit that brings
  // 25 would go far past the end of the bar.
  Object.assign(anglers(game.player), { level: last, experience: exp - 1 });
  store().CS_23101(1);
  await game.settle();
  expect(store().chuidiaoData).toMatchObject({ lv: last, exp });
});

test('a line that is lost during a cast ends the wait, and fishing goes on', async () => {
  await cast();
  // The answer is held back beyond the cut, which leaves the cast open when the line goes.
  game.delayAnswers(60_000);
  await lift();
  expect(view.diaoyuBtn.enabled).toBe(false);
  game.line?.cut();
  await game.wait(RECONNECT);
  expect([page(), view.diaoyuBtn.enabled]).toEqual(['idle', true]);
  await cast();
  await lift();
  await game.wait(CATCH);
  expect(view.diaoyuBtn.enabled).toBe(true);
});

test('an automatic series goes on when the line is back', async () => {
  // Level 8 unlocks the automatic lift. This changes the client's state and not the zone's.
  Object.assign(store().chuidiaoData ?? {}, { lv: 8 });
  await game.tap(view.checkBt);
  game.delayAnswers(60_000);
  await game.wait(CAST + A_SWEEP);
  game.line?.cut();
  await game.wait(RECONNECT);
  // Counted after the line is back, so that a lower number proves a new cast.
  const baits = getItemCount(BAIT);
  await game.wait(CAST + A_SWEEP + CATCH);
  expect([view.checkBt.selected, getItemCount(BAIT) < baits]).toEqual([true, true]);
});

test('a refusal ends the wait and an automatic series', async () => {
  Object.assign(store().chuidiaoData ?? {}, { lv: 8 });
  await game.tap(view.checkBt);
  // With all baits gone, the zone refuses the cast of the running series.
  game.player.charge([[1, BAIT, getItemCount(BAIT)]]);
  await game.wait(CAST + A_SWEEP);
  expect([page(), view.checkBt.selected, view.diaoyuBtn.enabled]).toEqual(['idle', false, true]);
});

test('a fish that no table knows is landed all the same', async () => {
  await cast();
  game.delayAnswers(60_000);
  await lift();
  // The zone's own answer is still held back, so this one ends the cast.
  store().SC_23102(SC_23102.create({ lv: 1, fishId: 987_654 }));
  await game.wait(CATCH);
  expect(view.diaoyuBtn.enabled).toBe(true);
});

test('the rod lifts by itself from a level on, until the last bait is gone', async () => {
  // Still below level 8: the tap brings a tip, and the box stays off.
  await game.tap(view.checkBt);
  expect([game.read('FloatTipsView'), view.checkBt.selected]).toEqual(['垂钓等级8级解锁自动提竿', false]);
  // Leaves two baits, enough for the two rounds awaited below.
  game.player.charge([[1, BAIT, getItemCount(BAIT) - 2]]);
  await game.settle();
  Object.assign(store().chuidiaoData ?? {}, {
    lv: 8,
    tokenInfo: { ...store().chuidiaoData?.tokenInfo, token: 1 },
  });
  await game.tap(view.checkBt);
  await game.wait(2 * (CAST + A_SWEEP + CATCH));
  expect([page(), view.checkBt.selected, getItemCount(BAIT)]).toEqual(['idle', false, 0]);
  await game.tap(view.diaoyuBtn);
  expect([game.read('FloatTipsView'), page()]).toEqual(['道具不足', 'idle']);
});

test('a caught fish is activated and raised; at its cap nothing shines any more', async () => {
  const [first] = WATERS[0]?.fishes ?? [];
  if (!first) throw new Error('There are no fishes');
  const levelOf = () => store().fishMap.get(first.id);
  // Activating takes 3 pieces and so does the next level, which leaves 2 of the 8.
  game.player.grant([[1, first.item, 8]]);
  await game.settle();
  expect(ReddotMgr.getValue(ReddotEnum.trial)).toBe(1);
  await game.open(chuidiao_tujian);
  // The rarest qualities come first in the book, so this common fish is found in the fourth row.
  await game.tap('ChildChuiDiaoTuJian.list[3].list[1]');
  expect([game.read('ChuiDiaoYuShengJiView.upBtn'), levelOf()]).toEqual(['激 活', undefined]);
  await game.tap('ChuiDiaoYuShengJiView.upBtn');
  expect([game.read('ChuiDiaoYuShengJiView.upBtn'), levelOf()]).toEqual(['升 级', 1]);
  await game.tapBeside();
  await game.tap('ChildChuiDiaoTuJian.upBtn');
  await game.tap('ChuiDiaoTjYiJianShengJiView.upBtn');
  expect([levelOf(), getItemCount(first.item)]).toEqual([2, 2]);
  game.player.grant([[1, first.item, 8]]);
  await game.settle();
  const cell = find('ChildChuiDiaoTuJian.list[3].list[1].redImg');
  expect([cell.visible, ReddotMgr.getValue(areaDot(1))]).toEqual([true, 1]);
  // 30 is the cap for fishes of this quality. The dots go out although enough pieces are in the
  // bag.
  store().SC_23110({ lureList: [{ key: first.id, value: 30 }] });
  expect([cell.visible, ReddotMgr.getValue(areaDot(1))]).toEqual([false, 0]);
});

test('baits are bought for jade, so many a day', async () => {
  const baits = getItemCount(BAIT);
  await game.tap(view.addBtn);
  expect(game.read('ShopBuyDlg')).toContain('本日最大可购买20次');
  await game.tap('ShopBuyDlg.ok_btn');
  expect([getItemCount(BAIT), store().chuidiaoData?.lureBuyNum]).toEqual([baits + 1, 1]);
});

test('a second opening during a cast leaves one bar', async () => {
  await game.tap(view.diaoyuBtn);
  // Another water arrives while the float is moving, which turns the page back to idle.
  store().SC_23108({ waterArea: 2 });
  await game.settle();
  expect([page(), game.read(view.baseBg)]).toEqual(['idle', expect.stringContaining('丹枫峡')]);
  await cast();
  const { x } = view.jdImg;
  await game.wait(0.5);
  // 60 in half a second is the pace of one bar; a second one still running would add to it.
  expect(view.jdImg.x - x).toBe(60);
});

test('a bottle drifts by from its first free hour on', async () => {
  const isLit = () => ReddotMgr.getValue(chuidiao_piaoliuping) > 0;
  const before = [isLit(), view.pingziImg0.visible];
  // Moves the zone's clock; the client learns of it during the wait that follows.
  game.zone.calendar.time += HOUR;
  await game.wait(BEAT);
  expect([...before, isLit()]).toEqual([false, false, true]);
  const baits = getItemCount(BAIT);
  await game.tap(view.pingziImg0);
  await game.tap('ChuiDiaoPiaoLiuView.getBtn');
  expect([getItemCount(BAIT), view.pingziImg0.visible]).toEqual([baits + 10, false]);
});

test('a star of the rod, and another water', async () => {
  // Exactly the price of the first star, so no bamboo is left. That star's 500 hundredths of a
  // percent read as 5%.
  game.player.grant([[1, BAMBOO, 5]]);
  await game.tap(view.yuganBtn);
  await game.tap('ChuiDiaoUpStar.upBtn');
  expect([game.read('ChuiDiaoUpStar.rateLb'), getItemCount(BAMBOO)]).toEqual(['5%', 0]);
  await game.tapBeside();
  await game.open(chuidiao_shuiyu);
  // The second water is still locked at this level, so the tap leaves the area at 1.
  await game.tap('ChildShuiYu.list[1]');
  expect(store().chuidiaoData?.waterArea).toBe(1);
  await game.tap('ChildShuiYu.list[0]');
  expect(game.sees('ChuiDiaoMainView.diaoyuBtn')).toBe(true);
});

test('the dot of a bottle follows the jade that it costs outside its hours', async () => {
  game.player.charge([[JADE, 0, getItemCount(JADE)]]);
  // This hour lies outside both free spans, 11 to 14 and 18 to 21, so the bottle costs 50 jade.
  game.zone.calendar.time += 5 * HOUR;
  await game.wait(BEAT);
  await game.tap(view.pingziImg0);
  const isLit = () => game.sees('ChuiDiaoPiaoLiuView.lateBtn.redImg');
  const before = isLit();
  game.player.grant([[JADE, 0, 50]]);
  await game.settle();
  expect([before, isLit()]).toEqual([false, true]);
});

test('ten casts bring an achievement, and the first step of the pass', async () => {
  for (let count = 0; count < 10; count++) {
    // 1 reports a hit straight away, without playing the bar.
    store().CS_23101(1);
    await game.settle();
  }
  expect(ReddotMgr.getValue(chuidiao_chengjiu)).toBe(1);
  expect(game.read('ChuiDiaoLevelUpSucc')).toContain('垂钓等级达到5级解锁丹枫峡');
  // The casts have also raised the level, and its pop-up must be gone before the next tap.
  await game.tapBeside();
  const baits = getItemCount(BAIT);
  await game.tap(view.functions.goalsBtn);
  expect(game.read('ChuiDiaoCjView.list[0].titleLb')).toBe('累计钓起10条鱼(10/10)');
  await game.tap('ChuiDiaoCjView.list[0].getBtn');
  expect(getItemCount(BAIT)).toBe(baits + 5);
  // The claimed goal makes room for the next of its line, which keeps the count of 10.
  expect(game.read('ChuiDiaoCjView')).toContain('累计钓起50条鱼(10/50)');
  ViewMgr.gInst().closeTipsLayer();
  await game.settle();
  await game.tap(view.zhanLingBtn);
  await game.tap('ChuiDiaoZhanLingView.comp.itemList[0].grid');
  // Five baits came from the goal and five from the first step. Ten hits at 3 points make 30, past
  // the 20 of step 1 but short of the 40 of step 2.
  expect([store().chuidiaoData?.tokenInfo?.freeList, getItemCount(BAIT)]).toEqual([[1], baits + 10]);
});
