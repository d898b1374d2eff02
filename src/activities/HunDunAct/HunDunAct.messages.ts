import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { KeyLongValue, PlayerBaseStrut, RecordStruct } from '@/protocol/structs';

/** A place in the ranking by draws, or by damage. */
export const ChaosRankStrut = message('ChaosRankStrut', {
  rank: int(1),
  num: int(2),
  player: one(3, PlayerBaseStrut),
});
export type ChaosRankStrut = Of<typeof ChaosRankStrut>;

export const ChaosTokenStrut = message('ChaosTokenStrut', {
  /** 1 when the paid track is bought. */
  buy: int(1),
  /** The claimed steps of either track. */
  freeList: repeated(2, int),
  buyList: repeated(3, int),
});
export type ChaosTokenStrut = Of<typeof ChaosTokenStrut>;

export const ChaosReport = message('ChaosReport', { damage: int(1), record: one(2, RecordStruct) });

/** The recruiting. */
export const SC_23550 = message('SC_23550', {
  qs: int(1),
  /** The grand prize that the player has chosen. */
  selectId: int(2),
  /** After so many more draws it comes. */
  next: int(3),
  drawRank: one(4, ChaosRankStrut),
  /** What the player has paid today. */
  recharge: int(5),
});
export type SC_23550 = Of<typeof SC_23550>;

/** The pass. */
export const SC_23552 = message('SC_23552', { qs: int(1), token: one(2, ChaosTokenStrut) });
export type SC_23552 = Of<typeof SC_23552>;

/** How often each gift was taken. */
export const SC_23554 = message('SC_23554', { giftList: repeated(1, KeyLongValue) });

/** The trial. */
export const SC_23556 = message('SC_23556', {
  qs: int(1),
  /** The player's damage in this period. */
  totalHurt: int(2),
  /** The milestones that are claimed. */
  rewardList: repeated(3, int),
  hurtRank: one(4, ChaosRankStrut),
});
export type SC_23556 = Of<typeof SC_23556>;

/** The steps of the offer that are bought. */
export const SC_23558 = message('SC_23558', { qs: int(1), buyList: repeated(2, int) });
export type SC_23558 = Of<typeof SC_23558>;

/** Draws once, or with 2 ten times. */
export const CS_23501 = message('CS_23501', { qs: int(1), type: int(2) });
export const SC_23502 = message('SC_23502', { next: int(1) });

/** Chooses the grand prize. */
export const CS_23503 = message('CS_23503', { qs: int(1), selectId: int(2) });
export const SC_23504 = message('SC_23504', { selectId: int(1) });

/** Takes a gift that costs no money. */
export const CS_23505 = message('CS_23505', { qs: int(1), id: int(2) }, ['SC_23554']);

/** Claims a step of the pass: 1 its free reward, 2 its paid ones, 0 all that is due. */
export const CS_23507 = message('CS_23507', { qs: int(1), type: int(2), id: int(3) }, ['SC_23552']);

/** Asks who has drawn most. */
export const CS_23509 = message('CS_23509', { qs: int(1) });
export const SC_23510 = message('SC_23510', {
  rankList: repeated(1, ChaosRankStrut),
  /** The player's own place, 0 without one, and his draws. */
  rank: int(2),
  cs: int(3),
});

/** Fights in the trial. */
export const CS_23511 = message('CS_23511', { qs: int(1) }, ['SC_23556']);

/** Claims all milestones that are due. */
export const CS_23513 = message('CS_23513', { qs: int(1), id: int(2) });
export const SC_23514 = message('SC_23514', { rewardList: repeated(1, int) });

/** Asks who has done most damage. */
export const CS_23515 = message('CS_23515', { qs: int(1) });
export const SC_23516 = message('SC_23516', {
  rankList: repeated(1, ChaosRankStrut),
  rank: int(2),
  hort: int(3),
});

/** Asks for the player's battles in the trial. */
export const CS_23517 = message('CS_23517', { qs: int(1) });
export const SC_23518 = message('SC_23518', { qs: int(1), reportList: repeated(2, ChaosReport) });
export type SC_23518 = Of<typeof SC_23518>;

/** Buys packs of 100 points. */
export const CS_23519 = message('CS_23519', { qs: int(1), num: int(2) }, ['SC_23552', 'SC_120']);

/** Shows a battle of the trial in a channel of the chat. */
export const CS_23521 = message('CS_23521', { qs: int(1), reportId: int(2), type: int(3) }, []);
