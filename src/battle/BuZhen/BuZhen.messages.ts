import { int, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';
import { MagicWeaponStruct, TeamDataStruct } from '@/protocol/structs';

const formation = {
  sysId: int(1),
  magicWeaponStruct: repeated(2, MagicWeaponStruct),
  playerModelId: int(3),
  teamList: repeated(4, TeamDataStruct),
};

/** The player's formation, as asked for. */
export const SC_770 = message('SC_770', formation);

/** Saves teams. Their pets are named by their unique ids; 0 empties a seat. */
export const CS_771 = message('CS_771', { sysId: int(1), teamData: repeated(2, TeamDataStruct) });
export const SC_772 = message('SC_772', { sysId: int(1), teamData: repeated(2, TeamDataStruct) });

export const CS_773 = message('CS_773', { sysId: int(1) }, ['SC_770']);

/** The player's formation, told by itself. */
export const SC_774 = message('SC_774', formation);

/** Asks for the enemy of a fight about the key. */
export const CS_775 = message('CS_775', { sysId: int(1), key: int(2) });
export const SC_776 = message('SC_776', formation);
