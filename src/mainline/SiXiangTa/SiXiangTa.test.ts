/*
 * Plays the towers, their gifts, the stars, the pass and the borrowed helper as a player would, by
 * tapping paths of view names and reading the texts found there. A fresh game starts before each
 * test, so floors, daily counts and jade do not carry over. Most of the checks compare texts on
 * the screen with what the client's store and the red dots say. Where a state would take many
 * fights to reach, a test writes it on the server or sends the request directly, and lets the game
 * settle before it looks.
 */
import { type Game, startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test, vi } from 'vitest';
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { Clock } from '@/layer/time/Clock';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { RankCtrl } from '@/player/Rank/RankCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { climbTower } from './SiXiangTa.zone';
import { SiXiangTaChallgeView } from './SiXiangTaChallgeView';
import { SiXiangTaCtrl } from './SiXiangTaCtrl';
import { SiXiangTaTaskView } from './SiXiangTaTaskView';
import { SiXiangTaVo } from './SiXiangTaVo';

const {
  SixiangTa_MainView,
  SixiangTa_Challge,
  SixiangTa_Task,
  SixiangTa_Guanxing,
  SixiangTa_ZhanLin,
  SixiangTa_ZhuQuan,
} = UIConstEnum;
/**
 * Tower types count from 1, so DRAGON + 1 is the next tower. This is the one whose floors read 青龙塔
 * on the screen.
 */
const DRAGON = 1;
const DAY_MS = 86_400_000;
/**
 * Equals CLIMB_SECONDS in SiXiangTaChallgeView, the time between two automatic challenges. The
 * waits below count fights by it, so both must change together.
 */
const SECONDS = 3;
/** Until taps are meant for what has come under the finger. */
const PAUSE = 1;
const PASS_PRODUCT = 12_001;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * Functions rather than constants: each check reads the state of its own moment.
 */
const store = () => SiXiangTaVo.gInst();
const dot = (key: ReddotEnum) => ReddotMgr.getValue(key);

/**
 * Uses up no challenge and grants no prize, so the player still has all ten challenges of the day
 * afterwards. The client learns the floor from the SC_31820 that climbTower sends, hence the
 * settling.
 */
async function standOn(chapter: number, type = DRAGON): Promise<void> {
  climbTower(game.player, type, chapter);
  await game.settle();
}

test('on its days a tower is climbed floor by floor', async () => {
  await game.open(SixiangTa_MainView);
  expect(game.read('SiXiangTaMainView.com_item1')).toContain('1天后开启');
  await game.tap('SiXiangTaMainView.com_item1.txt_time');
  expect(game.read('FloatTipsView')).toBe('1天后开启');
  await game.tap('SiXiangTaMainView.com_item0.btn_challeng');
  expect(game.read('SiXiangTaChallgeView.com_ta0')).toContain('青龙塔1层');
  await game.tap('SiXiangTaChallgeView.btn_tiaozhan');
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
  // The count comes with the battle itself: ten challenges less the one just won. The next floor,
  // fought straight from the result window, makes it 8.
  expect(game.read('SiXiangTaJieSuanView')).toContain('青龙塔1层 今日剩余挑战次数 9');
  await game.tap('SiXiangTaJieSuanView.btn_next');
  await game.skipBattle();
  expect(game.read('SiXiangTaJieSuanView')).toContain('青龙塔2层 今日剩余挑战次数 8');
  await game.tap('SiXiangTaJieSuanView.btn_sure');
  // One period of the automatic climb passes with the switch off. No further fight may come of it:
  // floor 3 is still the next one and 8 challenges are left.
  await game.wait(SECONDS);
  expect(game.read('SiXiangTaChallgeView.com_ta0')).toContain('青龙塔3层');
  expect(game.read('SiXiangTaChallgeView.txt_tongguanNum')).toBe('8/10');
});

test('it climbs by itself until the day is used up, and refuses other challenges meanwhile', async () => {
  await standOn(5);
  await game.open(SixiangTa_Challge, DRAGON);
  await game.tap('SiXiangTaChallgeView.btn_auto');
  // The store's flag is set by the touch itself, so the manual challenge is refused without
  // waiting for the server.
  await game.tap('SiXiangTaChallgeView.btn_tiaozhan');
  expect(game.read('FloatTipsView')).toBe('自动挑战中，请稍后尝试手动挑战');
  // Seven seconds hold two ticks, at 3 and 6, which lead from floor 5 to 7. The victories of an
  // automatic climb must not open the reward window.
  await game.wait(2 * SECONDS + 1);
  expect([store().getCurrenCengshu(DRAGON), game.sees('MainLineChalRewardView')]).toEqual([7, false]);
  // Now 34 seconds have passed. The ticks up to second 30 win ten floors, 5 + 10 = 15; the
  // eleventh, at 33, finds no challenge left, and the server's refusal turns the switch off.
  await game.wait(9 * SECONDS);
  expect([store().getCurrenCengshu(DRAGON), store().getChallgeCount()]).toEqual([15, 0]);
  expect([game.get(SiXiangTaChallgeView).btn_auto.selected, store().isAutoChallenge]).toEqual([false, false]);
});

test('a lost line on the way leaves no climb that is refused for ever', async () => {
  await standOn(5);
  await game.open(SixiangTa_Challge, DRAGON);
  await game.tap('SiXiangTaChallgeView.btn_auto');
  // On entering again the server forgets the switch, while the timer in the view goes on. The
  // climb must still reach its end and be switched off by the refusal that follows the last
  // challenge.
  game.line?.cut();
  // Ten fights and the refusal need 33 seconds; the other 12 leave room for connecting again.
  await game.wait(15 * SECONDS);
  expect([store().getCurrenCengshu(DRAGON), store().getChallgeCount()]).toEqual([15, 0]);
  expect([game.get(SiXiangTaChallgeView).btn_auto.selected, store().isAutoChallenge]).toEqual([false, false]);
});

test('answers that come late and in a row leave no switch that does nothing', async () => {
  await game.open(SixiangTa_Challge, DRAGON);
  await game.tap('SiXiangTaChallgeView.btn_auto');
  // The 0 takes the timer away, and the 1 has to start a new one. If it only ticked the button, no
  // challenge would follow and the floor would stay 0.
  for (const auto of [0, 1]) SiXiangTaCtrl.gInst().SC_31828({ auto });
  await game.wait(SECONDS + 1);
  expect(store().getCurrenCengshu(DRAGON)).toBe(1);
});

test('who leaves on a slow line is not called back by the challenge that is on its way', async () => {
  await game.open(SixiangTa_Challge, DRAGON);
  await game.tap('SiXiangTaChallgeView.btn_auto');
  game.delayAnswers(1000);
  // Long enough for the first tick, so a challenge is under way when the window closes.
  await game.wait(SECONDS);
  await game.tap('SiXiangTaChallgeView.btnCloseBase');
  await game.wait(SECONDS);
  // The server had already fought, so floor 1 counts, but no battle may open over what the player
  // went on to.
  expect([store().getCurrenCengshu(DRAGON), game.sees('FightSkin')]).toEqual([1, false]);
  expect(store().isAutoChallenge).toBe(false);
});

test('a defeat ends the climb, and is shown', async () => {
  await standOn(90);
  // A single pet of level 1 is sure to lose on floor 91. The fallback id 0 is there only for the
  // types.
  const weakest = [...YiShouCtrl.gInst().yiShouData.values()].find(({ lev }) => lev === 1);
  const pointData = [{ position: 1, general: weakest?.id ?? 0 }];
  BuzhenCtrl.gInst().saveBuzhenInfo({ sysId: BuzhenType.sixiangta, teamData: [{ teamIndex: 0, pointData }] });
  await game.open(SixiangTa_Challge, DRAGON);
  await game.tap('SiXiangTaChallgeView.btn_auto');
  // The spies come after the tap on the switch: the server must hear that the climb is on, but not
  // that it ends.
  const challenge = vi.spyOn(SiXiangTaCtrl.gInst(), 'CG31825');
  // The server has yet to hear of it.
  const lost = vi.spyOn(SiXiangTaCtrl.gInst(), 'CG31827').mockReturnValue();
  // Ticks fall at 3 and 6. The first one loses; the second finds the flag cleared and must send
  // nothing, which is why one call is expected.
  await game.wait(2 * SECONDS + 1);
  expect([store().isAutoChallenge, game.sees('MainLineChalFailView')]).toEqual([false, true]);
  expect(challenge).toHaveBeenCalledOnce();
  lost.mockRestore();
  await game.tap('MainLineChalRewardView.btn_close');
  await game.wait(SECONDS);
  // A defeat leaves both the floor and the ten challenges as they were.
  expect([store().getCurrenCengshu(DRAGON), store().getChallgeCount()]).toEqual([90, 10]);
});

test('who is high in one tower is not shown in another', async () => {
  const climbers = () => game.read('SiXiangTaChallgeView.list_rank');
  await game.open(SixiangTa_Challge, DRAGON);
  expect(climbers()).toContain('1.太初 第90层');
  // With no request going out, no board for the second tower can arrive. Opening the window must
  // empty the list by itself, or the rows of the first tower would stay.
  vi.spyOn(RankCtrl.gInst(), 'CS_1451').mockReturnValue();
  await game.open(SixiangTa_Challge, DRAGON + 1);
  expect(climbers()).toBe('');
});

test('cleared floors pay once; the list goes on to the next goals', async () => {
  await standOn(12);
  expect(dot(ReddotEnum.sxiangta_zhangjieReward_Red)).toBe(1);
  await game.open(SixiangTa_Task, DRAGON);
  expect(game.get(SiXiangTaTaskView).list_target.numItems).toBe(12);
  await game.wait(1);
  // One tap claims all rows up to floor 12 together. The next goal then moves to the top of the
  // list with its progress, 12 of 15, and the dot goes out.
  await game.tap('SiXiangTaTaskView.list_target[0].btn_lingqu');
  expect(game.read('ViewReward')).toContain('130');
  await game.tapBeside();
  expect(game.read('SiXiangTaTaskView.list_target[0]')).toContain('通过15层(12/15)');
  expect(dot(ReddotEnum.sxiangta_zhangjieReward_Red)).toBe(0);
});

test('the stars give a prize, another one in its place, and then what it is', async () => {
  await game.open(SixiangTa_Guanxing);
  await game.tap('SiXiangTaGuanXingView.btn_guanxin');
  const prize = () => game.read('SiXiangTaGuanXingView.txt_daojuName');
  // Works as a threshold: still true after the free draw, false after the first paid one. That
  // tells the two apart without reading the balance.
  const jade = () => game.player.canPay([[JADE, 0, 5000]]);
  const first = prize();
  await game.wait(PAUSE);
  await game.tap('SiXiangTaGuanXingView.btn_shuaxin');
  expect([prize() === first, jade()]).toEqual([false, true]);
  expect(game.read('SiXiangTaGuanXingView.redraws')).toBe('重置次数： 5');
  // The free draw is gone, so this one costs jade and lowers the paid draws from 5 to 4.
  await game.tap('SiXiangTaGuanXingView.btn_shuaxin');
  expect([store().getGuanXingPayShuaXinCount(), jade()]).toEqual([4, false]);
  await game.wait(PAUSE);
  // Who was refused for want of jade can ask again at once.
  game.player.charge([[JADE, 0, 4950]]);
  await game.tap('SiXiangTaGuanXingView.btn_shuaxin');
  // Exactly the price of one draw. Of the two taps around it only the second is paid for, so the
  // count falls by one, from 4 to 3.
  game.player.grant([[JADE, 0, 50]]);
  await game.tap('SiXiangTaGuanXingView.btn_shuaxin');
  expect(store().getGuanXingPayShuaXinCount()).toBe(3);
  await game.wait(PAUSE);
  await game.tap('SiXiangTaGuanXingView.btn_linqu');
  await game.tapBeside();
  // With the prize taken above these two make three gazes, the limit of a day. The fourth is
  // stopped by the view with a tip.
  for (let gaze = 0; gaze < 2; gaze++) {
    await game.tap('SiXiangTaGuanXingView.btn_guanxin');
    await game.wait(PAUSE);
    await game.tap('SiXiangTaGuanXingView.btn_linqu');
    await game.tapBeside();
  }
  await game.tap('SiXiangTaGuanXingView.btn_guanxin');
  expect(game.read('FloatTipsView')).toBe('当日观星已达上限');
  expect([store().getGuanXingCount(), dot(ReddotEnum.sxiangta_guanxincishu)]).toEqual([3, 0]);
});

test('gazes unlock the pass; whoever buys it late gets what it has passed', async () => {
  for (let day = 0; day < 2; day++) {
    for (let gaze = 0; gaze < 3; gaze++) {
      SiXiangTaCtrl.gInst().CG31843();
      SiXiangTaCtrl.gInst().CG31821();
      await game.settle();
    }
    // A day later, and after a new start of the client, three more gazes are allowed. The store's
    // count runs on over the days and reaches 6, while the limit is daily.
    Clock.gInst().set(Clock.gInst().now + DAY_MS);
    await game.reload();
    await game.enter();
  }
  expect([store().getGuanXingCount(), dot(ReddotEnum.sxiangta_ZhanLing_Red)]).toEqual([6, 1]);
  await game.open(SixiangTa_ZhanLin);
  await game.tap('SiXiangTaZhanLingView.comp.itemList[0].grid');
  expect(game.read('ViewReward')).toContain('50');
  await game.tapBeside();
  // Six gazes open the pass up to row 4, and the free side is claimed that far.
  expect([store().getData().comOrder?.freeFloor, dot(ReddotEnum.sxiangta_ZhanLing_Red)]).toEqual([4, 0]);
  buy(game.player, PASS_PRODUCT);
  await game.settle();
  // The purchase may bring up either window, and whichever is there would catch the next tap.
  for (const name of ['ViewReward', 'VipLevelUpView']) if (game.sees(name)) await game.tapBeside();
  // The paid side starts from nothing, so one claim pays for all rows up to 4 at once; a second
  // claim finds none.
  await game.tap('SiXiangTaZhanLingView.comp.getBtn');
  expect(game.read('ViewReward')).toContain('110');
  await game.tapBeside();
  expect([store().getData().comOrder?.pubFloor, dot(ReddotEnum.sxiangta_ZhanLing_Red)]).toEqual([4, 0]);
  await game.tap('SiXiangTaZhanLingView.comp.getBtn');
  expect(game.read('FloatTipsView')).toBe('没有可领取奖励');
});

test('another player who has lent his team fights for this one', async () => {
  const lender = TestClient.withRole(game.zone, '梅');
  // The other player lends his team over his own connection, before this one looks for help.
  lender.ask(NProtoNum.CS_31839);
  await game.open(SixiangTa_Challge, DRAGON);
  expect(dot(ReddotEnum.sxiangta_meitianZhuquan_Red)).toBe(1);
  await game.tap('SiXiangTaChallgeView.btn_zhuli');
  expect(dot(ReddotEnum.sxiangta_meitianZhuquan_Red)).toBe(0);
  expect(game.read('SiXiangTaZhuQuanView.list_dazhenList[0]')).toContain('[S1]梅');
  await game.tap('SiXiangTaZhuQuanView.list_dazhenList[0].btn_yaoqin');
  expect(game.read('SiXiangTaZhuQuanView.list_dazhenList[0]')).toContain('助拳中');
  await game.tapBeside();
  expect(game.read('SiXiangTaChallgeView.com_zhuquan')).toContain('梅');
  await game.tap('SiXiangTaChallgeView.btn_tiaozhan');
  // With a helper the challenge skips the formation and goes straight into battle, since the
  // helper's team fights.
  expect(game.sees('BuzhenView')).toBe(false);
  await game.skipBattle();
  expect(game.read('SiXiangTaJieSuanView')).toContain('青龙塔1层');
  await game.tap('SiXiangTaJieSuanView.btn_sure');
  expect(game.read('SiXiangTaChallgeView.com_zhuquan')).toContain('今日剩余：4次');
  // Switches the helper off although he has turns left. The next challenge must then lead through
  // the formation again.
  await game.tap('SiXiangTaChallgeView.com_zhuquan.btn_zhuquan');
  await game.tap('SiXiangTaChallgeView.btn_tiaozhan');
  expect(game.sees('BuzhenView')).toBe(true);
});

test('the own team is lent as it stands on the main line, and the formation leads back to it', async () => {
  await game.open(SixiangTa_ZhuQuan, 1);
  const power = () => game.read('SiXiangTaZhuQuanView.com_myZhenrong.com_hero.powerLb');
  // The shortened figure with 万 cannot equal the plain digits of totalStrendth, so the comparison
  // after the tap proves that the display has changed.
  expect(power()).toContain('万');
  await game.tap('SiXiangTaZhuQuanView.com_myZhenrong.btn_shangchuan');
  expect(power()).toBe(String(game.player.role.totalStrendth));
  await game.tap('SiXiangTaZhuQuanView.com_myZhenrong.btn_genghuan');
  expect(game.sees('SiXiangTaZhuQuanView')).toBe(false);
  // Closing the formation must bring the window back: its power can be read only while it is open.
  await game.tap('BuzhenView.baseBg.btnCloseBase');
  expect(power()).toBe(String(game.player.role.totalStrendth));
});

test.each([
  ['prize of the stars', SixiangTa_Guanxing, 'SiXiangTaGuanXingView', 'btn_guanxin', '领 取'],
  ['claimed gift', SixiangTa_Task, 'SiXiangTaTaskView.list_target[0]', 'btn_lingqu', '通过10层'],
])('a %s is shown even if the line broke before the answer', async (_, id, part, button, result) => {
  await standOn(5);
  await game.open(id, DRAGON);
  await game.wait(PAUSE);
  // Guards against a text that was there all along, which would let the last check pass without
  // any claim.
  expect(game.read(part)).not.toContain(result);
  // The request still goes out and is carried out, but its answer is lost. After the line is cut,
  // the result can reach the view only with the state sent on connecting again.
  if (game.line) game.line.onmessage = null;
  await game.tap(`${part}.${button}`);
  game.line?.cut();
  await game.wait(15);
  expect(game.read(part)).toContain(result);
});
