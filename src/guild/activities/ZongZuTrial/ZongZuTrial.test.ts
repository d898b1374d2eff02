/*
 * Plays the guild trial through its views and its controller against a zone whose calendar the
 * tests move. Each test starts a new game on a Monday, when no trial runs, so those that need a
 * battle first wait a day. The later tests send messages to the player directly, to check how the
 * views sort, format and drop what arrives. Time has to pass through a beat before the zone acts
 * on it, and requests have to settle before anything is read.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DAY } from '@/core/time/duration';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { ChatView } from '@/social/Chat/ChatView';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ZongZuBaseCtrl } from '../../core/ZongZuBase/ZongZuBaseCtrl';
import { trialAt } from './trialAt';
import { SC_21008, SC_21012, SC_21014 } from './ZongZuTrial.messages';
import { ZongZuTrialCtrl } from './ZongZuTrialCtrl';
import { ZongZuTrialRankView } from './ZongZuTrialRankView';

/** After so many seconds the zone looks at its clock. */
const BEAT = 3;
const { zongzu_trial_Challenge, zongzu_trial_reward } = ReddotEnum;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  ZongZuBaseCtrl.gInst().CS_30027(0);
  await game.settle();
});

const trial = () => ZongZuTrialCtrl.gInst();
/**
 * The first number is the dot for a challenge, the second the one for a reward.
 */
const dots = () => [zongzu_trial_Challenge, zongzu_trial_reward].map((key) => ReddotMgr.getValue(key));

/** The game starts on a Monday. */
async function waitDays(days: number): Promise<void> {
  // Moving the calendar alone changes nothing yet; the wait gives the zone the beat in which it
  // notices the new day.
  game.zone.calendar.time += days * DAY;
  await game.wait(BEAT);
}

test('on a Tuesday a member fights the beast, claims what that earns, and shows the battle to others', async () => {
  await game.open(UIConstEnum.zongzu_trial);
  await game.wait(1);
  expect([game.read('ZongZuTrialView.timeLb'), dots()]).toEqual(['未开启', [0, 0]]);
  await game.tap('ZongZuTrialView.ChallengeBtn');
  expect(game.read('FloatTipsView')).toBe('每周二、四、六 8点开启挑战');

  await waitDays(1);
  expect([game.read('ZongZuTrialView.timeLb'), dots()]).toEqual([
    expect.stringMatching(/^倒计时：\d+:/),
    [1, 0],
  ]);
  await game.tap('ZongZuTrialView.ChallengeBtn');
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
  expect(game.read('DemonTowerBarrleView')).toContain('新纪录');
  await game.tap('MainLineChalRewardView.btn_next');
  // Leaving the result of a new record opens the list of battles by itself. The challenge dot is
  // gone after one battle, and the reward dot has come.
  expect([game.sees('ZongZuTrialRecordView'), dots()]).toEqual([true, [0, 1]]);
  // After a single battle the total is also the best damage, so it can be compared with the first
  // row of the list.
  const best = trial().trialData?.totalDamage ?? 0;
  expect(game.read('ZongZuTrialRecordView.list[0].damageLb')).toBe(String(best));
  await game.tap('ZongZuTrialRecordView.list[0].shareBtn');
  await game.tap('ZongZuTrialRecordView.list[0].tabList[0]');
  expect(game.read('FloatTipsView')).toContain('分享成功');
  await game.tapBeside();
  await game.open(UIConstEnum.chat_world);
  const latest = game.get(ChatView).list.numItems - 1;
  // The shared battle is the last message in the chat, and its link carries the id of the trial's
  // view. Following it replays the battle.
  await game.follow(`ChatView.list[${latest}].bubble.textLb`, String(UIConstEnum.zongzu_trial));
  await game.wait(1);
  expect(game.sees('FightSkin')).toBe(true);
  await game.skipBattle();

  await game.tap('ZongZuTrialView.list[0].grid');
  await game.tapBeside();
  // One tap claims every step that has been reached, so the expected ids are those of all rewards
  // whose shz is not above the damage.
  const earned = trial()
    .getRewards()
    .filter(({ cfg }) => cfg.shz <= best);
  expect([trial().trialData?.getList, dots()]).toEqual([earned.map(({ cfg }) => cfg.id), [0, 0]]);

  await waitDays(1);
  const titles = [...EmailCtrl.gInst().emailDic.values()].map(({ title }) => title);
  // Other mails may lie in the box as well, so the title only has to be among them.
  expect([trial().isOpenChallenge(), titles]).toEqual([false, expect.arrayContaining(['宗族试炼'])]);
});

test('who comes back only when the next trial runs still gets the prize of the last one', async () => {
  await waitDays(1);
  trial().CS_21003();
  await game.settle();
  await game.reload();
  // The days pass while the player is away, from Tuesday to Thursday, which skips the end of the
  // first trial. That is why the clock is set here without waitDays, and the beat comes after
  // entering.
  game.zone.calendar.time += 2 * DAY;
  await game.enter();
  await game.wait(BEAT);
  const titles = [...EmailCtrl.gInst().emailDic.values()].map(({ title }) => title);
  // The total of 0 shows that the new trial has begun and that the old damage was not carried
  // over.
  expect([titles.includes('宗族试炼'), trial().trialData?.totalDamage]).toEqual([true, 0]);
});

test('a new record opens the list once its own result is left, not over other battles', async () => {
  await waitDays(1);
  await game.open(UIConstEnum.zongzu_trial);
  trial().CS_21003();
  await game.settle();
  await game.skipBattle();
  await game.tap('MainLineChalRewardView.btn_huifang');
  // Watching the replay also leaves the result, but the list must not cover the battle; it waits
  // until the result is left for good.
  expect([game.sees('FightSkin'), game.sees('ZongZuTrialRecordView')]).toEqual([true, false]);
  await game.skipBattle();
  await game.tap('MainLineChalRewardView.btn_next');
  expect(game.sees('ZongZuTrialRecordView')).toBe(true);
  await game.tapBeside();

  // A battle against another player ends in the same result view. Closing it must not open the
  // trial's list a second time.
  RoleCtrl.gInst().CS_193(game.zone.players[0]?.id ?? 0);
  await game.settle();
  await game.skipBattle();
  expect(game.sees('MainLineChalRewardView')).toBe(true);
  ViewMgr.close(UIConstEnum.MainLineChalReward);
  await game.settle();
  expect(game.sees('ZongZuTrialRecordView')).toBe(false);
});

test('the damage of all battles adds up', async () => {
  await waitDays(1);
  for (const _ of ['first', 'second']) {
    trial().CS_21003();
    // Each battle is settled before the next one is asked for, so that the two do not overlap.
    await game.settle();
  }
  trial().CS_21007();
  await game.settle();
  const damages = [0, 1].map((row) => Number(game.read(`ZongZuTrialRecordView.list[${row}].damageLb`)));
  // Without this check, two rows of 0 would satisfy the sum below.
  expect(Math.min(...damages)).toBeGreaterThan(0);
  expect(trial().trialData?.totalDamage).toBe(damages.reduce((sum, damage) => sum + damage));
});

test('a trial is over for everybody when the next day begins', () => {
  // Months count from 0, so this is 23 December 2026, a Wednesday at midnight UTC, in seconds. At
  // that very moment the trial found must already have ended.
  const wednesday = Date.UTC(2026, 11, 23) / 1000;
  expect(trialAt(wednesday).end).toBeLessThan(wednesday);
});

test('the guild with the most victories stands first, and the other one is the opponent', async () => {
  await game.open(UIConstEnum.zongzu_trial);
  const { unionId: sectId, unionName } = RoleCtrl.gInst().getRoleInfo() ?? {};
  // The name in the message differs from the one in the role's data, and the view is expected to
  // show the latter.
  const own = { sectId, sectName: '旧名', zoneId: 12, flag: 3, totalDamage: 120_000, win: 3 };
  const rival = { sectId: 5, sectName: '啸虎堂', zoneId: 8, flag: 4, totalDamage: 100_000_000, win: 5 };
  // The rival has more victories but comes second in the message, so the order on screen cannot
  // simply be that of arrival.
  game.player.send(SC_21014, { rankList: [own, rival] });
  await game.settle();
  const view = (...names: string[]) => names.map((name) => game.read(`ZongZuTrialView.${name}`));
  expect(view('leftNameLb', 'leftAllLb', 'rightNameLb', 'rightAllLb')).toEqual([
    `[s12]${unionName}`,
    '总伤害：12万',
    '[s8]啸虎堂',
    '总伤害：1.0亿',
  ]);

  await game.open(UIConstEnum.zongzu_trial_rank);
  game.player.send(SC_21014, { rankList: [own, rival] });
  await game.settle();
  await game.tap('ZongZuTrialRankView.winBtn');
  expect(game.read('ZongZuTrialRankView.winList[0]')).toContain('[s8] 啸虎堂');
  expect(game.read('ZongZuTrialRankView.rankLb')).toBe('未上榜');
  await game.tapBeside();

  // With its own guild alone in the list, the view says that there is no opponent.
  game.player.send(SC_21014, { rankList: [own] });
  await game.settle();
  expect(game.read('ZongZuTrialView')).toContain('本场没有对手');
});

test('battles are listed by their damage, players by their rank', async () => {
  await game.open(UIConstEnum.zongzu_trial_rank);
  const playerBase = { name: '梅', zoneId: 7, gang: '青云门', level: 9 };
  // Rank 3 still gets a medal and rank 4 a number. The last entry has no playerBase and is
  // dropped, so two rows remain of three.
  const rankList = [{ rank: 3, playerBase }, { rank: 4, playerBase: { name: '兰' } }, { rank: 5 }];
  game.player.send(SC_21012, { rankList, rank: 9, totalDamage: 123_456 });
  await game.settle();
  expect(game.read('ZongZuTrialRankView.rankList[0]')).toContain('[s7]青云门');
  const { rankList: places, damageLb } = game.get(ZongZuTrialRankView);
  expect([0, 1].map((row) => places.rowAt(row)?.c1.selectedPage)).toEqual(['medal', 'number']);
  expect([places.numItems, damageLb.text]).toEqual([2, '123456']);

  // Sent out of order on purpose: the rows come as 900, 700 and 500, and the flag for the highest
  // stands on the first alone.
  game.player.send(SC_21008, { reportList: [{ damage: 500 }, { damage: 900 }, { damage: 700 }] });
  await game.settle();
  const rows = [0, 1, 2].map((row) => `ZongZuTrialRecordView.list[${row}]`);
  expect(rows.map((row) => [game.read(`${row}.damageLb`), game.read(`${row}.flags.myIcon`)])).toEqual([
    ['900', '最高'],
    ['700', ''],
    ['500', ''],
  ]);
  await game.tap('ZongZuTrialRecordView.list[0].videoBtn');
  expect(game.sees('ZongZuTrialRecordView')).toBe(false);
});

test('places that arrive before the trial itself are dropped', async () => {
  // Puts the controller back to the state before SC_21002 has arrived.
  trial().trialData = undefined;
  game.player.send(SC_21012, { rank: 1 });
  await game.settle();
  // splice(0) reads the errors and empties the list in one step. The message must leave the trial
  // undefined and be reported as an error.
  expect([trial().trialData, game.errors.splice(0)]).toEqual([
    undefined,
    [expect.stringContaining('SC_21012 返回空')],
  ]);
});
