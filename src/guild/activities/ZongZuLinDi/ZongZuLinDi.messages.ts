import { bool, int, one, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { PlayerBaseStrut } from '@/protocol/structs';

/** Who holds a territory, or helps in one of its places. */
export const TerritoryPlayerStruct = message('TerritoryPlayerStruct', {
  player: one(1, PlayerBaseStrut),
  index: int(2),
});

export const TerritoryStruct = message('TerritoryStruct', {
  id: int(1),
  type: int(2),
  /** The guild that holds it. */
  clanId: int(3),
  /** None while the guard of the territory holds it. */
  player: one(4, TerritoryPlayerStruct),
  maxHp: int(5),
  curHp: int(6),
  helpList: repeated(7, TerritoryPlayerStruct),
});
export type TerritoryStruct = Of<typeof TerritoryStruct>;

/** A guild's place in the season. */
export const ClanCoinStruct = message('ClanCoinStruct', {
  rank: int(1),
  coin: int(2),
  name: text(3),
  zoneId: int(4),
});
export type ClanCoinStruct = Of<typeof ClanCoinStruct>;

/** The standings of a season, and the best of all players. */
const standings = {
  coinList: repeated(1, ClanCoinStruct),
  mvp: one(2, PlayerBaseStrut),
  mvpCoin: int(3),
};

/** The whole season. */
export const SC_21302 = message('SC_21302', {
  ...standings,
  openTime: int(4),
  endTime: int(5),
  territoryList: repeated(6, TerritoryStruct),
  /** Where the player stands guard, or helps. */
  territoryId: int(7),
  /** Attacks that are left today, and those that can be bought. */
  challengeNum: int(8),
  buyNum: int(9),
  coin: int(10),
  /** Claimed tasks. */
  getList: repeated(11, int),
  /** What the player has lost, and the kind of the territory. */
  notifyType: int(12),
  notifyParams: int(13),
});
export type SC_21302 = Of<typeof SC_21302>;

/** Attacks a territory. */
export const CS_21303 = message('CS_21303', { territoryId: int(1) });
export const SC_21304 = message('SC_21304', { territoryList: repeated(1, TerritoryStruct) });

/** Helps in one of a territory's places; at -1 moves into one that nobody fights for. */
export const CS_21305 = message('CS_21305', { territoryId: int(1), index: int(2) });
export const SC_21306 = message('SC_21306', { territoryId: int(1) });

export const SC_21308 = message('SC_21308', { notifyType: int(1), notifyParams: int(2) });

export const CS_21309 = message('CS_21309', { id: int(1) });
export const SC_21310 = message('SC_21310', { getList: repeated(1, int) });

/** Buys an attack. */
export const CS_21311 = message('CS_21311', {}, ['SC_21312']);
export const SC_21312 = message('SC_21312', { challengeNum: int(1), buyNum: int(2) });

/** A side of a battle; without a player it was the guard of the territory. */
export const TerritoryPlayerBaseStrut = message('TerritoryPlayerBaseStrut', {
  playerInfo: one(1, PlayerBaseStrut),
  maxHp: int(2),
  curHp: int(3),
  /** The kind of the territory. */
  type: int(4),
});
export type TerritoryPlayerBaseStrut = Of<typeof TerritoryPlayerBaseStrut>;

export const TerritoryReportStruct = message('TerritoryReportStruct', {
  time: int(1),
  isWin: bool(2),
  reportId: int(3),
  player: one(4, TerritoryPlayerBaseStrut),
  bePlayer: one(5, TerritoryPlayerBaseStrut),
});
export type TerritoryReportStruct = Of<typeof TerritoryReportStruct>;

export const SC_21314 = message('SC_21314', { reportList: repeated(1, TerritoryReportStruct) });

/** The standings have changed. */
export const SC_21315 = message('SC_21315', standings);

/** The last season. */
export const SC_21318 = message('SC_21318', standings);
export type Standings = Of<typeof SC_21318>;

/** Gives up the player's territory. */
export const CS_21319 = message('CS_21319', {}, ['SC_21306', 'SC_21320']);
export const SC_21320 = message('SC_21320', { coin: int(1), territoryId: int(2) });
