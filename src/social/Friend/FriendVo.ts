import { PlayerBaseStrut } from '@/protocol/structs';
import type { ChatShowStruct } from '../Chat/Chat.messages';
import type { FriendStruct } from './Friend.messages';
import type { FriendType } from './FriendConst';

/** A player in one of the lists of friends. */
export class FriendVo {
  playerData = PlayerBaseStrut.create();
  /** When he left the game; 0 while he is in it. */
  lastLogin = 0;
  point = 0;
  chatList: readonly ChatShowStruct[] = [];
  /** 1 for a player of another server. */
  type = 0;
  /** The player has asked him to become a friend. */
  apply = false;
  /** He can be chosen to end the friendship. */
  isDelete = false;

  private constructor(readonly typeList: FriendType) {}

  static create(typeList: FriendType, entry?: FriendStruct): FriendVo {
    const vo = new FriendVo(typeList);
    if (!entry) return vo;
    const { lastLogin, point, chatList, type } = entry;
    const playerData = entry.playerData ?? vo.playerData;
    return Object.assign(vo, { playerData, lastLogin, point, chatList, type, apply: entry.apply === 1 });
  }
}
