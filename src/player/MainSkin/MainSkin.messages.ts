import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** A skin of the player, and its stars. */
export const MainModelStruct = message('MainModelStruct', { skinId: int(1), star: int(2) });
export type MainModelStruct = Of<typeof MainModelStruct>;

/** What the player wears, and all that he has. */
export const SC_31930 = message('SC_31930', {
  curModel: one(1, MainModelStruct),
  hasModels: repeated(2, MainModelStruct),
});

/** Unlocks a skin, or raises it by a star. */
export const CS_31931 = message('CS_31931', { skinId: int(1) }, ['SC_31932', 'SC_202']);
export const SC_31932 = message('SC_31932', { model: one(1, MainModelStruct) });

/** Wears a skin. */
export const CS_31933 = message('CS_31933', { skinId: int(1) });
export const SC_31934 = message('SC_31934', { model: one(1, MainModelStruct) });
