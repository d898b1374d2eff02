/** What a task counts: `type` in the tables of tasks. */
export enum TaskKind {
  /** Days on which the player has come. */
  Login = 1,
  Battle,
  ClaimIdle,
  QuickIdle,
  StrengthenEquipment,
  UseItem,
  OpenVipBox,
  SendPets,
  SweepTrial,
  Hatch,

  /** For members only. */
  GuildWorship = 12,
  GuildHunt,
  GuildTrial,
  GuildAid = 39,
  AttackTerritory = 40,
  /** Standing guard, or helping. */
  HoldTerritory,
  /** Of the weekly ladder. */
  LadderMatch,
  LadderVictory,

  /** Whatever was bought for money. */
  Payment = 59,
  /** With friends, outside the game. */
  Share,
  DrawSpirit = 61,
  /** Rounds of the law forms' game, and their points. */
  PlayLawGame,
  ScoreInLawGame,

  CatchFish = 71,
  ActivateFish,
  StarRod,

  /** From here on it is how far the player has come. */
  Level = 101,
  Stage,
  VipLevel,
  JoinGuild,

  /** From here on a kind for each datum of the game's club. */
  ClubDatum = 1000,
}

const FOR_MEMBERS: readonly number[] = [
  TaskKind.GuildWorship,
  TaskKind.GuildHunt,
  TaskKind.GuildTrial,
  TaskKind.GuildAid,
];

export const isForMembers = (kind: TaskKind) => FOR_MEMBERS.includes(kind);
