/*
 * Plays the road through its screens in a started game, with the server's side at hand as
 * game.player and game.zone. challenge starts a run and finishWave carries it to the next wave,
 * the pick or the result; the tests then check that a run survives lost lines, other screens and
 * detours, and that rewards, formation and difficulties follow the player's progress. travelTo and
 * report shorten the way where a whole run isn't needed.
 */
import { find } from '@test/harness/find';
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test, vi } from 'vitest';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { FightSkin } from '@/battle/Fight/FightSkin';
import { MainLineChalRewardView } from '@/battle/JieSuan/MainLineChalRewardView';
import { ItemVo } from '@/core/items/ItemVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { fightType } from '@/core/server/fightType';
import { UIRoot } from '@/layer/stage/UIRoot';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { RankCtrl } from '@/player/Rank/RankCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { FIRST_STAGE, waveAt } from './road';
import { SC_20006, SC_20014 } from './XiXingZhiLu.messages';
import { travelTo } from './XiXingZhiLu.zone';
import { XiXingZhiLuCtrl } from './XiXingZhiLuCtrl';
import { XiXingZhiLuVo } from './XiXingZhiLuVo';

/** Until a battle may be skipped. */
const ANNOUNCED = 3;
/**
 * Short, so that a scene which is empty for just a moment between two waves is still noticed.
 */
const STEP = 0.1;
/**
 * How long the tests wait after a cut until the line is back.
 */
const RECONNECTED = 11;
/** Longer than any two waves. */
const AWAY = 80;
/** Its second way leads to a shop. */
const FRAGMENT = 1010;
const [ROAD, WAR, PICK] = ['XiXingZhiLuView', 'XiXingZhiLuWarCom', 'XiXingZhiLuGainSelecView'];
const [RESULT, PREVIEW] = ['XiXingZhiLuJieSuanView', 'XiXingZhiLuRewardPreview'];

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // The main line must be far enough along before the road is opened, and settling lets the client
  // hear of it first.
  leadTo(game.player, 1010);
  await game.settle();
  await game.open(UIConstEnum.XixingZhiluPutong);
});

const vo = () => XiXingZhiLuVo.gInst();
/**
 * Empty while the battle's road screen is not shown, so finishWave also stops when that screen
 * goes away.
 */
const wave = () => (game.sees(WAR) ? game.read(`${WAR}.txt_num0`) : '');
/**
 * The result page counts as somebody, because the field behind it may be empty by then.
 */
const isSomebodyThere = () =>
  game.sees(RESULT) || game.get(FightSkin).field.m_bonesActorGroup.some((actor) => actor._shown);

async function challenge(): Promise<void> {
  await game.tap(`${ROAD}.btn_challenge`);
  await game.tap('BuzhenView.btn_challenge');
  // A battle can't be skipped before this, so finishWave may follow at once.
  await game.wait(ANNOUNCED);
}

/** Up to the next wave, the pick or the result; says whether the scene was ever empty on the way. */
async function finishWave(isSkipped: boolean): Promise<boolean> {
  const before = wave();
  let isEmpty = false;
  if (isSkipped) await game.tap('FightSkin.foot.skipBt');
  // The loop has no limit of its own; a run that gets stuck ends by the time limit of the test.
  while (wave() === before && !game.sees(PICK) && !game.sees(RESULT)) {
    await game.wait(STEP);
    // Once empty stays empty, even if the actors of the next wave appear before the loop ends.
    isEmpty ||= !isSomebodyThere();
  }
  return isEmpty;
}

test('a stage is twelve waves in one run, each on the heels of the last, and one settlement', async () => {
  // Listens to what the server sends, so that the battle reports can be counted below.
  const send = vi.spyOn(game.player, 'send');
  await challenge();
  // Collected instead of checked at once, so that a failure names the waves after which the field
  // was empty.
  const empty: string[] = [];
  for (let count = 1; count <= 12; count++) {
    expect(wave()).toBe(String(count));
    // Odd waves are played to their end and even ones are skipped, so both ways of finishing are
    // covered.
    if (await finishWave(count % 2 === 0)) empty.push(`after ${count}`);
    // Buffs are offered after waves 2, 5, 8 and 11. The second tap must not skip a wave, which the
    // number expected in the next round would show.
    if (game.sees(PICK)) await game.doubleTap(`${PICK}.btn_sele`);
    await game.wait(ANNOUNCED);
  }
  expect(empty).toEqual([]);
  // One report for each wave, neither repeated nor left out.
  expect(send.mock.calls.filter(([message]) => message === SC_690)).toHaveLength(12);
  expect(game.read(RESULT)).toMatch(/西行之路第1关.*12\/12 已通过本关，可领取节点奖励/);
  await game.tap(`${RESULT}.btn_sure`);
  await game.settle();
  expect([fightType(), ...['FightSkin', WAR, RESULT].map((name) => game.sees(name))]).toEqual([
    0,
    false,
    false,
    false,
  ]);
  expect(game.read(`${ROAD}.com_guanka1`)).toBe('第2难');
  expect(vo().getChallengeGuankaId()).toBe(FIRST_STAGE + 1);
});

// The middle card is chosen beforehand, so 9 is picked out of 7, 9 and 3. With nothing on offer no
// pick is sent, but the run is still told to go on.
test.each([
  ['the middle one of three', [7, 9, 3], 9],
  ['the only one', [7], 7],
  ['nothing', [], 0],
])('the pick takes %s, and goes on', async (_, buffId, picked) => {
  const send = vi.spyOn(XiXingZhiLuCtrl.gInst(), 'insistSocket');
  await game.open(UIConstEnum.XiXingZhiLuGainSelec);
  game.player.send(SC_20006, { buffId });
  await game.settle();
  // A tap beside must not close the pick, or the button below could not be tapped.
  await game.tapBeside();
  await game.tap(`${PICK}.btn_sele`);
  const pick = picked ? [[NProtoNum.CS_20007, { buffId: picked }]] : [];
  // The order counts: the buff is picked before the next wave is asked for.
  expect(send.mock.calls).toEqual([...pick, [NProtoNum.CS_20013]]);
  expect(game.sees(PICK)).toBe(false);
});

/** A battle without rounds, which is over as soon as it has been announced. */
async function report(isWin: number, extJson: string): Promise<void> {
  const campData = [{ camp: 1 }, { camp: 2 }];
  // Camp 1 is the player's side.
  const battleResultStruct = [{ camp: 1, isWin }];
  const details = { sysid: UIConstEnum.XixingZhiluPutong, battleTypeIndex: 1, extJson };
  game.player.send(SC_690, { ...details, campData, battleResultStruct });
  await game.wait(ANNOUNCED);
}

// Losing in the first wave, or in one that can't be read from the report, leads to the general
// page of defeat; losing later leads to the road's own result. In the second stage node 9 brings
// 50 + 5 * 2 = 60 and node 12 brings 5 + 2 = 7, which are the two numbers in the pattern.
test.each([
  ['in the first wave', waveAt(FIRST_STAGE + 1, 1), 'MainLineChalFailView', /./],
  ['later', waveAt(FIRST_STAGE + 1, 7), RESULT, /第2关.*7\/12 .*通过9\/12波可领取 60 7 .*没有新的奖励/],
  ['in a wave that nobody knows', 0, 'MainLineChalFailView', /./],
])('a run that is lost %s ends with a page of its own', async (_, lost, page, words) => {
  travelTo(game.player, waveAt(FIRST_STAGE + 1, 6));
  // A lone brace is broken JSON, so the report names no wave.
  await report(0, lost ? JSON.stringify({ wareId: lost }) : '{');
  expect(game.read(page)).toMatch(words);
  expect([game.sees(WAR), game.get(MainLineChalRewardView).c1.selectedPage]).toEqual([false, 'lost']);
});

test('a next wave that never comes leaves nobody on the field, and the next run begins without buffs and gains', async () => {
  // A buff and a gain are left over on purpose; the run that is started below must clear both.
  vo().setYulanBuffInfo(3);
  game.player.send(SC_20014, { reward: [{ type: 4, num: 20 }] });
  // The wave is won, but the report doesn't tell which one it was and no next one follows.
  await report(1, '{');
  // The battle is still held open here, waiting for the next wave, and given up within the five
  // seconds that follow.
  expect(fightType()).toBeGreaterThan(0);
  await game.wait(5);
  expect([fightType(), game.sees('FightSkin'), game.sees(WAR)]).toEqual([0, false, false]);
  await challenge();
  expect(vo().getJieSuanShouTongRewardInfo()).toEqual([]);
  await game.tap(`${WAR}.btn_zengyi`);
  expect(game.read('XiXingZhiLuGainpreview')).toContain('还没有选择增益');
});

// The first line closes at once. The second swallows what is sent and closes only when notice is
// called, so the client can't know of the loss before.
test.each([
  ['breaks', () => game.line?.cut(), () => {}],
  ['dies unnoticed', () => game.line && Object.assign(game.line, { send() {} }), () => game.line?.cut()],
])('a line that %s between two waves holds the run up, but does not end it', async (_, lose, notice) => {
  await challenge();
  lose();
  await game.wait(1);
  await finishWave(true);
  await game.wait(2);
  notice();
  await game.wait(RECONNECTED);
  expect(wave()).toBe('2');
  await finishWave(true);
  // The third card, not the one chosen beforehand, so that finding its name later proves that the
  // player's own choice came through.
  await game.tap(`${PICK}.list_buff[2].img_touch`);
  const chosen = game.read(`${PICK}.list_buff[2].txt_buffName`);
  // Lost just before the pick is sent, so the choice has to reach the server after the
  // reconnection.
  lose();
  await game.tap(`${PICK}.btn_sele`);
  await game.wait(2);
  notice();
  await game.wait(RECONNECTED);
  await game.wait(ANNOUNCED);
  await game.tap(`${WAR}.btn_zengyi`);
  expect(game.read('XiXingZhiLuGainpreview')).toContain(chosen);
  // What a broken line can't take is logged.
  game.errors.length = 0;
});

test('a wave whose report is lost with the line is seen all the same, and brings its buff', async () => {
  await challenge();
  const { line } = game;
  // From here on nothing from the server is heard, though the line still takes what is sent.
  if (line) line.onmessage = null;
  await finishWave(true);
  await game.wait(1);
  line?.cut();
  await game.wait(RECONNECTED);
  expect(wave()).toBe('2');
  await finishWave(true);
  // Wave 2 is followed by an offer, which must come although its first report was lost.
  expect(game.sees(PICK)).toBe(true);
});

test('a run goes on while the player reads his mail, and he picks his buff there', async () => {
  await challenge();
  await game.tap('MainBottomSkin.townBt');
  await game.open(UIConstEnum.email);
  // Long enough for waves 1 and 2 to end by themselves, after which the pick opens over the mail.
  await game.wait(AWAY);
  await game.tap(`${PICK}.btn_sele`);
  await game.wait(ANNOUNCED);
  // The pick closes alone and leaves the mail open.
  expect(game.sees('EmailView')).toBe(true);
  await game.tap('EmailView.baseBg.btnCloseBase');
  await game.tap('MainBottomSkin.battleBt');
  expect(wave()).toBe('3');
});

test('a comparison of power that arrives during the pick leaves it open, and the run goes on', async () => {
  await challenge();
  await finishWave(true);
  await game.wait(ANNOUNCED);
  // The second wave is over, so the pick is open when the comparison arrives.
  await finishWave(true);
  RoleCtrl.gInst().CS_2203({ playerBase: game.zone.players[2]?.card });
  await game.settle();
  expect(game.sees('PowerCompareView')).toBe(true);
  // The pick is answered first, while the comparison is still open.
  await game.tap(`${PICK}.btn_sele`);
  await game.tap('PowerCompareView.baseBg.btnCloseBase');
  await game.wait(ANNOUNCED);
  expect(wave()).toBe('3');
});

test('who follows a way out of the pick still picks, and finds his run as he has left it', async () => {
  await challenge();
  await finishWave(true);
  await game.wait(ANNOUNCED);
  await finishWave(true);
  await game.open(UIConstEnum.itemTips, ItemVo.create(FRAGMENT));
  await game.tap('ItemTips.list.wayComp.list[1]');
  await game.tap(`${PICK}.btn_sele`);
  await game.tap('ShopMain.baseBg.btnCloseBase');
  await game.wait(ANNOUNCED);
  expect(wave()).toBe('3');
  // The same detour again, now in the middle of wave 3 instead of during a pick.
  await game.open(UIConstEnum.itemTips, ItemVo.create(FRAGMENT));
  await game.tap('ItemTips.list.wayComp.list[1]');
  await game.tap('ShopMain.baseBg.btnCloseBase');
  expect(wave()).toBe('3');
});

test('a run that another battle cuts short leaves nothing on the screen', async () => {
  await challenge();
  // Starts another battle while the run is still going on.
  FightCtrl.gInst().CS_691();
  await game.settle();
  // Leaving the battle tab and coming back must not bring the road's battle screen back either.
  for (const tab of ['townBt', 'battleBt']) await game.tap(`MainBottomSkin.${tab}`);
  expect(game.sees(WAR)).toBe(false);
  await game.skipBattle();
  await game.tap('ComChalRewardView.btn_sure');
  expect([fightType(), game.sees(WAR), game.sees(ROAD)]).toEqual([0, false, true]);
});

test.each([0, 1, 2])('buff %i is seen whole when it is chosen', async (index) => {
  vo().setBuffInfo([7, 9, 3]);
  await game.open(UIConstEnum.XiXingZhiLuGainSelec);
  await game.tap(`${PICK}.list_buff[${index}].img_touch`);
  const card = find(`${PICK}.list_buff[${index}]`);
  // The chosen card has its full size; both its edges, measured in the root's coordinates, must
  // lie within the screen. The outer cards, 0 and 2, are the ones most likely to stick out.
  expect(card.scaleX).toBe(1);
  expect(card.toRoot({ x: 0, y: 0 }).x).toBeGreaterThan(0);
  expect(card.toRoot({ x: card.width, y: 0 }).x).toBeLessThan(UIRoot.gInst().view.width);
});

test('nodes are claimed stage by stage, the daily reward once a day', async () => {
  const { xixizhiluRed_shoutongputongRed: nodes, xixizhiluRed_meiReRed: daily } = ReddotEnum;
  const dots = () => [nodes, daily].map((key) => ReddotMgr.getValue(key));
  travelTo(game.player, waveAt(FIRST_STAGE + 1, 7));
  await game.settle();
  expect(dots()).toEqual([1, 1]);
  await game.open(UIConstEnum.XiXingZhiLuRewardPre, 1);
  // Stages with something to claim come first, so this tap claims the first stage. It then makes
  // room for the second, whose node 6 still waits.
  await game.tap(`${PREVIEW}.list_shoutong[0].img_touch`);
  await game.tapBeside();
  // The second stage brings 100 + 20 * 2 = 140, 60 and 7. Seven waves are cleared and the next
  // node is 9, hence two waves to go.
  expect(game.read(`${PREVIEW}.list_shoutong[0]`)).toBe('第2关 140 60 7 2波后可领取 领 取');
  const told = find(`${PREVIEW}.list_shoutong[0].txt_lingquNum`);
  // The text must end before the button begins.
  expect(told.x + told.width).toBeLessThan(find(`${PREVIEW}.list_shoutong[0].img_touch`).x);
  expect(game.read(`${PREVIEW}.list_shoutong[1]`)).toBe('第3关 160 65 8 1关后可领取');
  await game.tap(`${PREVIEW}.btn_meire`);
  await game.tap(`${PREVIEW}.img_touch`);
  await game.tapBeside();
  // The dot of the nodes stays, since the second stage was not claimed; that of the daily reward
  // goes out.
  expect([game.read(`${PREVIEW}.img_touch`), ...dots()]).toEqual(['已领取', 1, 0]);
});

test('during a battle the next node can be claimed as soon as its wave is fought', async () => {
  const node = () => game.read(`${WAR}.btn_comReward`);
  travelTo(game.player, waveAt(FIRST_STAGE, 7));
  FightCtrl.gInst().fightData = SC_690.create({
    extJson: JSON.stringify({ wareId: waveAt(FIRST_STAGE, 8) }),
  });
  await game.open(UIConstEnum.XiXingZhiLuWarCom);
  // Node 6 of the first stage waits with 100 + 20 * 1 = 120.
  expect([game.read(`${WAR}.txt_desc`), node()]).toEqual(['击败(8/12)波敌人可通关', '120 可领取']);
  await game.tap(`${WAR}.btn_comReward`);
  await game.tapBeside();
  await game.tap(`${WAR}.btn_comReward`);
  // The next node is 9, and the distance counts from wave 8, which is being fought, not from the
  // cleared 7: one to go. The second tap must not open a reward.
  expect([node(), game.sees('ViewReward')]).toEqual(['55 还差1波', false]);
});

test('the formation screen tells what the stage asks for, and whom others have sent', async () => {
  // With the first stage cleared the second is next, which allows 4 + (2 + 1) % 3 = 4 pets.
  travelTo(game.player, waveAt(FIRST_STAGE, 12));
  await game.settle();
  await game.tap(`${ROAD}.btn_challenge`);
  const page = 'XiXingZhiLuBuZhenCom';
  expect(game.read(page)).toBe('推荐阵容 条件:上阵4/4级位异兽 后排攻击提高20%');
  // Tapping a seated pet takes it out, so the count falls to three.
  await game.tap('BuzhenView.list_sele[0]');
  expect(game.read(`${page}.txt_desc1`)).toBe('条件:上阵3/4级位异兽');
  await game.tap(`${page}.btn_tjzr`);
  expect(game.read('XiXingZhiLuRecommendView.list_tjzr[2]')).toContain('最快通关');
});

test('a difficulty opens behind the one before it; at the end of the road there is no stage to fight', async () => {
  const tab = (index: number) => `${ROAD}.baseBg.tabList[${index}]`;
  // The second difficulty is still locked, so the tap brings a hint and the page stays on the
  // first. Tab 0 is not shown at this point, but can be tapped at the end of the road.
  await game.tap(tab(1));
  expect(game.read('FloatTipsView')).toBe('通关普通难度解锁困难难度');
  expect([game.sees(tab(0)), game.read(`${ROAD}.com_guanka0`)]).toEqual([false, '第1难']);
  travelTo(game.player, waveAt(FIRST_STAGE + 29, 12));
  // Loads the ranking again, so that the player's new place shows in it.
  RankCtrl.gInst().init();
  await game.settle();
  await game.open(UIConstEnum.XixingZhiluPutong);
  await game.tap(tab(0));
  await game.tap(`${ROAD}.btn_challenge`);
  expect(game.read('FloatTipsView')).toContain('已达到最大关数');
  expect(game.read(`${ROAD}.list_rank[0]`)).toBe(`1.${game.player.role.name} 噩梦第10难`);
});

test('neighbours who have outgrown the road stand at its end', async () => {
  // Far beyond what the road needs; their place must stop at the tenth stage of the last
  // difficulty.
  for (const { role } of game.zone.players) role.level = 300;
  RankCtrl.gInst().init();
  await game.settle();
  expect(game.read(`${ROAD}.list_rank[0]`)).toContain('噩梦第10难');
});

test('the strongest are seated until the player chooses, and what he has saved stays', async () => {
  const count = () => game.read('XiXingZhiLuBuZhenCom.txt_desc1');
  travelTo(game.player, waveAt(FIRST_STAGE, 12));
  await game.settle();
  await game.tap(`${ROAD}.btn_challenge`);
  // All four seats are filled before the player has chosen anybody.
  expect(count()).toContain('4/4');
  await game.tap('BuzhenView.list_sele[0]');
  await game.tap('BuzhenView.btn_chalsave');
  expect([game.read('FloatTipsView'), count()]).toEqual(['保存阵容成功！', expect.stringContaining('3/4')]);
  // A reconnection must not fill the seat again that the player has left empty and saved.
  game.line?.cut();
  await game.wait(RECONNECTED);
  expect(count()).toContain('3/4');
});
