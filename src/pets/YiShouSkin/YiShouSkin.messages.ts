import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

const SkinInfo = message('SkinInfo', { skinId: int(1), starLevel: int(2) });

export const GeneralSkinInfo = message('GeneralSkinInfo', {
  /** The kind of pet. */
  gid: int(1),
  /** The skins that the player has, but for the one that everybody has. */
  skinInfo: repeated(2, SkinInfo),
  wearSkinId: int(3),
});
export type GeneralSkinInfo = Of<typeof GeneralSkinInfo>;

/** The skins of all kinds. */
export const SC_10210 = message('SC_10210', { generalSkinInfo: repeated(1, GeneralSkinInfo) });

/** Activates a skin. */
export const CS_10211 = message('CS_10211', { skinId: int(1) });
export const SC_10212 = message('SC_10212', { skinId: int(1) });

/** Raises a skin by a star. */
export const CS_10213 = message('CS_10213', { skinId: int(1) });
export const SC_10214 = message('SC_10214', { skinId: int(1), starLevel: int(2) });

/** Dresses a kind of pet in a skin. */
export const CS_10215 = message('CS_10215', { gid: int(1), skinId: int(2) });
export const SC_10216 = message('SC_10216', { gid: int(1), skinId: int(2) });
