import { int, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';

/** A card that the player holds. */
export const PrivilegesStruct = message('PrivilegesStruct', {
  cfgId: int(1),
  /** When it ends, in seconds of the server's time; -1 for never. */
  time: int(2),
});

/** New or prolonged cards. */
export const SC_20102 = message('SC_20102', { infoList: repeated(1, PrivilegesStruct) });

/** Buys a card that is paid with goods. */
export const CS_20103 = message('CS_20103', { cfgId: int(1) });
