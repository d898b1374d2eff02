import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { AttrKeyValue, KeyLongValue } from '@/protocol/structs';

/** A group of mansions and its two skills. */
export const ConstellationStruct = message('ConstellationStruct', {
  type: int(1),
  /** Its star power. */
  starNum: int(2),
  /** The stars of the activated mansions, by their ids. */
  starList: repeated(3, KeyLongValue),
  /** The levels of the activated skills, by the rows of these levels. */
  skillList: repeated(4, KeyLongValue),
});
export type ConstellationStruct = Of<typeof ConstellationStruct>;

/** All groups, after the login, after a reconnection and when a new day begins. */
export const SC_23600 = message('SC_23600', { constellationList: repeated(1, ConstellationStruct) });

export enum Payment {
  Materials,
  /** Star dust makes up for what is missing. */
  WithDust,
}

/** Activates a mansion, or adds a star to it. */
export const CS_23601 = message('CS_23601', { id: int(1), useHb: int(2) });

/** A group that has changed. */
export const SC_23602 = message('SC_23602', { constellation: one(1, ConstellationStruct) });

/** Raises a skill, by the row of its current level. */
export const CS_23603 = message('CS_23603', { id: int(1) });

/** Takes back a skill of a group, by the row of its current level, or with 0 all its mansions. */
export const CS_23605 = message('CS_23605', { type: int(1), subType: int(2) });

/** Asks what a group adds up to. */
export const CS_23607 = message('CS_23607', { type: int(1) });
export const SC_23608 = message('SC_23608', { attrList: repeated(1, AttrKeyValue) });
