import { findInstance } from '@/layer/classes';

interface ChatMessage {
  /** Set for what the server announces. */
  readonly gid: string;
  readonly playerData: { readonly name: string };
  readonly content: string;
}

interface Chat {
  getChatList(channel: number): readonly ChatMessage[];
}

const WORLD = 2;
const EMOTICON = /\[#[^\]]*\]/g;

/** What a player has last said to all others. */
export function latestWords(): string {
  const messages = findInstance<Chat>('ChatCtrl')?.getChatList(WORLD) ?? [];
  const latest = messages.findLast(({ gid }) => !gid);
  return latest ? `${latest.playerData.name}：${latest.content.replace(EMOTICON, '[表情]')}` : '';
}
