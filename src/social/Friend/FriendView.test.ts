/*
 * Works the friend screen and the deletion screen by taps, as a player would, and reads back rows,
 * texts and the state in `FriendCtrl`. Each test begins with a fresh game and the friend screen
 * open. Waiting lets old tips vanish, the line recover or the lock on quick taps run out, so the
 * lengths of the waits matter. The last cases check the wording of absences without any screen.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { DAY, MINUTE } from '@/core/time/duration';
import { Clock } from '@/layer/time/Clock';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { absenceOf } from './absenceOf';
import { SC_840 } from './Friend.messages';
import { FriendType } from './FriendConst';
import { FriendCtrl } from './FriendCtrl';
import { FriendView } from './FriendView';

/** Until passing words are gone. */
const TIPS_SECONDS = 4;
/**
 * Long enough for the line to be restored and the lists to be told again.
 */
const RECONNECTED = 10;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  await game.open(UIConstEnum.friend);
});

/**
 * By position: 1 holds the requests, 2 the players who may be asked, 3 the friends.
 */
const turnTo = (tab: number) => game.tap(`FriendView.baseBg.tabList[${tab}]`);
const shown = () => game.get(FriendView).list.numItems;
const tip = () => game.read('FloatTipsView');

test('points are collected from all friends and given to all, once a day, and those of two days pay for a hatch', async () => {
  await game.tap('FriendView.rightBtn');
  const { giveList, collectList, collectNum } = FriendCtrl.gInst().pointStruct;
  // One tap has done both: three friends were given to and collected from, and 3 gifts of 20 make
  // the 60 in the tip.
  expect([giveList.length, collectList, collectNum]).toEqual([3, [], 3]);
  expect(tip()).toContain('友情点 x60');
  // The former tip has to be gone, or `tip` could still read it.
  await game.wait(TIPS_SECONDS);
  await game.tap('FriendView.list[0].sendBtn');
  expect(tip()).toContain('今日已赠送该好友友情点');
  // On the next day the gifts count afresh, so one more leaves a `giveList` of 1 and not of 4.
  game.zone.calendar.time += DAY;
  await game.wait(TIPS_SECONDS);
  await game.tap('FriendView.list[0].sendBtn');
  expect(FriendCtrl.gInst().pointStruct.giveList).toHaveLength(1);
  await game.tap('FriendView.rightBtn');
  await game.open(UIConstEnum.youqingfuhua);
  await game.tap('FuHuaView.btn_fuhua1');
  expect(game.sees('FuHuaCardView')).toBe(true);
});

test('nothing is called a success that a broken line has lost', async () => {
  game.line?.cut();
  await game.tap('FriendView.rightBtn');
  // The dot still stands at 1 because `CG831` puts it out only for a request that wasn't dropped.
  expect([game.sees('FloatTipsView'), ReddotMgr.getValue(ReddotEnum.friend_list)]).toEqual([false, 1]);
  // Both requests were made without a line.
  expect(game.errors.splice(0)).toHaveLength(2);
});

test('who asks is accepted, others are asked, and a name is searched', async () => {
  const before = shown();
  await turnTo(1);
  await game.tap('FriendView.list[0].argeeBtn');
  // On this tab the left button refuses everybody who still asks.
  await game.tap('FriendView.leftBtn');
  expect([shown(), game.read('FriendView.emptyTip')]).toEqual([0, '暂无好友申请']);
  await turnTo(2);
  await game.tap('FriendView.leftBtn');
  await game.tap('FriendView.list[0].addBtn');
  expect(game.read('FriendView.list[0]')).toContain('已申请');
  // The full name of one player, so exactly one row is expected.
  await game.type('FriendView.nameInput', game.zone.players[9]?.role.name ?? '');
  await game.tap('FriendView.searchBtn');
  expect(shown()).toBe(1);
  await turnTo(3);
  expect(shown()).toBeGreaterThan(before);
});

test('whoever has been refused while the line broke asks no more', async () => {
  await turnTo(1);
  // The refusal reaches the server but its answer never comes back. The request can then vanish
  // only through the lists told after the reconnection, where an empty one has to clear the old.
  game.delayAnswers(Number.POSITIVE_INFINITY);
  await game.tap('FriendView.leftBtn');
  game.line?.cut();
  await game.wait(RECONNECTED);
  expect([shown(), game.read('FriendView.emptyTip')]).toEqual([0, '暂无好友申请']);
});

test('friendships end with those who have long been away', async () => {
  const friends = FriendCtrl.gInst().getFriendList(FriendType.FRIEND);
  const now = game.zone.time;
  // At the shortest time of 3 days the absences of 3 and 10 days count and that of 2 doesn't,
  // hence 2/30.
  [3, 10, 2].forEach((days, index) => {
    const friend = friends[index];
    if (friend) friend.lastLogin = now - days * DAY;
  });
  await game.tap('FriendView.leftBtn');
  expect(game.read('FriendDeleteView.countLb')).toBe('本服 2/30');
  await game.tap('FriendDeleteView.chooseBtn');
  // The second choice is 7 days, which leaves only the friend who has been away for 10. Ending
  // that friendship leaves two of three.
  await game.tap('FriendDeleteView.timeList[1]');
  await game.tap('FriendDeleteView.deleteBtn');
  expect(game.read('ViewComAlert')).toContain('即将删除选定的1名好友');
  await game.tap('ViewComAlert.okBt');
  expect(FriendCtrl.gInst().getFriendList(FriendType.FRIEND)).toHaveLength(2);
});

test('whom the player spares stays spared, and a friend, when somebody comes online meanwhile', async () => {
  const friends = FriendCtrl.gInst().getFriendList(FriendType.FRIEND);
  // Five days put all three on the list, so each begins as chosen.
  for (const friend of friends) friend.lastLogin = game.zone.time - 5 * DAY;
  const [, comer, last] = friends.map(({ playerData }) => playerData.rid);
  await game.tap('FriendView.leftBtn');
  await game.tap('FriendDeleteView.list[0].gouBtn');
  // Coming online sets his `lastLogin` to 0 and takes him off the list while it is open. The first
  // friend, spared before, must not be chosen again by the rebuilding, so only `last` remains.
  game.player.send(SC_840, { playerId: comer, state: 1 });
  await game.settle();
  expect(FriendCtrl.gInst().deleteList).toEqual([last]);
  await game.tap('FriendDeleteView.baseBg.btnCloseBase');
  // The one who came online is expected in the top row, and he can still be given points, so he is
  // still a friend.
  await game.tap('FriendView.list[0].sendBtn');
  expect(FriendCtrl.gInst().pointStruct.giveList).toEqual([comer]);
});

test('a second quick tap does not answer the next request', async () => {
  await turnTo(1);
  // Once the first request is accepted, the next one moves up under the finger. Of two requests
  // one must be left.
  await game.doubleTap('FriendView.list[0].argeeBtn');
  expect(shown()).toBe(1);
  // Lets the lock on quick taps run out, so that this tap counts.
  await game.wait(1);
  await game.tap('FriendView.list[0].rejectBtn');
  expect(shown()).toBe(0);
});

// Each pair stands on both sides of a change of unit. Parts are cut off, not rounded: 1439 minutes
// are 23 hours and 59 minutes and read as 23 hours, and 1440 are the first full day.
test.each([
  [59, '离线59分钟'],
  [60, '离线1小时'],
  [1439, '离线23小时'],
  [1440, '离线1天'],
])('%d minutes of absence read "%s"', (minutes, text) => {
  // The clock counts milliseconds, while `absenceOf` takes a time in seconds.
  expect(absenceOf(Math.floor(Clock.gInst().now / 1000) - minutes * MINUTE)).toBe(text);
});
