import { ChatChannel } from '@/core/enums/ChatChannel';
import { ChatCtrl } from '@/social/Chat/ChatCtrl';

const EMOTICON = /\[#[^\]]*\]/g;

/** What a player has last said to all others. */
export function latestWords(): string {
  const lines = ChatCtrl.gInst().getChatList(ChatChannel.World) ?? [];
  const latest = lines.findLast(({ gid, playerData }) => !gid && playerData);
  return latest ? `${latest.playerData?.name}：${latest.content.replace(EMOTICON, '[表情]')}` : '';
}
