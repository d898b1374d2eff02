/*
 * Declares the messages of the tournament: its state, the brackets, the guesses, the fight records
 * and the rankings. Small messages nest in larger ones, players in a match, matches in a group,
 * groups in a round. The zone sends with the same declarations that the client's store takes, so a
 * changed field changes both sides.
 */
import { int, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { MagicWeaponStruct, ShowTeamStrut } from '@/protocol/structs';

/** A player, as all messages of the tournament show him. */
const person = { hid: int(1), name: text(2), icon: int(3), frame: int(4), level: int(5), zoneid: int(6) };

/**
 * Types 1 and 2 are guesses at a zone and type 3 at a player, so guessId is a zone's id or a
 * player's id depending on the type.
 */
export const AwmGuessInfo = message('AwmGuessInfo', { type: int(1), guessId: int(2) });
/**
 * Value and type share one name, so a single import serves both to create the message and to
 * annotate it.
 */
export type AwmGuessInfo = Of<typeof AwmGuessInfo>;

export const PlayerInfo = message('PlayerInfo', {
  ...person,
  /** Won fights of this match; two of them go through. */
  winNum: int(7),
  strength: int(8),
  /** How far he has evolved. */
  stage: int(9),
});
export type PlayerInfo = Of<typeof PlayerInfo>;

/**
 * The two fighters stand in a list, and their order is the order of the sides.
 */
export const PkInfo = message('PkInfo', { pkId: int(1), playerInfo: repeated(2, PlayerInfo) });
export type PkInfo = Of<typeof PkInfo>;
export const FightGroupInfo = message('FightGroupInfo', {
  fightGroupId: int(1),
  pkInfo: repeated(2, PkInfo),
});
export const AwmRoundInfo = message('AwmRoundInfo', { fightGroupInfo: repeated(1, FightGroupInfo) });
/**
 * The finals have no groups, so a round holds its matches directly, one level less than
 * AwmRoundInfo.
 */
export const FinalRoundInfo = message('FinalRoundInfo', { pkInfo: repeated(1, PkInfo) });
export const ZonePointRankInfo = message('ZonePointRankInfo', { zoneid: int(1), point: int(2) });
export const HeroPointRankInfo = message('HeroPointRankInfo', { name: text(1), point: int(2) });

/** Where the tournament is, and what the player has guessed. */
export const SC_10372 = message('SC_10372', {
  state: int(1),
  startTime: int(2),
  endTime: int(3),
  myMainZoneId: int(4),
  awmGuessInfo: repeated(5, AwmGuessInfo),
  worship: int(6),
});

/** The rounds of the groups. */
export const SC_10374 = message('SC_10374', { roundInfo: repeated(1, AwmRoundInfo) });
/** The last four, and the final. */
export const SC_10376 = message('SC_10376', { finalRoundInfo: repeated(1, FinalRoundInfo) });

/** The last champion, and others who have come far. */
export const SC_10378 = message('SC_10378', {
  topRoleId: int(1),
  topIcon: int(2),
  topFrame: int(3),
  topLev: int(4),
  topZoneid: int(5),
  topName: text(6),
  topStrength: int(7),
  topModel: int(8),
  zoneRank: int(9),
  worship: int(10),
  playerInfo: repeated(11, PlayerInfo),
});
/**
 * Before there is a champion the zone leaves out the fields that start with top. A zoneRank of 0
 * means that the player's zone is not in the ranking.
 */
export type SC_10378 = Of<typeof SC_10378>;

/** Zones and players come in messages of their own. */
export const CS_10379 = message('CS_10379', { type: int(1) }, ['SC_10380', 'SC_10382']);
export const AwmChallengeInfo = message('AwmChallengeInfo', {
  zoneid: int(1),
  totalStrength: int(2),
  playerInfo: repeated(3, PlayerInfo),
});
export type AwmChallengeInfo = Of<typeof AwmChallengeInfo>;
export const SC_10380 = message('SC_10380', {
  type: int(1),
  guessZoneId: int(2),
  challengeInfo: repeated(3, AwmChallengeInfo),
});
export type SC_10380 = Of<typeof SC_10380>;

/**
 * Numbers 1 to 6 are those of PlayerInfo, but 7 is the strength here and winNum there, so the two
 * messages cannot stand in for each other.
 */
export const GuessPlayerInfo = message('GuessPlayerInfo', { ...person, strength: int(7), guessNum: int(8) });
export type GuessPlayerInfo = Of<typeof GuessPlayerInfo>;
export const SC_10382 = message('SC_10382', {
  type: int(1),
  guessRoleId: int(2),
  guessPlayerInfo: repeated(3, GuessPlayerInfo),
});
export type SC_10382 = Of<typeof SC_10382>;

export const CS_10383 = message('CS_10383', { type: int(1), guessId: int(2) });
export const SC_10384 = message('SC_10384', { type: int(1), guessId: int(2), num: int(3) });
export type SC_10384 = Of<typeof SC_10384>;

/** How a match went. */
export const CS_10387 = message('CS_10387', {
  type: int(1),
  round: int(2),
  fightGroupId: int(3),
  pkId: int(4),
});
/**
 * One fight of a match; winnerId is the hid of the fighter who won it.
 */
export const AwmRecordInfo = message('AwmRecordInfo', { recordId: int(1), winnerId: int(2) });
export type AwmRecordInfo = Of<typeof AwmRecordInfo>;

/** With whom a player has fought. */
export const PkData = message('PkData', {
  showTeamStrut: repeated(1, ShowTeamStrut),
  magicWeaponStruct: repeated(2, MagicWeaponStruct),
});
export type PkData = Of<typeof PkData>;
/**
 * The score and the fights must agree: winners 1, 2 and 1 in recordInfo make winNum1 2 and winNum2
 * 1. The entries of pkData follow the order of playerInfo, one for each side.
 */
export const SC_10388 = message('SC_10388', {
  playerInfo: repeated(1, PlayerInfo),
  winNum1: int(2),
  winNum2: int(3),
  recordInfo: repeated(4, AwmRecordInfo),
  pkData: repeated(5, PkData),
});
export type SC_10388 = Of<typeof SC_10388>;

export const SC_10392 = message('SC_10392', {
  zonePointRankInfo: repeated(1, ZonePointRankInfo),
  heroPointRankInfo: repeated(2, HeroPointRankInfo),
});

/** The winners of a group. */
export const CS_10393 = message('CS_10393', { fightGroupId: int(1) });
export const AwmZoneTop = message('AwmZoneTop', { name: text(1), zoneid: int(2) });
export type AwmZoneTop = Of<typeof AwmZoneTop>;
export const SC_10394 = message('SC_10394', { awmZoneTop: repeated(1, AwmZoneTop) });
export type SC_10394 = Of<typeof SC_10394>;
