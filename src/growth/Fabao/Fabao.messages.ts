import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { KVLongValue, MagicWeaponInfo, StageProcessInfo } from '@/protocol/structs';

/** An open place for an artefact in battles; without one its id is 0. */
export const FightWeapon = message('FightWeapon', { weaponId: int(1), post: int(2) });
export type FightWeapon = Of<typeof FightWeapon>;

/** An artefact in the pictorial. */
export const WeaponManualInfo = message('WeaponManualInfo', { weaponId: int(1), manualLevel: int(2) });
export type WeaponManualInfo = Of<typeof WeaponManualInfo>;

/** The player's artefacts, after the login and after a reconnection. */
export const SC_10300 = message('SC_10300', {
  magicWeaponInfo: repeated(1, MagicWeaponInfo),
  fightWeapon: repeated(2, FightWeapon),
  weaponManualInfo: repeated(3, WeaponManualInfo),
});

/** Activates an artefact. */
export const CS_10301 = message('CS_10301', { weaponId: int(1) });
export const SC_10302 = message('SC_10302', { weaponId: int(1), strength: int(2) });

/** Registers one in the pictorial. */
export const CS_10303 = message('CS_10303', { weaponId: int(1) });
export const SC_10304 = message('SC_10304', { weaponId: int(1), strength: int(2) });

/** Raises its level there. */
export const CS_10305 = message('CS_10305', { weaponId: int(1) });
export const SC_10306 = message('SC_10306', { weaponId: int(1), manualLevel: int(2) });

export enum Tempering {
  Once = 1,
  /** With all that the player has, as far as the stage needs it. */
  WithAll = 2,
}

/** Feeds a material into the stage of an artefact. */
export const CS_10307 = message('CS_10307', {
  weaponId: int(1),
  opType: int(2),
  /** The ids of the materials. */
  costType: repeated(3, int),
});
export const SC_10308 = message('SC_10308', {
  weaponId: int(1),
  stageProcessInfo: repeated(2, StageProcessInfo),
  strength: int(3),
  stateLevel: int(4),
});

/** Pays the next step to a star. */
export const CS_10309 = message('CS_10309', { weaponId: int(1) });
export const SC_10310 = message('SC_10310', {
  weaponId: int(1),
  starStage: int(2),
  startLevel: int(3),
  strength: int(4),
});

/** Takes an artefact along into battles. */
export const CS_10311 = message('CS_10311', { weaponId: int(1), post: int(2) });
export const SC_10312 = message('SC_10312', { weaponId: int(1), post: int(2) });

/** Leaves it at home. */
export const CS_10313 = message('CS_10313', { weaponId: int(1), post: int(2) });
export const SC_10314 = message('SC_10314', { weaponId: int(1), post: int(2) });

/** All places after they were filled at once, and after they were emptied. */
export const SC_10316 = message('SC_10316', { fightWeapon: repeated(1, FightWeapon) });
export const SC_10318 = message('SC_10318', { fightWeapon: repeated(1, FightWeapon) });

/** Places that have just opened. */
export const SC_10320 = message('SC_10320', { post: repeated(1, int) });

/** Asks what all that was done for an artefact adds up to. */
export const CS_10321 = message('CS_10321', { weaponId: int(1) });
export const SC_10322 = message('SC_10322', { weaponId: int(1), kVLongValue: repeated(2, KVLongValue) });
