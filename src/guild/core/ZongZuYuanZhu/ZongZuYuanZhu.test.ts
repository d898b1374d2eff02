/*
 * Plays aid within a guild in a started game, where other members act through test clients. Each
 * test begins with 梅 in the guild. Several tap twice, cut the line or move the calendar on, to see
 * that cards, counts and dots still agree with the zone.
 */
import { type Game, startGame } from '@test/harness/Game';
import { joinGuild } from '@test/harness/joinGuild';
import type { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test } from 'vitest';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DAY } from '@/core/time/duration';
import { CS_451 } from '@/social/Chat/Chat.messages';
import { ChatView } from '@/social/Chat/ChatView';
import { fromTo } from '@/tables/fromTo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CS_30037 } from '../ZongZuBase/ZongZuBase.messages';
import { helpsLeft } from './helpsLeft';
import { CS_30081, CS_30085, SC_30082, SC_30086 } from './ZongZuYuanZhu.messages';
import { ZongzuYuanZhuCtrl } from './ZongzuYuanZhuCtrl';
import { ZongzuYuanZhuVo } from './ZongzuYuanZhuVo';

const { zongzu_yuanzhuCountRed, zongzu_yuanzhuKeLingquRed } = ReddotEnum;

let game: Game;
let plum: TestClient;
beforeEach(async () => {
  game = await startGame();
  plum = await joinGuild(game, '梅');
});

test('members who ask are helped from the list until they have enough; the next day begins anew', async () => {
  // Row ids are made of level, group and place: 101 is the first luxury of level 1, and 111 its
  // first daily need.
  plum.ask(CS_30081, { ids: [101, 111] });
  await game.settle();
  await game.open(UIConstEnum.ZongzuYuanzhuList);
  expect(game.read('ZongzuYuanZhuListView.list[0]')).toMatch(/梅的求助 0\/5/);
  for (let helps = 0; helps < 5; helps++) await game.tap('ZongzuYuanZhuListView.list[0].btnHelp');
  // Five helps do two things at once: they use up the player's free ones, so the text changes to
  // those paid in jade, and they are all that 梅 needs, so the card goes.
  expect(game.read('ZongzuYuanZhuListView')).toMatch(/仙玉援助次数：5\/5.*暂无族人求助/s);
  await game.tapBeside();
  await game.open(UIConstEnum.zongzu_main);
  await game.tap('ZongZuMain.baseBg.tabList[1]');
  expect(game.read('ChildZongZuHuoYue.list')).toContain('守望相助(2/2)');

  game.zone.calendar.time += DAY;
  await game.wait(3);
  expect([helpsLeft(), ZongzuYuanZhuVo.gInst().yuanzuMap.size]).toEqual(['免费援助次数：5/5', 0]);
});

test('whoever comes back the next day, after others have asked, can ask again', async () => {
  const { id: memberId } = game.player;
  // The zone sends the player a finished request of his own, which the client must forget although
  // it is cut off when the day changes.
  game.player.send(SC_30082, { assistData: { memberId, ids: [101, 111], count: 5, isReward: 1 } });
  await game.settle();
  game.line?.cut();
  game.zone.calendar.time += DAY;
  plum.ask(CS_30081, { ids: [101, 111] });
  await game.wait(10);
  const aid = ZongzuYuanZhuVo.gInst();
  expect([aid.own, aid.yuanzuMap.size]).toEqual([undefined, 1]);
});

test('a quick tap too many helps nobody else, nor does it cost anything', async () => {
  const orchid = await joinGuild(game, '兰');
  for (const member of [plum, orchid]) member.ask(CS_30081, { ids: [101, 111] });
  await game.settle();
  await game.open(UIConstEnum.ZongzuYuanzhuList);
  const { memberId: first } = plum.latest(SC_30082)?.assistData ?? {};
  for (let helps = 0; helps < 4; helps++) orchid.ask(CS_30085, { memberId: first });
  await game.settle();
  expect(game.read('ZongzuYuanZhuListView.list[0]')).toMatch(/梅的求助 4\/5/);
  // The first tap brings 梅 to 5/5 and that card goes, so the second lands where the card of 兰 now
  // is and must not count there.
  await game.doubleTap('ZongzuYuanZhuListView.list[0].btnHelp');
  expect(game.read('ZongzuYuanZhuListView.list[0]')).toMatch(/兰的求助 0\/5/);
  await game.wait(1);
  for (let helps = 0; helps < 3; helps++) await game.tap('ZongzuYuanZhuListView.list[0].btnHelp');
  await game.doubleTap('ZongzuYuanZhuListView.list[0].btnHelp');
  // The free helps used are 1 + 3 + 1 = 5. The second tap of the last pair would cost jade, so it
  // must leave 兰 at 4/5 and the paid helps at 5/5.
  expect(game.read('ZongzuYuanZhuListView')).toMatch(/仙玉援助次数：5\/5.*兰的求助 4\/5/s);
});

test('the card of a member who has left is gone, and help that was on its way to him holds nobody else up', async () => {
  const orchid = await joinGuild(game, '兰');
  for (const member of [plum, orchid]) member.ask(CS_30081, { ids: [101, 111] });
  const { memberId: hid = 0 } = plum.latest(SC_30082)?.assistData ?? {};
  await game.open(UIConstEnum.chat_gang);
  plum.ask(CS_30037, { hid });
  // Sent after the request to leave, so this help is for somebody who is no longer a member.
  ZongzuYuanZhuCtrl.gInst().CG30085(hid);
  await game.settle();
  expect(game.get(ChatView).lowerList.numItems).toBe(1);
  await game.tap('ChatView.lowerList[0].aid.btnHelp');
  expect(helpsLeft()).toBe('免费援助次数：4/5');
});

test('the chat goes on to what is said after a dead line has swallowed the player’s help', async () => {
  plum.ask(CS_30081, { ids: [101, 111] });
  await game.open(UIConstEnum.chat_gang);
  game.delayAnswers(1000);
  await game.tap('ChatView.lowerList[0].aid.btnHelp');
  // The answer was delayed and the line is cut before it comes, so this help stays unanswered.
  game.line?.cut();
  await game.wait(10);
  for (const number of fromTo(1, 12)) plum.ask(CS_451, { type: ChatChannel.Gang, content: `第${number}句` });
  await game.settle();
  expect(game.read('ChatView.lowerList')).toContain('第12句');
});

test('what the player has chosen stands until his level offers something else', async () => {
  const choose = UIConstEnum.ZongzuYuanzhuChoose;
  const luxuries = () => game.read('ZongzuYuanZhuchooseView.luxuryLb');
  await game.open(choose);
  await game.tap('ZongzuYuanZhuchooseView.luxuryList[1]');
  ViewMgr.close(choose);
  await game.open(choose);
  expect(luxuries()).toBe('豪华资源(1/1)');
  ViewMgr.close(choose);
  // From level 60 on the rows 6001 and up replace those of level 1, so the chosen 102 is no longer
  // offered.
  Object.assign(RoleCtrl.gInst().getRoleInfo() ?? {}, { level: 60 });
  await game.open(choose);
  expect(luxuries()).toBe('豪华资源(0/1)');
});

test('dots tell when the player can ask, and when he can take what he has asked for', async () => {
  const dots = () =>
    [zongzu_yuanzhuCountRed, zongzu_yuanzhuKeLingquRed].map((key) => ReddotMgr.getValue(key));
  const aid = ZongzuYuanZhuVo.gInst();
  expect(dots()).toEqual([1, 0]);
  const memberId = game.player.id;
  // With 5 helps needed, 4 light nothing, 5 light the second dot, and taking the reward puts it
  // out. The first stays dark, as the player has already asked.
  for (const [count, isReward, lit] of [
    [4, 0, 0],
    [5, 0, 1],
    [5, 1, 0],
  ] as const) {
    aid.setInfo({ memberId, ids: [], count, isReward });
    aid.upYuanzuRed();
    expect(dots()).toEqual([0, lit]);
  }
});

test.each([
  [0, '免费援助次数：5/5'],
  [5, '仙玉援助次数：5/5'],
  [12, '仙玉援助次数：-2/5'],
])('after %i helps are left: %s', async (helpCount, text) => {
  // The 5 free helps are used up first, then the 5 paid ones: 12 helps give 10 - 12 = -2, which is
  // shown as it is.
  game.player.send(SC_30086, { helpCount });
  await game.settle();
  expect(helpsLeft()).toBe(text);
});
