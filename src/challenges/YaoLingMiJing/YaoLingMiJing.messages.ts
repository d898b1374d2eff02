import { ComOrderData } from '@/mainline/SiXiangTa/SiXiangTa.messages';
import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { KeyLongValue } from '@/protocol/structs';

/** A realm: the stage of each of its spirits, and the boxes that are claimed. */
export const DemonSpiritRealmStruct = message('DemonSpiritRealmStruct', {
  type: int(1),
  ylCard: repeated(2, KeyLongValue),
  giftList: repeated(3, int),
});
export type DemonSpiritRealmStruct = Of<typeof DemonSpiritRealmStruct>;

export const SC_24200 = message('SC_24200', {
  typeList: repeated(1, DemonSpiritRealmStruct),
  power: int(2),
  remainBuyTimes: int(3),
  cardToken: one(4, ComOrderData),
  powerToken: one(5, ComOrderData),
  cardTokenProgress: int(6),
  powerTokenProgress: int(7),
});
export type SC_24200 = Of<typeof SC_24200>;

/** Buys stamina. */
export const CS_24201 = message('CS_24201', { num: int(1) });
export const SC_24202 = message('SC_24202', { remainBuyTimes: int(1), power: int(2) });

/** Fights a spirit. */
export const CS_24203 = message('CS_24203', { id: int(1) });
/** Claims a box. */
export const CS_24205 = message('CS_24205', { id: int(1) });

/** Claims what the passes have ready. */
export const CS_24207 = message('CS_24207', { id: int(1) });
export const SC_24208 = message('SC_24208', { cardToken: one(1, ComOrderData) });
export const CS_24209 = message('CS_24209', { id: int(1) });
export const SC_24210 = message('SC_24210', { powerToken: one(1, ComOrderData) });

/** Sweeps the stage that a spirit is past. */
export const CS_24211 = message('CS_24211', { id: int(1) }, ['SC_24200']);
