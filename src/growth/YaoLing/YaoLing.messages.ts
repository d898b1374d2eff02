import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { AttrKeyValue } from '@/protocol/structs';

/** A talent in its slot; in an open slot without one its id is 0. */
export const DemonSpiritEntryStruct = message('DemonSpiritEntryStruct', {
  pos: int(1),
  ctId: int(2),
  /** 1 when refines keep it. */
  lock: int(3),
  /** The grade of the rolled value, from 2 to 6. */
  pz: int(4),
  attrType: int(5),
  attrValue: int(6),
});
export type DemonSpiritEntryStruct = Of<typeof DemonSpiritEntryStruct>;

/** An activated spirit. */
export const DemonSpiritStruct = message('DemonSpiritStruct', {
  id: int(1),
  level: int(2),
  star: int(3),
  starStage: int(4),
  entryList: repeated(5, DemonSpiritEntryStruct),
});
export type DemonSpiritStruct = Of<typeof DemonSpiritStruct>;

/** The activated spirits of an element. */
export const DemonSpiritTypeStruct = message('DemonSpiritTypeStruct', {
  type: int(1),
  gmStar: int(2),
  list: repeated(3, DemonSpiritStruct),
});
export type DemonSpiritTypeStruct = Of<typeof DemonSpiritTypeStruct>;

/** The levels of both resonances. */
const resonance = { gmLv: int(2), gmXlLv: int(3) };

/** All spirits, and the gifts that are bought today. */
export const SC_23900 = message('SC_23900', {
  typeList: repeated(1, DemonSpiritTypeStruct),
  ...resonance,
  giftList: repeated(4, int),
});

/** Activates a spirit, or takes its next step to a star. */
export const CS_23901 = message('CS_23901', { id: int(1) }, ['SC_23910', 'SC_23902']);
export const SC_23902 = message('SC_23902', { struct: one(1, DemonSpiritTypeStruct), ...resonance });
export const SC_23910 = message('SC_23910', { struct: one(1, DemonSpiritStruct), ...resonance });

/** Raises its level. */
export const CS_23903 = message('CS_23903', { id: int(1) });
export const SC_23904 = message('SC_23904', { struct: one(1, DemonSpiritStruct), ...resonance });

/** Keeps a talent from refines, or gives it free. */
export const CS_23905 = message('CS_23905', { id: int(1), pos: int(2), lock: int(3) });

/** Rolls the free talents anew. */
export const CS_23907 = message('CS_23907', { id: int(1), type: int(2) });
export const SC_23908 = message('SC_23908', { struct: one(1, DemonSpiritStruct), ...resonance });

/** Takes a free gift of the ladder. */
export const CS_23909 = message('CS_23909', { id: int(1) });
export const SC_23906 = message('SC_23906', { giftList: repeated(1, int) });

/** What all spirits add up to. */
export const SC_23912 = message('SC_23912', { attrList: repeated(1, AttrKeyValue) });

/** Buys the material of advanced refines. */
export const CS_23913 = message('CS_23913', { num: int(1) });
