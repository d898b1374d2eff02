/*
 * Plays the camp battle through taps on its views while the test moves the zone's season on, then
 * checks the screens, the controller, the purse and the mail. Six moves make a whole run: from
 * sign-up to the preliminaries, through three knock-out rounds to the rest, and back to sign-up.
 * The tests count their moves by this, so a stage added or dropped shifts them all.
 */
import { type Game, startGame } from '@test/harness/Game';
import { moveSeasonOn } from '@zone/arenas/Season';
import { beforeEach, expect, test } from 'vitest';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { Config } from '@/tables/Config';
import { JADE } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { SC_31656 } from './CampBattle.messages';
import { MatchResult } from './CampBattleConst';
import { CampBattleCtrl } from './CampBattleCtrl';

const { campBattle } = UIConstEnum;
const STONES = 5;
const CHANGE = 1;
const MATCH = 30;
const RECONNECTED = 10;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // The controller clears this flag with its first invitation; set again, it lets each test meet
  // the popup once.
  camps().isFirstLogin = true;
  // Enough for the longest test: two runs with three bets of 50 each take 300 at most.
  game.player.grant([[JADE, 0, 1000]]);
  await game.settle();
});

const camps = () => CampBattleCtrl.gInst();
const matches = () => camps().juesaiData?.battleData ?? [];

/**
 * The wait lets the new stage reach the client and the screens change before anything is checked.
 */
async function moveOn(): Promise<void> {
  moveSeasonOn(game.zone, campBattle);
  await game.wait(CHANGE);
}

/**
 * Needs the knock-out on screen and a round open for bets. It backs the first side, so
 * MatchResult.One means that the bet is won.
 */
async function bet(): Promise<void> {
  await game.tap('CampBattleEliminateView.btn_vote');
  await game.tap('CampBattlePickView.btn_vote1');
  expect(game.read('CampBattlePickView')).toContain('已支持');
  await game.tap('CampBattlePickView.baseBg.btnCloseBase');
}

test('two runs lead from screen to screen, and every bet is paid by how its match ends', async () => {
  for (const run of [1, 2]) {
    await game.open(campBattle);
    // The run's number stands on both sides only so that a failure shows which run it was.
    expect([run, ReddotMgr.getValue(campBattle)]).toEqual([run, 1]);
    await game.tap('CampBattleSignUpView.btn_sign');
    expect([camps().is_sign_camp > 0, ReddotMgr.getValue(campBattle)]).toEqual([true, 0]);

    await moveOn();
    // The invitation comes once, and no screen changes below it.
    expect([game.sees('CampBattleGoPopup'), game.sees('CampBattleSignUpView')]).toEqual([
      run === 1,
      run === 1,
    ]);
    // In the first run the popup holds the sign-up screen in place until it is closed; in the
    // second there is none, and the screen has already changed.
    if (run === 1) await game.tapBeside();
    expect([game.sees('CampBattleSelectView'), game.sees('CampBattleSignUpView')]).toEqual([true, false]);
    await game.wait(MATCH);
    expect(camps().haixuanData?.campBattleData?.oneTeam?.baseInfo?.rid).toBe(game.player.id);
    await game.tap('CampBattleSelectView.functions.btn_saicheng');
    expect(game.read('CampBattleScheduleView.list')).toContain(game.player.role.name);
    await game.tapBeside();

    await moveOn();
    expect([game.sees('CampBattleEliminateView'), game.sees('CampBattleSelectView')]).toEqual([true, false]);
    // The places of each round's matches in the bracket, as in ROUNDS.
    for (const round of [[0, 1, 2, 3], [4, 5], [6]]) {
      const purse = () => [JADE, STONES].map(CommonUtils.getItemCount);
      // Read before the bet, so its price counts: a win is -50 + 100 = +50 jade, a loss -50 jade
      // and +5000 stones.
      const [jade = 0, stones = 0] = purse();
      await bet();
      await moveOn();
      const hasWon = matches()[round[0] ?? 0]?.result === MatchResult.One;
      expect(purse()).toEqual(hasWon ? [jade + 50, stones] : [jade - 50, stones + 5000]);
      // After the final the results replace this screen, so its list can be read only after the
      // first two rounds.
      if (round.length > 1) expect(game.read('CampBattleEliminateView.list')).toContain(hasWon ? '胜' : '负');
    }
    expect([game.sees('CampBattleResultView'), game.sees('CampBattleEliminateView')]).toEqual([true, false]);
    expect(game.read('CampBattleOverlordView')).toContain('下次报名时间');
    await game.tapBeside();
    await moveOn();
    expect([game.sees('CampBattleSignUpView'), game.sees('CampBattleResultView')]).toEqual([true, false]);
  }
});

test('a replay is seen to its end, whatever the stage; and the next run shows nothing of the last one', async () => {
  await game.open(campBattle);
  await game.tap('CampBattleSignUpView.btn_sign');
  await moveOn();
  await game.tapBeside();
  await game.wait(MATCH);
  await game.tap('CampBattleSelectView.functions.btn_saicheng');
  await game.tap('CampBattleScheduleView.list[0].lookBt');
  // The stage changes in the middle of the fight; the knock-out may open only once the fight is
  // left.
  await moveOn();
  expect([game.sees('FightSkin'), game.sees('CampBattleEliminateView')]).toEqual([true, false]);
  await game.tap('FightSkin.foot.skipBt');
  await game.wait(CHANGE);
  expect(game.sees('CampBattleEliminateView')).toBe(true);

  game.line?.cut();
  // With the line cut the client hears of none of these three moves, semi-finals, final and rest,
  // and must find the right screen after it reconnects.
  for (let stage = 0; stage < 3; stage++) moveSeasonOn(game.zone, campBattle);
  await game.wait(RECONNECTED);
  expect(game.sees('CampBattleResultView')).toBe(true);
  await game.tapBeside();
  await game.tap('CampBattleResultView.btn_champion');
  await moveOn();
  // Entering sign-up empties the preliminaries' data.
  expect([game.sees('CampBattleSignUpView'), camps().haixuanData]).toEqual([true, null]);
});

test('who only watches keeps his camp for the whole run, whatever becomes of his pets', async () => {
  await moveOn();
  await game.tapBeside();
  await moveOn();
  await game.open(campBattle);
  // He has not signed up, so this is the camp in which he is strongest.
  const { camp } = camps();
  for (const pet of petsOf(game.player).values())
    if (rowIn(Config.yishou_209, pet.gid).zhenying === camp) pet.strength = 1;
  await bet();
  // Four moves lead from the quarter-finals to the next sign-up, where the camp may change.
  for (let stage = 0; stage < 4; stage++) await moveOn();
  expect(camps().camp).not.toBe(camp);
});

test('a place without a player keeps nobody who stood there before', async () => {
  await game.open(UIConstEnum.campBattleRank);
  // The same place is filled first with a player, then with nobody, so whatever the first leaves
  // behind would show.
  for (const playerInfo of [game.player.card, null]) {
    game.player.send(SC_31656, { ranks: [{ rank: 1, playerInfo }] });
    await game.settle();
  }
  // The anchor matters: a name left standing before the text would fail the match.
  expect(game.read('CampBattleRankView.list')).toMatch(/^虚位以待/);
});

test('who has signed up and misses every match is rewarded for taking part', async () => {
  await game.open(campBattle);
  await game.tap('CampBattleSignUpView.btn_sign');
  // Five moves end at the rest, with no wait for a preliminary match on the way.
  for (let stage = 0; stage < 5; stage++) await moveOn();
  const [latest] = [...EmailCtrl.gInst().emailDic.values()].slice(-1);
  expect(latest?.data.content).toContain('获得参与');
});
