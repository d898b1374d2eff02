/*
 * Tests the capsule event in a running game with its zone. A fresh game with the main screen open
 * precedes each test, so counts of draws and charms start anew. The first tests draw by tapping
 * and wait for the machine; the last ones hand messages straight to NiuDanCtrl or NiuDanVo to
 * check what is worked out from them.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities } from '@zone/core/activities';
import { beforeEach, expect, test } from 'vitest';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { getItemCount } from '@/ui/widgets/common/costs';
import { CHARM, VOUCHER } from './capsules';
import { Constant } from './constants';
import { SC_31970, SC_31972, SC_31974 } from './NiuDan.messages';
import { NiuDanCtrl } from './NiuDanCtrl';
import { NiuDanVo } from './NiuDanVo';

/**
 * Has to outlast the whole play: 2.4 seconds of shaking, then the light, then the half second
 * before the luck is told.
 */
const MACHINE_SECONDS = 4.2;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
  await game.open(UIConstEnum.NiuDang_Main);
});

// Six vouchers pay for exactly one draw, so what is in the bag afterwards is the return alone,
// rounded down: at 1.2 times, 7. One charm is spent and 2 are left, and the button then shows 10,
// the price of the second draw.
test('a draw gives the price back, as many times as its ball says, when the machine has played', async () => {
  await game.tap('NiuDanView.btn_chouqu');
  expect(game.read('FloatTipsView')).toBe('绣球代金券不足');
  game.player.grant([[1, VOUCHER, 6]]);
  await game.settle();
  const news = () => game.read('NiuDanView.list_wenben');
  const before = news();
  await game.tap('NiuDanView.btn_chouqu');
  await game.tap('NiuDanView.btn_chouqu');
  expect(game.read('FloatTipsView')).toMatch(/稍等抽取$/);
  // The news must wait for the ball, or the list would give the result away while the machine
  // still shakes.
  expect(news()).toBe(before);
  await game.wait(MACHINE_SECONDS);
  expect(news()).not.toBe(before);
  const { multiplier } = NiuDanVo.gInst();
  expect(game.read('FloatTipsView')).toMatch(`恭喜上仙抽到${multiplier}倍返利`);
  expect(getItemCount(VOUCHER)).toBe(Math.floor(6 * multiplier));
  await game.tapBeside();
  expect([getItemCount(CHARM), game.read('NiuDanView.btn_chouqu.txt_num')]).toEqual([2, '10']);
});

// Two draws cost 6 + 10 = 16, so 20 vouchers are enough whatever comes back. They use up two
// charms, and the claimed step brings the count to 3 again.
test('who skips the machine hears of his luck at once; the progress brings charms', async () => {
  game.player.grant([[1, VOUCHER, 20]]);
  await game.tap('NiuDanView.btn_jump');
  expect(NiuDanVo.gInst().isJumpState()).toBe(true);
  for (const _ of [1, 2]) {
    await game.tap('NiuDanView.btn_chouqu');
    await game.wait(1);
    await game.tapBeside();
  }
  expect(game.read('NiuDanView.bar_jindu')).toBe('10/20');
  await game.tap('NiuDanView.btn_lingqu');
  await game.tapBeside();
  expect([getItemCount(CHARM), NiuDanVo.gInst().canLinqu()]).toEqual([3, 0]);
});

// The two direct calls come before any answer; the tap comes after it, during the pause of skip.
// Three draws would cost 6 + 10 + 18 = 34, so with 100 vouchers it isn't a lack of them that keeps
// the count at 1.
test('quick taps: one draw before its answer, and none before its luck is told', async () => {
  game.player.grant([[1, VOUCHER, 100]]);
  await game.tap('NiuDanView.btn_jump');
  const { actId } = NiuDanVo.gInst().niudanInfo;
  NiuDanCtrl.gInst().CG31971(actId);
  NiuDanCtrl.gInst().CG31971(actId);
  await game.settle();
  await game.tap('NiuDanView.btn_chouqu');
  expect([NiuDanVo.gInst().lottyCount, game.sees('ViewReward')]).toEqual([1, true]);
});

// The second tap falls while the answer to the first is still delayed. News of another player must
// not release the lock that waits for that answer.
test('somebody else’s luck is no answer: on a slow line the player draws once', async () => {
  game.player.grant([[1, VOUCHER, 100]]);
  await game.settle();
  game.delayAnswers(1000);
  game.zone.tellAll(SC_31972, { record: '梅_12000' });
  await game.wait(0.5);
  await game.tap('NiuDanView.btn_chouqu');
  await game.wait(0.4);
  await game.tap('NiuDanView.btn_chouqu');
  await game.wait(MACHINE_SECONDS);
  expect(NiuDanVo.gInst().lottyCount).toBe(1);
});

// The last case lies beyond the table: at 135 no step is left, and the target stays at the last
// one, 120.
test.each([
  { progress: 0, rewardProgress: 0, canClaim: 0, target: 10 },
  { progress: 25, rewardProgress: 10, canClaim: 1, target: 30 },
  { progress: 25, rewardProgress: 20, canClaim: 0, target: 30 },
  { progress: 135, rewardProgress: 120, canClaim: 0, target: 120 },
])('at $progress with rewards up to $rewardProgress', ({ canClaim, target, ...info }) => {
  NiuDanCtrl.gInst().SC_31970(SC_31970.create(info));
  expect([NiuDanVo.gInst().canLinqu(), NiuDanVo.gInst().getJinduMaxCfg().lc]).toEqual([canClaim, target]);
});

test('the last ten draws are told', () => {
  const records = Array.from({ length: 10 }, (_, index) => `${index}`);
  // Hands over a copy, so that a change made to the list in place can't reach the expected value.
  NiuDanCtrl.gInst().SC_31970(SC_31970.create({ records: [...records] }));
  NiuDanCtrl.gInst().SC_31972(SC_31972.create({ record: 'new' }));
  expect(NiuDanVo.gInst().niudanInfo.records).toEqual([...records.slice(1), 'new']);
});

// Multipliers of 1.12 and 1.13 would be the same ball if rounded to one decimal. The numbers start
// at 2, so an index returned by mistake would not pass for a ball.
test('a ball is found by what it multiplies, to the last digit', () => {
  const balls = [11_200, 11_300, 13_900].map((times, index) => [index + 2, times]);
  Object.assign(rowIn(Config.xtcs_206, Constant.Balls), { other: balls });
  const found = balls.map(([, beishu = 0]) => {
    NiuDanVo.gInst().setchouJiangInfo(SC_31974.create({ beishu }));
    return NiuDanVo.gInst().getQiuId();
  });
  expect(found).toEqual([2, 3, 4]);
});
