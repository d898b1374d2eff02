/*
 * Uses the chat as a player does, by typing, tapping and reading what `ChatView` shows, while a
 * zone started anew for each test answers. `say` goes through the field and the button, so the
 * view may refuse it; `hear` hands the player a stranger's message directly. Other members and
 * strangers are `TestClient`s whose requests the zone handles. Some tests spy on `ChatCtrl` or
 * `ChatHead` to count calls that can't be seen on the screen.
 */
import { type Game, startGame } from '@test/harness/Game';
import { joinGuild } from '@test/harness/joinGuild';
import { TestClient } from '@zone/TestClient';
import { beforeEach, expect, test, vi } from 'vitest';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { guildsOf } from '@/guild/core/ZongZuBase/Guilds.zone';
import { SC_30000 } from '@/guild/core/ZongZuBase/ZongZuBase.messages';
import { CS_30085, SC_30080 } from '@/guild/core/ZongZuYuanZhu/ZongZuYuanZhu.messages';
import type { Values } from '@/protocol/MessageType';
import { CS_193, CS_197 } from '@/protocol/role.messages';
import { fromTo } from '@/tables/fromTo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_822 } from '../Friend/Friend.messages';
import { type ChatStruct, CS_451, CS_463, PlayerData, SC_452, SC_464 } from './Chat.messages';
import { ChatCtrl } from './ChatCtrl';
import { ChatHead } from './ChatHead';
import { ChatView } from './ChatView';
import { ChatVo } from './ChatVo';
import { wordsOf } from './wordsOf';

const { World, Gang } = ChatChannel;
/**
 * Places in `tabList`, not values of `ChatChannel`. They follow the order of `ChatChannelTab`,
 * where the system channel stands at 0.
 */
const [, CROSS, WORLD, GUILD] = [0, 1, 2, 3];

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const { chat_world, chat_gang, chat_private } = UIConstEnum;

async function say(text: string): Promise<void> {
  await game.type('ChatView.input', text);
  await game.tap('ChatView.btnSend');
}

/** A stranger says it. */
async function hear(message: Values<ChatStruct>): Promise<void> {
  // The message is spread last, so a test can replace the channel or the writer, as `hear({ type:
  // Gang, … })` does.
  game.player.send(SC_452, { type: World, playerdata: { rid: 5, name: '赤霄' }, ...message });
  await game.settle();
}

test('two members of a guild talk in private, then one gets from the other what he needs', async () => {
  const plum = await joinGuild(game, '梅');
  plum.ask(CS_463, { rid: game.player.id, content: '道友在吗' });
  await game.settle();

  await game.open(chat_private);
  expect(game.read('ChatView.lowerList')).toContain('道友在吗');
  expect(game.read('ChatView.headList[0]')).toContain('梅');
  await say('在，何事？');
  expect(plum.latest(SC_464)?.chatMsg).toMatchObject({ playerId: game.player.id, content: '在，何事？' });
  expect(game.read('ChatView.lowerList')).toMatch(/道友在吗.*在，何事？/s);

  await game.tap(`ChatView.tabList[${GUILD}]`);
  await game.tap('ChatView.helpComp.labHelp');
  await game.tap('ZongzuYuanZhuchooseView.luxuryList[1]');
  // Only one of the two kinds is chosen so far, so the view answers with a tip. The same button
  // works once the basic one is chosen, too.
  await game.tap('ZongzuYuanZhuchooseView.sendBtn');
  expect(game.read('FloatTipsView')).toContain('需要同时选择豪华和基础资源各一个！');
  await game.tap('ZongzuYuanZhuchooseView.basicList[0]');
  await game.tap('ZongzuYuanZhuchooseView.sendBtn');
  expect(plum.latest(SC_30080)?.assistData).toMatchObject({ memberId: game.player.id, count: 0 });
  // One member gives all five helps; the bar has to follow after each, up to 5/5, before the
  // reward is taken.
  for (const count of [1, 2, 3, 4, 5]) {
    plum.ask(CS_30085, { memberId: game.player.id });
    await game.settle();
    expect(game.read('ChatView.helpComp.bar')).toBe(`${count}/5`);
  }
  await game.tap('ChatView.helpComp.btn_yuanzulingqu');
  expect(game.read('ViewReward')).toContain('3');
  await game.tapBeside();
  expect(game.read('ChatView.helpComp')).toContain('已领取');
});

test('what is typed beside the notices waits for a channel where it can be said', async () => {
  await game.open(UIConstEnum.chat);
  await say('有人吗');
  expect(game.read('FloatTipsView')).toContain('系统频道不能发言');
  await game.tap(`ChatView.tabList[${WORLD}]`);
  // Nothing is typed again: the refused words must still be in the field.
  await game.tap('ChatView.btnSend');
  expect(game.read('ChatView.list')).toContain('有人吗');
});

test('a channel is asked for its history when its tab is tapped, once', async () => {
  const ask = vi.spyOn(ChatCtrl.gInst(), 'CS_459');
  await game.open(chat_world);
  expect(ask).not.toHaveBeenCalled();
  // The spy counts calls, not what is sent, so the check inside `CS_459` can't hide a second call
  // for the world channel. The guild tab makes none, as the player is in no guild.
  for (const tab of [WORLD, WORLD, CROSS, GUILD]) await game.tap(`ChatView.tabList[${tab}]`);
  expect(ask.mock.calls).toEqual([[World], [ChatChannel.Cross]]);
  await say('有人吗');
  expect(game.read('FloatTipsView')).toContain('未加入宗族');
  await game.tap('ChatView.btnJoin');
  expect([game.sees('ZongZuJoin'), game.sees('ChatView')]).toEqual([true, false]);
});

test('a message can be as long as the table says; what is typed beyond that is cut', async () => {
  await game.open(chat_world);
  await say('');
  expect(game.read('FloatTipsView')).toContain('请输入聊天内容');
  // The dragon takes two UTF-16 units, which makes the text 61 long. It has to go as a whole,
  // because half of it would be a broken character.
  await game.type('ChatView.input', `${'山'.repeat(59)}🐉`);
  expect(game.read('ChatView.input')).toBe('山'.repeat(59));
  expect(game.read('FloatTipsView')).toContain('发言字数超出限制');
  await game.tap('ChatView.btnFace');
  // Index 6 is the seventh emoji, written as [#7]. Its sign is still taken, although its four
  // characters bring the plain length to 63.
  await game.tap('ChatEmojiView.list[6]');
  expect(game.read('ChatView.input')).toMatch(/山\[#7\]$/);
  await game.tap('ChatView.btnSend');
  expect([game.read('ChatView.input'), ChatCtrl.gInst().getChatList(World)?.at(-1)?.content]).not.toContain(
    '山',
  );
});

// Typed words turn emoji signs into pictures but leave link markup as text. A name in a bond can't
// smuggle in a link either: its '[' ends up in a piece of its own. A kind without a rule shows its
// content as it is.
test.each([
  [0, '[url=qiecuo]领奖[/url]<br/>[#2][#99]', ['[url=qiecuo]领奖[/url]<br/>', 'ui://Chat/2', '']],
  [2011, '7', ['我刚与人切磋了一场，', 'qiecuo']],
  [5201, '云中鹤_[url=1]梅', ['云中鹤与', '[', 'url=1]梅结下仙缘，', '108710']],
  [9999, '[u]', ['[u]']],
])('a message of the kind %i can be %s', (gid, content, pieces) => {
  const words = wordsOf(Object.assign(new ChatVo(), { gid, content })).filter(({ text }) => text);
  // A piece is stood for by its picture, else by its link, else by its text, so one list can check
  // all three.
  expect(words.map(({ text, marks, picture }) => picture?.source ?? marks.link ?? text)).toEqual(pieces);
});

test('the names of a bond may have the sign that joins them', () => {
  const playerdata = PlayerData.create({ rid: 5, name: '云_鹤' });
  // Splitting at each "_" would give four names. The writer's own name marks where the first one
  // ends, and the rest, '梅_雪', is the second.
  const message = SC_452.create({ gid: 5201, content: '云_鹤_梅_雪', playerdata });
  expect(wordsOf(ChatVo.create(message))[0]?.text).toBe('云_鹤与梅_雪结下仙缘，');
});

test('what somebody has typed can be reported, and the player hears when it was taken', async () => {
  await hear({ content: '仙玉贱卖' });
  await game.open(chat_world);
  await game.tap('ChatView.list[0].bubble');
  await game.tap('ChatExposeView');
  // This tip appears when `SC_466` brings a smaller number than before, so it shows that the
  // report has reached the server and was counted.
  expect([game.read('FloatTipsView'), game.sees('ChatExposeView')]).toEqual(['已举报该聊天信息', false]);
  // Stands for a day on which all reports are used up, without making them one by one.
  ChatCtrl.gInst().exposeLeft = 0;
  await game.tap('ChatView.list[0].bubble');
  await game.tap('ChatExposeView');
  expect(game.read('FloatTipsView')).toContain('每日最多举报10次');
});

test('a message stays under the button that reports it, whatever is said meanwhile', async () => {
  for (const content of '甲乙丙丁戊己庚辛壬癸') await hear({ content });
  await game.open(chat_world);
  const row = game.get(ChatView).list.rowAt(8);
  // Measured from the root, so the value changes as soon as the list scrolls, even though the row
  // keeps its place within the list.
  const placeOfRow = () => row?.toRoot({ x: 0, y: 0 }).y;
  await game.tap('ChatView.list[8].bubble');
  const before = placeOfRow();
  await hear({ content: '子' });
  expect(placeOfRow()).toBe(before);
  await game.tap('ChatExposeView');
  // The button is gone after the tap, so the list may follow new lines again, and the row moves.
  await hear({ content: '丑' });
  expect(placeOfRow()).not.toBe(before);
});

test('a guild that calls for members can be joined from its card, whatever it is called', async () => {
  const guild = guildsOf(game.zone).at(-1);
  // The name itself holds a "_", so it can't be found by counting from the front alone: '啸_虎' is
  // what lies between the second field and the last one, which is the level.
  await hear({ gid: 8001, content: `${guild?.id}_4_啸_虎_15` });
  await game.open(chat_world);
  expect([game.read('ChatView.list[0].nameLb'), game.read('ChatView.list[0].levelLb')]).toEqual([
    '啸_虎',
    '宗族：15级',
  ]);
  await game.tap('ChatView.list[0].joinBt');
  expect(guild?.applicants).toContain(game.player);
  expect(game.read('FloatTipsView')).toContain('已申请加入');
});

test('what was said while the line was broken appears when it is back, whichever way the chat was opened', async () => {
  await game.open(chat_world);
  game.line?.cut();
  await game.settle();
  // Said while the player can't hear it, so it can only reach the list as history asked for after
  // the return.
  TestClient.withRole(game.zone, '梅').ask(CS_451, { type: World, content: '有人吗' });
  await game.wait(10);
  expect(game.read('ChatView.list')).toContain('有人吗');
});

test('a reader keeps his lines and his place when the line comes back, and what he has missed joins them', async () => {
  const plum = TestClient.withRole(game.zone, '梅');
  // Hides the outer `say`: here another player speaks through the zone, and the field isn't used.
  const say = (content: string) => plum.ask(CS_451, { type: World, content });
  for (const number of fromTo(1, 60)) say(`第${number}句`);
  await game.settle();
  // This notice exists only on the player's side. A history that simply replaced the list would
  // lose it.
  ChatCtrl.gInst().showChat('天降祥瑞', World);
  await game.open(chat_world);
  game.get(ChatView).list.scrollTo(5);
  const lines = () =>
    ChatCtrl.gInst()
      .getChatList(World)
      ?.map(({ content }) => content) ?? [];
  const before = [game.read('ChatView.list'), lines()];
  game.line?.cut();
  await game.wait(10);
  // What the list shows depends on where it is scrolled, so equal readings mean that the place was
  // kept along with the lines.
  expect([game.read('ChatView.list'), lines()]).toEqual(before);

  game.line?.cut();
  // The same words as the last line heard. Joining the histories must still take them as a new
  // line and put them after the notice, not drop them as known.
  say('第60句');
  await game.wait(10);
  expect(lines().slice(-3)).toEqual(['第60句', '天降祥瑞', '第60句']);
});

test('what a broken line doesn’t take can be said when it is back', async () => {
  await game.open(chat_world);
  await game.type('ChatView.input', '今晚猎妖');
  game.line?.cut();
  await game.tap('ChatView.btnSend');
  await game.wait(10);
  // Empties the list of errors in place; the failed sending belongs to this test.
  game.errors.splice(0);
  // Tapped without typing again, so the words must have outlived the failure. The field empties
  // only with this second try.
  await game.tap('ChatView.btnSend');
  expect([game.read('ChatView.list'), game.get(ChatView).input.text]).toEqual([
    expect.stringContaining('今晚猎妖'),
    '',
  ]);
});

test('the same words, said again before the first are heard, wait in the field', async () => {
  await game.open(chat_world);
  // What somebody else says counts as an answer, too.
  await game.wait(2);
  // Keeps the echo of the first words back until the second have been tried.
  game.delayAnswers(1000);
  await say('恭喜');
  await say('恭喜');
  expect(game.read('ChatView.input')).toBe('恭喜');
  await game.wait(3);
  await game.tap('ChatView.btnSend');
  await game.wait(3);
  // One line from the first try and one from the last tap; the try in between sent nothing.
  expect(ChatCtrl.gInst().getChatList(World)).toHaveLength(2);
});

test('a new guild begins without the talk of the former one', async () => {
  const enter = async (id: number) => {
    game.player.send(SC_30000, { union: { id, name: '青云门', level: 1, flag: 1 } });
    await game.settle();
  };
  await enter(7);
  await hear({ type: Gang, content: '旧话' });
  // Set by hand, as if the history of the guild had come. It must go together with the lines, or
  // that of the next guild would not be asked for.
  ChatCtrl.gInst().reqFlag.add(Gang);
  // The same guild announced again is no change, so its talk stays.
  await enter(7);
  expect(ChatCtrl.gInst().getChatList(Gang)).toHaveLength(1);
  await enter(8);
  await game.open(chat_gang);
  expect([game.read('ChatView.lowerList'), ChatCtrl.gInst().reqFlag.has(Gang)]).toEqual(['', false]);
});

test('who joins a guild while he looks at its tab hears what was said there', async () => {
  await game.open(chat_world);
  await game.tap(`ChatView.tabList[${GUILD}]`);
  // Begins after the tab was tapped, so it counts only what joining the guild causes.
  const ask = vi.spyOn(ChatCtrl.gInst(), 'CS_459');
  game.player.send(SC_30000, { union: { id: 7, name: '青云门', level: 1, flag: 1 } });
  await game.settle();
  expect(ask.mock.calls).toEqual([[Gang]]);
});

test('a conversation stays when that with another partner ends', async () => {
  const [first, second] = game.zone.players;
  for (const partner of [first, second]) {
    game.player.send(SC_464, { chatMsg: { playerId: partner?.id, content: `我是${partner?.role.name}` } });
  }
  await game.open(chat_private);
  await game.tap('ChatView.headList[1]');
  await game.tap('ChatView.headList[0].btnDel');
  expect(game.read('ChatView.lowerList')).toContain(`我是${second?.role.name}`);
  // The first partner is no longer unread because his conversation was removed, the second because
  // his was opened.
  expect([...ChatCtrl.gInst().redPrivate]).toEqual([]);
});

test('what is written to a partner who leaves is said to nobody else', async () => {
  for (const { id } of game.zone.players.slice(0, 2)) ChatCtrl.gInst().addPartner(id);
  await game.open(chat_private);
  await game.type('ChatView.input', '只对你说');
  // Ends the talk from outside the view, with words still in the field. The tip for an empty field
  // then proves that they were cleared and not sent to the partner who is left.
  ChatCtrl.gInst().removePrivateVo(ChatCtrl.gInst().curPrivatePerson);
  await game.tap('ChatView.btnSend');
  expect(game.read('FloatTipsView')).toBe('请输入聊天内容');
});

test('a hundred friends with whom the player talks come at once, and only those in view are drawn', async () => {
  await game.open(chat_private);
  // Spying on the prototype catches the heads that are created later, too.
  const draw = vi.spyOn(ChatHead.prototype, 'setData');
  const friendList = fromTo(1, 100).map((rid) => ({
    playerData: { rid },
    chatList: [{ playerId: rid, content: '在吗' }],
  }));
  game.player.send(SC_822, { friendList });
  await game.settle();
  expect(ChatCtrl.gInst().privateRoleData).toHaveLength(100);
  // All hundred are partners, but a head is drawn only when it comes into view. Redrawing the list
  // for each friend would also go beyond the ten.
  expect(draw.mock.calls.length).toBeLessThan(10);
});

test('a duel that another player shares can be watched', async () => {
  const plum = TestClient.withRole(game.zone, '梅');
  plum.ask(CS_193, { hid: game.zone.players[0]?.id });
  // The id of the fight comes from what the zone told the other player about it, so her duel must
  // have begun before she can share it.
  plum.ask(CS_197, { battleId: plum.latest(SC_690)?.battleUid, type: World });
  await game.open(chat_world);
  expect(game.read('ChatView.list[0]')).toContain('我刚与人切磋了一场，点击观看');
  await game.follow('ChatView.list[0].bubble.textLb', 'qiecuo');
  await game.wait(1);
  expect([game.sees('ChatView'), game.sees('FightSkin')]).toEqual([false, true]);
});
