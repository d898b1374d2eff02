/*
 * Runs a second player, usually Mei, beside the game's own client in one zone and checks what each
 * learns of the other's deeds. Mostly a screen is opened or a state read first, then the other
 * client asks for something, and after settling the screen must have changed without being opened
 * again. Later tests look at the zone itself: what a member leaves behind, and which text a
 * refused request brings. The tests and the helpers between them share the one `game`.
 */
import { type Game, startGame } from '@test/harness/Game';
import { joinGuild } from '@test/harness/joinGuild';
import { weaken } from '@test/harness/weaken';
import { moveSeasonOn, seasonOf } from '@zone/arenas/Season';
import { TestClient } from '@zone/TestClient';
import { table } from '@zone/tables';
import { beforeEach, expect, test } from 'vitest';
import { standing } from '@/arenas/TiandiBang/ladder.zone';
import { CS_20203 } from '@/arenas/TiandiBang/TiandiBang.messages';
import { CS_23001 } from '@/arenas/WenDingSanJie/WenDingSanJie.messages';
import { CS_31743 } from '@/arenas/XiuLuoZhanChang/XiuLuoZhanChang.messages';
import { DAY } from '@/core/time/duration';
import { CS_30107 } from '@/guild/activities/ZongZuLieYao/ZongZuLieYao.messages';
import { ZongzuLieYaoVo } from '@/guild/activities/ZongZuLieYao/ZongzuLieYaoVo';
import { hold, type Territory, territories } from '@/guild/activities/ZongZuLinDi/territories.zone';
import { CS_21303, SC_21306 } from '@/guild/activities/ZongZuLinDi/ZongZuLinDi.messages';
import { damageOf } from '@/guild/activities/ZongZuTrial/duel.zone';
import { type Guild, guildOf, guildsOf } from '@/guild/core/ZongZuBase/Guilds.zone';
import {
  CS_30021,
  CS_30027,
  CS_30037,
  CS_30043,
  CS_30151,
  SC_30004,
  SC_30150,
} from '@/guild/core/ZongZuBase/ZongZuBase.messages';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import { ZongZuHuoYueRank } from '@/guild/core/ZongZuHuoYue/ZongZuHuoYueRank';
import { NProtoNum } from '@/protocol/NProtoNum';
import { SC_250 } from '@/protocol/server.messages';
import { CS_827, CS_831 } from '@/social/Friend/Friend.messages';
import { PointDeed } from '@/social/Friend/FriendConst';
import { FriendCtrl } from '@/social/Friend/FriendCtrl';
import { FriendView } from '@/social/Friend/FriendView';
import { CS_31659, SC_31662 } from '@/tournaments/CampBattle/CampBattle.messages';
import { MatchResult } from '@/tournaments/CampBattle/CampBattleConst';
import { CampBattleCtrl } from '@/tournaments/CampBattle/CampBattleCtrl';
import { CS_31107, CS_31115 } from '@/tournaments/FengShenBang/FengShenBang.messages';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const screens = UIConstEnum;
const MATCH = 30;
/** A boss of the first cave. */
const WOLF = 101;

let game: Game;
// Guilds, seasons and scores changed by one test must not reach the next. `dissolvedGuild` and
// `moveTo` read this variable too, so they can only be called while a test runs.
beforeEach(async () => {
  game = await startGame();
});

test('an open screen shows what a member of the guild does', async () => {
  const mei = await joinGuild(game, '梅');
  await game.open(screens.zongzu_member);
  mei.player.setPower(987_000_000);
  mei.beat();
  await game.settle();
  // The unit 亿 is a hundred million, so 987,000,000 reads as 9.87亿. The panel above the list may
  // show other decimals; the member's own row must match exactly.
  expect(game.read('ZongZuMainInfo.power')).toMatch(/^9\.\d+亿$/);
  expect(game.read('ChildZongZuMember.list[1]')).toContain('9.87亿');

  await game.open(screens.zongzu_dtLieYaoRank);
  mei.ask(CS_30107, { id: WOLF });
  await game.settle();
  expect(game.read('ZongZuLieYaoRankView.list_rank[0]')).toContain('梅');

  await game.open(screens.zongzu_huoyue_rank);
  // A member who names his own id here leaves the guild. One row has to remain in the ranking that
  // was open all the while.
  mei.ask(CS_30037, { hid: mei.player.id });
  await game.settle();
  expect(game.get(ZongZuHuoYueRank).list.numItems).toBe(1);
});

test('a request and a gift reach the friend who looks at his list', async () => {
  const mei = TestClient.withRole(game.zone, '梅');
  await game.open(screens.friend);
  await game.tap('FriendView.baseBg.tabList[1]');
  mei.ask(CS_827, { playerId: [game.player.id] });
  await game.settle();
  const rows = game.get(FriendView).list.numItems;
  // The list may hold other rows already, so the new request is looked for in the last one: with 4
  // rows, at index 3.
  expect(game.read(`FriendView.list[${rows - 1}]`)).toContain('梅');
  await game.tap(`FriendView.list[${rows - 1}].argeeBtn`);
  mei.ask(CS_831, { giveList: [game.player.id], type: PointDeed.Give });
  await game.settle();
  expect(FriendCtrl.gInst().pointStruct.collectList).toContain(mei.player.id);
});

test('whoever is beaten in the arena sees his new score, and the opponents that he had', async () => {
  const mei = TestClient.withRole(game.zone, '梅');
  // The score expected below is that of a lost defence, so Mei has to win this fight.
  weaken(game.player);
  await game.open(screens.tiandibang);
  // Remembered before the attack: being attacked must change the score but not deal out new
  // opponents.
  const opponent = game.read('TiandiBangView.opponent0.nameLb');
  // The arena refuses a fight against somebody it has not offered, as the case with 对手已更换 further
  // down shows. Putting the player among Mei's opponents makes the request valid.
  standing(mei.player).offered = [game.player];
  mei.ask(CS_20203, { rid: game.player.id });
  await game.settle();
  expect(game.read('TiandiBangView.scoreLb')).toBe('我的积分：960');
  expect(game.read('TiandiBangView.opponent0.nameLb')).toBe(opponent);
});

test('a match of the camps stands in the lists of both, and bets of all support a side', async () => {
  const mei = TestClient.withRole(game.zone, '梅');
  await game.open(screens.campBattle);
  await game.tap('CampBattleSignUpView.btn_sign');
  // Both have to be signed up before the season moves on to the matches; otherwise they could not
  // be drawn against each other.
  mei.ask(NProtoNum.CS_31651);
  moveSeasonOn(game.zone, screens.campBattle);
  // The last two of the camp: her first opponent is the player.
  mei.beat();
  await game.wait(MATCH);
  mei.beat();
  mei.ask(NProtoNum.CS_31661);
  // If no report has come, `match` is undefined and the comparison of ids below fails, instead of
  // this line throwing.
  const [match] = mei.latest(SC_31662)?.battleData ?? [];
  CampBattleCtrl.gInst().CS_31661();
  await game.settle();
  // Both clients hold their own copy of the same match, so the report's id is what ties them
  // together.
  const mirrored = CampBattleCtrl.gInst().battleData.find(({ reportId }) => reportId === match?.reportId);
  // Each copy puts its reader first: the player is the second team in Mei's report and the first
  // in his own.
  expect([match?.twoTeam?.baseInfo?.rid, mirrored?.oneTeam?.baseInfo?.rid]).toEqual([
    game.player.id,
    game.player.id,
  ]);
  // Sets ignore order, so either may have won. Two equal results would shrink the left set to one
  // entry and fail.
  expect(new Set([match?.result, mirrored?.result])).toEqual(new Set([MatchResult.One, MatchResult.Two]));

  moveSeasonOn(game.zone, screens.campBattle);
  await game.wait(1);
  await game.tap('CampBattleEliminateView.btn_vote');
  // Strips everything but digits, so that a label with words around its number can still be
  // compared as a number.
  const backers = () => Number(game.read('CampBattlePickView.lab_count1').replace(/\D/g, ''));
  const before = backers();
  // Mei backs a match of the player's camp. The label counts backers and not what they stake, so
  // her 50 raise it by 1.
  mei.ask(CS_31659, { camp: CampBattleCtrl.gInst().camp, index: 0, num: 50, teamId: 1 });
  await game.settle();
  expect(backers()).toBe(before + 1);
});

test('whoever leaves his guild leaves what he held for it', async () => {
  const mei = await joinGuild(game, '梅');
  const plum = mei.player;
  const guild = guildOf(plum) as Guild;
  const [land] = territories(game.zone) as [Territory];
  game.zone.calendar.time += DAY;
  mei.beat();
  mei.ask(NProtoNum.CS_21003);
  mei.ask(CS_30107, { id: WOLF });
  // The territory is handed over directly in the zone, with no fight for it, since only the loss
  // of it is tested.
  hold(plum, land);
  await game.settle();
  // Both traces must exist before she leaves; otherwise the empty results further down would prove
  // nothing.
  expect([damageOf(plum) > 0, ZongzuLieYaoVo.gInst().getLieYaoData()?.hurtList]).toEqual([
    true,
    [{ memberId: plum.id, hurt: expect.any(Number) }],
  ]);
  mei.ask(CS_30037, { hid: plum.id });
  await game.settle();
  // The zone frees the land, and the one who left is told so as well: her latest message names
  // territory 0, which stands for none.
  expect([land.holder, mei.latest(SC_21306)?.territoryId]).toEqual([null, 0]);
  expect(ZongzuLieYaoVo.gInst().getLieYaoData()?.hurtList).toEqual([]);
  // Her damage must not come along into the guild she joins next, so it is read again only after
  // joining.
  mei.ask(CS_30027, { id: 0 });
  const next = guildOf(plum);
  expect([next !== guild, damageOf(plum)]).toEqual([true, 0]);
});

test('what members have done together stays with their guild, and doesn’t follow them into the next one', async () => {
  const mei = await joinGuild(game, '梅');
  // Reads the controller afresh at each call, because the same totals are compared before and
  // after a reload. Without data it gives two undefined values, which match no expected numbers.
  const totals = () => {
    const { godTime, active } = ZongZuBaseCtrl.gInst().myData ?? {};
    return [godTime, active];
  };
  // Joins with id 0 and returns the two totals that the zone last told this client, so that two
  // newcomers can be compared.
  const totalsOfNext = (newcomer: TestClient) => {
    newcomer.ask(CS_30027, { id: 0 });
    return [newcomer.latest(SC_30004)?.godTime, newcomer.latest(SC_30150)?.active];
  };
  const plum = mei.player;
  mei.ask(CS_30043, { type: 1 });
  mei.ask(CS_30151, { taskId: 1 });
  await game.settle();
  expect(totals()).toEqual([1, 10]);
  mei.ask(CS_30037, { hid: plum.id });
  const next = totalsOfNext(TestClient.withRole(game.zone, '兰'));
  // The first newcomer has done nothing before, while Mei has earned 1 and 10 elsewhere. If these
  // followed her, her totals would differ from the newcomer's.
  expect(totalsOfNext(mei)).toEqual(next);
  // A reload makes the client start anew, so the totals read afterwards show that the zone has
  // kept them for the old guild.
  await game.reload();
  await game.enter();
  expect(totals()).toEqual([1, 10]);
});

test('whoever founds a guild no longer asks to join another one', async () => {
  const mei = TestClient.withRole(game.zone, '梅');
  // A closed guild leaves the request pending, while an open one could take her at once. It needs
  // room, or the request would have no chance of being granted later.
  const closed = guildsOf(game.zone).find(({ isOpen, hasRoom }) => !isOpen && hasRoom) as Guild;
  mei.ask(CS_30027, { id: closed.id });
  mei.ask(CS_30021, { name: '听雪楼', flag: 12 });
  // Five rounds of 2 make 10 in all, time in which a request that still stood could be granted and
  // carry her off to the other guild.
  for (let beat = 0; beat < 5; beat++) {
    await game.wait(2);
    mei.beat();
  }
  expect([guildOf(mei.player)?.name, closed.members.includes(mei.player)]).toEqual(['听雪楼', false]);
});

/** A guild that its only member has left again. */
function dissolvedGuild(): number {
  const other = TestClient.withRole(game.zone, '兰');
  other.ask(CS_30021, { name: '听雪楼', flag: 12 });
  // The id is taken before she leaves, because afterwards she has no guild to read it from.
  const { id } = guildOf(other.player) as Guild;
  other.ask(CS_30037, { hid: other.player.id });
  return id;
}

/** Until a stage of a mode begins. */
function moveTo(system: number, stage: number): void {
  // Does nothing if the stage has already been reached. The stage must be one that the season
  // comes to, as nothing else ends the loop.
  while (seasonOf(game.zone, system).stage !== stage) moveSeasonOn(game.zone, system);
}

// Each row holds the exact text of the refusal, words for the title alone, and the deed that
// provokes it. The deed has to break just the one rule in question, so some rows first bring about
// whatever else the request needs.
test.each<[reason: string, what: string, ask: (mei: TestClient) => void]>([
  ['宗族已解散', 'joins a guild that is no more', (mei) => mei.ask(CS_30027, { id: dissolvedGuild() })],
  ['该名次已易主', 'fights for a place that is taken', (mei) => mei.ask(CS_31743, { rank: 1, sweep: 0 })],
  ['对手已更换', 'fights somebody else in the arena', (mei) => mei.ask(CS_20203, { rid: game.player.id })],
  [
    '报名已截止',
    'signs up for the ladder too late',
    (mei) => {
      moveTo(screens.WenDingSanJie_BaoMing, 1);
      mei.ask(CS_23001, { type: 3 });
    },
  ],
  [
    '本赛季已结束',
    'attacks a territory after the season',
    (mei) => {
      // She joins a guild first, so that the season is the reason for the refusal and not the lack
      // of a guild.
      mei.ask(CS_30027, { id: 0 });
      moveTo(screens.ZongZuLinDi_Main, 1);
      mei.ask(CS_21303, { territoryId: 1 });
    },
  ],
  [
    '封神榜已开赛，竞猜已截止',
    'guesses the podium of a tournament that has begun',
    (mei) => {
      moveTo(screens.fengshenbang, 1);
      mei.ask(CS_31107, { hid: 0, rank: 1 });
    },
  ],
  [
    '每场只能支持一方',
    'bets on both sides of a match',
    (mei) => {
      moveTo(screens.fengshenbang, 3);
      // The first bet, on side 1, is accepted; the second, on side 2, is the one refused. Both are
      // asked through the same client, as the rule holds per player.
      for (const guess of [1, 2]) mei.ask(CS_31115, { guess, guessPoint: 100 });
    },
  ],
])('"%s" hears who %s', (reason, _, ask) => {
  const mei = TestClient.withRole(game.zone, '梅');
  ask(mei);
  // A refusal carries just a code, which picks the row whose `wz` is the text shown to players. If
  // none was sent, row 0 is looked up instead.
  expect(table('ztm_007')[mei.latest(SC_250)?.code ?? 0]?.wz).toBe(reason);
});
