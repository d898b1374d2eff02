import { bool, int, repeated, text } from '@/protocol/fields';
import { ItemStruct } from '@/protocol/ItemStruct';
import { message, type Of } from '@/protocol/message';
import { MagicWeaponStruct } from '@/protocol/structs';

/** A unit on its seat. */
export const FormStrut = message('FormStrut', {
  /** Its id within this battle. */
  puid: int(1),
  /** 1 to 6 for pets, 7 for the figure of the side's artefacts. */
  site: int(2),
  /** The pet's kind. */
  gid: int(3),
  /** The model of the artefacts' figure. */
  battleType: int(4),
  skinId: int(5),
  skinStarLevel: int(6),
  hpMax: int(7),
  nowHp: int(8),
  /** Its shield. */
  hudun: int(9),
  anger: int(10),
  level: int(11),
  star: int(12),
});
export type FormStrut = Of<typeof FormStrut>;

/** A side: camp 1 attacks, stands on the left and is played as the player's own. */
export const CampData = message('CampData', {
  camp: int(1),
  /** Its power. */
  campStrength: int(2),
  formStrut: repeated(3, FormStrut),
  magicWeaponStruct: repeated(4, MagicWeaponStruct),
});
export type CampData = Of<typeof CampData>;

/** What a hit sets off in a unit, at one of the phases of `useTime`. */
export const BeiDongPart = message('BeiDongPart', {
  type: int(1),
  targetId: int(2),
  leftHp: int(3),
  changeHp: int(4),
  leftHudun: int(5),
  changeHudun: int(6),
  changeAnger: int(7),
});
export type BeiDongPart = Of<typeof BeiDongPart>;

/** What changes in the acting unit itself, at one of the phases of `useTime`. */
export const SkillPart = message('SkillPart', {
  type: int(1),
  leftHp: int(2),
  changeHp: int(3),
  leftHudun: int(4),
  changeHudun: int(5),
  changeAnger: int(6),
});
export type SkillPart = Of<typeof SkillPart>;

/** What a frame does to one unit. */
export const TargetStruct = message('TargetStruct', {
  beAttack: int(1),
  /** Below 0 it hurts, above 0 it heals. */
  damage: int(2),
  leftHp: int(3),
  changeHudun: int(4),
  hudun: int(5),
  changeAnger: int(6),
  critical: bool(7),
  /** 0 dodged, 1 hit, 2 passed over. */
  dodge: int(8),
  beiDongPart: repeated(9, BeiDongPart),
});
export type TargetStruct = Of<typeof TargetStruct>;

export const BuffChangeInfo = message('BuffChangeInfo', {
  buffId: int(1),
  /** The unit that carries it. */
  beReleaser: int(2),
  /** One of `BuffState`. */
  buffEffectState: int(3),
  buffUid: int(4),
  /** The stacks that this is about. */
  buffFloorNum: int(5),
});
export type BuffChangeInfo = Of<typeof BuffChangeInfo>;

/** What a buff changes; the type says what the values mean. */
export const BuffEffectInfo = message('BuffEffectInfo', {
  type: int(1),
  value: int(2),
  value1: int(3),
  value2: int(4),
  value3: int(5),
  value4: int(6),
});
export type BuffEffectInfo = Of<typeof BuffEffectInfo>;

/** A frame of the battle, of one of the kinds of `reportType`. */
export const SkillStruct = message('SkillStruct', {
  reportType: int(1),
  /** The acting unit. */
  releaser: int(2),
  skillId: int(3),
  changeAnger: int(4),
  /** The unit that buffs move or change. */
  beReleaser: int(5),
  targetStruct: repeated(6, TargetStruct),
  skillPart: repeated(7, SkillPart),
  buffChangeInfo: repeated(8, BuffChangeInfo),
  buffEffectInfo: repeated(9, BuffEffectInfo),
});
export type SkillStruct = Of<typeof SkillStruct>;

export const RoundSkillStruct = message('RoundSkillStruct', {
  round: int(1),
  skillStruct: repeated(2, SkillStruct),
});
export type RoundSkillStruct = Of<typeof RoundSkillStruct>;

/** How the battle ended for a side, and whose side it was. */
export const BattleResultStruct = message('BattleResultStruct', {
  camp: int(1),
  /** 1 when it won. */
  isWin: int(2),
  playerId: int(3),
  playerName: text(4),
  icon: int(5),
  frame: int(6),
});
export type BattleResultStruct = Of<typeof BattleResultStruct>;

/** Type 1 counts damage done, 2 damage taken, 3 healing. */
export const CountStruct = message('CountStruct', { countType: int(1), countValue: int(2) });

export const GeneralCountStruct = message('GeneralCountStruct', {
  puid: int(1),
  /** 0 for no pet. */
  gid: int(2),
  countStruct: repeated(3, CountStruct),
});
export type GeneralCountStruct = Of<typeof GeneralCountStruct>;

export const BattleCountStruct = message('BattleCountStruct', {
  camp: int(1),
  generalCountStruct: repeated(2, GeneralCountStruct),
});
export type BattleCountStruct = Of<typeof BattleCountStruct>;

/** A whole battle, as the server has fought it. */
export const SC_690 = message('SC_690', {
  battleUid: int(1),
  /** The system that fought. */
  sysid: int(2),
  /** Its row in `zdlx_008`. */
  battleTypeIndex: int(3),
  /** Above 0 for a recorded battle that is played again. */
  record: int(4),
  /** What the system has to say of the battle, as a JSON object. */
  extJson: text(5),
  campData: repeated(6, CampData),
  roundSkillStruct: repeated(7, RoundSkillStruct),
  battleResultStruct: repeated(8, BattleResultStruct),
  /** Camp 1 first. */
  battleCountStruct: repeated(9, BattleCountStruct),
  itemStruct: repeated(10, ItemStruct),
});
export type SC_690 = Of<typeof SC_690>;

/** Asks for a battle between made-up sides of so many units. */
export const CS_691 = message('CS_691', { selfNum: int(1), enemyNum: int(2) }, ['SC_690']);
