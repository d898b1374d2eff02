import { bool, int, repeated } from '@/protocol/fields';
import { ItemStruct } from '@/protocol/ItemStruct';
import { message } from '@/protocol/message';
import { KeyLongValue } from '@/protocol/structs';

/** The whole bag. */
export const SC_200 = message('SC_200', { itemList: repeated(1, ItemStruct) });

/** The new counts of what has changed in it; 0 when it is gone. */
export const SC_202 = message('SC_202', { itemList: repeated(1, ItemStruct) });

/** Uses an item. */
export const CS_203 = message('CS_203', { id: int(1), num: int(2) });

/** Opens packs of which one thing is chosen, counted from 0. */
export const CS_205 = message('CS_205', { id: int(1), num: int(2), index: int(3) });

/** Items with their counts, for a system. */
export const CS_207 = message('CS_207', { itemList: repeated(1, KeyLongValue), reason: int(2) });

/** What the player gets: in a pop-up when `tis` is set, else line by line. */
export const SC_210 = message('SC_210', { tis: bool(1), tisList: repeated(2, ItemStruct) });

/** Makes so many pets of their cards. */
export const CS_213 = message('CS_213', { id: int(1), num: int(2) });

/** The kinds of the pets made. */
export const SC_214 = message('SC_214', { gidList: repeated(1, int) });

/** Makes all pets that their cards allow. Mostly there are none, and no answer. */
export const CS_215 = message('CS_215', {}, []);
