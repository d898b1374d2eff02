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
  Purchase,
  /** These three are as high as the player has come. */
  Level = 21,
  Stage,
  VipLevel,
  JoinGuild = 12,
  GuildWorship = 13,
  GuildHunt = 14,
  GuildAid = 39,
}
