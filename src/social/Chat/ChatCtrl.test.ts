/*
 * Checks what `ChatCtrl` keeps of the talk in channels and in private, against a zone that is
 * started anew before each test. Other players are `TestClient`s that ask the zone, while
 * `game.player.send` hands the player a message directly, without anybody having said it. Both
 * need `game.settle()` before the controller's lists can be compared.
 */
import { type Game, startGame } from '@test/harness/Game';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test } from 'vitest';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { CS_827, SC_822, SC_834 } from '@/social/Friend/Friend.messages';
import { FriendCtrl } from '@/social/Friend/FriendCtrl';
import { tie } from '@/social/XianYuan/bonds.zone';
import { fromTo } from '@/tables/fromTo';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CS_451, CS_463, SC_456, SC_460, SC_464 } from './Chat.messages';
import { ChatCtrl } from './ChatCtrl';

const { World, Gang, System } = ChatChannel;
const RECONNECTED = 10;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const chat = () => ChatCtrl.gInst();
/**
 * Gives undefined, not an empty list, for a channel without lines; several tests rely on the
 * difference.
 */
const lines = (channel: ChatChannel) =>
  chat()
    .getChatList(channel)
    ?.map(({ content }) => content);
const talk = (partner: number) => {
  return chat()
    .privateMap.get(partner)
    ?.map(({ playerData, content }) => [playerData?.name, content]);
};

function friendOf(name: string): [TestClient, number] {
  const client = TestClient.withRole(game.zone, name);
  return [client, client.player.id];
}

test('an earlier history replaces what has come since, and is asked for once', async () => {
  const [plum] = friendOf('梅');
  plum.ask(CS_451, { type: World, content: '有人吗' });
  await game.settle();
  expect([lines(World)?.at(-1), lines(Gang)]).toEqual(['有人吗', undefined]);
  // An empty history deletes the lines but doesn't enter the channel in `reqFlag`. That is why the
  // next `CS_459` still asks, and the line comes back from the zone.
  game.player.send(SC_460, { type: World, contents: [] });
  await game.settle();
  expect(lines(World)).toBeUndefined();
  chat().CS_459(World);
  await game.settle();
  expect(lines(World)?.at(-1)).toBe('有人吗');
  // Only the lines go, `reqFlag` stays. The second `CS_459` therefore sends nothing, and the list
  // remains undefined.
  chat().chatMap.clear();
  chat().CS_459(World);
  await game.settle();
  expect(lines(World)).toBeUndefined();
});

test('of a busy night the latest lines are kept', async () => {
  const said = fromTo(1, 2000).map(String);
  for (const content of said) chat().showChat(content, World);
  // A list that reaches 601 lines loses its first 300, so its length then moves between 301 and
  // 600. Begun empty, it is cut at 601, 901, 1201, 1501 and 1801 lines said and ends with 500.
  expect(lines(World)?.length).toBeLessThanOrEqual(600);
  expect(lines(World)?.slice(-300)).toEqual(said.slice(-300));
});

test('the echo of a private message finds its conversation, whomever the player looks at by then', async () => {
  const [, plum] = friendOf('梅');
  const [, orchid] = friendOf('兰');
  chat().CS_463(plum, '在吗');
  // The echo names no receiver. It is matched by its text with what was sent, so it goes to the
  // first partner although the second is the current one by now.
  chat().curPrivatePerson = orchid;
  await game.settle();
  expect([talk(plum), talk(orchid)]).toEqual([[[game.player.role.name, '在吗']], undefined]);
  // These words were never sent from here and no reminder is awaited, so the current partner gets
  // them.
  game.player.send(SC_464, { chatMsg: { playerId: game.player.id, content: '记得送礼' } });
  await game.settle();
  expect(talk(orchid)).toEqual([[game.player.role.name, '记得送礼']]);
});

test('a reminder stands in the talk with who got it, and a refused one leaves nothing behind', async () => {
  const [, plum] = friendOf('梅');
  const [, orchid] = friendOf('兰');
  const remind = async (isRefused: boolean) => {
    chat().awaitReminder(plum);
    chat().curPrivatePerson = orchid;
    // The refusal makes the controller forget whom it was reminding. The same message then falls
    // to the current partner, hence 1 and 1 in the second round, where the first gave 1 and
    // undefined.
    if (isRefused) game.player.refuse(1);
    game.player.send(SC_464, { chatMsg: { playerId: game.player.id, content: '记得送礼' } });
    await game.settle();
    return [talk(plum)?.length, talk(orchid)?.length];
  };
  expect([await remind(false), await remind(true)]).toEqual([
    [1, undefined],
    [1, 1],
  ]);
});

test('who writes in private is known by his friendship or his talk; a stranger at least by his id', async () => {
  const [plum, id] = friendOf('梅');
  plum.ask(CS_463, { rid: game.player.id, content: '你好' });
  plum.ask(CS_463, { rid: game.player.id, content: '在吗' });
  await game.settle();
  expect(chat().privateMap.get(id)?.[0]?.playerData).toMatchObject({ rid: id, name: '' });
  // Two messages came, yet the partner is entered once as unread and once in the order of
  // partners.
  expect([[...chat().redPrivate], chat().privateRoleData.filter((one) => one === id)]).toEqual([[id], [id]]);

  // Speaking in a channel is what makes the stranger's name known. The names expected below cover
  // the two lines that he wrote before it, too.
  plum.ask(CS_451, { type: World, content: '谁有空？' });
  plum.ask(CS_463, { rid: game.player.id, content: '打扰了' });
  await game.settle();
  expect(talk(id)).toEqual(['你好', '在吗', '打扰了'].map((words) => ['梅', words]));

  const playerData = { rid: id, name: '梅', head: 2002 };
  const chatList = [{ playerId: id, content: '你好', time: 5 }];
  // The list of friends brings its own record of the talk, which takes the place of the three
  // lines held so far.
  game.player.send(SC_822, { friendList: [{ playerData, chatList, lastTime: 9 }] });
  await game.settle();
  expect(talk(id)).toEqual([['梅', '你好']]);
  game.player.send(SC_834, {});
  await game.settle();
  expect([talk(id), chat().privateRoleData, ReddotMgr.getValue(ReddotEnum.chat_private)]).toEqual([
    undefined,
    [],
    0,
  ]);
});

test.each<[string, (plum: TestClient) => void]>([
  ['the partner of his bond', ({ player }) => tie([game.player, 1], [player, 1])],
  [
    'a friend',
    (plum) => {
      plum.ask(CS_827, { playerId: [game.player.id] });
      FriendCtrl.gInst().CG829([plum.player.id]);
    },
  ],
])('what %s writes while the player is away he reads when he comes, once', async (_, join) => {
  const [plum, id] = friendOf('梅');
  join(plum);
  await game.settle();
  const { id: rid } = game.player;
  plum.ask(CS_463, { rid, content: '早' });
  await game.reload();
  // Written between `reload` and `enter`, so the player isn't there to receive it.
  plum.ask(CS_463, { rid, content: '在吗' });
  await game.enter();
  expect([talk(id)?.at(-1), [...chat().redPrivate]]).toEqual([['梅', '在吗'], [id]]);
  FriendCtrl.gInst().CG841(id);
  await game.settle();
  // Coming back a second time must not add the same lines again: two are expected, not four.
  game.line?.cut();
  await game.wait(RECONNECTED);
  expect(talk(id)).toEqual(['早', '在吗'].map((words) => ['梅', words]));
});

test.each([
  [1, [System], false],
  [2, [], true],
  [3, [System], true],
  [4, [World], false],
  [5, [Gang], true],
])('a notice of type %i appears where it should', async (type, channels, runsAcross) => {
  // The ids of the rows don't follow the types: type 1 is tried with row 1002, type 3 with row
  // 1001.
  const id = 1000 + { 1: 2, 2: 3, 3: 1, 4: 4, 5: 5 }[type as 1];
  // Channels may hold lines already, so their growth is compared; a channel without a list counts
  // as 0.
  const before = [System, World, Gang].map((channel) => lines(channel)?.length ?? 0);
  game.player.send(SC_456, { id, params: '[u]梅' });
  await game.settle();
  const grown = [System, World, Gang].filter(
    (channel, index) => (lines(channel)?.length ?? 0) > (before[index] ?? 0),
  );
  expect([grown, game.sees('BroadcastTextSkin')]).toEqual([channels, runsAcross]);
});
