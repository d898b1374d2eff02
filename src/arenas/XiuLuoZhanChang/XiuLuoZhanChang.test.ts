/*
 * Plays the arena through its pages against a zone of its own, by tapping and by reading what is
 * shown. Before each test a new game is started, the player is led far enough and the main page is
 * opened, so a test begins with five tickets and no place. Where taps would take too long, tests
 * reach into the zone for places, goods or the calendar, and then settle or wait until the client
 * has caught up.
 */
import { type Game, startGame } from '@test/harness/Game';
import { weaken } from '@test/harness/weaken';
import { moveSeasonOn } from '@zone/arenas/Season';
import type { Player } from '@zone/Player';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { DAY, HOUR } from '@/core/time/duration';
import { Clock } from '@/layer/time/Clock';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { holderOf, standing, swap } from './places.zone';
import { SC_31744 } from './XiuLuoZhanChang.messages';
import { XiuLuoZhanChangCtrl } from './XiuLuoZhanChangCtrl';
import { XiuLuoZhanChangRankView } from './XiuLuoZhanChangRankView';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

/**
 * Handed to game.wait after a cut, so that the line has time to come back.
 */
const RECONNECTED = 10;
/** Until somebody attacks a player who has a place. */
const PEACE_MS = 600_000;
/**
 * The opponent's index, from 0 to 4, is put behind it.
 */
const OPPONENT = 'XiuLuoZhanChangMainView.page.com_hero';

/**
 * Replaced before each test, so the helpers below have to read it when they are called.
 */
let game: Game;
beforeEach(async () => {
  game = await startGame();
  leadTo(game.player, 1010);
  await game.settle();
  await game.open(UIConstEnum.xiuLuoZhanchang_Main);
});

/**
 * Keeps the digits alone: 第12名 gives 12. A text without digits gives 0, as Number('') is 0, so 0
 * can stand for no place.
 */
const numberIn = (target: string) => Number(game.read(target).replace(/\D/g, ''));
const tickets = () => XiuLuoZhanChangVo.gInst().getChallgeNum();

/**
 * Goes from the opponent's card over the line-up to the end of the battle. The result stays open,
 * and whoever wants to go on from the main page has to close it.
 */
async function fight(opponent = 0): Promise<void> {
  await game.tap(`${OPPONENT}${opponent}.btn_challeng`);
  await game.tap('BuzhenView.btn_challenge');
  await game.skipBattle();
}

async function openDefences(): Promise<void> {
  await game.tap('XiuLuoZhanChangMainView.functions.recordBtn');
  await game.tap('XiuLuoZhanChangRecrodView.btn_fangshou');
}

test('a victory over somebody better brings his place, on the result and on the ladder', async () => {
  expect([tickets(), game.read('XiuLuoZhanChangMainView.txt_myrank')]).toEqual([5, '未上榜']);
  // Read before the fight, since the victory changes the player's place and with it who is
  // offered.
  const rank = numberIn(`${OPPONENT}0.txt_rank`);
  await fight();
  expect(game.read('XiuLuoZhanChangJieSuanView')).toContain(`您的排名提升至：${rank}`);
  await game.tap('XiuLuoZhanChangJieSuanView.btn_sure');
  expect([tickets(), numberIn('XiuLuoZhanChangMainView.txt_myrank')]).toEqual([4, rank]);
  await game.tap('XiuLuoZhanChangMainView.btn_rank');
  expect(game.read('XiuLuoZhanChangRankView.com_self')).toMatch(
    new RegExp(`^${rank} .*${game.player.role.name}`),
  );
  // The ladder comes page by page, and scrolling to the end asks for the next one. So this goes on
  // until the row of the player's place exists.
  const { list_rank } = game.get(XiuLuoZhanChangRankView);
  while (list_rank.numItems < rank) {
    await game.scroll('XiuLuoZhanChangRankView.list_rank', list_rank.scroll.contentLength);
  }
  // Rows count from 0 and places from 1: place 37 is row 36.
  list_rank.scrollTo(rank - 1);
  expect(game.read(`XiuLuoZhanChangRankView.list_rank[${rank - 1}]`)).toContain(game.player.role.name);
});

// Both pages ask for their data when they are opened, which here happens on a dead line. The first
// row can only be filled if the request is made again after the line is back.
test.each([
  ['places', 'btn_rank', 'XiuLuoZhanChangRankView.list_rank[0]', '太初'],
  ['battles', 'functions.recordBtn', 'XiuLuoZhanChangRecrodView.list_jingong[0]', '回放'],
])('%s that were lost with the line come once it is back', async (_, button, row, text) => {
  // Gives the list of attacks its first row; without a battle there would be nothing to play back.
  await fight();
  await game.tap('XiuLuoZhanChangJieSuanView.btn_sure');
  game.line?.cut();
  await game.tap(`XiuLuoZhanChangMainView.${button}`);
  await game.wait(RECONNECTED);
  // splice(0) empties the list of errors while it is counted; the cut may leave exactly one.
  expect([game.read(row), game.errors.splice(0).length]).toEqual([expect.stringContaining(text), 1]);
});

test('whoever has fought nobody reads so, also when the answer was here before the page', async () => {
  // The empty answer is already here when the page opens, so the page must tell "no battles" from
  // "not answered yet" by what is stored.
  XiuLuoZhanChangCtrl.gInst().CG31745(0);
  await game.settle();
  await game.open(UIConstEnum.xiuLuoZhanchang_recrod);
  expect(game.read('XiuLuoZhanChangRecrodView')).toContain('暂无战报');
});

test('who stands behind the player is swept, as often as five tickets last', async () => {
  await fight();
  await game.tap('XiuLuoZhanChangJieSuanView.btn_sure');
  // The fight has cost one of the five tickets; this one brings them back to five.
  game.player.grant([[1, 1182, 1]]);
  await game.settle();
  expect(game.read(`${OPPONENT}4.btn_saodang`)).toBe('扫荡 5次');
  await game.tap(`${OPPONENT}4.btn_saodang`);
  // One tap uses up all five tickets, and with 10 fame for a battle the reward shows 50.
  expect(game.read('ViewReward')).toContain('50');
  await game.tapBeside();
  expect(tickets()).toBe(0);
  // Without tickets the same button sweeps nobody and only shows a hint.
  await game.tap(`${OPPONENT}4.btn_saodang`);
  expect(game.read('FloatTipsView')).toBe('扫荡次数不足');
});

test('a ticket that is bought counts at once and pays the next fight', async () => {
  // Takes all five tickets away, so that the challenge leads to the purchase and not to the
  // line-up.
  game.player.charge([[1, 1182, 5]]);
  await game.settle();
  await game.tap(`${OPPONENT}0.btn_challeng`);
  await game.tap('ShopBuyDlg.ok_btn');
  expect([tickets(), game.read('XiuLuoZhanChangMainView.cost_0')]).toEqual([1, '1/5']);
  await fight();
  expect(tickets()).toBe(0);
});

test('a new defence lights a dot; its page puts that out, and the defeat is seen again and avenged', async () => {
  // The victory gives the player a place, without which nobody would attack him.
  await fight();
  await game.tap('XiuLuoZhanChangJieSuanView.btn_sure');
  // Nothing else calls the player.
  for (const { key } of XiuLuoZhanChangVo.gInst().getRankRewardArr())
    XiuLuoZhanChangCtrl.gInst().CG31755(key);
  await game.settle();
  // Tickets light the dot as well, so they have to go before it can be expected to be out.
  game.player.charge([[1, 1182, tickets()]]);
  await game.settle();
  const dot = () => ReddotMgr.getValue(ReddotEnum.XiuLuoZhanchangRed);
  expect(dot()).toBe(0);

  // Makes the player weak enough to lose his defence. What comes back is the function that gives
  // him his strength again.
  const strengthen = weaken(game.player);
  // Lets the ten minutes pass at once; the short wait after it gives the attack time to reach the
  // client.
  Clock.gInst().set(Clock.gInst().now + PEACE_MS);
  await game.wait(3);
  expect(dot()).toBe(1);
  // Rewards may lie over the main page and would catch the taps that follow.
  while (game.sees('ViewReward')) await game.tapBeside();
  await openDefences();
  expect(dot()).toBe(0);
  await game.tap('XiuLuoZhanChangRecrodView.list_fangshou[0].btn_huifang');
  await game.skipBattle();
  // Watching a battle again changes nothing, so it must end without a result.
  expect(game.sees('XiuLuoZhanChangJieSuanView')).toBe(false);
  await openDefences();

  // Revenge is a real fight: it needs the old strength to be won, and a ticket, as all of them
  // were taken above.
  strengthen();
  game.player.grant([[1, 1182, 1]]);
  // The place after the defeat. A smaller number is a better place, so the revenge has to end
  // below it.
  const lost = numberIn('XiuLuoZhanChangMainView.txt_myrank');
  await game.tap('XiuLuoZhanChangRecrodView.list_fangshou[0].btn_fuchou');
  await game.skipBattle();
  expect(numberIn('XiuLuoZhanChangJieSuanView.txt_rankAdd')).toBeLessThan(lost);
});

test('from Sunday evening on nobody is fought until the next season, on Monday', async () => {
  const { calendar } = game.zone;
  const monday = calendar.weekEnd;
  // The week ends on Monday at 08:00, so eleven hours earlier it is Sunday, 21:00, the moment when
  // the rest begins.
  calendar.time = monday - 11 * HOUR;
  await game.wait(3);
  expect(game.read('XiuLuoZhanChangMainView.txt_saijiTime')).toBe('已结算');
  await game.tap(`${OPPONENT}0.btn_challeng`);
  expect(game.read('FloatTipsView')).toBe('本赛季已结算，请下赛季周一8点再参与');
  calendar.time = monday;
  await game.wait(3);
  // The fights last 7 days less 11 hours, which is 6 days and 13 hours. Some seconds have passed
  // by now, so the full hours shown are 12.
  expect(game.read('XiuLuoZhanChangMainView.txt_saijiTime')).toBe('06天12时');
});

test('whoever has lost his place with the last season is nobody to fight', async () => {
  const plum = TestClient.withRole(game.zone, '梅').player;
  const [first, ...others] = standing(game.player).offered as [Player, ...Player[]];
  // Puts the other player into the place of the first opponent, and the next line makes him the
  // one who is offered.
  swap(plum, first);
  standing(game.player).offered = [plum, ...others];
  // Two turns are needed: the first leads into the rest, where the places are kept, and the second
  // into new fights, which clears them.
  for (const _ of ['rest', 'fights']) moveSeasonOn(game.zone, UIConstEnum.xiuLuoZhanchang_Main);
  await game.wait(1);
  // A cleared place would read as 0, so anything above it means that somebody with a place is
  // offered instead.
  expect(numberIn(`${OPPONENT}0.txt_rank`)).toBeGreaterThan(0);
});

test('who is away in the evening finds its prize when he comes back', async () => {
  // Gives the player place 5 without a fight.
  swap(game.player, holderOf(game.zone, 5) as Player);
  await game.reload();
  // Two days hold two evenings, and each must send its own letter although the player is away.
  game.zone.calendar.time += 2 * DAY;
  await game.enter();
  await game.wait(3);
  const letters = [...EmailCtrl.gInst().emailDic.values()].filter(
    ({ title }) => title === '修罗战场每日奖励',
  );
  expect(letters).toHaveLength(2);
});

test('wherever the player is, the evening’s prizes are due at 21:00 by the server’s clocks', () => {
  // Moves the local time zone far from the server's, so that a calculation with local hours would
  // give other results.
  vi.stubEnv('TZ', 'America/New_York');
  // Undone even if the test fails, as later tests would otherwise run in the wrong time zone.
  onTestFinished(() => void vi.unstubAllEnvs());
  const hoursLeft = ['00:00', '20:30', '21:00', '23:00'].map((time) => {
    const now = Date.parse(`2024-07-03T${time}+08:00`);
    return XiuLuoZhanChangVo.gInst().calcTodayOpenRemainTime(now) / 3_600_000;
  });
  // At midnight 21 hours are left and at 20:30 half an hour. From 21:00 on it stays at 0 and does
  // not count towards the next evening.
  expect(hoursLeft).toEqual([21, 0.5, 0, 0]);
});

test('the chest names the next better band until the first place is reached', async () => {
  const words: string[] = [];
  // Without a place the last band is next, which ends at 999. From 60 the next one ends at 50,
  // from 5 at 3 and from 2 at 1; whoever was first has reached them all.
  for (const historyRank of [0, 60, 5, 2, 1]) {
    // Sent straight from the zone, so the best place can change without a fight.
    game.player.send(SC_31744, { historyRank });
    await game.settle();
    words.push(game.read('XiuLuoZhanChangMainView.page.btn_box.txt_desc'));
  }
  const named = [999, 50, 3, 1].map((rank) => `达到${rank}名可领取`);
  expect(words).toEqual([...named, '已全部达标']);
});
