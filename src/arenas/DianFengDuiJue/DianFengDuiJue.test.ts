/*
 * Plays the duel in a whole game with its server side at hand: it taps through the screens, lets
 * time pass and checks texts, red dots and the Vo. A new game is started before each test and left
 * with the hall open. Tests that fight call `seatTeams` first, because a match is refused without
 * three teams; `playMatch` and `skipFights` then lead to the result. Where a state would take many
 * matches, it is written into the server's standing or day before the hall is opened again.
 */
import { type Game, startGame } from '@test/harness/Game';
import { moveSeasonOn } from '@zone/arenas/Season';
import { buy } from '@zone/core/payments';
import { beforeEach, expect, test } from 'vitest';
import { EntityMgr } from '@/battle/Fight/EntityMgr';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { fightType } from '@/core/server/fightType';
import { Clock } from '@/layer/time/Clock';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { SC_31760, SC_31762, SC_31776, SC_31778 } from './DianFengDuiJue.messages';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';
import { standingOf } from './ladder.zone';
import { today } from './matches.zone';

/** Until what the way here has brought is no longer announced. */
const QUIET = 8;
/**
 * Waits are in seconds, whereas `delayAnswers` and `Clock.after` count in milliseconds. This one
 * covers the time from the tap on the match button to the first fight.
 */
const DUEL = 3;
const ANNOUNCED = 3;
/**
 * Long enough for a cut line to be up again.
 */
const RECONNECTED = 10;
/** Nothing of it skipped. */
const WHOLE_MATCH = 90;
const HALL = 'DianFengDuiJueMainView';
const RESULT = 'DianFengDuiJueJieSuanView';
const TICKET = 1183;
const PASS_PRODUCT = 25_701;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  leadTo(game.player, 1010);
  await game.settle();
  await game.open(UIConstEnum.DianFengDuiJue_Main);
  await game.wait(QUIET);
});

const vo = () => DianFengDuiJueVo.gInst();
const match = () => game.read(`${HALL}.btn_pipei`);

/**
 * Fills the three teams tab by tab, saves them with a single tap and closes the arrangement, so
 * that the hall can be tapped again.
 */
async function seatTeams(): Promise<void> {
  await game.tap(`${HALL}.btn_buzhen`);
  for (const team of [0, 1, 2]) {
    await game.tap(`DianFengDuiJueBuZhenView.tabList[${team}]`);
    await game.tap('BuzhenView.btn_upAll');
  }
  await game.tap('BuzhenView.btn_save');
  await game.tap('BuzhenView.baseBg.btnCloseBase');
}

/** Skips the fights of a match that has begun, up to its result or its end; says how many there were. */
async function skipFights(): Promise<number> {
  let fights = 0;
  // The screen of the match stays between its fights, so its absence ends the count. If it is not
  // there at the start, the result is 0.
  while (game.sees('DianFengDuiJueWarComView')) {
    await game.wait(ANNOUNCED);
    await game.tap('FightSkin.foot.skipBt');
    await game.wait(1);
    fights++;
  }
  return fights;
}

/**
 * Needs seated teams and the hall in front. The number returned is that of the fights.
 */
async function playMatch(): Promise<number> {
  await game.tap(`${HALL}.btn_pipei`);
  await game.wait(DUEL);
  return skipFights();
}

/** What else the payment brings is put away. */
async function buyPass(): Promise<void> {
  buy(game.player, PASS_PRODUCT);
  await game.wait(1);
  // Both screens may come, one after the other, so the tap is repeated until neither is seen.
  while (['ViewReward', 'VipLevelUpView'].some((screen) => game.sees(screen))) await game.tapBeside();
}

test('a match takes three teams, moves the score and can be seen again', async () => {
  await game.tap(`${HALL}.btn_pipei`);
  expect(game.read('FloatTipsView')).toBe('请先布置三支队伍');
  // The dot asks for teams as long as they are missing and goes out once all three are seated.
  expect(ReddotMgr.getValue(ReddotEnum.DianFengDuiJue_Buzhen_Red)).toBe(1);
  await seatTeams();
  expect(ReddotMgr.getValue(ReddotEnum.DianFengDuiJue_Buzhen_Red)).toBe(0);
  await game.wait(QUIET);
  const fights = await playMatch();
  // A match goes to whoever wins two fights, so it has at least two.
  expect([fights > 1, vo().getMyScore()]).toEqual([true, 1001]);

  await game.tap('MainLineChalRewardView.btn_huifang');
  // The replay has as many fights as the match had, opens no result and leaves the replay flag
  // off.
  expect([await skipFights(), vo().isHuifang, game.sees(RESULT)]).toEqual([fights, false, false]);
  // The replay costs nothing: one of five free matches is spent, and the count of the day is still
  // 1.
  expect([match(), game.read(`${HALL}.txt_count`)]).toEqual(['免费匹配(4/5)', '1']);

  // The line is cut before the records are opened, so the second replay has to work on a new
  // connection.
  game.line?.cut();
  await game.tap(`${HALL}.functions.recordBtn`);
  await game.wait(RECONNECTED);
  // Empties the list in place, dropping the errors gathered up to here, before the replay is
  // tried.
  game.errors.splice(0);
  await game.tap('DianFengDuiJueRecordView.list_record[0].btn_huifang');
  expect([await skipFights(), game.sees(RESULT)]).toEqual([fights, false]);
});

test('a match goes on to its result while the player looks round the city, and so does its replay', async () => {
  await seatTeams();
  await game.wait(QUIET);
  await game.tap(`${HALL}.btn_pipei`);
  await game.wait(DUEL + ANNOUNCED);
  await game.tap('MainBottomSkin.townBt');
  // No fight is skipped here, so the wait has to outlast all of them.
  await game.wait(WHOLE_MATCH);
  expect([game.sees('CityMain'), game.sees(RESULT)]).toEqual([true, true]);
  await game.tap('MainLineChalRewardView.btn_huifang');
  await game.wait(ANNOUNCED);
  await game.tap('MainBottomSkin.townBt');
  await game.wait(WHOLE_MATCH);
  // The replay ends by itself too: no fight is running and the flag is off, while the player is
  // still in the city.
  expect([game.sees('CityMain'), vo().isHuifang, fightType()]).toEqual([true, false, 0]);
});

test('the next fight of a record waits until the player comes back to the hall', async () => {
  await seatTeams();
  await game.wait(QUIET);
  await playMatch();
  await game.tap(`${RESULT}.btn_sure`);
  await game.tap(`${HALL}.functions.recordBtn`);
  await game.tap('DianFengDuiJueRecordView.list_record[0].btn_huifang');
  await game.wait(ANNOUNCED);
  // The report of the second fight is held back for two seconds, so that the player is already in
  // his mail when it arrives.
  game.delayAnswers(2000);
  await game.tap('FightSkin.foot.skipBt');
  await game.open(UIConstEnum.email);
  await game.wait(5);
  // The report has come by now, yet no fight has begun.
  expect([game.sees('EmailView'), fightType()]).toEqual([true, 0]);
  await game.tap('EmailView.baseBg.btnCloseBase');
  // One fight was skipped before the mail was opened; the other one starts after it is closed.
  expect(await skipFights()).toBe(1);
});

test('without a free match the button sells tickets, as many as the day has', async () => {
  // Sends the known state again with two numbers changed: no free match is left and one ticket can
  // be bought.
  game.player.send(SC_31760, { ...vo().getInfo(), freeCount: 0, canBuyCount: 1 });
  await game.settle();
  await game.tap(`${HALL}.btn_pipei`);
  await game.tap('ShopBuyDlg.ok_btn');
  expect([match(), game.read(`${HALL}.cost_0`)]).toEqual(['匹配', '1']);
  // Takes the bought ticket away and closes the sale, so the same button now has nothing to offer
  // but a message.
  game.player.charge([[1, TICKET, 1]]);
  game.player.send(SC_31762, { canBuyCount: 0 });
  await game.settle();
  await game.tap(`${HALL}.btn_pipei`);
  expect(game.read('FloatTipsView')).toContain('今日购买次数已用完');
});

test('boxes, tiers and the pass pay what has been reached, once', async () => {
  // Twelve challenges reach the pass steps at 5 and 10 but not the one at 15. A best score of
  // 2,001 reaches the first two tiers.
  Object.assign(standingOf(game.player), { challenges: 12, best: 2_001 });
  // Six matches open the boxes for 3 and 6 and leave the one for 10 closed.
  today(game.player).count = 6;
  await buyPass();
  await game.open(UIConstEnum.DianFengDuiJue_Main);
  const { DianFengDuiJue_MeiReBaoXiang_Red, DianFengDuiJue_DuanWei_Red, DianFengDuiJue_ZhanLing_Red } =
    ReddotEnum;
  const dots = () =>
    [DianFengDuiJue_MeiReBaoXiang_Red, DianFengDuiJue_DuanWei_Red, DianFengDuiJue_ZhanLing_Red].map((key) =>
      ReddotMgr.getValue(key),
    );
  expect(dots()).toEqual([1, 1, 1]);

  // One tap claims both open boxes, since the request names none; the dot checked at the end would
  // otherwise still be lit.
  await game.tap(`${HALL}.btn_box0`);
  await game.tapBeside();
  await game.tap(`${HALL}.btn_box2`);
  expect(game.read('ViewComAlert')).toContain('当天匹配10场可领取');
  await game.tap('ViewComAlert.okBt');

  await game.tap(`${HALL}.btn_dwReward`);
  // The first line is claimed twice: once a tier is claimed, the next one takes its place at the
  // top. After two rounds the third tier stands there, not yet reached.
  for (const _ of [1, 2]) {
    await game.tap('DianFengDuiJueTaskView.list_task[0].btn_lingqu');
    await game.tapBeside();
  }
  expect(game.read('DianFengDuiJueTaskView.list_task[0]')).toContain('赛季达到金丹三重段位(0/1)');
  await game.tapBeside();

  await game.tap(`${HALL}.btn_zhanling`);
  // A single tap takes what both reached steps have to give, so no dot is left.
  await game.tap('DianFengDuiJueZhanLingView.comp.getBtn');
  expect(dots()).toEqual([0, 0, 0]);
});

test('with the paid pass the next match follows by itself, unless the player has gone elsewhere', async () => {
  await seatTeams();
  await game.wait(QUIET);
  await buyPass();
  await playMatch();
  // The countdown starts at 5 and may have lost a second by the time it is read.
  expect(game.read(`${RESULT}.txt_time`)).toMatch(/^[45]秒后自动匹配$/);
  await game.wait(5);
  expect([game.sees(RESULT), game.sees('DianFengDuiJueDuiJueView')]).toEqual([false, true]);
  await game.wait(DUEL + ANNOUNCED);
  // The player leaves during the match, so its result appears over the city and must not count
  // down.
  await game.tap('MainBottomSkin.townBt');
  while (!game.sees(RESULT)) await game.wait(1);
  expect(game.read(`${RESULT}.txt_time`)).toBe('');
  // Waits for as long as a match could take, to show that none has begun in the meantime.
  await game.wait(WHOLE_MATCH);
  expect([game.sees('CityMain'), fightType()]).toEqual([true, 0]);
});

test('no other match begins while the first fight is on its way', async () => {
  await seatTeams();
  await game.wait(QUIET);
  await game.tap(`${HALL}.btn_pipei`);
  // Set after the match was asked for, so the delay falls on the report of the first fight, which
  // is still missing when the countdown is over.
  game.delayAnswers(1000);
  await game.wait(DUEL);
  await game.tap(`${HALL}.btn_pipei`);
  // The second tap was ignored: four free matches are left, not three, and no fight runs yet.
  expect([vo().getFreeCount(), fightType() > 0]).toEqual([4, false]);
  await game.wait(1);
  expect([vo().getFreeCount(), fightType() > 0]).toEqual([4, true]);
});

test('another battle that comes during the countdown and ends holds no match up', async () => {
  await seatTeams();
  await game.wait(QUIET);
  await game.tap(`${HALL}.btn_pipei`);
  game.delayAnswers(1000);
  // The other battle arrives after a second, within the countdown of the duel, and is ended at
  // once below.
  FightCtrl.gInst().CS_691();
  await game.wait(1.5);
  EntityMgr.gInst().fightPass(true);
  await game.wait(DUEL);
  // Both fights of the duel still follow, up to the result.
  expect([await skipFights(), game.sees(RESULT)]).toEqual([2, true]);
});

test('a match that another battle cuts short leaves nothing on the screen', async () => {
  await seatTeams();
  await game.wait(QUIET);
  await game.tap(`${HALL}.btn_pipei`);
  await game.wait(DUEL + ANNOUNCED);
  // Here the other battle comes while the first fight of the duel is running, unlike in the test
  // above, where the duel had not begun.
  FightCtrl.gInst().CS_691();
  await game.skipBattle();
  await game.tap('MainLineChalRewardView.btn_close');
  expect([fightType(), game.sees('DianFengDuiJueWarComView'), game.sees(HALL)]).toEqual([0, false, true]);
});

test('the record of a match without an opponent names nobody who stood there before', async () => {
  await game.tap(`${HALL}.functions.recordBtn`);
  // A player of zone 3 is marked `[S3]` before the name.
  const [attacker, defence] = ['梅', '竹'].map((name) => ({ name, zoneId: 3, fight: 123_456 }));
  const shown = ['txt_leftName', 'txt_rightserverName', 'txt_rightName', 'txt_rightpower'];
  // Sends a single record and reads the same line of the list again, so whatever an earlier record
  // left there would show up.
  const tell = async (record: object) => {
    game.player.send(SC_31776, { records: [{ time: 1, attacker, ...record }] });
    await game.settle();
    return shown.map((part) => game.read(`DianFengDuiJueRecordView.list_record[0].${part}`));
  };
  expect(await tell({ defence })).toEqual(['梅', '[S3]', '竹', '战力:123456']);
  // Without an opponent, zone, name and power have to be emptied.
  expect(await tell({})).toEqual(['梅', '', '', '']);
});

test('a new emblem is celebrated over the result that brings it', async () => {
  await seatTeams();
  // At 3,003 the next win leads to 4,000, where a new emblem begins. `best` is set along with it,
  // since the celebration depends on the best score.
  Object.assign(standingOf(game.player), { score: 3_003, best: 3_003 });
  await game.open(UIConstEnum.DianFengDuiJue_Main);
  await game.wait(QUIET);
  await playMatch();
  expect([vo().getMyScore(), game.sees('DianFengDuiJueDuanWeiUpView')]).toEqual([4_000, true]);
  // The celebration lies on top; closing it uncovers the result.
  await game.tapBeside();
  expect(game.sees(RESULT)).toBe(true);
});

// `disturb` runs before the first fight is skipped and `mend` after it. The line thus breaks
// before the request, one second into a delay of three, or half a second after the skip.
test.each([
  ['before the next fight is asked for', () => game.line?.cut(), () => {}],
  [
    'while its report is on its way',
    () => game.delayAnswers(3000),
    () => Clock.gInst().after(1000, () => game.line?.cut()),
  ],
  ['as soon as it has come', () => {}, () => Clock.gInst().after(500, () => game.line?.cut())],
])('a match of which no fight is missed goes on after a line that breaks %s', async (_, disturb, mend) => {
  await seatTeams();
  await game.wait(QUIET);
  await game.tap(`${HALL}.btn_pipei`);
  await game.wait(DUEL + ANNOUNCED);
  disturb();
  await game.tap('FightSkin.foot.skipBt');
  mend();
  // Leaves time to reconnect and to get the second fight, which is the one still to be skipped.
  await game.wait(12);
  game.errors.splice(0);
  expect([await skipFights(), game.sees(RESULT)]).toEqual([1, true]);
  // Both fights are kept for a replay, so the break has lost none.
  expect(vo().getHuiFangArr()).toHaveLength(2);
});

test('the ladder names the player once he has played, and its prizes wait for the end of the season', async () => {
  await game.tap(`${HALL}.functions.rankBtn`);
  expect(game.read('DianFengDuiJueRankView.com_self')).toMatch(/^未上榜/);
  await game.tapBeside();
  // One challenge is enough to be listed, and 15,009 puts the player first.
  Object.assign(standingOf(game.player), { challenges: 1, score: 15_009 });
  await game.open(UIConstEnum.DianFengDuiJue_Main);
  await game.tap(`${HALL}.functions.rankBtn`);
  expect(game.read('DianFengDuiJueRankView.list_rank[0]')).toContain(game.player.role.name);
  await game.tap('DianFengDuiJueRankView.btn_reward');
  // The first place brings 1,200 jade by the table of prizes.
  expect(game.read('DianFengDuiJueRankView.com_selfReward')).toContain('1200');
  await game.tapBeside();

  // The first step ends the season and sends the prizes by mail; the second one below begins a new
  // season, in which the player has no place again.
  moveSeasonOn(game.zone, UIConstEnum.DianFengDuiJue_Main);
  await game.wait(1);
  expect(game.read(`${HALL}.timeLb`)).toBe('已结算');
  await game.open(UIConstEnum.email);
  expect(game.read('EmailView')).toContain('巅峰对决赛季奖励');
  await game.open(UIConstEnum.DianFengDuiJue_Main);
  moveSeasonOn(game.zone, UIConstEnum.DianFengDuiJue_Main);
  await game.wait(1);
  expect([game.read(`${HALL}.timeLb`), game.read(`${HALL}.txt_rank`)]).toEqual([
    '赛季剩余 13天23时',
    '我的排名：未上榜',
  ]);
});

// Gives the best score before and after a match. A change of emblem counts in either direction, so
// falling from 4,000 to 3,002 is shown as well. From 4,003 to 6,000 the emblem stays the same, and
// a former best of 0 means that there was nothing to rise from.
test.each([
  ['the same emblem', 4_003, 6_000, false],
  ['the next one', 3_003, 4_000, true],
  ['the one before', 4_000, 3_002, true],
  ['the first match', 0, 1_001, false],
])('a best tier with %s', (_, before, historyScore, isCelebrated) => {
  // Has to be set before `setDuanWei`, which compares the new best score with it.
  vo().dianfenduijueInfo.historyScore = before;
  vo().setDuanWei(SC_31778.create({ score: historyScore, historyScore }));
  expect(vo().isShowDuanWeiUp).toBe(isCelebrated);
});
