/*
 * Plays friendships through against a running test zone, where other players join as clients of
 * their own, and checks the lists, red dots, tips and conversations that `FriendCtrl` ends up
 * with. A fresh game with loaded lists precedes each test. Requests are answered later, so a test
 * has to call `settle` or `wait` before it reads the result. Where exact entries matter, a message
 * is sent straight to the player instead of being provoked by a request.
 */
import { type Game, startGame } from '@test/harness/Game';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test } from 'vitest';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { CS_451, CS_463, SC_464 } from '../Chat/Chat.messages';
import { ChatCtrl } from '../Chat/ChatCtrl';
import { CS_827, CS_831, CS_833, SC_822, SC_834, SC_838 } from './Friend.messages';
import { FriendType, PointDeed } from './FriendConst';
import { FriendCtrl } from './FriendCtrl';

const { FRIEND, FRIEND_CROSS, APPLY_LIST, ADD_FRIEND, BLACK_LIST } = FriendType;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // Tests read the lists in their first lines, so the answer to this has to be taken in before
  // they begin.
  FriendCtrl.gInst().CG821();
  await game.settle();
});

const friends = () => FriendCtrl.gInst();
/**
 * Keeps the order of the list, which lets a test look for the newest request at the end.
 */
const idsIn = (kind: FriendType) =>
  friends()
    .getFriendList(kind)
    .map(({ playerData }) => playerData.rid);
const isLit = (key: ReddotEnum) => ReddotMgr.getValue(key) > 0;

/** Another player comes. */
function comes(name: string): [TestClient, number] {
  const client = TestClient.withRole(game.zone, name);
  return [client, client.player.id];
}

test('who asks becomes a friend, is seen to go, and is lost with all that was said', async () => {
  const [plum, id] = comes('梅');
  plum.ask(CS_827, { playerId: [game.player.id] });
  // The answer, `SC_822`, brings the requests along with the friends, and lights the dot for them.
  friends().CG821();
  await game.settle();
  expect([idsIn(APPLY_LIST).at(-1), isLit(ReddotEnum.friend_apply)]).toEqual([id, true]);
  friends().CG829(idsIn(APPLY_LIST));
  await game.settle();
  expect([idsIn(FRIEND).includes(id), idsIn(APPLY_LIST), isLit(ReddotEnum.friend_apply)]).toEqual([
    true,
    [],
    false,
  ]);

  plum.ask(CS_463, { rid: game.player.id, content: '我先走了' });
  plum.close();
  await game.wait(4);
  // `lastLogin` is 0 for somebody online; `SC_840` puts the server time there once he has gone.
  expect(friends().findPlayer(id)?.lastLogin).toBeGreaterThan(0);
  // The chat isn't open yet, so the answer opens it at this conversation; within the open chat it
  // would be ignored.
  friends().CG841(id);
  await game.settle();
  expect(game.read('ChatView')).toContain('我先走了');
  ViewMgr.close(UIConstEnum.chat);
  friends().CG833([id]);
  await game.settle();
  expect([
    friends().findPlayer(id),
    ChatCtrl.gInst().privateRoleData,
    isLit(ReddotEnum.chat_private),
  ]).toEqual([undefined, [], false]);
});

test('who loses a friend keeps his talks with everybody else', async () => {
  const [friend = 0, other = 0] = idsIn(FRIEND);
  const [, stranger] = comes('梅');
  // Three conversations, of which only the first is with somebody about to be lost: `other` stays
  // a friend, and `stranger` never was one. Removing the talks with everybody who is not a friend
  // would wrongly take the last.
  for (const playerId of [friend, other, stranger])
    game.player.send(SC_464, { chatMsg: { playerId, content: '在吗' } });
  await game.settle();
  friends().CG833([friend]);
  await game.settle();
  const { privateRoleData, redPrivate } = ChatCtrl.gInst();
  expect([privateRoleData, [...redPrivate]]).toEqual([
    [other, stranger],
    [other, stranger],
  ]);
});

test('a conversation that the player has ended does not come back with his friends', async () => {
  const [friend = 0] = idsIn(FRIEND);
  ChatCtrl.gInst().CS_463(friend, '告辞');
  await game.settle();
  await game.open(UIConstEnum.chat_private);
  await game.tap('ChatView.headList[0].btnDel');
  // The friends come again with whatever conversations the server still keeps for them, and
  // `handleFriendList` would file those anew. The list stays empty only if the server has dropped
  // the conversation too.
  friends().CG821();
  await game.settle();
  expect(ChatCtrl.gInst().privateRoleData).toEqual([]);
});

test('some players are recommended, others are found by name and hear that they are asked', async () => {
  expect(idsIn(ADD_FRIEND)).toHaveLength(6);
  friends().CG823('云', 0);
  await game.settle();
  const found = idsIn(ADD_FRIEND);
  // An empty result shows the tip and leaves the players found before in place, hence the
  // comparison with `found`.
  friends().CG823('没有此人', 0);
  await game.settle();
  expect([game.read('FloatTipsView'), idsIn(ADD_FRIEND)]).toEqual(['未搜到玩家', found]);
  // A search can also find friends, and asking one of those would change nothing.
  const [stranger = 0] = found.filter((id) => !idsIn(FRIEND).includes(id));
  friends().CG827([stranger]);
  await game.settle();
  expect(game.read('FloatTipsView')).toContain('好友请求发送成功');
  await game.wait(3);
  expect(idsIn(FRIEND)).toContain(stranger);
});

test('points of friendship are collected and given', async () => {
  const { collectList } = friends().pointStruct;
  expect([collectList.length, isLit(ReddotEnum.friend_list)]).toEqual([3, true]);
  // 1 is `PointDeed.Collect` and 0 is `PointDeed.Give`, so the same three friends are first
  // collected from and then given to.
  friends().CG831(collectList, 1);
  friends().CG831(collectList, 0);
  await game.settle();
  expect(friends().pointStruct).toMatchObject({
    collectList: [],
    rewardList: collectList,
    giveList: collectList,
  });
  expect(isLit(ReddotEnum.friend_list)).toBe(false);
});

test('a friend gives once a day, however often he tries', async () => {
  const [plum, id] = comes('梅');
  plum.ask(CS_827, { playerId: [game.player.id] });
  friends().CG829([id]);
  await game.settle();
  // Both rounds give and collect. One gift is worth 20, so a second one that counted would make
  // 40.
  for (let tries = 0; tries < 2; tries++) {
    plum.ask(CS_831, { giveList: [game.player.id], type: PointDeed.Give });
    friends().CG831([id], PointDeed.Collect);
    await game.settle();
  }
  expect(CommonUtils.getItemCount(AttrNameConst.you_qing_dian)).toBe(20);
});

test('nobody gets more friends than he has room for, nor points of those who are lost', async () => {
  // Asks everybody in the zone, more than there is room for; the list must stop exactly at the
  // limit.
  friends().CG827(game.zone.players.map(({ id }) => id));
  await game.wait(3);
  expect(idsIn(FRIEND)).toHaveLength(friends().getFriendMaxNum());
  friends().CG833(idsIn(FRIEND));
  await game.settle();
  // `SC_834` leaves the points alone, so the server has to send them as well once the friends are
  // gone.
  expect([friends().pointStruct.collectList, isLit(ReddotEnum.friend_list)]).toEqual([[], false]);
});

test('whose friendship has ended hears of it', async () => {
  const [plum, id] = comes('梅');
  plum.ask(CS_827, { playerId: [game.player.id] });
  friends().CG829([id]);
  await game.settle();
  // He is a friend already, so asking again must not put him among the requests.
  plum.ask(CS_827, { playerId: [game.player.id] });
  await game.settle();
  expect(idsIn(APPLY_LIST)).not.toContain(id);
  plum.ask(CS_833, { playerId: [game.player.id] });
  await game.settle();
  expect(idsIn(FRIEND)).not.toContain(id);
});

test('nothing is heard of whom the player has blocked', async () => {
  const [plum, id] = comes('梅');
  friends().CS837([id]);
  // The block has to be known to the server before the other player writes, or his messages would
  // rightly arrive.
  await game.settle();
  plum.ask(CS_451, { type: ChatChannel.World, content: '有人吗' });
  plum.ask(CS_463, { rid: game.player.id, content: '在吗' });
  plum.ask(CS_827, { playerId: [game.player.id] });
  friends().CG821();
  const chat = ChatCtrl.gInst();
  chat.CS_459(ChatChannel.World);
  await game.settle();
  // World chat, private conversations and requests are joined into one list of ids, so a leak
  // through any of the three fails the test.
  const heard = chat.getChatList(ChatChannel.World)?.map(({ playerData }) => playerData?.rid) ?? [];
  expect([...heard, ...chat.privateRoleData, ...idsIn(APPLY_LIST)]).not.toContain(id);
});

test('a friend who is blocked is a friend no longer', async () => {
  const [friend = 0] = idsIn(FRIEND);
  friends().CS837([friend]);
  await game.settle();
  expect([idsIn(FRIEND).includes(friend), idsIn(BLACK_LIST)]).toEqual([false, [friend]]);
  friends().CS839([friend]);
  await game.settle();
  expect(idsIn(BLACK_LIST)).toEqual([]);
});

test('friends of other servers have a list of their own; only some messages can empty a list', async () => {
  // Type 1 marks a friend on another server, so one message must be split into two lists.
  const friendList = [
    { playerData: { rid: 1 }, type: 1 },
    { playerData: { rid: 2 }, type: 0 },
  ];
  game.player.send(SC_838, { friendList });
  await game.settle();
  expect([idsIn(FRIEND), idsIn(FRIEND_CROSS)]).toEqual([[2], [1]]);
  // No line has broken since the last `SC_822`, so empty lists here mean nothing new. `SC_834`
  // below states the whole list, and there empty means nobody.
  game.player.send(SC_822, {});
  await game.settle();
  expect(idsIn(FRIEND)).toEqual([2]);
  game.player.send(SC_834, {});
  await game.settle();
  expect([idsIn(FRIEND), idsIn(FRIEND_CROSS)]).toEqual([[], []]);
});

// A step holds from its own level on: 49 still has the 30 of the step before, and 50 is the first
// level with 50. Level 0 lies below the first step and gives 0, which stands for no limit.
test.each([
  [0, 0],
  [49, 30],
  [50, 50],
  [120, 80],
])('at level %i there is room for %i friends', (level, most) => {
  Object.assign(RoleCtrl.gInst().getRoleInfo() ?? {}, { level });
  expect(friends().getFriendMaxNum()).toBe(most);
});
