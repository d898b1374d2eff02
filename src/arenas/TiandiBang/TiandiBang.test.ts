/*
 * Plays the arena through its views against a zone and checks scores, tickets, rewards and
 * opponents. Each test starts from a new game with the arena open. The helpers build on one
 * another: `fight` stops at the result, and `fightOften` also leaves it, so that the next fight
 * can begin from the arena. Some tests write to `TiandiBangCtrl` directly, which changes what the
 * client believes and not what the zone has counted.
 */
import { type Game, startGame } from '@test/harness/Game';
import { weaken } from '@test/harness/weaken';
import { moveSeasonOn } from '@zone/arenas/Season';
import { purse } from '@zone/purse';
import { beforeEach, expect, test, vi } from 'vitest';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { TiandiBangCtrl } from './TiandiBangCtrl';

/**
 * This and the next two are seconds for `game.wait`; `SLOW_MS` is in milliseconds and is divided
 * by 1000 where it is waited for.
 */
const ANNOUNCED = 3;
const RESULT = 2;
const RECONNECTED = 12;
const SLOW_MS = 3_000;
const { tiandibang } = UIConstEnum;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  await game.open(tiandibang);
});

/** Up to the result. */
async function fight(): Promise<void> {
  await game.tap('TiandiBangView.opponent0.fightBtn');
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
}

async function fightOften(times: number): Promise<void> {
  for (let count = 0; count < times; count++) {
    await fight();
    await game.tap('MainLineChalRewardView.btn_next');
  }
}

/**
 * Drops everything but digits, so a sign is lost and a text without digits gives 0.
 */
const numberIn = (target: string) => Number(game.read(target).replace(/\D/g, ''));
const jade = () => purse.count(game.player, JADE);
const dot = () => ReddotMgr.getValue(ReddotEnum.tiandibang_mb);

test('a fight leads through the formation to both new scores, and in time to a reward', async () => {
  expect(game.read('TiandiBangView.myRankLb')).toBe('我的排名：未上榜');
  // Read before the fight, because the zone offers other opponents after it.
  const [score, gain] = ['scoreLb', 'gainLb'].map((label) => numberIn(`TiandiBangView.opponent0.${label}`));
  await fight();
  const result = game.read('TiandiBangBattleView');
  expect(result).toContain(`积分：${1_000 + Number(gain)} (+${gain})`);
  expect(result).toContain(`积分：${Number(score) - Number(gain)} (-${gain})`);
  await game.tap('MainLineChalRewardView.btn_next');
  expect(numberIn('TiandiBangView.myRankLb')).toBeGreaterThan(0);

  // One of the three free fights is used up. Two more are free, and this ticket pays the fourth,
  // which is still one short of the first reward at 5.
  game.player.grant([[1, 1181, 1]]);
  await fightOften(3);
  expect(dot()).toBe(0);
  game.player.grant([[1, 1181, 1]]);
  await fightOften(1);
  expect(dot()).toBe(1);
  const before = jade();
  await game.tap('TiandiBangView.list[0].grid');
  // The first row of `T_106` brings 50 jade, and taking it puts the dot out, since the next row
  // needs 10 fights.
  expect([jade() - before, dot()]).toEqual([50, 0]);
});

test('a ticket that is bought counts at once, and pays once the free fights are over', async () => {
  const before = jade();
  await game.tap('TiandiBangView.buyBtn');
  await game.tap('ShopBuyDlg.ok_btn');
  expect([game.read('TiandiBangView.ticketLb'), before - jade()]).toEqual(['1', 20]);
  // Three free fights come first, so the bought ticket goes only with the fourth.
  await fightOften(4);
  expect(game.read('TiandiBangView.ticketLb')).toBe('0');
  await game.tap('TiandiBangView.opponent0.fightBtn');
  // The client turns the player away before the formation opens.
  expect([game.read('FloatTipsView'), game.sees('BuzhenView')]).toEqual(['挑战令不足', false]);
});

test('a defeat costs no score and can be seen again', async () => {
  weaken(game.player);
  await fight();
  expect(game.read('TiandiFailView')).toContain('积分：1000 (+0)');
  await game.tap('TiandiFailView.nextBtn');
  await game.tap('TiandiBangView.functions.recordBtn');
  // The list writes a minus for a defeat even though the score has not changed.
  expect(game.read('TiandiBangRecordView.list[0].scoreLb')).toBe('-0');
  await game.tap('TiandiBangRecordView.list[0].replayBtn');
  await game.wait(ANNOUNCED);
  expect(game.sees('FightSkin')).toBe(true);
});

test('the opponents stay the same until the player asks for others, also after a lost line', async () => {
  const names = () => [0, 1, 2].map((place) => game.read(`TiandiBangView.opponent${place}.nameLb`));
  const offered = names();
  game.line?.cut();
  // After the line is back the zone sends the opponents it has kept; only a request for others
  // replaces them.
  await game.wait(RECONNECTED);
  expect(names()).toEqual(offered);
  await game.tap('TiandiBangView.refreshBtn');
  expect(names()).not.toEqual(offered);
});

test('opponents are refreshed after a while, and fights are skipped after ten', async () => {
  await game.tap('TiandiBangView.refreshBtn');
  await game.tap('TiandiBangView.refreshBtn');
  // The cooldown is 5 seconds and `refreshCd` adds one, so 5 or 6 are left, depending on when the
  // second tap falls.
  expect(game.read('FloatTipsView')).toMatch(/^[56]秒后可刷新$/);
  await game.tap('TiandiBangView.skipBox');
  expect(game.read('FloatTipsView')).toContain('累计挑战达到10次数后开启跳过战斗');
  // Sets the client's own count, which spares the test ten battles.
  TiandiBangCtrl.gInst().fightTimes = 10;
  await game.tap('TiandiBangView.skipBox');
  await game.tap('TiandiBangView.opponent0.fightBtn');
  await game.wait(RESULT);
  expect(game.sees('TiandiBangBattleView')).toBe(true);
});

test('on a slow line the result names whom the player has fought, whoever he taps meanwhile', async () => {
  // With skipping on, the tap challenges at once and no formation comes between.
  Object.assign(TiandiBangCtrl.gInst(), { fightTimes: 10, isSkip: true });
  const rival = game.read('TiandiBangView.opponent0.nameLb');
  game.delayAnswers(SLOW_MS);
  await game.tap('TiandiBangView.opponent0.fightBtn');
  // Falls while the first challenge is still unanswered, and must not replace the rival whom the
  // result names.
  await game.tap('TiandiBangView.opponent1.fightBtn');
  await game.wait(SLOW_MS / 1000 + RESULT);
  expect(game.read('TiandiBangBattleView.nameRightLb')).toBe(rival);
});

test('whoever turns to another opponent before the formation is saved fights nobody yet', async () => {
  const challenge = vi.spyOn(TiandiBangCtrl.gInst(), 'CS_20203');
  await game.tap('TiandiBangView.opponent0.fightBtn');
  game.delayAnswers(SLOW_MS);
  await game.tap('BuzhenView.btn_challenge');
  await game.tap('BuzhenView.baseBg.btnCloseBase');
  await game.tap('TiandiBangView.opponent1.fightBtn');
  // Three times the delay, so that the late answer to the saved formation has arrived. It must not
  // start a fight with the opponent chosen since.
  await game.wait((3 * SLOW_MS) / 1000);
  expect([game.sees('BuzhenView'), challenge.mock.calls]).toEqual([true, []]);
});

test('a tier is claimed once, and a new season begins with the first score again', async () => {
  // Two victories have to lift the score from 1000 to at least 1050, where the first tier lies.
  await fightOften(2);
  await game.tap('TiandiBangView.functions.rewardBtn');
  const before = jade();
  await game.tap('TiandiBangPreView.list[0].list[0]');
  expect([jade() - before, game.read('TiandiBangPreView.list[0].takenLb')]).toEqual([60, '已领取']);
  moveSeasonOn(game.zone, tiandibang);
  await game.settle();
  const { myScore, levelReceive } = TiandiBangCtrl.gInst();
  // The score goes back to the first one, and the taken tiers are empty because they are kept by
  // the number of the season.
  expect([myScore, levelReceive]).toEqual([1_000, []]);
});
