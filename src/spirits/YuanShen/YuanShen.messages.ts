import { int, repeated } from '@/protocol/fields';
import { ItemStruct } from '@/protocol/ItemStruct';
import { message } from '@/protocol/message';
import { OriginalSpiritInfo } from '@/protocol/structs';

const ResonanceInfo = message('ResonanceInfo', { groupId: int(1), resonanceId: int(2) });
const QualityCostInfo = message('QualityCostInfo', { quality: int(1), num: int(2) });

/** `osId` is the row of the star at which a spirit stands, everywhere. */
const spirit = { osId: int(1) };
const worn = { guid: int(1), osId: int(2), post: int(3) };
const taken = { robGuid: int(1), osId: int(2), post: int(3), beRobGuid: int(4) };
const pet = { guid: int(1) };

/** The library, all spirits with their wearers, and the resonance. */
export const SC_10100 = message('SC_10100', {
  exp: int(1),
  level: int(2),
  originalSpiritInfo: repeated(3, OriginalSpiritInfo),
  resonanceInfo: repeated(4, ResonanceInfo),
});

/** The first copy of a spirit has come. */
export const SC_10102 = message('SC_10102', spirit);

/** Activates a spirit. */
export const CS_10103 = message('CS_10103', spirit);
export const SC_10104 = message('SC_10104', { exp: int(1), osId: int(2) });

/** Raises a spirit's star; its own copies are taken without being named. */
export const CS_10105 = message('CS_10105', { ...spirit, itemStruct: repeated(2, ItemStruct) });
export const SC_10106 = message('SC_10106', { exp: int(1), osId: int(2) });

/** A pet puts a spirit on. Book slots have messages of their own, from 10517 on. */
export const CS_10107 = message('CS_10107', worn);
export const SC_10108 = message('SC_10108', worn);
export const CS_10517 = message('CS_10517', worn);
export const SC_10518 = message('SC_10518', worn);

/** A pet takes a spirit off. */
export const CS_10109 = message('CS_10109', worn, ['SC_10110', 'SC_506']);
export const SC_10110 = message('SC_10110', worn);
export const CS_10519 = message('CS_10519', worn, ['SC_10520', 'SC_506']);
export const SC_10520 = message('SC_10520', worn);

/** Fills a pet's slots. The reply comes after what was put on. */
export const CS_10111 = message('CS_10111', pet);
export const SC_10112 = message('SC_10112', {});
export const CS_10521 = message('CS_10521', pet);
export const SC_10522 = message('SC_10522', {});

/** Empties a pet's slots. The reply comes after what was taken off. */
export const CS_10113 = message('CS_10113', pet);
export const SC_10114 = message('SC_10114', {});
export const CS_10523 = message('CS_10523', pet);
export const SC_10524 = message('SC_10524', {});

/** A pet takes a spirit over from another one. */
export const CS_10115 = message('CS_10115', taken);
export const SC_10116 = message('SC_10116', taken);
export const CS_10525 = message('CS_10525', taken);
export const SC_10526 = message('SC_10526', taken);

/** The new level of the library. */
export const SC_10118 = message('SC_10118', { level: int(1) });

/** Takes the next level of a resonance. */
export const CS_10119 = message('CS_10119', { groupId: int(1) });
export const SC_10120 = message('SC_10120', { groupId: int(1), resonanceId: int(2) });

/** How far the spirits are refined, and what was offered for the next star. */
export const SC_10510 = message('SC_10510', {
  starLevel: int(1),
  stageLevel: int(2),
  QualityCostInfo: repeated(3, QualityCostInfo),
});

/** Offers spirits and materials. */
export const CS_10511 = message('CS_10511', { itemStruct: repeated(1, ItemStruct) });
export const SC_10512 = message('SC_10512', { quality: int(1), num: int(2) });

/** A new star of refining, and a new stage. */
export const SC_10514 = message('SC_10514', { starLevel: int(1) });
export const SC_10516 = message('SC_10516', { stageLevel: int(1) });
