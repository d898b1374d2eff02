import { int, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';

const pack = { giftId: int(1), buyNum: int(2) };

/** How often a pack was taken in its day or week. */
export const WeaponGiftInfo = message('WeaponGiftInfo', pack);

/** The whole draw: the artefact that the player wishes for, 0 for none, and how near it is. */
export const SC_10350 = message('SC_10350', {
  wishWeaPonId: int(1),
  freeNum: int(2),
  progress: int(3),
  weaponGiftInfo: repeated(4, WeaponGiftInfo),
});

/** Wishes. */
export const CS_10351 = message('CS_10351', { weaponId: int(1) });
export const SC_10352 = message('SC_10352', { weaponId: int(1) });

/** Draws once, or with 2 ten times. */
export const CS_10353 = message('CS_10353', { opType: int(1) });
export const SC_10354 = message('SC_10354', { freeNum: int(1), progress: int(2) });

/** Takes a pack that costs no money. */
export const CS_10355 = message('CS_10355', { giftId: int(1) });
export const SC_10356 = message('SC_10356', pack);
