import { ChatChannel } from '@/core/enums/ChatChannel';
import type { ChatShowStruct, ChatStruct, PlayerData } from './Chat.messages';
import { writerOf } from './writerOf';

/** A message of the chat. */
export class ChatVo {
  type = ChatChannel.Mix;
  /** See `ChatGid`; 0 for plain words. */
  gid = 0;
  content = '';
  /** With whom a private message was exchanged. */
  chatId = 0;
  #writer: () => PlayerData | null = () => null;

  /** Null for lines that nobody has written. */
  get playerData(): PlayerData | null {
    return this.#writer();
  }

  static create(message?: ChatStruct): ChatVo {
    const vo = new ChatVo();
    if (!message) return vo;
    const { type, gid, content, playerdata } = message;
    vo.#writer = () => playerdata;
    return Object.assign(vo, { type, gid, content });
  }

  static createWithPrivateData(partner: number, { playerId, content }: ChatShowStruct): ChatVo {
    const vo = new ChatVo();
    // Who he is may only be known later.
    vo.#writer = () => writerOf(playerId);
    return Object.assign(vo, { type: ChatChannel.Private, content, chatId: partner });
  }
}
