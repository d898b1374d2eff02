/*
 * Plays the tournament from the player's side, tapping and reading screens while the zone's clock
 * is moved from one stage end to the next. `pass` moves a single stage and `passTo` repeats it, so
 * a test names the stage it needs instead of computing times. What the screens show is checked
 * against the controller's stored messages, and some messages are sent by hand where playing up to
 * them would take a whole tournament.
 */
import { type Game, startGame } from '@test/harness/Game';
import { seasonOf } from '@zone/arenas/Season';
import { beforeEach, expect, test, vi } from 'vitest';
import { standing } from '@/arenas/TiandiBang/ladder.zone';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { BattleType } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { Child_FengShenBang_Jc } from './Child_FengShenBang_Jc';
import { type SC_31102, SC_31110, SC_31120, SC_31132 } from './FengShenBang.messages';
import { MatchResult, OwnMatches, Stage } from './FengShenBangConst';
import { FengShenBangCtrl } from './FengShenBangCtrl';

const { email, fengshenbang, fengshenbang_jingcai } = UIConstEnum;
/**
 * Long enough for a stage to turn and for its messages to reach the client.
 */
const BEAT = 3;
const FAR = 2000;
/**
 * Long enough for the client to find its way back after the line was cut.
 */
const OUTAGE = 12;
/**
 * In order of play: the match for the third place comes before the final.
 */
const ROUNDS = ['64强赛', '32强赛', '16强赛', '8强赛', '4强赛', '季军赛', '冠军赛'];

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // The arena's best take part.
  Object.assign(standing(game.player), { fightTimes: 1, score: 9999 });
});

const store = () => FengShenBangCtrl.gInst();
/**
 * The coins the client last heard of, 0 before any info has come.
 */
const purse = () => store().data31102?.personInfo?.guessPoint ?? 0;

/** Until the next stage begins. */
async function pass(): Promise<void> {
  // Puts the clock exactly on the end of the running stage; the wait then lets the zone turn.
  game.zone.calendar.time = seasonOf(game.zone, fengshenbang).stageEnd;
  await game.wait(BEAT);
}

async function passTo(stage: Stage): Promise<void> {
  // Moves at least once, so `passTo(Stage.Betting)` during the betting leads to the betting of the
  // next round. It goes by the client's stage, which must have heard of each turn.
  do await pass();
  while (store().stage !== stage);
}

async function leaveBattle(): Promise<void> {
  FightCtrl.gInst().battle_result_close();
  await game.settle();
}

test('a tournament by the clock: guesses, bets that are won and lost, a packet, and the podium', async () => {
  await game.open(fengshenbang_jingcai);
  expect(ReddotMgr.getValue(fengshenbang_jingcai)).toBe(1);
  await game.tap('Child_FengShenBang_Jc.lastTab');
  expect(game.read('Child_FengShenBang_Jc')).not.toContain('未竞猜');
  await game.tap('Child_FengShenBang_Jc.nowTab');
  for (const place of [0, 1, 2, 3]) {
    await game.tap(`Child_FengShenBang_Jc.head${place}`);
    // With at most three candidates taken, one of the first four rows is still free, so the four
    // guesses name four different contestants.
    const rows = [0, 1, 2, 3].map((row) => `FengShenBang_JingCaiDia.list[${row}]`);
    await game.tap(`${rows.find((row) => !game.read(row).includes('已猜'))}.guessBtn`);
  }
  const guesses = store().data31104?.myGuss.map(({ guess }) => guess?.guessPeronData?.rid) ?? [];
  // Four guesses fill the four places, which puts the dot out although guessing is still possible.
  expect([new Set(guesses).size, ReddotMgr.getValue(fengshenbang_jingcai)]).toEqual([4, 0]);

  const outcomes = new Set<boolean>();
  for (const [index, round] of ROUNDS.entries()) {
    await passTo(Stage.Betting);
    expect(game.read('Child_FengShenBang_Jc.sides')).toContain(round);
    const coins = purse();
    // The strongest of the ladder meets somebody weaker: whoever bets on that one loses.
    await game.tap(`Child_FengShenBang_Jc.${index % 2 ? 'rightBt' : 'leftBt'}`);
    // Confirms the stake as the dialog proposes it, 100 coins.
    await game.tap('FengShenBang_JingCai_UseSkin.okBtn');
    expect(purse()).toBe(coins - 100);

    // One packet is enough, so only the first round takes this detour.
    if (!index) {
      await game.tap('Child_FengShenBang_Jc.redGroup.redPacketBt');
      await game.tap('FengShenBangHbSkin.joinBtn');
      // Four seconds before the packet's end; the six that follow carry the clock past it while
      // the dialog is open.
      game.zone.calendar.time = (store().redPacketData?.endTime ?? 0) - 4;
      await game.wait(2 * BEAT);
      expect(game.read('FengShenBangHbSkin')).toContain('恭喜获得');
      await game.tap('FengShenBangHbSkin.logBtn');
      await game.scroll('FengShenBangHbLogSkin.list', FAR);
      expect(game.read('FengShenBangHbLogSkin.list')).toContain(game.player.role.name);
      // The log lies above the packet's dialog, so it takes two taps to get back to the page.
      await game.tapBeside();
      await game.tapBeside();
    }

    await passTo(Stage.Fighting);
    expect(FightCtrl.gInst().getFightType()).toBe(BattleType.fengshenbang);
    await leaveBattle();
    // Even rounds bet on the left, which is side one, and odd rounds on the right, side two.
    const hasWon = store().data31114?.result === (index % 2 ? MatchResult.Two : MatchResult.One);
    outcomes.add(hasWon);
    // The stake has already gone. A win pays 190 back, so 100 staked leaves 90 more than before; a
    // loss pays nothing.
    expect(purse()).toBe(hasWon ? coins + 90 : coins - 100);
  }
  // Without both a win and a loss, one of the two payments above would have gone unchecked.
  expect(outcomes.size).toBe(2);

  // Leaves the last fight behind, which is when the zone settles places and prizes.
  await pass();
  const podium = store().data31102?.ranks ?? [];
  expect(game.read('FengShenBangRank3Skin')).toContain(podium[0]?.name);
  await game.tapBeside();
  await game.tap('Child_FengShenBang_Jc.lastTab');
  // Guesses were made from the first place to the fourth, so the index in both lists is the place.
  // Naming somebody who finished elsewhere on the podium is no hit.
  const hits = podium.filter(({ rid }, place) => rid === guesses[place]).length;
  expect(game.read('Child_FengShenBang_Jc.rewardLb')).toBe(`竞猜获得：${300 * hits}竞猜币`);
  await game.tap('FengShenBangSkin.baseBg.tabList[0]');
  await game.tap('Child_FengShenBang_My.standing.recordBtn');
  // Either order will do, and the `s` flag lets the gap run across lines.
  expect(game.read('FengShenBangMyScSkin')).toMatch(/64强赛.*本轮封神榜|本轮封神榜.*64强赛/s);
  const mails = [...EmailCtrl.gInst().emailDic.values()].map(({ title }) => title);
  expect(mails).toEqual(expect.arrayContaining(['封神榜奖励', '封神榜竞猜奖励']));
});

test.each([
  ['a screen', UIConstEnum.recharge],
  ['a pop-up', UIConstEnum.YinLiang],
])('the match plays when the player comes back to its page from %s', async (_, above) => {
  await game.open(fengshenbang_jingcai);
  await passTo(Stage.Betting);
  await game.open(above);
  await passTo(Stage.Fighting);
  // Something covers the page, so the fight is held back instead of starting above it.
  expect(game.sees('FightSkin')).toBe(false);
  ViewMgr.close(above);
  await game.wait(1);
  expect(game.sees('FightSkin')).toBe(true);
});

test('while a round runs the hall says when the tournament ends; afterwards, how far the player has come', async () => {
  await game.open(fengshenbang);
  await pass();
  const info = store().data31102 as Of<typeof SC_31102>;
  const end = DateUtil.formatTime(info.nextTimeEnd, 'mm月dd日 hh:uu');
  expect(game.read('Child_FengShenBang_Zs.standing')).toContain(`本轮结束： ${end}`);

  await game.tap('Child_FengShenBang_Zs.standing.recordBtn');
  // Takes the first and last rank of each span, such as 5 and 8, so that a limit shifted by one
  // shows. The pattern strips the opening words and all that follows the comma, leaving the title
  // alone.
  const reached = [1, 4, 5, 8, 9, 16, 17, 32, 33, 64].map((finalRank) => {
    store().SC_31102({ ...info, finalRank });
    return game.read('FengShenBangMyScSkin.desLb').replace(/^本轮封神榜(荣获|止步)|，.*/g, '');
  });
  const stages = ['8强', '16强', '32强', '64强'].flatMap((stage) => [stage, stage]);
  expect(reached).toEqual(['冠军', '殿军', ...stages]);
});

test('a player elsewhere hears of his match before it, and then of its result alone', async () => {
  await game.open(email);
  await pass();
  const { name } = game.player.role;
  expect(game.read('FengShenBangLookSkin')).toContain(name);
  await passTo(Stage.Fighting);
  expect(game.read('FengShenBangWinSkin')).toContain('64强赛');
  // The result's message closes the earlier notice before it opens its own dialog.
  expect(game.sees('FengShenBangLookSkin')).toBe(false);
});

test('whoever fights when his match ends is not told afterwards that it begins', async () => {
  await pass();
  expect(game.sees('FengShenBangLookSkin')).toBe(true);
  // Any fight type but 0 makes the controller take the player for busy.
  const battle = vi.spyOn(FightCtrl.gInst(), 'getFightType').mockReturnValue(1);
  await passTo(Stage.Fighting);
  battle.mockRestore();
  // The fight suppresses the result, but the outdated notice has to go all the same.
  expect([game.sees('FengShenBangLookSkin'), game.sees('FengShenBangWinSkin')]).toEqual([false, false]);
});

test.each([
  ['at home', UIConstEnum.main_city],
  ['in the hall', UIConstEnum.fengshenbang],
])('the podium waits %s for whoever reads his mail', async (_, place) => {
  await game.open(place);
  await game.open(UIConstEnum.email);
  // Sent by hand, which spares the test seven rounds.
  game.player.send(SC_31120, { ranks: [game.player.card] });
  await game.settle();
  expect(game.sees('FengShenBangRank3Skin')).toBe(false);
  await game.tap('EmailView.baseBg.btnCloseBase');
  // At home and in the hall the controller waits in different ways, but closing the mail releases
  // both.
  expect(game.sees('FengShenBangRank3Skin')).toBe(true);
});

test('whoever comes back in the next round has not bet on a side of the former one', async () => {
  await game.open(fengshenbang_jingcai);
  await passTo(Stage.Betting);
  await game.tap('Child_FengShenBang_Jc.leftBt');
  // Set before the cut, so that the client can't reconnect until the clock has moved.
  game.reachable = false;
  game.line?.cut();
  const season = seasonOf(game.zone, fengshenbang);
  // Betting in the first round is season stage 3. The end of stage 6 is the start of 7, the
  // betting of the second round.
  game.zone.calendar.time = season.endOf(season.stage + 3);
  game.reachable = true;
  await game.wait(OUTAGE);
  expect(game.read('Child_FengShenBang_Jc.sides')).toMatch(/32强赛.*竞猜中/s);
  // The stake dialog belonged to the former match; left open, it would bet on a side of the new
  // one.
  expect(game.sees('FengShenBang_JingCai_UseSkin')).toBe(false);
});

test('what a broken line or the pause doesn’t take stays to be said', async () => {
  const typed = () => game.get(Child_FengShenBang_Jc).chatcomp.input.text;
  await game.open(fengshenbang_jingcai);
  await game.type('Child_FengShenBang_Jc.chatcomp.input', '押左');
  game.line?.cut();
  await game.tap('Child_FengShenBang_Jc.chatcomp.sendBtn');
  // The line was cut on purpose, so the errors noted so far are cleared.
  game.errors.splice(0);
  expect(typed()).toBe('押左');
  await game.wait(OUTAGE);
  await game.tap('Child_FengShenBang_Jc.chatcomp.sendBtn');
  // A dropped message doesn't start the pause, so the second attempt goes through at once.
  expect(typed()).toBe('');
  await game.type('Child_FengShenBang_Jc.chatcomp.input', '押右');
  await game.tap('Child_FengShenBang_Jc.chatcomp.sendBtn');
  // This time the line holds, but the pause after the last message refuses the text.
  expect(typed()).toBe('押右');
});

test('names and messages show as they were typed, in the chat as in the log of packets', async () => {
  const name = '[b]梅[/b]';
  // Tags of several kinds, and at the end a bracket that is never closed.
  const words = '[color=#ff0000]押左[/color]<br>[#3][#';
  game.player.role.name = name;
  await game.open(fengshenbang_jingcai);
  await game.type('Child_FengShenBang_Jc.chatcomp.input', words);
  await game.tap('Child_FengShenBang_Jc.chatcomp.sendBtn');
  expect(game.read('Child_FengShenBang_Jc.chatcomp.list')).toContain(`【${name}】${words}`);

  await passTo(Stage.Betting);
  await game.tap('Child_FengShenBang_Jc.redGroup.redPacketBt');
  await game.tap('FengShenBangHbSkin.joinBtn');
  await passTo(Stage.Betting);
  // Whatever is heard of packets before the log has come, it shows.
  store().redLogData = [];
  // Holds back the answer to the log's request, so that the notification below meets an empty log.
  game.delayAnswers(1000);
  await game.open(UIConstEnum.fengshenbang_hb_log);
  GameWorld.control.notify(MsgType.fengshenbang_red_packet);
  await game.wait(1);
  await game.scroll('FengShenBangHbLogSkin.list', FAR);
  expect(game.read('FengShenBangHbLogSkin.list')).toContain(name);
});

test('a bet whose match is still to come has won nothing yet', async () => {
  // An open bet carries its stake of 100 as points, so counting bets with points would give two
  // wins. Only the second bet is won.
  const bets = [
    { round: 1, result: MatchResult.Open, guessPoint: 100 },
    { round: 2, result: MatchResult.One, guessPoint: 190 },
    { round: 3, result: MatchResult.Two, guessPoint: 0 },
  ];
  await game.open(UIConstEnum.fengshenbang_jc_reward);
  game.player.send(SC_31110, { type: OwnMatches.Bets, battleData: bets });
  await game.settle();
  expect(game.read('FengShenBangJcRewardSkin.list[0]')).toContain('1/');
});

test('nobody is invited to guess the podium once the tournament begins, or is called off', async () => {
  await game.open(fengshenbang_jingcai);
  const { head0 } = game.get(Child_FengShenBang_Jc);
  const dots = () => [ReddotMgr.getValue(fengshenbang_jingcai), head0.redImg.visible];
  expect(dots()).toEqual([1, true]);
  game.player.send(SC_31132, { stage: { stage: Stage.Off } });
  await game.settle();
  // Four places are still free here; the stage alone puts out both dots.
  expect(dots()).toEqual([0, false]);
  game.player.send(SC_31132, { stage: { stage: Stage.Waiting } });
  await game.settle();
  expect(dots()).toEqual([1, true]);
  await pass();
  expect(ReddotMgr.getValue(fengshenbang_jingcai)).toBe(0);
});

test('whoever guesses too late is told so', async () => {
  await game.open(fengshenbang_jingcai);
  await game.tap('Child_FengShenBang_Jc.head0');
  // The list was opened in time and stays open while the tournament moves on.
  await passTo(Stage.Betting);
  await game.tap('FengShenBang_JingCaiDia.list[0].guessBtn');
  expect(game.read('FloatTipsView')).toContain('当前不能竞猜');
});
