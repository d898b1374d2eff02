/*
 * Plays the tournament through the real screens against a running zone, from guesses and brackets
 * to prizes and the calendar. Tests either push the season on stage by stage or set the calendar's
 * time, then wait until the client has heard of it before they read a view or the store. Winners
 * are not fixed beforehand, so expectations are taken from the zone or from the champion the
 * client was told.
 */
import { type Game, startGame } from '@test/harness/Game';
import { moveSeasonOn, seasonOf } from '@zone/arenas/Season';
import { beforeEach, expect, test } from 'vitest';
import { DAY, EAST, HOUR } from '@/core/time/duration';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { fieldOf, zonesIn } from './matches.zone';
import { openBracket } from './openBracket';
import { TournamentState } from './TournamentState';
import { SC_10380 } from './WanJieBaZhu.messages';
import { moveTournamentTo } from './WanJieBaZhu.zone';
import { BracketPage, WanJieBaZhuCtrl } from './WanJieBaZhuCtrl';

const { wanjiebazhu, wanjiebazhu_guess } = UIConstEnum;
const CHANGE = 1;
/** Until the client has heard of a new time. */
const BEAT = 4;

let game: Game;
// Each test gets a game of its own, because the tests move seasons and leave guesses and letters
// behind.
beforeEach(async () => {
  game = await startGame();
});

const isLit = (key: ReddotEnum) => ReddotMgr.getValue(key) > 0;

/**
 * Goes one stage on, not one state: groups take three stages and finals two.
 */
async function moveOn(): Promise<void> {
  moveSeasonOn(game.zone, wanjiebazhu);
  await game.wait(CHANGE);
}

async function confirm(): Promise<void> {
  await game.tap('ViewComAlert.okBt');
  await game.wait(CHANGE);
}

test('a tournament from the guesses to the champion, who is worshipped once', async () => {
  // The zones in the order in which the guess view lists them; the guesses below are compared with
  // it.
  const zones = [...fieldOf(game.zone).keys()];
  await game.open(wanjiebazhu_guess);
  expect(isLit(ReddotEnum.wanjiebazhu_guess)).toBe(true);
  for (const tab of ['firstTab', 'secondTab']) {
    await game.tap(`WanJieBaZhuGuessView.${tab}`);
    // The two tabs mark different zones, the first and the second of the list, so the two guesses
    // can be told apart.
    await game.tap(`WanJieBaZhuGuessView.serList[${tab === 'firstTab' ? 0 : 1}]`);
    await game.tap('WanJieBaZhuGuessView.guessBtn');
    await confirm();
  }
  await game.tap('WanJieBaZhuGuessView.playerTab');
  await game.tap('WanJieBaZhuGuessView.infoList[0].guessBtn');
  await confirm();
  const guesses = WanJieBaZhuCtrl.gInst().awmGuessInfo.map(({ guessId }) => guessId);
  // The light goes out once all three guesses are made, two at zones and one at a player.
  expect([guesses.slice(0, 2), isLit(ReddotEnum.wanjiebazhu_guess)]).toEqual([zones.slice(0, 2), false]);
  // A further guess at a player is refused, and the first one stands.
  await game.tap('WanJieBaZhuGuessView.infoList[1].guessBtn');
  expect(game.read('FloatTipsView')).toContain('已竞猜');
  await game.tapBeside();

  openBracket(BracketPage.Groups);
  await game.settle();
  // Four stages lead from the announcement to the first stage of the finals; the three rounds of
  // the groups have been fought by then.
  for (let stage = 0; stage < 4; stage++) await moveOn();
  expect(game.read('WanJieBaZhuTaoView.jueItem1')).not.toBe('');
  await game.tap('WanJieBaZhuTaoView.leftZhezhao');
  await game.tap('WanJieBaZhuTaoView.searchBtn7');
  // A match ends when one side has won twice, so the loser has 0 or 1, whichever side that is.
  expect(game.read('WanJieBaZhuRecodeView.scoreLb')).toMatch(/^(2 : [01]|[01] : 2)$/);
  await game.tapBeside();

  // Two more stages fight both rounds of the finals and bring the state Over, which sets the
  // champion.
  for (let stage = 0; stage < 2; stage++) await moveOn();
  await game.open(wanjiebazhu);
  const champion = WanJieBaZhuCtrl.gInst().SC_10378Data;
  expect(game.read('WanJieBaZhuView.nameLb')).toContain(champion?.topName);
  expect(isLit(ReddotEnum.wanjiebazhu_mobai)).toBe(true);
  await game.tap('WanJieBaZhuView.moBtn');
  expect([isLit(ReddotEnum.wanjiebazhu_mobai), game.read('WanJieBaZhuView')]).toEqual([
    false,
    expect.stringContaining('已膜拜'),
  ]);
  // Letters for guesses are told from those for places by their title.
  const prizes = [...EmailCtrl.gInst().emailDic.values()].filter(({ title }) => title === '霸主竞猜奖励');
  const answers = [
    ...zonesIn(game.zone)
      .map(([zone]) => zone)
      .slice(0, 2),
    champion?.topRoleId,
  ];
  // Right guesses are counted by position: the two best zones against the first two guesses, the
  // champion's id against the third. Luck decides whether that is none or up to three letters.
  expect(prizes).toHaveLength(answers.filter((answer, type) => answer === guesses[type]).length);
});

test('a guess goes to the zone that is marked, in whatever order the zones come', async () => {
  const [first, marked, ...others] = [...fieldOf(game.zone).keys()];
  await game.open(wanjiebazhu_guess);
  await game.tap('WanJieBaZhuGuessView.serList[1]');
  // The marked zone moves from second place to first while the view is open. A view that
  // remembered the position would now guess at another zone.
  const challengeInfo = [marked, ...others, first].map((zoneid) => ({ zoneid }));
  game.player.send(SC_10380, { type: 1, challengeInfo });
  await game.settle();
  await game.tap('WanJieBaZhuGuessView.guessBtn');
  await confirm();
  expect(WanJieBaZhuCtrl.gInst().awmGuessInfo[0]?.guessId).toBe(marked);
});

test('only who has seated a team takes part, and is paid', async () => {
  await game.open(wanjiebazhu);
  // The same game is played twice: first without a team, which must bring no letters, then after
  // one has been saved.
  for (const isSeated of [false, true]) {
    if (isSeated) {
      await game.tap('WanJieBaZhuView.buzhenBtn');
      await game.tap('BuzhenView.btn_save');
    }
    // From Over this goes through a whole new tournament to the next Over, so the second pass is
    // paid afresh.
    moveTournamentTo(game.zone, TournamentState.Over);
    await game.wait(CHANGE);
    const letters = [...EmailCtrl.gInst().emailDic.values()].map(({ title }) => title);
    const prizes = letters.filter((title) => title.startsWith('万界霸主'));
    expect(prizes.toSorted()).toEqual(isSeated ? ['万界霸主个人奖励', '万界霸主战区奖励'] : []);
  }
});

test('an open bracket follows the evening by the clock, from the countdown to the champion', async () => {
  openBracket(BracketPage.Groups);
  await game.settle();
  const evening = seasonOf(game.zone, wanjiebazhu).endOf(0);
  // From 5 to 45 the times lie in the middle of a ten-minute round, so nearly five minutes are
  // left. The last digit is left out, since the clock goes on during the wait.
  for (const [minute, line] of [
    [-1, '开赛倒计时：00:00:5'],
    [5, '小组赛8进4 00:04:5'],
    [15, '小组赛4进2 00:04:5'],
    [25, '小组冠军赛 00:04:5'],
    [35, '决赛四强赛 00:04:5'],
    [45, '决赛冠军赛 00:04:5'],
    [55, '活动已结束'],
  ] as const) {
    game.zone.calendar.time = evening + 60 * minute;
    await game.wait(BEAT);
    expect(game.read('WanJieBaZhuTaoView.timeLb')).toContain(line);
  }
  const champion = WanJieBaZhuCtrl.gInst().SC_10378Data;
  expect(game.read('WanJieBaZhuTaoView.jueItem7')).toContain(champion?.topName);
});

test('it is played on Friday evenings, and the next one is announced when the hall says', async () => {
  const { calendar } = game.zone;
  const season = seasonOf(game.zone, wanjiebazhu);
  // Stage 0 ends at 21:00, when the fights begin; endOf without a stage is the end of the season,
  // at 10:00 a week after it was announced.
  for (const [time, weekday, hour] of [
    [season.endOf(0), 5, 21],
    [season.endOf(), 5, 10],
  ] as const) {
    calendar.time = time;
    expect([calendar.weekday, ((time + EAST) % DAY) / HOUR]).toEqual([weekday, hour]);
  }
  // A day before the season ends the tournament rests, and the hall names the time of the next
  // announcement.
  calendar.time = season.endOf() - DAY;
  await game.wait(BEAT);
  await game.open(wanjiebazhu);
  expect(game.read('WanJieBaZhuView.timeLb')).toContain('03月13日 10:00');
  calendar.time = season.endOf();
  await game.wait(BEAT);
  expect(WanJieBaZhuCtrl.gInst().status).toBe(TournamentState.Announced);
});

test('a guess that is confirmed too late is refused with a reason', async () => {
  await game.open(wanjiebazhu_guess);
  await game.tap('WanJieBaZhuGuessView.guessBtn');
  // The season moves on while the question is still open, so the guess reaches the zone after the
  // announcement is over.
  await moveOn();
  await confirm();
  expect(game.read('FloatTipsView')).toContain('竞猜已截止');
});
