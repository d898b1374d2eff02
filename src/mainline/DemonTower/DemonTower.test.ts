/*
 * Plays the demon tower through its real views against a simulated server: climbing by hand and
 * automatically, rewards, the pass, the result page and the ranking. A test usually places the
 * player on a floor, opens a view, taps, and then reads texts, red dots and controller state. Time
 * is simulated too, so waits are given in game seconds and have to cover the pace of the automatic
 * climb. Each test starts its own game, and nothing carries over between them.
 */
import { type Game, startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { beforeEach, expect, test } from 'vitest';
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { EntityMgr } from '@/battle/Fight/EntityMgr';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { shi_wan } from '@/core/enums/ComConst';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { Clock } from '@/layer/time/Clock';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { RankStruct, SC_1452 } from '@/player/Rank/Rank.messages';
import { rankType } from '@/player/Rank/RankConst';
import { RankCtrl } from '@/player/Rank/RankCtrl';
import { PlayerBaseStrut } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { MainBottomSkin } from '../City/MainBottomSkin';
import { climbTo } from './DemonTower.zone';
import { DemonTowerCtrl } from './DemonTowerCtrl';
import { DemonTowerRewardView } from './DemonTowerRewardView';
import { DemonTowerView } from './DemonTowerView';
import { DemonZhanlingView } from './DemonZhanlingView';
import { DEW } from './dailyTier';
import { FLOORS } from './floors';
import { outlookAt } from './outlook';
import { topClimbers } from './topClimbers';

/**
 * The product id of the first pass level, sold for 30; it has to agree with the tower's recharge
 * table.
 */
const FIRST_LEVEL = 11_201;
const DAY_MS = 86_400_000;
/** Announced, and until the last button of the result has popped in. */
const SECONDS = 3;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * Asks for the instance on every call instead of keeping one, because beforeEach starts a new game
 * for each test.
 */
const tower = () => DemonTowerCtrl.gInst();
const dot = (key: ReddotEnum) => ReddotMgr.getValue(key);
const button = () => game.read('DemonTowerView.challengeBtn');

/**
 * Changes the floor on the server's side and lets the messages arrive, so the client learns of it
 * as it would in play.
 */
async function standOn(floor: number): Promise<void> {
  climbTo(game.player, floor);
  await game.settle();
}

/**
 * Which windows pop up depends on the purchase, so they are closed if seen; left open, they would
 * cover the buttons tapped next.
 */
async function buyFirstLevel(): Promise<void> {
  buy(game.player, FIRST_LEVEL);
  await game.settle();
  // The payment brings a privilege, and goods with it.
  for (const name of ['ViewReward', 'VipLevelUpView']) if (game.sees(name)) await game.tapBeside();
}

/**
 * Leaves the tower view open with the climb running. The purchase comes first because the checkbox
 * refuses without a bought pass level.
 */
async function climbByItself(): Promise<void> {
  await buyFirstLevel();
  await game.open(UIConstEnum.demon_tower);
  await game.tap('DemonTowerView.checkGou');
  expect(button()).toBe('自动挑战中');
}

test('from the city into the tower: a floor is won, and the next one follows at once', async () => {
  await game.tap('MainBottomSkin.townBt');
  await game.tap('CityMain.demonBtn');
  expect(game.read('DemonTowerView.role1.levelLb')).toBe('第1层');
  expect(game.sees('CheckBox')).toBe(false);
  await game.tap('DemonTowerView.challengeBtn');
  await game.tap('BuzhenView.btn_challenge');
  // After floor 1 the next button leads straight into the second battle; after floor 2 the page is
  // closed. The view names the floor to fight, one above the last cleared, hence 第3层 at the end.
  for (const [floor, next] of [
    [1, 'MainLineChalRewardView.btn_next'],
    [2, 'MainLineChalRewardView.btn_close'],
  ]) {
    await game.skipBattle();
    expect(game.read('DemonTowerBarrleView.txt_copyName')).toBe(`九层妖塔 第${floor}层`);
    await game.tap(String(next));
  }
  await game.wait(SECONDS);
  expect(game.read('DemonTowerView.role1.levelLb')).toBe('第3层');
  expect(game.read('DemonTowerView.rankList')).toContain('第150层');
});

test('the tower climbs by itself up to the top, and ends there', async () => {
  // Three floors remain, at about SECONDS each. The wait of 4 * SECONDS below covers them and the
  // attempt after the top that ends the climb.
  await standOn(FLOORS - 3);
  await climbByItself();
  // A new day begins.
  ViewMgr.gInst().refresh();
  await game.open(UIConstEnum.demon_tower_reward);
  await game.wait(4 * SECONDS);
  // No node has been claimed, so the list still begins with the one for floor 10, its progress
  // counted up to the top floor.
  expect(game.read('DemonTowerRewardView.list[0]')).toContain(`(${FLOORS}/10)`);
  expect([tower().towerId, tower().isSkip]).toEqual([FLOORS, false]);
  expect(game.read('FloatTipsView')).toBe('已达到最大层数');
  await game.wait(SECONDS);
  expect([button(), game.get(DemonTowerView).checkGou.selected]).toEqual(['挑 战', false]);
});

/** Nobody gets past its guardian with such a team. */
async function standBelowDefeat(): Promise<void> {
  // From floor 100 a single level 1 pet has to face the guardian of floor 101. The formation is
  // saved for the tower's own type, which the automatic climb fights with.
  await standOn(100);
  const weakest = [...YiShouCtrl.gInst().yiShouData.values()].find(({ lev }) => lev === 1);
  const pointData = [{ position: 1, general: weakest?.id ?? 0 }];
  BuzhenCtrl.gInst().saveBuzhenInfo({
    sysId: BuzhenType.TowerOfNine,
    teamData: [{ teamIndex: 0, pointData }],
  });
}

test('it climbs until a guardian is too strong, and shows the defeat', async () => {
  await standBelowDefeat();
  await climbByItself();
  // As the next tick would on a slow line, before the answer to this one has come.
  for (let tick = 0; tick < 2; tick++) tower().CS_901(1);
  await game.wait(1);
  // The repeated requests must change nothing: the floor stays at 100, the automatic climb is off
  // and the defeat is shown.
  expect([tower().towerId, tower().isSkip, game.sees('MainLineChalFailView')]).toEqual([100, false, true]);
  await game.tap('MainLineChalRewardView.btn_close');
  await game.wait(SECONDS);
  expect(button()).toBe('挑 战');
});

// Covers both ways in which a climb ends by itself. From FLOORS - 1 a single victory reaches the
// top.
test.each([
  ['a defeat', standBelowDefeat],
  ['the top', () => standOn(FLOORS - 1)],
])('who reads his mail meanwhile is not disturbed by %s', async (_, stand) => {
  await stand();
  await climbByItself();
  await game.open(UIConstEnum.email);
  await game.wait(3 * SECONDS);
  // The climb has ended behind the mail, yet no defeat page may open over it. The button is
  // checked after the mail is closed, to see that the tower view has caught up.
  expect([game.sees('EmailView'), game.sees('MainLineChalFailView')]).toEqual([true, false]);
  await game.tap('EmailView.baseBg.btnCloseBase');
  await game.wait(SECONDS);
  expect([tower().isSkip, button()]).toEqual([false, '挑 战']);
});

test('a climb leaves the player at the home from which he has come', async () => {
  await standOn(30);
  await climbByItself();
  // One second more than a floor takes: enough to win floor 31, too short for floor 32.
  await game.wait(SECONDS + 1);
  expect(tower().towerId).toBe(31);
  await game.tap('DemonTowerMainView.baseBg.btnCloseBase');
  expect(game.get(MainBottomSkin).tabCtrl.selectedPage).toBe('battle');
});

test('who watches a battle meanwhile sees it to its end, and the tower climbs on', async () => {
  await standOn(20);
  await climbByItself();
  // The next floor is due before the battle comes.
  game.delayAnswers(3500);
  GlobalCtrl.gInst().CS_707(shi_wan, 1);
  await game.wait(4 * SECONDS);
  // Several floors would have been due by now, but the tower must wait at 20 while another battle
  // is running.
  expect([EntityMgr.gInst().getIsFighting(), tower().towerId]).toEqual([true, 20]);
  await game.tap('FightSkin.foot.skipBt');
  await game.wait(4 * SECONDS);
  // Just checks that the climb has resumed, since the exact floor depends on when the skipped
  // battle ended.
  expect(tower().towerId).toBeGreaterThan(20);
});

test('the open tower follows what the server tells; only a bought pass lets it climb by itself', async () => {
  // The player hasn't been in the city yet, which asks for all boards.
  await game.open(UIConstEnum.demon_tower);
  expect(game.read('DemonTowerView.rankList')).toContain('第150层');
  // The view is already open here, so the new label shows that it redraws on the server's message.
  await standOn(10);
  expect(game.read('DemonTowerView.role1.levelLb')).toBe('第11层');
  await game.tap('DemonTowerView.checkGou');
  expect(game.read('FloatTipsView')).toBe('激活妖塔战令解锁自动挑战');
  // The refused tap must also leave the checkbox unticked, or it would disagree with isSkip.
  expect([tower().isSkip, game.get(DemonTowerView).checkGou.selected]).toEqual([false, false]);
});

test('cleared floors pay at once; the day pays for where it began', async () => {
  await standOn(125);
  expect([dot(ReddotEnum.demonTower_nodeReward), dot(ReddotEnum.demonTower_daily)]).toEqual([1, 0]);
  await game.open(UIConstEnum.demon_tower_reward);
  // Floor 125 has cleared twelve nodes, 10 to 120, and the list adds the next one, 130. One claim
  // takes all twelve, so 130 then stands first.
  expect(game.get(DemonTowerRewardView).list.numItems).toBe(13);
  await game.tap('DemonTowerRewardView.list[0].claimBtn');
  await game.tapBeside();
  expect(game.read('DemonTowerRewardView.list[0]')).toContain('通关九层妖塔 130 层');
  await game.tap('DemonTowerRewardView.list[0].goBtn');
  await game.open(UIConstEnum.demon_tower_day_reward);
  await game.tap('DemonTowerDayRewardView.getBtn');
  expect(game.read('FloatTipsView')).toBe('没有可领取的昨日奖励');
  await game.tapBeside();
  // The day changes while the player stands on 125, and he climbs to 140 afterwards. The reward
  // must follow the earlier floor, which falls into the tier of 120.
  Clock.gInst().set(Clock.gInst().now + DAY_MS);
  await game.reload();
  await game.enter();
  await standOn(140);
  expect(dot(ReddotEnum.demonTower_daily)).toBe(1);
  await game.open(UIConstEnum.demon_tower_day_reward);
  expect(game.read('DemonTowerDayRewardView.lastCon.idLb')).toBe('第120层');
  await game.tap('DemonTowerDayRewardView.getBtn');
  // The tier of floor 120 is the twelfth, index 11, and gives 12 + 4 * 11 = 56.
  expect([CommonUtils.getItemCount(DEW), dot(ReddotEnum.demonTower_daily)]).toEqual([56, 0]);
  await game.tapBeside();
  await game.tap('DemonTowerDayRewardView.getBtn');
  expect(game.read('FloatTipsView')).toBe('奖励已领取');
});

test('a level of the pass that is bought late brings what its floors have earned', async () => {
  await standOn(44);
  await game.open(UIConstEnum.demon_zhanling);
  expect(game.read('DemonZhanlingView.tab')).toBe('1阶');
  // The tower can go on climbing by itself below.
  DemonTowerCtrl.gInst().challengeBack({ id: 51 });
  expect(game.read('DemonZhanlingView.tab')).toBe('1阶 2阶');
  await standOn(62);
  // One tap claims the free rewards of all steps reached, so the claimed floor moves to 62 and the
  // dot goes out.
  await game.tap('DemonZhanlingView.comp.itemList[0].grid');
  await game.tapBeside();
  expect([tower().warOrderReceiveId, dot(ReddotEnum.demonTower_zl)]).toEqual([62, 0]);
  await game.tap('DemonZhanlingView.leftBtn');
  expect(game.read('DemonZhanlingView.comp.getBtn')).toBe('30元');
  await buyFirstLevel();
  // The free track is already claimed, so the dot that lights up again stems from the paid rewards
  // of the bought level alone.
  expect([game.read('DemonZhanlingView.comp.getBtn'), dot(ReddotEnum.demonTower_zl)]).toEqual([
    '一键领取',
    1,
  ]);
  await game.tap('DemonZhanlingView.comp.getBtn');
  await game.tapBeside();
  expect([tower().warOrderAdvFirst, dot(ReddotEnum.demonTower_zl)]).toEqual([[1], 0]);
  await game.tap('DemonZhanlingView.comp.getBtn');
  expect(game.read('FloatTipsView')).toBe('没有可领取奖励');
});

test('the pass begins at the last step that is claimed, and what waits follows', async () => {
  await standOn(20);
  await game.open(UIConstEnum.demon_zhanling);
  await game.tap('DemonZhanlingView.comp.itemList[0].grid');
  await game.tapBeside();
  // Index 3 is the fourth step, the one unlocked at floor 20. The list starts there instead of at
  // the top, which keeps the next unclaimed step in view.
  expect(game.get(DemonZhanlingView).comp.itemList.firstInView).toBe(3);
});

// Below floor 10 there is no tier yet, so the present reward is zero and six floors are missing
// from 4. Exactly on 10 the first tier counts and the next is ten floors away. At the top the
// fifteenth tier gives 1600 + 800 * 14 = 12800 and 12 + 4 * 14 = 68, and nothing follows.
test.each([
  [4, { floorsLeft: 6, now: [0, 0], next: [1600, 12] }],
  [10, { floorsLeft: 10, now: [1600, 12], next: [2400, 16] }],
  [FLOORS, { floorsLeft: 0, now: [12_800, 68], next: null }],
])('after floor %i the daily reward grows as it should', (floor, outlook) => {
  expect(outlookAt(floor)).toEqual(outlook);
});

test.each([
  ['zhuxianjianzhen', { bossFloor: 3 }, ['挑战成功', '诛仙剑阵 第3层']],
  ['zongzu_trial', { damage: 5, change: true }, ['宗族试炼', '新纪录', '本次没有奖励']],
] as const)('the victory of %s is told on the same page', async (mode, details, words) => {
  const data = SC_690.create({ extJson: JSON.stringify(details) });
  // Only systemID and the details differ between the modes. No items are given, which is why the
  // guild trial has to say that there is no reward.
  const record = { sysid: UIConstEnum.demon_tower_battle, systemID: UIConstEnum[mode], isWin: true, data };
  await game.open(UIConstEnum.MainLineChalReward, record);
  await game.wait(SECONDS);
  for (const word of words) expect(game.read('DemonTowerBarrleView')).toContain(word);
  expect(game.read('DemonTowerBarrleView')).not.toContain('九层妖塔');
});

test('places that nobody holds are free', () => {
  // Two climbers with the values 9 and 8 are put on the board. The list must still have three
  // places, the third filled with a placeholder of value 0.
  const rankList = ['梅', '兰'].map((name, index) =>
    RankStruct.create({ rank: index + 1, value: 9 - index, playerInfo: PlayerBaseStrut.create({ name }) }),
  );
  RankCtrl.gInst().rankMap.set(rankType.demonTower, SC_1452.create({ rankList }));
  expect(topClimbers().map(({ index, name, value }) => [index, name, value])).toEqual([
    [1, '梅', 9],
    [2, '兰', 8],
    [3, '虚位以待', 0],
  ]);
});
