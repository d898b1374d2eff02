import { bool, int, one, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { ShowTeamStrut } from '@/protocol/structs';

/** An occupied seat. */
export const PlaceInfo = message('PlaceInfo', {
  /** 1 is the best one; on 8, in the mortal world, sits whoever likes. */
  index: int(1),
  hid: int(2),
  /** With the holder's zone before it. */
  name: text(3),
  /** The figure, by the table of settings. */
  modelId: int(4),
  strength: int(5),
  /** In seconds. */
  leftTime: int(6),
  startTime: int(7),
  icon: int(8),
  frame: int(9),
  level: int(10),
});
export type PlaceInfo = Of<typeof PlaceInfo>;

export const RoomInfo = message('RoomInfo', { roomId: int(1), placeInfo: repeated(2, PlaceInfo) });
export type RoomInfo = Of<typeof RoomInfo>;

const rival = {
  hid: int(1),
  name: text(2),
  icon: int(3),
  frame: int(4),
  level: int(5),
  strength: int(6),
};

export const RpPlayerInfo = message('RpPlayerInfo', rival);
export type RpPlayerInfo = Of<typeof RpPlayerInfo>;

/** A battle for a seat, as the player looks at it. */
export const RecordInfo = message('RecordInfo', {
  rpPlayerInfo: repeated(1, RpPlayerInfo),
  winnerId: int(2),
  /** 1 when the player was the attacker. */
  attackState: int(3),
  /** What the winner got of both rewards. */
  meritValue: int(4),
  itemNum: int(5),
  /** Of the recorded battle. */
  recordUid: int(6),
});
export type RecordInfo = Of<typeof RecordInfo>;

/** Somebody who has robbed the player, and the seat that he took then. */
export const RevengeInfo = message('RevengeInfo', {
  ...rival,
  roomId: int(7),
  placeIndex: int(8),
});
export type RevengeInfo = Of<typeof RevengeInfo>;

/** The player's whole state, told by itself and in answer to 10251. */
export const SC_10252 = message('SC_10252', {
  /** The player's seat; both are 0 without one. */
  roomId: int(1),
  placeIndex: int(2),
  /** All merit so far, which selects the merit level. */
  meritValue: int(3),
  /** Of the seat, or without one what is left of today. */
  leftTime: int(4),
  /** What the player can still sit today, his seat's time included. */
  totalLeftTime: int(5),
  robTimes: int(6),
  hasBuyNum: int(7),
  /** The player's own zone comes first. */
  serverSection: repeated(8, int),
  roomInfo: repeated(9, RoomInfo),
  recordInfo: repeated(10, RecordInfo),
  revengeInfo: repeated(11, RevengeInfo),
  /** The merit that counts for the pass, and the rows of the pass that are claimed. */
  orderMeritValue: int(12),
  orderBuyState: int(13),
  orderRewardId: repeated(14, int),
  orderHighRewardId: repeated(15, int),
  /** 1 when the player was robbed while he was away. */
  beRobTips: int(16),
  /** What the main line brings more, in hundredths of a percent. */
  hangEarnings: int(17),
});
export type SC_10252 = Of<typeof SC_10252>;

/** Asks who holds a seat. */
export const CS_10253 = message('CS_10253', { roomId: int(1), placeIndex: int(2), hid: int(3) });
export const SC_10254 = message('SC_10254', {
  roomId: int(1),
  placeIndex: int(2),
  hid: int(3),
  showTeamStrut: repeated(4, ShowTeamStrut),
  /** What the holder has gathered. */
  meritValue: int(5),
  itemNum: int(6),
});
export type SC_10254 = Of<typeof SC_10254>;

/** Takes a free seat. */
export const CS_10255 = message('CS_10255', { roomId: int(1), placeIndex: int(2) });
export const SC_10256 = message('SC_10256', {
  roomId: int(1),
  placeIndex: int(2),
  strength: int(3),
  leftTime: int(4),
});

/** Fights for what a holder has gathered, and perhaps for his seat. */
export const CS_10257 = message('CS_10257', {
  roomId: int(1),
  placeIndex: int(2),
  beRobHid: int(3),
  robPlaceState: bool(4),
});
/** Nobody was robbed when the battle was lost. */
export const SC_10258 = message('SC_10258', { robTimes: int(1), roomId: int(2), beRobHid: int(3) });

export const SC_10260 = message('SC_10260', { roomId: int(1), PlaceInfo: one(2, PlaceInfo) });

/** Buys so many attempts to rob. */
export const CS_10261 = message('CS_10261', { buyNum: int(1) });
export const SC_10262 = message('SC_10262', { hasBuyNum: int(1), robTimes: int(2) });

/** The player's seat has ended. */
export const SC_10264 = message('SC_10264', { orderMeritValue: int(1) });
export const SC_10266 = message('SC_10266', { recordInfo: one(1, RecordInfo) });
/** Puts somebody on the list of revenge, or takes him off. */
export const SC_10268 = message('SC_10268', { revengeInfo: one(1, RevengeInfo) });
export const SC_10270 = message('SC_10270', { rewardId: repeated(1, int), highRewardId: repeated(2, int) });
export const SC_10272 = message('SC_10272', { orderBuyState: int(1) });

/** Asks for one room. */
export const CS_10273 = message('CS_10273', { roomId: int(1) });
export const SC_10274 = message('SC_10274', { roomInfo: one(1, RoomInfo) });
