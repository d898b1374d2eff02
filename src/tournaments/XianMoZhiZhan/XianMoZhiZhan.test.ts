/*
 * Plays the war through the client's screens against a game zone that the tests can steer. Before
 * each test a new game starts with the war running. Taps and drags act as the player,
 * game.player.send delivers single server messages to him, and game.wait lets seconds pass. Many
 * tests are about timing: late answers, lost lines, or a team-mate who acts first. They then look
 * at the visible screens, the fight type and the team that the client believes it is in.
 */
import { type Game, startGame } from '@test/harness/Game';
import { weaken } from '@test/harness/weaken';
import { beginActivities, endActivity, restartActivity, startActivity } from '@zone/core/activities';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test, vi } from 'vitest';
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { EntityMgr } from '@/battle/Fight/EntityMgr';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { fightType } from '@/core/server/fightType';
import { DAY } from '@/core/time/duration';
import type { MemorySocket } from '@/layer/host/MemorySocket';
import { Clock } from '@/layer/time/Clock';
import type { UIObject } from '@/layer/tree/UIObject';
import { openEntry } from '@/mainline/City/openEntry';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { beginRain, endRain } from './rain.zone';
import { beginWar, challengesOf, WAR } from './season.zone';
import { CS_31617, CS_31625, SC_31624, SC_31636, SC_31642 } from './XianMoZhiZhan.messages';
import { XianMoZhiZhanHongBaoView } from './XianMoZhiZhanHongBaoView';
import { pointsLine } from './XianMoZhiZhanJieSuanView';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

const LOBBY = 'XianMoZhiZhanDuiWuListView';
const TEAM = 'XianMoZhiZhanZuDuiView';
const OVERLAY = 'XianMoZhiZhanWarCom';
const CLEARED = 'XianMoZhiZhanWinJieSuanView';
const SUMMARY = 'XianMoZhiZhanJieSuanView';
const RAIN = XianMoZhiZhanHongBaoView.name;
const EVE = 'XianMoZhiZhanYuReView';
const AWAY = 'XianMoZhiZhanDuiZhangHouTaiTipsView';
const FASTEST = 5;
const BEAT = 3;
/** Nobody waits longer for the next floor. */
const LONG_ENOUGH = 9;

let game: Game;

beforeEach(async () => {
  // The zone's activities begin first, then the war itself. The beat lets the client hear of it
  // before a test opens a page.
  game = await startGame();
  beginActivities(game.zone, Infinity);
  beginWar(game.zone);
  await game.wait(BEAT);
});

const vo = () => XianMoZhiZhanVo.gInst();
const openLobby = () => game.open(WAR, { sysId: UIConstEnum.XianMoZhiZhan_zudui });

/** Waits until it is so, but not for ever. */
async function until(isSo: () => boolean): Promise<void> {
  // The look after the loop makes a condition that never came true fail here, and not at some
  // later tap.
  for (let seconds = 0; seconds < 60 && !isSo(); seconds++) await game.wait(1);
  expect(isSo()).toBe(true);
}

/** In the team of somebody made up, who soon begins to climb. */
async function followCaptain(): Promise<void> {
  await openLobby();
  await game.tap(`${LOBBY}.list_team[0].btn_add`);
  await until(() => game.sees(OVERLAY));
}

async function skipTo(screen: string): Promise<void> {
  // Forty rounds at most, so that a climb that hangs fails in the caller's expectation. The
  // overlay is looked for each time, since between battles there is nothing to skip.
  for (let battles = 0; battles < 40 && !game.sees(screen); battles++) {
    if (game.sees(OVERLAY)) await game.tap('FightSkin.foot.skipBt');
    await game.wait(2);
  }
}

test('a team is formed, takes its seats and climbs from floor to floor, up to its summary', async () => {
  await openLobby();
  await game.tap(`${LOBBY}.btn_cjdw`);
  await game.tap(`${TEAM}.head2.dragRect.btn_touchadd`);
  await until(() => vo().getMyTeamInfo()?.teamMembers.length === 3);
  const second = game.read(`${TEAM}.head2`);
  // Dropping the own seat on the second swaps the two: the first now reads as the second did, and
  // the own warOrder is 2.
  await game.drag(`${TEAM}.head1.dragRect`, `${TEAM}.head2`);
  expect([game.read(`${TEAM}.head1`), vo().myMember?.warOrder]).toEqual([second, 2]);

  await game.tap(`${TEAM}.btn_challge`);
  await skipTo(CLEARED);
  expect(game.read(CLEARED)).toContain('通关  第1层');
  await game.wait(4);
  expect(game.read(`${OVERLAY}.txt_cengshu`)).toBe('第2层');
  await skipTo(SUMMARY);
  expect(game.read(SUMMARY)).toMatch(/仙魔之战 {2}（第\d层） 仙魔积分\+\d+/);
  await game.wait(2);
  await game.tap(`${SUMMARY}.btn_sure`);
  // This end of a battle arrives when the summary is closed already. It must not bring the summary
  // back, and the whole climb has cost one challenge, from 3 to 2.
  game.player.send(NProtoNum.SC_31644);
  await game.settle();
  expect([fightType(), vo().XianMoZhiZhanInfo.changeCount, game.sees(SUMMARY)]).toEqual([0, 2, false]);
});

// Each case names a trouble, how it begins while the captain still fights, and how it is mended
// once the battle has ended.
test.each([
  ['answers slowly', () => game.delayAnswers(3500), () => {}],
  [
    'is broken',
    () => {
      // Cutting alone wouldn't do, since a lost line is taken up again. The server has to stay out
      // of reach until the mending.
      game.reachable = false;
      game.line?.cut();
    },
    () => {
      game.reachable = true;
    },
  ],
  [
    'is dead before anybody notices',
    () => vi.spyOn(game.line as MemorySocket, 'send').mockImplementation(() => {}),
    () => Clock.gInst().after(4000, () => game.line?.cut()),
  ],
  [
    'breaks before the answer has come',
    () => game.delayAnswers(3500),
    () => Clock.gInst().after(1000, () => game.line?.cut()),
  ],
])('between two battles the captain stays on the field while his line %s', async (_, disturb, mend) => {
  await openLobby();
  await game.tap(`${LOBBY}.btn_cjdw`);
  await game.tap(`${TEAM}.btn_challge`);
  const isFighting = () => EntityMgr.gInst().getIsFighting();
  await until(isFighting);
  const heard: (string | number)[] = [];
  // Both events are noted in their order. A leave_battle before the next SC_690 would mean that
  // the captain was sent off the field.
  for (const event of [MsgType.leave_battle, NProtoNum.SC_690] as const)
    GameWorld.control.on(event, () => heard.push(event), {});
  disturb();
  await until(() => !isFighting());
  mend();
  await until(() => heard.length > 0);
  game.errors.splice(0);
  expect(heard).toEqual([NProtoNum.SC_690]);
});

test('who has waited for his captain in vain is led back to the next battle', async () => {
  await openLobby();
  await game.tap(`${LOBBY}.list_team[0].btn_add`);
  ViewMgr.close(WAR);
  await until(() => game.sees(OVERLAY));
  // Only this member gets the fastest speed, so his battle is over before his captain's and no
  // next one is there yet. He falls back to the main line until the overlay returns without a tap.
  game.player.send(SC_31636, { rate: FASTEST });
  await until(() => !fightType());
  expect(game.sees('MainLineChalView')).toBe(true);
  await until(() => game.sees(OVERLAY));
});

test('a team-mate who goes up to the next floor first takes everybody along', async () => {
  await openLobby();
  await game.tap(`${LOBBY}.btn_cjdw`);
  const friend = TestClient.withRole(game.zone, '梅');
  friend.ask(CS_31625, { teamId: vo().getMyTeamInfo()?.teamId });
  await game.settle();
  await game.tap(`${TEAM}.btn_challge`);
  await skipTo(CLEARED);
  // Type 1 asks for the next battle. Coming from the team-mate, it has to close the own cleared
  // screen, which nobody has tapped here.
  friend.ask(CS_31617, { type: 1 });
  await game.settle();
  expect([game.sees(CLEARED), game.read(`${OVERLAY}.txt_cengshu`)]).toEqual([false, '第2层']);
  await game.wait(LONG_ENOUGH);
  expect(game.sees(OVERLAY)).toBe(true);
});

test('the question whether to leave stands while the next battle begins', async () => {
  await followCaptain();
  await game.tap(`${OVERLAY}.btn_tuichu`);
  // Each battle brings a new object, so another identity shows that the next one has begun under
  // the open question.
  const { fightData } = FightCtrl.gInst();
  await until(() => FightCtrl.gInst().fightData !== fightData);
  await game.tap('ViewComAlert.okBt');
  expect([fightType(), vo().isInTeam]).toEqual([0, false]);
});

test('a team that is formed before the list of others has come stays open', async () => {
  // The list that the lobby asks for arrives only after the button has been tapped. Its SC_31604
  // closes the team's page unless the player is in a team or forming one.
  game.delayAnswers(2500);
  await openLobby();
  await game.tap(`${LOBBY}.btn_cjdw`);
  await game.wait(2 * BEAT);
  expect([vo().isInTeam, game.sees(TEAM)]).toEqual([true, true]);
});

test('a member follows his captain, whose skip begins the next battle once', async () => {
  await followCaptain();
  const battles: unknown[] = [];
  GameWorld.control.on(NProtoNum.SC_690, (battle) => battles.push(battle), {});
  for (const button of ['skipBt', 'speedBt']) {
    await game.tap(`FightSkin.foot.${button}`);
    expect(game.read('FloatTipsView')).toBe('只有队长可修改战斗加速和跳过');
    // Without the wait the second button could pass on the tip that the first has left.
    await game.wait(BEAT);
  }
  await until(() => battles.length > 0);
  // Time enough for a second message, which would show that the skip has begun the battle twice.
  await game.wait(2 * BEAT);
  expect(battles).toHaveLength(1);

  const own = FightCtrl.gInst().maxSpeedIndex;
  // One step above the player's own maximum: the captain's speed has to hold even after
  // vip_level_update. Once the player has left, his speed is back at 1.
  game.player.send(SC_31636, { rate: own + 1 });
  await game.settle();
  GameWorld.control.notify(MsgType.vip_level_update);
  expect(FightCtrl.gInst().curSpeedIndex).toBe(own + 1);
  await game.tap(`${OVERLAY}.btn_tuichu`);
  await game.tap('ViewComAlert.okBt');
  expect([fightType(), FightCtrl.gInst().curSpeedIndex, vo().isInTeam]).toEqual([0, 1, false]);
});

test('a member hears that his captain is away, and fights on once he is back', async () => {
  await followCaptain();
  game.player.send(SC_31636, { rate: FASTEST });
  // Type 1 says that the captain's game is in the background. The faster member finishes first and
  // sees the notice, which the next battle has to take away again.
  game.player.send(SC_31642, { type: 1 });
  await until(() => game.sees(AWAY));
  const { fightData } = FightCtrl.gInst();
  await until(() => FightCtrl.gInst().fightData !== fightData);
  await game.settle();
  expect([game.sees(AWAY), game.sees(OVERLAY)]).toEqual([false, true]);
});

test('who leaves while the captain ends the battle hears no more of it', async () => {
  await followCaptain();
  // The answer to leaving is still under way when SC_31640 ends the battle. The wait of 6 seconds
  // outlasts the delay of 2.5.
  game.delayAnswers(2500);
  await game.tap(`${OVERLAY}.btn_tuichu`);
  await game.tap('ViewComAlert.okBt');
  game.player.send(NProtoNum.SC_31640);
  await game.wait(2 * BEAT);
  expect([fightType(), vo().isInTeam, game.sees('FloatTipsView')]).toEqual([0, false, false]);
});

test.each([
  ['a lost line', async () => game.line?.cut()],
  [
    'a restart',
    async () => {
      await game.reload();
      await game.enter();
    },
  ],
])('after %s the team is still there, and can be left', async (_, interrupt) => {
  await openLobby();
  await game.tap(`${LOBBY}.btn_cjdw`);
  await interrupt();
  // Twelve seconds for the line to come back and the client to learn of its team again.
  await game.wait(4 * BEAT);
  game.errors.splice(0);
  expect(vo().isInTeam).toBe(true);
  await game.open(UIConstEnum.XianMoZhiZhan_cjzhudui);
  await game.tap(`${TEAM}.btn_tuichu`);
  expect([vo().isInTeam, game.sees(TEAM)]).toEqual([false, false]);
});

test('the war opens under its second id, too', async () => {
  const { XianMoZhiZhan_porch_kafu: second } = UIConstEnum;
  // The tables list the war under its first id only, so its row is copied for the second with id
  // and type replaced. The page is still asked for by WAR and shows its first tab, the ranks.
  const row = rowIn(Config.huodong_209, WAR);
  Object.assign(Config.huodong_209, { [second]: { ...row, id: second, type: second } });
  endActivity(game.zone, WAR);
  startActivity(game.zone, second, () => {});
  await game.settle();
  await game.open(WAR);
  expect(game.sees('XianMoZhiZhanRankView')).toBe(true);
});

test('with the war its pages end, also over another home than the city', async () => {
  await game.open(UIConstEnum.yishou);
  await openLobby();
  endActivity(game.zone, WAR);
  await game.wait(BEAT);
  expect(game.sees(LOBBY)).toBe(false);
});

test('a captain who has spent his last challenge goes on climbing, and assists until the next day', async () => {
  challengesOf(game.player).left = 1;
  // A weakened player loses soon, so each climb comes to its summary within the rounds of skipTo.
  weaken(game.player);
  await openLobby();
  await game.tap(`${LOBBY}.btn_cjdw`);
  // The first climb spends the last challenge as a fighter. In the second the player assists with
  // state 1, which costs nothing and leaves the count at 0.
  for (const assists of [0, 1]) {
    await game.open(UIConstEnum.XianMoZhiZhan_cjzhudui);
    expect(vo().myMember?.state).toBe(assists);
    await game.tap(`${TEAM}.btn_challge`);
    await skipTo(SUMMARY);
    await game.wait(2);
    await game.tap(`${SUMMARY}.btn_sure`);
    await game.settle();
  }
  expect(vo().XianMoZhiZhanInfo.changeCount).toBe(0);
  game.zone.calendar.time += DAY;
  await game.wait(BEAT);
  expect([vo().XianMoZhiZhanInfo.changeCount, vo().myMember?.state]).toEqual([3, 0]);
});

test('another fight asks whether to leave the team, and then begins', async () => {
  await openLobby();
  await game.tap(`${LOBBY}.btn_cjdw`);
  // Closes the team's page, but the player stays in the team, which is what the question is about.
  await game.tapBeside();
  const rival = game.zone.players.find((player) => player !== game.player);
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.qiecuo,
    deploymentStatus: BuzhenViewState.attack,
    key: rival?.id,
  });
  await game.settle();
  await game.tap('BuzhenView.btn_challenge');
  expect(game.read('ViewComAlert')).toContain('是否退出队伍？');
  await game.tap('ViewComAlert.okBt');
  await game.settle();
  expect([vo().isInTeam, fightType() > 0]).toEqual([false, true]);
});

test('a war that ends while the line is lost sets its teams free', async () => {
  await openLobby();
  await game.tap(`${LOBBY}.btn_cjdw`);
  ViewMgr.close(WAR);
  // The line goes first, so the end of the war can't reach the client, which has to find out after
  // the reconnect that its team is gone.
  game.line?.cut();
  endActivity(game.zone, WAR);
  await game.wait(4 * BEAT);
  game.errors.splice(0);
  expect([vo().isInTeam, game.sees(TEAM)]).toEqual([false, false]);
});

test('the city leads to the gift of the day before the war, which can be claimed once, until that begins', async () => {
  // The war is running already, so the activity starts over to get back to the day before it.
  restartActivity(game.zone, WAR, {});
  await game.open(UIConstEnum.main_city);
  openEntry(WAR);
  await game.settle();
  expect([ReddotMgr.getValue(WAR), game.read(`${EVE}.claimLb`)]).toEqual([1, '点击领取']);
  await game.tap(`${EVE}.img_touch`);
  await game.tapBeside();
  expect([ReddotMgr.getValue(WAR), game.read(`${EVE}.claimLb`)]).toEqual([0, '已领取']);
  beginWar(game.zone);
  await game.settle();
  ViewMgr.gInst().refresh();
  await game.settle();
  expect(game.sees(EVE)).toBe(false);
});

test('packets rain over the city, and only as long as they do', async () => {
  const rain = async () => {
    beginRain(game.zone);
    await game.wait(BEAT);
  };
  await openLobby();
  await game.open(UIConstEnum.MainLineChallenge);
  // Away from the city the rain is only kept in popData. Its end empties that, so the city opened
  // afterwards has no packets.
  await rain();
  expect(game.sees(RAIN)).toBe(false);
  endRain(game.zone);
  await game.wait(BEAT);
  await game.open(UIConstEnum.main_city);
  expect(game.sees(RAIN)).toBe(false);

  await rain();
  await game.wait(1);
  // Each press grabs one packet, and the limit of 10 comes from the tables, hence 2/10.
  for (const packet of game.get(XianMoZhiZhanHongBaoView).children.slice(0, 2))
    game.press(packet as UIObject);
  await game.lift();
  expect(game.read('XianMoZhiZhanHongBaoItemView')).toContain('今日上限：2/10');
});

test('whoever has grabbed all packets of the day sees the rain again tomorrow', async () => {
  const rains = async () => {
    game.player.send(NProtoNum.SC_31622);
    await game.wait(2);
    return game.sees(RAIN);
  };
  await game.open(UIConstEnum.main_city);
  // With leftNum 0 no grab is left today, so a further SC_31622 must not open the rain until the
  // day changes.
  game.player.send(SC_31624, { leftNum: 0, reward: 8 });
  await game.settle();
  expect(await rains()).toBe(false);
  game.zone.calendar.time += DAY;
  await game.wait(BEAT);
  expect(await rains()).toBe(true);
});

// The bracket names just the shares that are there, and falls away without any. They aren't added
// to the points: 120 stays 120 with or without the 30 and the 5.
test.each([
  [{ point: 120, point2: 30, point3: 5 }, '仙魔积分+120(助力积分+30，大神积分+5)'],
  [{ point: 120, point2: 30 }, '仙魔积分+120(助力积分+30)'],
  [{ point: 120, point3: 5 }, '仙魔积分+120(大神积分+5)'],
  [{}, '仙魔积分+0'],
])('points of %o', (details, text) => {
  expect(pointsLine(details)).toBe(text);
});
