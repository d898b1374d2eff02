import { ChatChannel } from '@/core/enums/ChatChannel';
import type { ChatShowStruct, ChatStruct, PlayerData } from './Chat.messages';
import { writerOf } from './writerOf';

/** A message of the chat. */
export class ChatVo {
  type = ChatChannel.Mix;
  /** See `ChatGid`; 0 for plain words. */
  gid = 0;
  content = '';
  /** Null for lines that nobody has written. */
  playerData: PlayerData | null = null;
  /** With whom a private message was exchanged. */
  chatId = 0;

  static create(message?: ChatStruct): ChatVo {
    const vo = new ChatVo();
    if (!message) return vo;
    const { type, gid, content, playerdata: playerData } = message;
    return Object.assign(vo, { type, gid, content, playerData });
  }

  static createWithPrivateData(partner: number, { playerId, content }: ChatShowStruct): ChatVo {
    const type = ChatChannel.Private;
    return Object.assign(new ChatVo(), { type, content, chatId: partner, playerData: writerOf(playerId) });
  }
}
