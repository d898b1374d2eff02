/*
 * Fills the chat with made-up talk for samples of its view. Each prepare function feeds messages
 * straight into the controllers' handlers, as if the server had sent them, and the export pairs it
 * with the tab to open and the taps to make. Cards in the guild's channel carry only an id, so the
 * packets and requests for help they refer to are delivered before the lines.
 */
import { NAMES } from '@test/madeUpPlayer';
import type { Samples } from '@test/samples';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { join } from '@/guild/core/ZongZuBase/ZongZuBase.samples';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import { RedPacket } from '@/guild/core/ZongZuHongBao/ZongZuHongBao.messages';
import { ZongZuHongBaoCtrl } from '@/guild/core/ZongZuHongBao/ZongZuHongBaoCtrl';
import { AssistData } from '@/guild/core/ZongZuYuanZhu/ZongZuYuanZhu.messages';
import { ZongzuYuanZhuCtrl } from '@/guild/core/ZongZuYuanZhu/ZongzuYuanZhuCtrl';
import { PlayerBaseStrut } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { FriendStruct, SC_822 } from '../Friend/Friend.messages';
import { FriendCtrl } from '../Friend/FriendCtrl';
import { ChatStruct, PlayerData, SC_464 } from './Chat.messages';
import { ChatGid } from './ChatConst';
import { ChatCtrl } from './ChatCtrl';

const { World, Gang } = ChatChannel;

const me = () => RoleCtrl.gInst().getRoleInfo()?.heroId ?? 0;

/** The player himself has the number 0. */
function say(type: ChatChannel, who: number, content: string, gid = 0): void {
  // The looks are derived from the number so that the writers differ. Writer 2 gets head 2003,
  // frame 3003, level 88, title 4002 and bubble 5001; titles go to writers 2 and 4 alone.
  const playerdata = PlayerData.create({
    rid: who || me(),
    name: NAMES[who],
    headId: 2001 + (who % 4),
    headUi: 3001 + (who % 3),
    level: 86 + who,
    titleid: who === 2 || who === 4 ? 4001 + who / 2 : 0,
    militaryRank: who + 1,
    reincarnationLevel: 5001 + ((who + 1) % 3),
    gangId: 1,
  });
  // SC_452 has the same fields as ChatStruct, so one can stand for the other here.
  ChatCtrl.gInst().SC_452(ChatStruct.create({ type, content, gid, playerdata }));
}

/** Others may have spoken before, which would push the lines out of sight. */
function talkInWorld(): void {
  ChatCtrl.gInst().chatMap.delete(World);
  say(World, 1, '今晚扶桑花开，谁来同赏？');
  say(
    World,
    2,
    '妖塔八十六层别硬拼火阵。前排玄武，后排相柳，开场先封住雷兽，三回合就能过。过不去的来找我，带你打一遍。',
  );
  say(World, 0, '多谢，这就去布阵！[#1]');
  say(World, 3, '1_4_啸虎堂_15', ChatGid.ZongZuRecruit);
  say(World, 4, '70001', 2011);
}

function talkInGuild(): void {
  // Membership comes first, since the packets, the help and the channel belong to a guild.
  join();
  const packet = { configId: 1001, menber: PlayerBaseStrut.create({ rid: 2, name: NAMES[2] }) };
  ZongZuHongBaoCtrl.gInst().SC_30132({
    packList: [1, 2].map((id) => {
      // Packet 1 has been opened by nobody; packet 2 already lists the player with 88, so both
      // states of the card can be seen.
      const rodList = id === 1 ? [] : [{ menber: PlayerBaseStrut.create({ rid: me() }), money: 88 }];
      return RedPacket.create({ ...packet, id, rodList });
    }),
  });
  // One request is the player's own and one is writer 3's, with different counts, 2 and 4.
  const assistData = [me(), 3].map((memberId) => {
    return AssistData.create({ memberId, ids: [102, 113], count: memberId === 3 ? 4 : 2 });
  });
  ZongzuYuanZhuCtrl.gInst().SC_30084({ assistData });
  say(Gang, 2, '1', ChatGid.ZongZuHongBao);
  say(Gang, 4, '2', ChatGid.ZongZuHongBao);
  say(Gang, 3, '3', ChatGid.ZongZuYuanZhu);
  // The content of a help card is the id of the member who asks, here the player's own, matching
  // the first entry of assistData.
  say(Gang, 0, String(me()), ChatGid.ZongZuYuanZhu);
}

function leaveGuild(): void {
  // An empty member list takes away the guild that another sample may have joined.
  ZongZuBaseCtrl.gInst().SC_30038({ hid: me(), memberList: [] });
}

function hearNotices(): void {
  const chat = ChatCtrl.gInst();
  for (const name of NAMES.slice(0, 3)) chat.addNotice(1002, name);
  // A very long name shows how a notice copes with text that needs more room than usual.
  chat.addNotice(1002, '一位名字很长很长的道友与他同样名字很长的好友们');
}

function talkInPrivate(): void {
  const friendList = NAMES.slice(0, 3).map((name, index) => {
    const playerData = PlayerBaseStrut.create({
      rid: index + 1,
      name,
      head: 2002 + index,
      headIcon: 3001 + index,
      level: 80 + index,
    });
    // Both sides speak: the friend first, then the player, in the order of their times.
    const chatList = [
      { playerId: index + 1, content: '道友，妖塔过到几层了？', time: 1 },
      { playerId: me(), content: '八十六层，正缺一只玄武。[#7]', time: 2 },
    ];
    return FriendStruct.create({ playerData, chatList, lastTime: index });
  });
  // The friends and their earlier letters go in first; the single letter that follows has time 3
  // and so continues the talk with friend 1, whose letters have times 1 and 2.
  FriendCtrl.gInst().SC_822(SC_822.create({ friendList }));
  ChatCtrl.gInst().SC_464(SC_464.create({ chatMsg: { playerId: 1, content: '我有，借你。', time: 3 } }));
}

export default {
  ChatView: { prepare: talkInWorld, id: UIConstEnum.chat_world },
  'ChatView.guild': { prepare: talkInGuild, id: UIConstEnum.chat_gang },
  'ChatView.alone': { prepare: leaveGuild, id: UIConstEnum.chat_gang },
  'ChatView.system': { prepare: hearNotices, id: UIConstEnum.chat },
  'ChatView.private': { prepare: talkInPrivate, id: UIConstEnum.chat_private },
  'ChatView.report': {
    sweep: 'restless',
    prepare: talkInWorld,
    id: UIConstEnum.chat_world,
    taps: ['ChatView.list[1].bubble'],
  },
  'ChatView.emoji': { id: UIConstEnum.chat_cross, taps: ['ChatView.tabList[1]', 'ChatView.btnFace'] },
} satisfies Samples;
