/*
 * Plays the guild screens from the player's side against a zone that answers him. A new game
 * starts before each test; the test then taps controls or calls the controller, lets the game
 * settle so that requests and answers have passed, and compares what the screens show with what
 * the controller and the zone hold. Other players are TestClients in the same zone, whose latest
 * message of a kind can be read. For states that play would reach slowly, tests send a server
 * message themselves or change the guild in the zone.
 */
import { type Game, startGame } from '@test/harness/Game';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test, vi } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DAY } from '@/core/time/duration';
import { UIRoot } from '@/layer/stage/UIRoot';
import { UIComponent } from '@/layer/tree/UIComponent';
import { Config } from '@/tables/Config';
import { fromTo } from '@/tables/fromTo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ChildZongZuLog } from './ChildZongZuLog';
import { ComMenu } from './ComMenu';
import { type Guild, guildOf, guildsOf, personOf } from './Guilds.zone';
import {
  CS_30021,
  CS_30027,
  CS_30037,
  SC_30000,
  SC_30008,
  SC_30028,
  SC_30038,
  SC_30040,
  SC_30050,
  SC_30052,
  SC_30054,
} from './ZongZuBase.messages';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';
import { ZongZuConst } from './ZongZuConst';
import { ZongZuReward } from './ZongZuReward';

const { memb, zuzhang, fu_zuzhang, zhanglao } = ZongZuConst;
/**
 * The flag that founders choose here. Lists count from 0, so on the flag screen it is tapped as
 * row 11.
 */
const GOURD = 12;
const BEAT = 3;
const RECONNECTED = 10;
/**
 * Positions in the tab bar of ZongZuMainInfo; tab 0 holds the members.
 */
const REVIEW = 1;
const LOG = 2;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * These look the instance up at each call, since a new game starts before each test and a
 * reference kept from an earlier one could be stale.
 */
const guild = () => ZongZuBaseCtrl.gInst();
const role = () => RoleCtrl.gInst().getRoleInfo();
const isLit = (key: UIConstEnum | ReddotEnum) => ReddotMgr.getValue(key) > 0;

/**
 * Asks by the controller and skips the form. It doesn't check the outcome, so the test of
 * forbidden names can use it too and finds the player still without a guild.
 */
async function found(name = '青云门'): Promise<void> {
  guild().CS_30021(name, GOURD);
  await game.settle();
}

test('who is in no guild hears so whenever he asks one, and only then', async () => {
  const refuse = vi.spyOn(game.player, 'refuse');
  // A new day and some waiting give the client the chance to send guild requests of its own. The
  // zone refuses such a request from a player without a guild, so a single one would show up in
  // the spy.
  game.zone.calendar.time += DAY;
  await game.wait(BEAT);
  expect(refuse).not.toHaveBeenCalled();
  guild().CS_30051();
  await game.settle();
  expect(game.read('FloatTipsView')).toBe('未加入宗族');
});

test('a newcomer founds a guild, admits who applies, appoints him and claims what the level brings', async () => {
  ViewMgr.open(UIConstEnum.zongzu_main);
  await game.settle();
  // The s flag lets the dot cross line breaks, so this checks both names and their order in the
  // list.
  expect(game.read('ZongZuJoin.list')).toMatch(/潜龙殿.*凌云剑宗/s);
  await game.tap('ZongZuJoin.createBt');
  await game.tap('ZongZuCreate.changeBt');
  await game.tap(`ZongZuChangeFlag.list[${GOURD - 1}]`);
  await game.tap('ZongZuChangeFlag.okBt');
  // The first tap comes with an empty name: it must bring the notice and leave the form open, for
  // the next steps type into that same form.
  await game.tap('ZongZuCreate.createBt');
  expect(game.read('FloatTipsView')).toContain('请输入宗族名称');
  await game.type('ZongZuCreate.nameInput', '青云门');
  await game.tap('ZongZuCreate.createBt');
  expect([game.sees('ZongZuJoin'), game.sees('ZongZuCreate'), guild().myData?.union.flag]).toEqual([
    false,
    false,
    GOURD,
  ]);
  // The founder is the sole member, hence 1 of 22 places.
  expect(game.read('ChildZongZu')).toMatch(/族长 .*青云门.*成员：1\/22/s);

  // Nobody in this test applies by hand; the applicant turns up in the zone during this wait. His
  // arrival must light the review entry and the guild's entry above it.
  await game.wait(20);
  expect([isLit(UIConstEnum.zongzu_shenhe), isLit(UIConstEnum.zongzu)]).toEqual([true, true]);
  await game.tap('ZongZuYard.leader');
  await game.tap(`ZongZuMainInfo.baseBg.tabList[${REVIEW}]`);
  // Read before the tap, because an accepted player leaves applyList, and the log is searched for
  // his name further down.
  const applicant = guild().myData?.applyList[0]?.name ?? '';
  await game.tap('ChildZongZuShenHe.list[0].acceptBt');
  await game.tap('ZongZuMainInfo.baseBg.tabList[0]');
  // Row 0 is the leader himself, so the newly admitted member stands in row 1.
  await game.tap('ChildZongZuMember.list[1].powerLb');
  expect(game.read('ComMenu')).toBe('转让族长 任命副族长 任命长老 请离宗族');
  // The second entry of the menu just read, 任命副族长. Choosing it must also close the menu.
  await game.tap('ComMenu.list[1]');
  expect([game.sees('ComMenu'), game.read('ChildZongZuMember.list[1].jobLb')]).toEqual([false, '副族长']);

  await game.tap(`ZongZuMainInfo.baseBg.tabList[${LOG}]`);
  expect(game.read('ChildZongZuLog')).toContain(`任命${applicant}为副族长`);
  // An entry whose id the client has no text for must be left out instead of making an empty row
  // or failing.
  game.player.send(SC_30050, { logs: [{ id: 987_654 }] });
  await game.settle();
  expect(game.get(ChildZongZuLog).list.numItems).toBe(0);
  await game.tap('ZongZuMainInfo.rewardBt');
  await game.tap('ZongZuReward.list[0].claimBt');
  expect(guild().myData?.personData.rewardLevels).toEqual([1]);
  await game.tapBeside();
  const rewards = game.get(ZongZuReward).list;
  // With level 1 claimed, level 2 moves to the top while the list still has 20 rows. The dot goes
  // out because the guild has reached no further level.
  expect([game.read('ZongZuReward.list[0].titleLb'), rewards.numItems]).toEqual(['宗族达到2级', 20]);
  expect(isLit(UIConstEnum.zongzu_level_reward)).toBe(false);
});

test('of a long history only the rows in view are made', async () => {
  await found();
  await game.open(UIConstEnum.zongzu_member);
  await game.tap(`ZongZuMainInfo.baseBg.tabList[${LOG}]`);
  const [founding] = guild().myData?.logs ?? [];
  // The founding entry is copied 500 times with times 1 to 500, so each row has a valid text. The
  // list must count them all and yet build fewer than 30 row objects.
  game.player.send(SC_30050, { logs: fromTo(1, 500).map((time) => ({ ...founding, time })) });
  await game.settle();
  const { list } = game.get(ChildZongZuLog);
  expect([list.numItems, list.numChildren < 30]).toEqual([500, true]);
});

test('the leadership changes hands, and the founder leaves for another guild', async () => {
  await found();
  const friend = TestClient.withRole(game.zone, '梅');
  const plum = friend.player.id;
  const { id = 0 } = guild().myData?.union ?? {};
  friend.ask(CS_30027, { id });
  // The new guild isn't open, so the request makes 梅 an applicant and not a member; apply is 1
  // because the zone receives her before it builds the answer.
  expect(friend.latest(SC_30028)?.union?.apply).toBe(1);
  await game.settle();
  expect(isLit(UIConstEnum.zongzu_shenhe)).toBe(true);
  guild().CS_30029([plum], 1);
  await game.settle();
  // Both sides must agree: the newcomer hears her own job, and the leader's client finds her among
  // its members.
  expect([friend.latest(SC_30000)?.personData?.job, guild().getMemDataById(plum)?.job]).toEqual([memb, memb]);

  await game.open(UIConstEnum.zongzu_member);
  // A leader may not leave while others remain, so the zone refuses this and the founder has to
  // hand over first.
  guild().CS_30037(role()?.heroId ?? 0);
  await game.settle();
  expect(game.read('FloatTipsView')).toContain('请先转让族长之位');
  // 兰 applies before the handover, so that there is an applicant of whom the new leader has to be
  // told.
  TestClient.withRole(game.zone, '兰').ask(CS_30027, { id });
  await game.tap('ChildZongZuMember.list[1].powerLb');
  await game.tap('ComMenu.list[0]');
  // Choosing the entry merely asks for confirmation. The job must stay as it is until okBt is
  // tapped.
  expect(guild().myData?.personData.job).toBe(zuzhang);
  await game.tap('ViewComAlert.okBt');
  expect([guild().getRoleByPos(zuzhang)[0]?.info?.rid, guild().myData?.personData.job]).toEqual([plum, memb]);
  // The zone announces the old leader's new job first and the new leader's second, so the latest
  // message is about 梅.
  expect(friend.latest(SC_30040)).toEqual({ memberId: plum, job: zuzhang });
  expect(friend.latest(SC_30054)?.applyList.map(({ name }) => name)).toEqual(['兰']);
  // Row 0 now shows the new leader. The founder is a plain member, so the tap opens no menu for
  // him and the review tab is hidden.
  await game.tap('ChildZongZuMember.list[0].powerLb');
  expect([game.sees('ComMenu'), game.sees('ZongZuMainInfo.baseBg.tabList[1]')]).toEqual([false, false]);

  await game.tap('ChildZongZuMember.leaveBt');
  await game.tap('ViewComAlert.okBt');
  expect([game.sees('ZongZuMainInfo'), game.sees('ZongZuMain'), role()?.unionId]).toEqual([false, false, 0]);
  // The member who stays behind is sent the shorter list as well, not just the one who left.
  expect(friend.latest(SC_30052)?.memberList).toHaveLength(1);
  await game.open(UIConstEnum.zongzu_join_list);
  await game.tap('ZongZuJoin.quickBt');
  expect([game.sees('ZongZuJoin'), game.sees('ZongZuMain'), role()?.unionName]).toEqual([
    false,
    true,
    '凌云剑宗',
  ]);
});

test('who is removed while a pop-up of the guild is open stands on a home screen again', async () => {
  await found();
  await game.open(UIConstEnum.zongzu_member);
  // Leaves the confirmation open without answering it. With the reward screen opened after it, the
  // removal meets several guild screens at once.
  await game.tap('ChildZongZuMember.leaveBt');
  await game.open(UIConstEnum.zongzu_level_reward);
  // A dot with a key of its own, which the removal must leave alone: it is still lit at the end,
  // while the guild's entry is dark.
  ReddotMgr.setValue(ReddotEnum.zongzu_trial, 1);
  // The hid is the player's own, which makes this his removal and not that of a fellow member.
  game.player.send(SC_30038, { hid: role()?.heroId });
  await game.settle();
  const screens = ['ZongZuMain', 'ZongZuMainInfo', 'ZongZuReward', 'ViewComAlert'];
  expect(screens.filter((name) => game.sees(name))).toEqual([]);
  expect([game.sees('MainLineChalView'), role()?.unionName, guild().memData.size]).toEqual([true, '', 0]);
  expect([isLit(UIConstEnum.zongzu), isLit(ReddotEnum.zongzu_trial)]).toEqual([false, true]);
  // The next day brings chances that only members have.
  ReddotMgr.gInst().setValue(UIConstEnum.zongzu_main, 0, true);
  ReddotMgr.setValue(UIConstEnum.zongzu_main, 1);
  // The dot below is set, yet the guild's entry stays dark as long as the player has no guild.
  expect(isLit(UIConstEnum.zongzu)).toBe(false);

  // Nothing sets the dot again here. Joining alone must bring the waiting dot up to the guild's
  // entry and on to main_city.
  game.player.send(SC_30000, { union: { id: 7, name: '药葫谷', level: 1, flag: GOURD } });
  await game.settle();
  expect([isLit(UIConstEnum.zongzu), isLit(UIConstEnum.main_city)]).toEqual([true, true]);
});

test('what arrives for a member neither opens nor closes screens; without a guild it changes nothing', async () => {
  // Both messages concern members, and the player has no guild yet, so neither may create myData
  // or fill memData.
  game.player.send(SC_30040, { memberId: role()?.heroId, job: zuzhang });
  game.player.send(SC_30052, { memberList: [{ job: memb, info: { rid: 5 } }] });
  await game.settle();
  expect([guild().myData, guild().memData.size]).toEqual([undefined, 0]);
  await found();
  ViewMgr.close(UIConstEnum.zongzu_main);
  await game.open(UIConstEnum.zongzu_join_list);
  // The id is that of the guild he is already in. This is an update and not an admission, so the
  // level changes while the hall stays closed and the join list open.
  game.player.send(SC_30000, { union: { id: guild().myData?.union.id, name: '青云门', level: 2 } });
  await game.settle();
  expect([game.sees('ZongZuMain'), game.sees('ZongZuJoin'), guild().myData?.union.level]).toEqual([
    false,
    true,
    2,
  ]);
});

test('who is there stands before the others, then who ranks higher', async () => {
  await found();
  const now = game.zone.time;
  // A lastLoginOut of 0 means online; other values are the second at which the member was last
  // there. Presence outweighs rank, so the leader 丁, gone for 30 seconds, comes after the plain
  // member 甲. Within each half rank decides: 丙 before 甲, 丁 before 乙. The 90 minutes of 乙 show as
  // one full hour.
  const members = [
    ['甲', memb, 0],
    ['乙', zhanglao, now - 90 * 60],
    ['丙', zhanglao, 0],
    ['丁', zuzhang, now - 30],
  ] as const;
  await game.open(UIConstEnum.zongzu_member);
  const memberList = members.map(([name, job, lastLoginOut], index) => {
    return { job, lastLoginOut, info: { rid: index + 1, name, head: 2001, headIcon: 3001 } };
  });
  game.player.send(SC_30052, { memberList });
  await game.settle();
  const rows = [0, 1, 2, 3].map((row) => `ChildZongZuMember.list[${row}]`);
  expect(rows.map((row) => game.read(`${row}.names.nameLb`) + game.read(`${row}.stateLb`))).toEqual([
    '丙在线',
    '甲在线',
    '丁离线',
    '乙离线01时',
  ]);
});

// The menu never offers the post that the member already holds, and 撤销职位 appears just for those
// who have one to lose. A deputy can neither hand over the leadership nor name another deputy.
test.each([
  ['a leader', zuzhang, fu_zuzhang, '转让族长 任命长老 撤销职位 请离宗族'],
  ['a leader', zuzhang, zhanglao, '转让族长 任命副族长 撤销职位 请离宗族'],
  ['a deputy', fu_zuzhang, zhanglao, '撤销职位 请离宗族'],
  ['a deputy', fu_zuzhang, memb, '任命长老 请离宗族'],
])('%s can do with a member what his position allows (%i over %i)', (_, job, target, entries) => {
  const menu = ComMenu.createInstance();
  menu.setData(job, target, 1);
  expect(game.read(menu)).toBe(entries);
});

test('the menu of a member closes when another one takes his place', async () => {
  await found();
  const members = ['甲', '乙'].map((name, index) => ({ info: { name, rid: index + 1 } }));
  const show = async (memberList: typeof members) => {
    game.player.send(SC_30052, { memberList });
    await game.settle();
    return game.sees('ComMenu');
  };
  await game.open(UIConstEnum.zongzu_member);
  await show(members);
  await game.tap('ChildZongZuMember.list[0].powerLb');
  // The array is evaluated in order. The same list sent again keeps the menu open; then 甲 is
  // dropped, 乙 moves up into row 0, and a menu left open there would act on the wrong member.
  expect([await show(members), await show(members.slice(1))]).toEqual([true, false]);
});

// The row is 100 high. From 300 the menu starts at its lower edge, 400. From 1160 that would be
// 1260, too far down, so the menu starts at 840, which is 320 above the row.
test.each([
  ['below a row', 300, 400],
  ['above one at the foot', 1160, 840],
])('the menu opens %s', (_, top, place) => {
  const row = UIRoot.gInst().view.addChild(new UIComponent());
  row.setSize(720, 100);
  row.setPosition(0, top);
  const menu = ComMenu.createInstance();
  menu.showBy(row);
  expect(menu.y).toBe(place);
});

test('worship and activity have their dots', async () => {
  // Known rows for the limits that the dots depend on: one free worship, a worship reward at 5, an
  // activity reward at 100.
  Object.assign(Config.zzjs_217, { 1: { id: 1, cs: 1 } });
  Object.assign(Config.zzljjs_217, { 1: { id: 1, cs: 5 } });
  Object.assign(Config.zzhyjl_217, { 1: { id: 1, zhyz: 100 } });
  const dotsFor = async (godTime: number, active: number, personData: object) => {
    game.player.send(SC_30000, { union: { id: 7, level: 1, flag: GOURD }, godTime, active, personData });
    await game.settle();
    return [isLit(UIConstEnum.zongzu_jisi), isLit(UIConstEnum.zongzu_huoyue)];
  };
  // The free worship is still to be had, which lights the first dot; 99 is one short of the
  // activity reward.
  expect(await dotsFor(0, 99, {})).toEqual([true, false]);
  // The free worship is used and 4 worships don't reach 5, so the first dot is dark. Activity has
  // reached exactly 100, which is enough.
  expect(await dotsFor(4, 100, { freeGodTime: 1 })).toEqual([false, true]);
  // The fifth worship brings a reward to claim, while that for activity is already claimed.
  expect(await dotsFor(5, 100, { freeGodTime: 1, activeReward: [100] })).toEqual([true, false]);
  // With the worship reward claimed too and no activity, nothing is left to show.
  expect(await dotsFor(5, 0, { freeGodTime: 1, rewards: [1] })).toEqual([false, false]);
});

// One name for each rule: an underscore, the name of a guild that the zone already has, and a name
// that is empty once trimmed.
test.each([
  ['青_云', '名字中有不能使用的字符'],
  ['潜龙殿', '名字已被使用'],
  [' ', '名字不能为空'],
])('no guild can be called "%s"', async (name, reason) => {
  await found(name);
  expect([game.read('FloatTipsView'), guild().myData]).toEqual([reason, undefined]);
});

test('who is invited joins with a tap', async () => {
  const { syData } = guild();
  expect(syData.map(({ name }) => name)).toEqual(['凌云剑宗', '净莲阁']);
  await game.open(UIConstEnum.zongzu_shouyao);
  await game.tap('ZongZuShouYao.list[0].refuseBt');
  expect(game.read('ZongZuShouYao.list')).not.toContain('凌云剑宗');
  // Row 0 again: the refused invitation has gone and 净莲阁 has moved up.
  await game.tap('ZongZuShouYao.list[0].acceptBt');
  expect([game.sees('ZongZuShouYao'), game.sees('ZongZuMain'), role()?.unionName]).toEqual([
    false,
    true,
    '净莲阁',
  ]);
});

test('who is admitted while he fights sees the hall when he has left the battle', async () => {
  RoleCtrl.gInst().CS_193(game.zone.players[0]?.id ?? 0);
  await game.settle();
  // With id 0 the zone picks an open guild with room and admits the player at once, here in the
  // middle of his battle.
  guild().CS_30027(0);
  await game.skipBattle();
  // He is a member already, but the hall must wait until the reward screen of the battle is closed
  // as well.
  expect([role()?.unionName, game.sees('ZongZuMain')]).toEqual(['凌云剑宗', false]);
  ViewMgr.close(UIConstEnum.MainLineChalReward);
  await game.settle();
  expect(game.sees('ZongZuMain')).toBe(true);
});

test('who is removed again before his battle ends stays where it leaves him', async () => {
  RoleCtrl.gInst().CS_193(game.zone.players[0]?.id ?? 0);
  await game.settle();
  guild().CS_30027(0);
  await game.settle();
  // By now the hall is waiting for the end of the battle. Losing the guild must cancel that, and
  // must not put the join list in its place.
  guild().CS_30037(game.player.id);
  await game.skipBattle();
  ViewMgr.close(UIConstEnum.MainLineChalReward);
  await game.settle();
  expect([role()?.unionId, game.sees('ZongZuMain'), game.sees('ZongZuJoin')]).toEqual([0, false, false]);
});

test('a guild that is no more leaves the list once the player hears so', async () => {
  const founder = TestClient.withRole(game.zone, '梅');
  founder.ask(CS_30021, { name: '听雪楼', flag: GOURD });
  await game.open(UIConstEnum.zongzu_join_list);
  // Each row ends with its button 申请, so splitting there gives one piece per row, and the index of
  // the piece is that of the row.
  const row = game
    .read('ZongZuJoin.list')
    .split('申请')
    .findIndex((text) => text.includes('听雪楼'));
  // The sole member may leave although he leads, and the guild ends with him. The player's list
  // still shows it, so he can tap a row that has no guild any more.
  founder.ask(CS_30037, { hid: founder.player.id });
  await game.tap(`ZongZuJoin.list[${row}].applyBt`);
  expect(game.read('FloatTipsView')).toBe('宗族已解散');
  expect(game.read('ZongZuJoin.list')).not.toContain('听雪楼');
});

test('who is admitted while his line is broken finds himself in the hall', async () => {
  const closed = guildsOf(game.zone).find(({ isOpen, hasRoom }) => !isOpen && hasRoom);
  await game.open(UIConstEnum.zongzu_join_list);
  game.line?.cut();
  // The guild admits him in the zone while no message can reach the client, so the client has to
  // find out after it has reconnected.
  closed?.admit(game.player);
  await game.wait(RECONNECTED);
  expect([game.sees('ZongZuJoin'), game.sees('ZongZuMain')]).toEqual([false, true]);
});

test('who admits everybody to a full guild hears once that it is full', async () => {
  await found();
  const own = guildOf(game.player) as Guild;
  const strangers = game.zone.players.filter((player) => !guildOf(player)).slice(0, 3);
  for (const stranger of strangers) own.receive(stranger);
  // Set after the strangers have applied: the guild then counts as full without having to be
  // filled.
  vi.spyOn(own, 'hasRoom', 'get').mockReturnValue(false);
  const refuse = vi.spyOn(game.player, 'refuse');
  await game.open(UIConstEnum.zongzu_member);
  await game.tap(`ZongZuMainInfo.baseBg.tabList[${REVIEW}]`);
  await game.tap('ChildZongZuShenHe.acceptBt');
  // Three applicants fail but cause one refusal, and all three stay on the list for later.
  expect([refuse.mock.calls.length, guild().myData?.applyList.length]).toEqual([1, 3]);
});

test('a player is told who invites him', async () => {
  await found();
  const friend = TestClient.withRole(game.zone, '梅');
  await game.open(UIConstEnum.zongzu_yaoqing);
  guild().CS_30033([friend.player.id]);
  await game.settle();
  expect(friend.latest(SC_30008)?.invite?.name).toBe('青云门');
  await game.tap('ZongZuYaoQing.inviteBt');
  // One tap invites all six players on offer, and each is then marked as invited.
  expect(guild().yaoqingData.map(({ status }) => status)).toEqual([1, 1, 1, 1, 1, 1]);
});

test('after a lost line the player still sees the same people whom he may invite', async () => {
  await found();
  await game.open(UIConstEnum.zongzu_yaoqing);
  const offered = game.read('ZongZuYaoQing.list');
  game.line?.cut();
  await game.wait(RECONNECTED);
  // The zone moves on to the next batch with each request for offers, so a client that simply
  // asked again after reconnecting would show other people.
  expect(game.read('ZongZuYaoQing.list')).toBe(offered);
  await game.tap('ZongZuYaoQing.otherBt');
  expect(game.read('ZongZuYaoQing.list')).not.toBe(offered);
});

test('plain members neither invite nor call for others', async () => {
  await found();
  const friend = TestClient.withRole(game.zone, '梅');
  const rid = friend.player.id;
  // The job changes in the zone and, by the message, in the client. Without the first the zone
  // would still grant the requests below; without the second the button would still show.
  personOf(game.player).job = memb;
  game.player.send(SC_30040, { memberId: game.player.id, job: memb });
  await game.open(UIConstEnum.zongzu_member);
  expect(game.sees('ChildZongZuMember.inviteBt')).toBe(false);
  // Sent past the hidden button, to show that the zone itself refuses both requests.
  guild().CS_30033([rid]);
  guild().CS_30031();
  await game.settle();
  expect([friend.latest(SC_30008), guildOf(game.player)?.nextRecruitTime]).toEqual([undefined, 0]);
});

test('a guild gets a new name; a call for members rests for a while', async () => {
  await found();
  await game.tap('ChildZongZu.names.renameBt');
  await game.type('ZongZuChangeName.nameInput', '听雪楼');
  await game.tap('ZongZuChangeName.okBt');
  expect([game.read('ChildZongZu.names.nameLb'), role()?.unionName, guild().myData?.union.flag]).toEqual([
    '听雪楼',
    '听雪楼',
    GOURD,
  ]);
  await game.open(UIConstEnum.zongzu_member);
  await game.tap('ChildZongZuMember.recruitBt');
  await game.wait(2);
  expect(game.read('ChildZongZuMember.recruitBt')).toMatch(/^招募\(\d+\)$/);
  ViewMgr.close(UIConstEnum.zongzu_member);
  await game.open(UIConstEnum.zongzu_member);
  await game.wait(2);
  // The view was closed and built anew, yet the button counts on towards the guild's next recruit
  // time: some seconds have passed and 290 to 299 remain.
  expect(game.read('ChildZongZuMember.recruitBt')).toMatch(/^招募\(29\d\)$/);
});
