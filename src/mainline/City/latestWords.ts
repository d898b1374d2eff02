import { ChatChannel } from '@/core/enums/ChatChannel';
import { ChatCtrl } from '@/social/Chat/ChatCtrl';

const EMOTICON = /\[#[^\]]*\]/g;
/** So many letters can be read in the band. */
const ROOM = 27;

/** What a player has last said to all others. */
export function latestWords(): string {
  const lines = ChatCtrl.gInst().getChatList(ChatChannel.World) ?? [];
  const latest = lines.findLast(({ gid, playerData }) => !gid && playerData);
  if (!latest) return '';
  const words = [...`${latest.playerData?.name}：${latest.content.replace(EMOTICON, '[表情]')}`];
  return words.length > ROOM ? `${words.slice(0, ROOM - 1).join('')}…` : words.join('');
}
