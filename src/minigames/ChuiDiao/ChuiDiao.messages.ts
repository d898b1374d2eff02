import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { KVLongValue } from '@/protocol/structs';

/** The season's pass. */
export const FishTokenStrut = message('FishTokenStrut', {
  /** Its row in `zl_010`. */
  qs: int(1),
  /** 1 when the paid track is bought. */
  token: int(2),
  num: int(3),
  /** The steps that are claimed on each track. */
  freeList: repeated(4, int),
  buyList: repeated(5, int),
  tokenTime: int(6),
});
export type FishTokenStrut = Of<typeof FishTokenStrut>;

/** The whole state. */
export const SC_23100 = message('SC_23100', {
  lv: int(1),
  exp: int(2),
  waterArea: int(3),
  rodStar: int(4),
  /** Baits bought today. */
  lureBuyNum: int(5),
  /** The levels of the fishes; one that was caught and not activated has level 0. */
  lureList: repeated(6, KVLongValue),
  /** Drift bottles, from 0 on: those that have come, and those that are claimed. */
  showList: repeated(7, int),
  bottleList: repeated(8, int),
  /** Absent while no pass runs. */
  tokenInfo: one(9, FishTokenStrut),
});
export type SC_23100 = Of<typeof SC_23100>;

/** The outcome of a cast: 1 for a hit. */
export const CS_23101 = message('CS_23101', { lures: int(1) });
export const SC_23102 = message('SC_23102', {
  lv: int(1),
  exp: int(2),
  /** The points of the pass. */
  num: int(3),
  /** 1 at a new level. */
  up: int(4),
  /** The item that was caught. */
  fishId: int(5),
});

/** Gives the rod a star, which needs no fields. */
export const SC_23104 = message('SC_23104', { rodStar: int(1) });

export const CS_23105 = message('CS_23105', { buyNum: int(1) });
export const SC_23106 = message('SC_23106', { lureBuyNum: int(1) });

export const CS_23107 = message('CS_23107', { waterArea: int(1) });
export const SC_23108 = message('SC_23108', { waterArea: int(1) });

/** Raises a fish, or with the negative number of a water area all of its fishes. */
export const CS_23109 = message('CS_23109', { fishId: int(1) });
export const SC_23110 = message('SC_23110', { lureList: repeated(1, KVLongValue) });

export const CS_23111 = message('CS_23111', { bottleId: int(1) }, ['SC_23100']);

/** Claims all that is due of the pass. */
export const CS_23113 = message('CS_23113', { type: int(1), id: int(2) });
export const SC_23114 = message('SC_23114', { tokenInfo: one(1, FishTokenStrut) });
