import { int, one, repeated, text } from './fields';
import { message, type Of } from './message';

export const KeyLongValue = message('KeyLongValue', { key: int(1), value: int(2) });
export type KeyLongValue = Of<typeof KeyLongValue>;

/** The same under the name that artefacts and law forms use. */
export const KVLongValue = message('KVLongValue', { key: int(1), value: int(2) });
export type KVLongValue = Of<typeof KVLongValue>;

/** An owned piece of equipment. */
export const EquipStruct = message('EquipStruct', {
  id: int(1),
  configId: int(2),
  /** 0 in the bag, 1 worn. */
  state: int(3),
  attr: repeated(4, KeyLongValue),
  strength: int(5),
});
export type EquipStruct = Of<typeof EquipStruct>;

/** Another player, as heads, cards and lists show him. */
export const PlayerBaseStrut = message('PlayerBaseStrut', {
  rid: int(1),
  zoneId: int(2),
  name: text(3),
  head: int(4),
  /** The frame around the head. */
  headIcon: int(5),
  level: int(6),
  fight: int(7),
  militaryRank: int(8),
  /** The guild's name, empty without one. */
  gang: text(9),
  model: int(10),
  titleId: int(11),
});
export type PlayerBaseStrut = Of<typeof PlayerBaseStrut>;

export const NpcFeatureStruct = message('NpcFeatureStruct', {
  star: int(1),
  level: int(2),
  skin: int(3),
  skinStar: int(4),
});
export type NpcFeatureStruct = Of<typeof NpcFeatureStruct>;

/** A pet in its seat of a formation. */
export const PositionStruct = message('PositionStruct', {
  position: int(1),
  /** The pet's kind; in a request its unique id. */
  general: int(2),
  generalOnlyKey: int(3),
  feature: one(4, NpcFeatureStruct),
});
export type PositionStruct = Of<typeof PositionStruct>;

/** Who leads a team. */
export const NpcStruct = message('NpcStruct', { fight: int(1), name: text(2) });
export type NpcStruct = Of<typeof NpcStruct>;

/** One team of a formation. */
export const TeamDataStruct = message('TeamDataStruct', {
  teamIndex: int(1),
  pointData: repeated(2, PositionStruct),
  npc: one(3, NpcStruct),
});
export type TeamDataStruct = Of<typeof TeamDataStruct>;

/** An artefact that takes part in a fight. */
export const MagicWeaponStruct = message('MagicWeaponStruct', { weaponId: int(1), starLevel: int(2) });
export type MagicWeaponStruct = Of<typeof MagicWeaponStruct>;

/** A recorded battle. */
export const RecordStruct = message('RecordStruct', {
  reportId: int(1),
  playerInfo: one(2, PlayerBaseStrut),
  time: int(3),
  pointData: repeated(4, PositionStruct),
});
export type RecordStruct = Of<typeof RecordStruct>;

export const Potency = message('Potency', { star: int(1), potencyId: int(2) });
export type Potency = Of<typeof Potency>;

export const AttrKeyValue = message('AttrKeyValue', { attrKey: int(1), attrValue: int(2) });
export type AttrKeyValue = Of<typeof AttrKeyValue>;

/** An owned pet. */
export const GeneralStrut = message('GeneralStrut', {
  guid: int(1),
  /** The pet's kind. */
  gid: int(2),
  level: int(3),
  stageLevel: int(4),
  star: int(5),
  awakeLevel: int(6),
  godLevel: repeated(7, int),
  strength: int(8),
  lockState: int(9),
  formState: int(10),
  potencyList: repeated(11, Potency),
  attrList: repeated(12, AttrKeyValue),
  linkGuid: int(13),
  hundunStage: int(14),
});
export type GeneralStrut = Of<typeof GeneralStrut>;

export const StageProcessInfo = message('StageProcessInfo', { type: int(1), process: int(2) });
export type StageProcessInfo = Of<typeof StageProcessInfo>;

/** An owned artefact. */
export const MagicWeaponInfo = message('MagicWeaponInfo', {
  weaponId: int(1),
  stageLevel: int(2),
  stageProcessInfo: repeated(3, StageProcessInfo),
  starLevel: int(4),
  starStage: int(5),
  strength: int(6),
});
export type MagicWeaponInfo = Of<typeof MagicWeaponInfo>;

/** The pet that wears a spirit, and the slot. */
export const GeneralWear = message('GeneralWear', { guid: int(1), post: int(2) });
export type GeneralWear = Of<typeof GeneralWear>;

export const OriginalSpiritInfo = message('OriginalSpiritInfo', {
  osId: int(1),
  activateState: int(2),
  generalWear: repeated(3, GeneralWear),
});
export type OriginalSpiritInfo = Of<typeof OriginalSpiritInfo>;

/** A pet of somebody else's team, as lists show it. */
export const ShowTeamStrut = message('ShowTeamStrut', {
  gid: int(1),
  starLevel: int(2),
  skinId: int(3),
  skinStarLevel: int(4),
});
