import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { KVLongValue, PlayerBaseStrut } from '@/protocol/structs';

/** The pass: above 0 when its paid track is open, and the rows claimed on both. */
export const DragonTokenStrut = message('DragonTokenStrut', {
  buy: int(1),
  freeList: repeated(2, int),
  buyList: repeated(3, int),
});

export const DragonRankStrut = message('DragonRankStrut', {
  rank: int(1),
  cs: int(2),
  player: one(3, PlayerBaseStrut),
});
export type DragonRankStrut = Of<typeof DragonRankStrut>;

/** The whole event. */
export const SC_23200 = message('SC_23200', {
  qs: int(1),
  actId: int(2),
  /** The floor. */
  cs: int(3),
  /** 1 when it is cleared. */
  next: int(4),
  /** The eggs that are smashed. */
  posList: repeated(5, int),
  /** The grand reward that is chosen for each floor reward. */
  zxCfgList: repeated(6, KVLongValue),
  csRewardList: repeated(7, int),
  /** How often each gift was taken. */
  lbRewardList: repeated(8, KVLongValue),
  charge: int(9),
  lcRewardList: repeated(10, int),
  token: one(11, DragonTokenStrut),
});

const inPeriod = { qs: int(1) };

/** Smashes an egg. */
export const CS_23201 = message('CS_23201', { ...inPeriod, pos: int(2) });
export const SC_23202 = message('SC_23202', { pos: int(1), next: int(2) });
export type SC_23202 = Of<typeof SC_23202>;

/** Chooses a grand reward. */
export const CS_23203 = message('CS_23203', { ...inPeriod, csCfgId: int(2), zxCfgId: int(3) });

/** Goes to the next floor. */
export const CS_23205 = message('CS_23205', inPeriod);

/** Claims a floor reward. */
export const CS_23207 = message('CS_23207', { ...inPeriod, csCfgId: int(2) });

/** Asks for the ranking. */
export const CS_23209 = message('CS_23209', inPeriod);
export const SC_23210 = message('SC_23210', { rank: int(1), rankList: repeated(2, DragonRankStrut) });
export type SC_23210 = Of<typeof SC_23210>;

/** Takes a gift that costs no money. */
export const CS_23211 = message('CS_23211', { ...inPeriod, cfgId: int(2) }, ['SC_23200', 'SC_23202']);

/** Claims a recharge reward. */
export const CS_23213 = message('CS_23213', { ...inPeriod, cfgId: int(2) });

/** Claims all of the pass. */
export const CS_23215 = message('CS_23215', { ...inPeriod, type: int(2), id: int(3) });
export const SC_23216 = message('SC_23216', { token: one(1, DragonTokenStrut) });

/** Smashes all that are left. */
export const CS_23217 = message('CS_23217', inPeriod);
export const SC_23218 = message('SC_23218', { next: int(1), posList: repeated(2, int) });
