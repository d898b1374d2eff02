/*
 * Plays the ladder from the player's side against a simulated zone: it taps through the screens,
 * moves the season on by the clock or by hand, and reads texts and red dots. Every test starts in
 * the registration stage with the ladder unlocked. `signUp` brings a test to the match screen, and
 * `watch` from a match that was found to its result.
 */
import { type Game, startGame } from '@test/harness/Game';
import { moveSeasonOn, seasonOf } from '@zone/arenas/Season';
import { startZone } from '@zone/startZone';
import { beforeEach, expect, test } from 'vitest';
import { fightType } from '@/core/server/fightType';
import { MainManager } from '@/core/start/MainManager';
import { DateUtil } from '@/core/time/DateUtil';
import { Clock } from '@/layer/time/Clock';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { standingOf } from './ladder.zone';
import { SC_23010 } from './WenDingSanJie.messages';
import { WenDingSanjieEventStage } from './WenDingSanjieEventStage';

const SYSTEM = UIConstEnum.WenDingSanJie_BaoMing;
const { Registration, Grouping, Matching, Publicity } = WenDingSanjieEventStage;
/** Until what the way here has brought is no longer announced. */
const QUIET = 8;
/**
 * The seconds for which both sides are shown before the battle begins.
 */
const DUEL = 3;
const ANNOUNCED = 3;
/**
 * Long enough for the client to notice the cut line, connect again and begin the battle.
 */
const RECONNECTED = 11;
const SIGN_UP = 'WenDingSanJieBaoMingView';
const TIER = 'WenDingSanJieBaoMingSecondView';
const MATCH = 'WenDingSanJiePiPeiView';
const DUEL_SCREEN = 'WenDingSanJieDuiJueView';
const OUTCOME = 'WenDingSanJieJieSuanView';

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // Level 1010 lies past 1005, at which the ladder opens; a later test goes back to 1001 for the
  // locked case. The loop below then moves the season on until its stage is 0, the registration.
  leadTo(game.player, 1010);
  // The game starts on a Monday.
  while (seasonOf(game.zone, SYSTEM).stage) moveSeasonOn(game.zone, SYSTEM);
  await game.wait(QUIET);
});

const dot = (key: ReddotEnum) => ReddotMgr.getValue(key);
const openHub = () => game.open(UIConstEnum.Yijie, { tabIndex: 0 });

/** Into the present stage, through its card of the hub. */
async function enter(): Promise<void> {
  await openHub();
  await game.tap('KuaFuMainView.list[1]');
}

/** The present stage ends by the clock. */
async function passStage(): Promise<void> {
  // The zone counts in seconds and the clock in milliseconds, hence the factor. The short wait
  // afterwards gives the zone and the client time to act on the new stage.
  const left = seasonOf(game.zone, SYSTEM).stageEnd - game.zone.time;
  Clock.gInst().set(Clock.gInst().now + left * 1000);
  await game.wait(3);
}

async function signUp(): Promise<void> {
  // Writes the tier straight into the zone's standing, without the sign-up screen. It has to come
  // before the stages move on, since signing up belongs to the registration.
  standingOf(game.player).tier = 1;
  for (const _ of ['grouping', 'matching']) moveSeasonOn(game.zone, SYSTEM);
  await game.settle();
  await enter();
}

/** Up to the result. */
async function watch(): Promise<void> {
  // Only after the duel screen has had its time is there a battle to skip.
  await game.wait(DUEL);
  await game.skipBattle();
}

test('a season goes from signing up to its results, whatever screen stands there', async () => {
  await game.reload();
  await game.enter();
  expect(dot(ReddotEnum.wdsjBaomingRed)).toBe(1);
  await enter();
  expect(game.read(`${SIGN_UP}.txt_time`)).toMatch(/^报名剩余 01天23时$/);
  // The third tier asks for 10-star pets, which the player lacks, so a tip appears and the window
  // stays open. The first tier then succeeds, and its window closes by itself.
  await game.tap(`${SIGN_UP}.com_2`);
  await game.tap(`${TIER}.btn_baoming`);
  expect(game.read('FloatTipsView')).toContain('拥有6只10星异兽');
  await game.tapBeside();
  await game.tap(`${SIGN_UP}.com_0`);
  await game.tap(`${TIER}.btn_baoming`);
  expect([game.sees(TIER), game.read(`${SIGN_UP}.com_0`)]).toEqual([false, '幽界 拥有6只2星异兽 已报名']);
  // Signing up puts out one dot and lights the other, for the reward that can now be claimed.
  expect([dot(ReddotEnum.wdsjBaomingRed), dot(ReddotEnum.wdsjBaomingRawardRed)]).toEqual([0, 1]);
  await game.tap(`${SIGN_UP}.com_reward`);
  await game.tapBeside();
  expect(dot(ReddotEnum.wdsjBaomingRawardRed)).toBe(0);

  // From here the stages pass in turn: grouping, matching, publicity, and registration again. The
  // hub's card leads to whichever screen belongs to the stage, so the same `enter` opens different
  // views.
  await passStage();
  expect(game.read(`${SIGN_UP}.txt_time`)).toBe('报名已截止');
  await passStage();
  expect(dot(ReddotEnum.wdsjpipeiRed)).toBe(1);
  await enter();
  expect([dot(ReddotEnum.wdsjpipeiRed), game.read(`${MATCH}.txt_time`)]).toEqual([0, '03天23时']);
  await game.tap(`${MATCH}.btn_pipei`);
  await watch();
  await game.tap(`${OUTCOME}.btn_sure`);

  await passStage();
  expect(game.read(`${MATCH}.txt_time`)).toBe('已结束');
  await game.tap(`${MATCH}.btn_pipei`);
  expect(game.read('FloatTipsView')).toContain('当前无法匹配');
  await game.open(UIConstEnum.email);
  expect(game.read('EmailView')).toContain('问鼎三界赛季奖励');
  await passStage();
  await enter();
  // The new season starts without a tier: the card that read 已报名 offers 报名 again.
  expect(game.read(`${SIGN_UP}.com_0`)).toBe('幽界 拥有6只2星异兽 报名');
});

test.each([
  ['Saturday', '2026-03-07T08:00', Registration],
  ['Sunday', '2026-03-08T20:00', Registration],
  ['Monday', '2026-03-09T08:30', Grouping],
  ['Wednesday', '2026-03-11T12:00', Matching],
  ['Friday', '2026-03-13T20:00', Publicity],
])('a zone that opens on a %s is in the stage of that day', (_, time, stage) => {
  // The dates have no offset and are therefore read as local time, so the weekday holds in
  // whatever time zone the test runs.
  const zone = startZone(() => Date.parse(time));
  // The zone counts its stages from 0, the client's enum from 1.
  expect(seasonOf(zone, SYSTEM).stage + 1).toBe(stage);
});

test('a match shows both sides for three seconds, moves the score and leads to the next one', async () => {
  await signUp();
  expect(game.read(`${MATCH}.txt_rank`)).toBe('我的排名：未上榜（积分1000）');
  await game.tap(`${MATCH}.btn_pipei`);
  await game.tapBeside();
  // Tapping beside must not close the duel screen, and no fight may be running yet while it is
  // shown.
  expect([game.sees(DUEL_SCREEN), fightType()]).toEqual([true, 0]);
  await watch();
  // A win is worth 24 points here: 1000 becomes 1024, and after the second match 1048. One win in
  // one match gives the rate of 100%.
  expect(game.read(`${OUTCOME}.my`)).toMatch(/积分：1024\(\+24\) 排名：\d+\(0\) 胜率：100%/);
  await game.tap(`${OUTCOME}.btn_jixupipei`);
  expect(game.sees(DUEL_SCREEN)).toBe(true);
  await watch();
  await game.tap(`${OUTCOME}.btn_sure`);
  expect(game.read(`${MATCH}.txt_rank`)).toContain('（积分1048）');

  await game.tap(`${MATCH}.functions.rankBtn`);
  expect(game.read('WenDingSanJieRankView.com_self')).toContain('1048');
  await game.tap('WenDingSanJieRankView.btn_yulan');
  // Index 2 is the third range of the prize table, places 3 to 10.
  expect(game.read('WenDingSanJieRankView.list_rewardrank[2]')).toMatch(/^3-10 /);
  await game.tapBeside();
  await game.tap(`${MATCH}.functions.recordBtn`);
  await game.tap('WenDingSanJieDiRecordView.list_record[1].btn_huifang');
  await game.wait(ANNOUNCED);
  expect(game.sees('FightSkin')).toBe(true);
});

test('a match that has been announced is fought, though the line breaks meanwhile', async () => {
  await signUp();
  await game.tap(`${MATCH}.btn_pipei`);
  // The line is cut while the duel is still shown, so before the client can ask for the battle to
  // begin.
  game.line?.cut();
  await game.wait(RECONNECTED);
  expect(game.sees('FightSkin')).toBe(true);
});

test('on a slow line one match is fought at a time', async () => {
  await signUp();
  game.delayAnswers(2000);
  await game.tap(`${MATCH}.btn_pipei`);
  // The wait covers the delayed answer and the duel. The second tap thus falls between the request
  // to begin and its late answer, and must not bring up another duel.
  await game.wait(2 + DUEL);
  await game.tap(`${MATCH}.btn_pipei`);
  await game.wait(DUEL);
  expect([game.sees(DUEL_SCREEN), game.sees('FightSkin')]).toEqual([false, true]);
});

test('tasks fill with the matches, are claimed, and their dots go out', async () => {
  await signUp();
  await game.tap(`${MATCH}.btn_pipei`);
  await watch();
  await game.tap(`${OUTCOME}.btn_sure`);
  const dots = () => [ReddotEnum.wdsjmeireTaskLingquRed, ReddotEnum.wdsjTaskLingquRed].map(dot);
  // A single match fills the daily task with goal 1, while the others need 3 or more. That is why
  // one claim is enough to put out both dots.
  expect(dots()).toEqual([1, 1]);
  await game.tap(`${MATCH}.functions.taskBtn`);
  const row = 'WenDingSanJieTaskRawardView.list_meire[0]';
  await game.tap(`${row}.btn_lingqu`);
  await game.tapBeside();
  expect([dots(), game.read(row)]).toEqual([[0, 0], expect.stringContaining('已领取')]);
});

test('the card notes the visit even when the ladder is locked', async () => {
  // Level 1001 is below the 1005 that opens the ladder, so the card gives a tip instead of the
  // screen, yet the visit is still saved.
  leadTo(game.player, 1001);
  await game.reload();
  await game.enter();
  await enter();
  expect([game.read('FloatTipsView'), game.sees(SIGN_UP)]).toEqual(['关卡第1章第5关开启', false]);
  const { saveDataManager } = MainManager.gInst();
  expect(saveDataManager.get(`wendingsahnjiedengluRed${DateUtil.getOppositeDays()}`)).toBe('true');
});

test('a record without its opponent names nobody who stood there before', async () => {
  await signUp();
  await game.tap(`${MATCH}.functions.recordBtn`);
  const [player, bePlayer] = ['梅', '竹'].map((name) => ({ player: { name, zoneId: 3, fight: 123_456 } }));
  const shown = ['txt_leftName', 'txt_rightserverName', 'txt_rightName', 'txt_rightpower'];
  const tell = async (record: object) => {
    // Sent straight from the zone's player, so that the same row is filled twice: first with both
    // sides, then without the opponent. Texts left over from the first filling would show up in
    // the second reading.
    game.player.send(SC_23010, { reportList: [{ time: 1, player, ...record }] });
    await game.settle();
    return shown.map((part) => game.read(`WenDingSanJieDiRecordView.list_record[0].${part}`));
  };
  expect(await tell({ bePlayer })).toEqual(['梅', '[S3]', '竹', '战力:123456']);
  expect(await tell({})).toEqual(['梅', '', '', '']);
});
