import { int, one, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { PlayerBaseStrut } from '@/protocol/structs';
import { ChatShowStruct } from '@/social/Chat/Chat.messages';

/** A friend, or a player who may become one. */
export const FriendStruct = message('FriendStruct', {
  playerData: one(1, PlayerBaseStrut),
  /** When he left the game; 0 while he is in it. */
  lastLogin: int(2),
  point: int(3),
  /** What both have lately written to each other. */
  chatList: repeated(4, ChatShowStruct),
  /** When the player last looked at it. */
  lastTime: int(5),
  /** 1 for a player of another server. */
  type: int(6),
  /** 1 once the player has asked him. */
  apply: int(7),
});
export type FriendStruct = Of<typeof FriendStruct>;

/** The day's points of friendship, by the friends' ids. */
export const FriendPointStruct = message('FriendPointStruct', {
  /** To whom the player has given some. */
  giveList: repeated(1, int),
  /** Whose points wait to be collected. */
  collectList: repeated(2, int),
  friendPoint: int(3),
  collectNum: int(4),
  /** Whose points were collected. */
  rewardList: repeated(5, int),
});
export type FriendPointStruct = Of<typeof FriendPointStruct>;

export const SC_822 = message('SC_822', {
  friendList: repeated(1, FriendStruct),
  recommendList: repeated(2, FriendStruct),
  applyList: repeated(3, FriendStruct),
  blackList: repeated(4, FriendStruct),
  pointStruct: one(5, FriendPointStruct),
});

/** Looks for players by name. */
export const CS_823 = message('CS_823', { name: text(1), zone: int(2) });

/** Asks for other players to become friends with. */
export const CS_825 = message('CS_825', { zone: int(1) });
export const SC_826 = message('SC_826', { recommendList: repeated(1, FriendStruct) });

/** Asks players to become friends. */
export const CS_827 = message('CS_827', { playerId: repeated(1, int) });
export const SC_828 = message('SC_828', { recommendList: repeated(1, FriendStruct) });

/** Accepts who asks. */
export const CS_829 = message('CS_829', { playerId: repeated(1, int) });
export const SC_830 = message('SC_830', {
  applyList: repeated(1, FriendStruct),
  friendList: repeated(2, FriendStruct),
});

/** Gives points with type 0, collects them with 1. */
export const CS_831 = message('CS_831', { giveList: repeated(1, int), type: int(2) });
export const SC_832 = message('SC_832', { pointStruct: one(1, FriendPointStruct) });

/** Ends friendships. */
export const CS_833 = message('CS_833', { playerId: repeated(1, int) });
export const SC_834 = message('SC_834', { friendList: repeated(1, FriendStruct) });

/** Refuses who asks. */
export const CS_835 = message('CS_835', { playerId: repeated(1, int) });
export const SC_836 = message('SC_836', { applyList: repeated(1, FriendStruct) });

/** Blocks players. */
export const CS_837 = message('CS_837', { blackList: repeated(1, int) });
export const SC_838 = message('SC_838', {
  blackList: repeated(1, FriendStruct),
  friendList: repeated(2, FriendStruct),
});

/** Blocks players no longer. */
export const CS_839 = message('CS_839', { blackList: repeated(1, int) });

/** A friend has come, with state 1, or gone. */
export const SC_840 = message('SC_840', { playerId: int(1), state: int(2) });

/** The player looks at a conversation. */
export const CS_841 = message('CS_841', { playerId: int(1) });
export const SC_842 = message('SC_842', { playerId: int(1), chatList: repeated(2, ChatShowStruct) });

/** The player ends a conversation. */
export const CS_843 = message('CS_843', { playerId: int(1) });
export const SC_844 = message('SC_844', { playerId: int(1) });

/** The friends on other servers. */
export const SC_846 = message('SC_846', { friendList: repeated(1, FriendStruct) });
