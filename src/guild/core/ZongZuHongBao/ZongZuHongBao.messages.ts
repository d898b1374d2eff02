import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { PlayerBaseStrut } from '@/protocol/structs';

/** A share that somebody has grabbed. */
export const RodBaseStruct = message('RodBaseStruct', {
  menber: one(1, PlayerBaseStrut),
  money: int(2),
});
export type RodBaseStruct = Of<typeof RodBaseStruct>;

export const RedPacket = message('RedPacket', {
  id: int(1),
  /** Its kind. */
  configId: int(2),
  /** Who has handed it out. */
  menber: one(3, PlayerBaseStrut),
  rodList: repeated(4, RodBaseStruct),
});
export type RedPacket = Of<typeof RedPacket>;

/** A packet is new, or has changed. */
export const SC_30130 = message('SC_30130', { packet: one(1, RedPacket) });

/** All packets of the guild. */
export const SC_30132 = message('SC_30132', { packList: repeated(1, RedPacket) });

/** Hands out a packet that the player has. */
export const CS_30133 = message('CS_30133', { configId: int(1) });
export const SC_30134 = message('SC_30134', {
  /** The kinds of those that he still has. */
  packs: repeated(1, int),
  packet: one(2, RedPacket),
});

/** Grabs a share. */
export const CS_30135 = message('CS_30135', { id: int(1) });
export const SC_30136 = message('SC_30136', { rodNum: int(1), packet: one(2, RedPacket) });

/** The player has got a packet to hand out, or lost one with a type other than 0. */
export const SC_30138 = message('SC_30138', { type: int(1), configId: int(2) });
