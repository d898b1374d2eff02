/*
 * Plays the game against a running zone and checks what the player sees together with what the
 * server has counted. Tests of rounds either steer the catcher in a CatchField or send the start
 * and the result through the controller, which is quicker when only the points matter. Each test
 * in the group gets a fresh game from beforeEach, so its points start at zero; the last test opens
 * its own game at the login screen. Waiting is done in game seconds, and many of the numbers rest
 * on the rows of FaxiangGame.tables.
 */
import { type Game, openLogin, startGame } from '@test/harness/Game';
import { reach } from '@test/harness/reach';
import { buy } from '@zone/core/payments';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { DAY } from '@/core/time/duration';
import { AppShowType } from '@/login/Login/AppShowType';
import { LoginCtrl } from '@/login/Login/LoginCtrl';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_135 } from '@/protocol/role.messages';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { CatchField } from './CatchField';
import { Constant } from './constants';
import { SC_10482, SC_10488 } from './FaxiangGame.messages';
import { FaxiangGameCtrl } from './FaxiangGameCtrl';
import { FaxiangGameView } from './FaxiangGameView';
import type { FaxiangModelwarRole2 } from './FaxiangModelwarRole2';
import { PieceKind } from './PieceKind';

const { faxiang_game, faxiang_game_wal2, faxiang_game_zl, login } = UIConstEnum;
const A_FRAME = 1 / 60;
const SECONDS_TO_START = 3;
const SCREEN = 720;
/**
 * Must equal the product id of the reset in the tables, as the order below goes straight to the
 * zone.
 */
const RESET = 61_802;

let game: Game;
/**
 * Looks the field up anew on every call. Tests that check a round after its view has closed must
 * keep the object beforehand.
 */
const field = () => game.get(CatchField);

describe('in the game', () => {
  beforeEach(async () => {
    game = await startGame();
  });

  const store = () => FaxiangGameCtrl.gInst();
  const dot = (key: ReddotEnum) => ReddotMgr.getValue(key);

  /** A round that brings so many points. */
  async function score(points: number): Promise<void> {
    // The start has to reach the server before the points do, or it ignores the result.
    store().CS_10471();
    await game.settle();
    store().CS_10477(points);
    await game.settle();
    if (game.sees('FaxiangGameJiesuanView')) await game.tap('FaxiangGameJiesuanView.closeBtn');
  }

  test('no round begins while the next battle of a run may come', async () => {
    RoleCtrl.gInst().CS_193(game.zone.players[0]?.id ?? 0);
    await game.wait(1);
    FightCtrl.gInst().awaitNext();
    await game.open(faxiang_game);
    await game.tap('FaxiangGameView.startGameBtn');
    expect([game.read('FloatTipsView'), game.sees('CatchField')]).toEqual(['当前正在战斗中', false]);
  });

  test('a whole round with a steady finger sends the score that it has shown', async () => {
    await game.open(faxiang_game);
    await game.tap('FaxiangGameView.startGameBtn');
    // Pieces fall only after the countdown, so the finger goes down once it has run out.
    await game.wait(SECONDS_TO_START);
    const round = field();
    game.press(round);
    while (game.sees('CatchField')) {
      const pieces = round.rain.children as readonly FaxiangModelwarRole2[];
      // Aims at the first piece that isn't a loss. With none in sight the target is the catcher
      // itself, which makes the move below zero pixels long.
      const { x } = pieces.find(({ typeId }) => typeId !== PieceKind.Loss) ?? round.role;
      await game.move([x - round.role.x, 0]);
    }
    await game.lift();
    expect(round.score).toBeGreaterThan(0);
    expect(game.read('FaxiangGameJiesuanView.scorelb')).toBe(round.addLb.text);
    // This is the first round of a fresh game, so the day's points and the best round both equal
    // its score.
    expect([store().state.dailyPoint, store().state.hisPoint]).toEqual([round.score, round.score]);
    expect([round.rain.numChildren, round.numbers.numChildren]).toEqual([0, 0]);
  });

  test('a finger that still plays when the result comes leaves it alone', async () => {
    store().CS_10471();
    await game.settle();
    store().CS_10477(300);
    // Goes on by single frames, so that the next tap comes just as the result appears. A longer
    // wait would miss the moment that this test is about.
    while (!game.sees('FaxiangGameJiesuanView')) await game.wait(A_FRAME);
    await game.hurry(reach('FaxiangGameJiesuanView.closeBtn'), [100]);
    await game.settle();
    expect(game.sees('FaxiangGameJiesuanView')).toBe(true);
  });

  test('a round that ends while the line is down still counts', async () => {
    store().CS_10471();
    await game.settle();
    // The line is cut before the result is sent, so the 300 points can arrive only after the
    // connection is back; the 12 seconds leave time for that.
    game.line?.cut();
    store().CS_10477(300);
    await game.wait(12);
    expect([store().state.dailyPoint, game.sees('FaxiangGameJiesuanView')]).toEqual([300, true]);
  });

  test('a result that was lost on the way isn’t taken for that of the next round', async () => {
    store().CS_10471();
    await game.settle();
    // The server counts the 300 points at once, but its answer is still under way when the line is
    // cut a second later.
    game.delayAnswers(2_000);
    store().CS_10477(300);
    await game.wait(1);
    game.line?.cut();
    await game.wait(12);
    store().CS_10471();
    await game.settle();
    game.line?.cut();
    await game.wait(12);
    store().CS_10477(50);
    await game.settle();
    // 300 from the first round and 50 from the second: neither is lost and neither is counted
    // twice.
    expect(store().state.dailyPoint).toBe(350);
  });

  test('the finger moves the catcher at once, and never off the screen', async () => {
    await game.open(faxiang_game_wal2);
    game.press('CatchField');
    const { role } = field();
    const { x } = role;
    await game.move([100, 0]);
    // A move to the right mirrors the figure with a scaleX of -1; a move to the left sets it back
    // to 1.
    expect([role.x, role.spineComp.scaleX]).toEqual([x + 100, -1]);
    await game.move([-SCREEN, 0]);
    // From x + 100 a whole screen to the left would end below zero, so the catcher stops at 0. On
    // the right its far edge stops at 720, whatever its width.
    expect([role.x, role.spineComp.scaleX]).toEqual([0, 1]);
    await game.move([2 * SCREEN, 0]);
    expect(role.x + role.width).toBe(SCREEN);
    await game.lift();
    // Once the finger is lifted, a drag that starts on maskBg no longer moves the catcher, which
    // stays at the right edge.
    await game.drag('CatchField.maskBg', [-100, 0]);
    expect(role.x + role.width).toBe(SCREEN);
  });

  // One second falls within the countdown of three; twelve seconds is about nine seconds into the
  // round.
  test.each([
    ['a countdown that is cut short', 1],
    ['a round that is left', 12],
  ])('%s leaves nothing running', async (_, seconds) => {
    await game.open(faxiang_game_wal2);
    const round = field();
    await game.wait(seconds);
    await game.tap('FaxiangGameWal2View.closeBtn');
    // Taken right after closing. If a timer still ran, the text would differ five seconds later.
    const left = round.timeLb.text;
    await game.wait(5);
    expect([round.timeLb.text, round.rain.numChildren, round.numbers.numChildren]).toEqual([left, 0, 0]);
    expect(round.role.spineComp.baseId).toBe(0);
  });

  test('on a slow line quick taps begin one round, which the last one’s result never covers', async () => {
    await game.open(faxiang_game);
    // With answers a second late, the second tap comes before the first has been answered.
    game.delayAnswers(1_000);
    await game.tap('FaxiangGameView.startGameBtn');
    await game.tap('FaxiangGameView.startGameBtn');
    await game.wait(2);
    // Closing once must be enough to get back to the start button. The new round begins at once,
    // which gives a late result of the old one the chance to cover it.
    await game.tap('FaxiangGameWal2View.closeBtn');
    await game.tap('FaxiangGameView.startGameBtn');
    await game.wait(2);
    expect([game.sees('FaxiangGameJiesuanView'), game.sees('FaxiangGameWal2View')]).toEqual([false, true]);
  });

  test('while effects last, losses count twice, or as gains, or both', async () => {
    await game.open(faxiang_game_wal2);
    field().role.setPosition(0, field().role.y);
    // As wide as the screen and at its left edge, the catcher misses no piece, so the numbers
    // depend on the rules alone.
    field().role.width = SCREEN;
    let end: number | undefined;
    // The flow brings a bad piece every 500 ms and no good ones, each worth exactly 10. Losses are
    // turned from 20 to 15 seconds left and doubled from 17 to 12, so both effects overlap between
    // 17 and 15.
    field().begin(
      {
        seconds: 24,
        gain: [10, 10],
        loss: [10, 10],
        speed: [10_000, 10_000],
        flow: [500, 0, 1],
        doubledSeconds: 5,
        turnedSeconds: 5,
        catcher: 2_040_801,
        specials: [
          [PieceKind.Turn, 20, 20],
          [PieceKind.Double, 17, 17],
        ],
      },
      (points) => {
        end = points;
      },
    );
    // Set once more after begin, so that the catcher starts at the left edge even if begin has
    // placed it elsewhere.
    field().role.setPosition(0, field().role.y);
    const shown: string[] = [];
    while (end === undefined) {
      const [number] = game.read(field().numbers).split(' ').slice(-1);
      // Equal numbers in a row are kept once, so the list holds the changes and not each catch.
      if (number && number !== shown.at(-1)) shown.push(number);
      await game.wait(0.1);
    }
    // In order: a plain loss, turned, turned and doubled, only doubled, and plain again after both
    // effects have run out.
    expect(shown).toEqual(['-10', '+10', '+10x2', '-10x2', '-10']);
    // The points handed over may be negative, while the label stops at 0.
    expect([end < 0, field().addLb.text]).toEqual([true, '0']);
  });

  test('boxes open, and once more for money; the pass pays for the same points', async () => {
    await game.open(faxiang_game);
    expect(dot(ReddotEnum.faxiang_game_dayChallenge)).toBe(1);
    await score(1_280);
    expect([dot(ReddotEnum.faxiang_game_dayChallenge), dot(ReddotEnum.faxiang_game_box)]).toEqual([0, 1]);
    // 1,280 points fill the boxes at 400, 800 and 1,200; the next one opens at 1,600, which is 320
    // away.
    expect(game.read('FaxiangGameView.nextLb')).toBe('再获得320积分可开启下一个宝箱');
    await game.tap('FaxiangGameView.box1');
    await game.tapBeside();
    // One tap on a full box opens all that are full. The fourth isn't, so tapping it shows a
    // preview instead.
    expect(store().state.boxId).toEqual([1, 2, 3]);
    await game.tap('FaxiangGameView.box4');
    expect(game.read('ViewComAlert')).toContain('宝箱预览');
    await game.tapBeside();
    // Brings the day to exactly 2,000, the price of the fifth box, so that all boxes can be opened
    // and then reset.
    await score(720);
    store().CS_10481();
    await game.settle();
    await game.tapBeside();
    await game.tap('FaxiangGameView.chongzhiBtn');
    await game.tap('ViewComAlert.okBt');
    await game.wait(3);
    await game.tapBeside();
    // The reset empties the list of opened boxes but keeps the points, so all five can be claimed
    // again at once.
    expect([store().state.boxId, store().state.dailyPoint]).toEqual([[], 2_000]);
    expect([game.get(FaxiangGameView).chongzhiBtn.greyed, dot(ReddotEnum.faxiang_game_box)]).toEqual([
      true,
      1,
    ]);

    buy(game.player, rowIn(Config.zl_010, 11_001).cz);
    await game.settle();
    ViewMgr.gInst().closeTipsLayer();
    await game.open(faxiang_game_zl);
    await game.tap('FaxiangGameZlView.zhanling.getBtn');
    const { orderRewardId, orderHighRewardId } = store().state;
    // The season has the same 2,000 points, which cover the steps at 600, 1,200 and 1,800 but not
    // the one at 2,400. Buying the pass late still pays for steps already reached.
    expect([orderRewardId, orderHighRewardId]).toEqual([
      [1, 2, 3],
      [1, 2, 3],
    ]);
    expect(dot(ReddotEnum.faxiang_game_zl)).toBe(0);
  });

  test('a reset that is paid for while the player is asked is not ordered again', async () => {
    game.player.send(SC_10482, { boxId: [1, 2, 3, 4, 5] });
    await game.open(faxiang_game);
    await game.tap('FaxiangGameView.chongzhiBtn');
    // Arrives while the question is still open, so the answer is given on a state that has changed
    // since it was asked.
    game.player.send(SC_10488, { dailyBuyState: 1 });
    await game.settle();
    const order = vi.spyOn(RoleCtrl.gInst(), 'CS_135');
    await game.tap('ViewComAlert.okBt');
    expect(order).not.toHaveBeenCalled();
  });

  test.each([
    ['paid and not opened again', 3],
    ['only paid after that', 0],
  ])('boxes that are %s before 08:00 come by mail', async (_, seconds) => {
    // Fills three boxes. They are opened next and closed again by the paid reset, so the same
    // three are what the mail has to bring.
    await score(1_280);
    store().CS_10481();
    game.zone.serve(game.player, NProtoNum.CS_135, CS_135.encode({ chargeId: RESET }));
    await game.wait(seconds);
    // With 3 seconds before this jump the payment is through and the end of the day mails the
    // boxes. With 0 the day ends first, and the reset itself has to mail them.
    game.zone.calendar.time += DAY;
    await game.wait(3);
    const letters = [...EmailCtrl.gInst().emailDic.values()].filter(({ title }) => title === '斗法宝箱');
    // Exactly one letter in either case, and the new day starts with its reset unused.
    expect([letters.length, store().state.dailyBuyState]).toEqual([1, 0]);
  });

  test('a round counts once, with no more than it can bring and never below nothing', async () => {
    await score(-50);
    expect(store().state.dailyPoint).toBe(0);
    // No start was sent since the last result, so the server drops these 100 points.
    store().CS_10477(100);
    await game.settle();
    expect(store().state.dailyPoint).toBe(0);
    await score(1_000_000);
    // The tables allow 4,480 points a round at most, so a million is cut down to that.
    expect(store().state.dailyPoint).toBeLessThan(10_000);
  });

  test('who has the pass and practice can skip, until nothing is left to reach', async () => {
    buy(game.player, rowIn(Config.zl_010, 11_001).cz);
    report(game.player, TaskKind.PlayLawGame, CommonUtils.getConstNum(Constant.SkipProgress));
    await game.settle();
    ViewMgr.gInst().closeTipsLayer();
    await game.open(faxiang_game);
    await game.tap('FaxiangGameView.skipBtn');
    await game.tap('FaxiangGameView.startGameBtn');
    await game.tap('FaxiangGameSkipView.doBtn');
    await game.tapBeside();
    // Skipping fills the day up to 2,000 points. With nothing missing after that, the start button
    // opens neither the skip view nor a round.
    expect(store().state.dailyPoint).toBe(CommonUtils.getConstNum(Constant.SkipLimit));
    await game.tap('FaxiangGameView.startGameBtn');
    expect([game.sees('FaxiangGameSkipView'), game.sees('CatchField')]).toEqual([false, false]);
  });
});

test('before the login it needs nothing, leads on to the login screen and leaves nothing running', async () => {
  game = await openLogin();
  ViewMgr.close(login);
  const params = { audit_state: 1, appShowType: AppShowType.SPECIAL, envVersion: 'develop' };
  Object.assign(LoginParams.gInst(), params);
  void LoginCtrl.gInst().init();
  await game.wait(1);
  expect([game.sees('FaxiangGameWal3View'), game.sees('LoginView')]).toEqual([true, false]);
  await game.wait(15);
  expect(game.sees('FaxiangGameWal3View.answers.enterBtn')).toBe(false);
  await game.tap('FaxiangGameWal3View.answers.nextBtn');
  await game.wait(17);
  // Kept before the view is closed, to check afterwards that its pieces and numbers are gone.
  const round = field();
  await game.tap('FaxiangGameWal3View.answers.enterBtn');
  expect([game.sees('FaxiangGameWal3View'), game.sees('LoginView')]).toEqual([false, true]);
  expect([round.rain.numChildren, round.numbers.numChildren]).toEqual([0, 0]);
});
