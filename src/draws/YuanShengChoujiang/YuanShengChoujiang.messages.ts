import { int, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';

const pack = { giftId: int(1), buyNum: int(2) };

/** How often a pack was taken in its day or period. */
export const GiftInfo = message('GiftInfo', pack);

/** The whole draw: its period, the wish and how near it is. */
export const SC_10190 = message('SC_10190', {
  qs: int(1),
  /** From 1 to 3; 0 while nothing is wished for. */
  selectIndex: int(2),
  /** What the player has picked for the second wish. */
  itemId: repeated(3, int),
  freeNum: int(4),
  selectProgress: int(5),
  goal: int(6),
  nomalProgress: int(7),
  endTime: int(8),
  giftInfo: repeated(9, GiftInfo),
});

/** Wishes. */
export const CS_10191 = message('CS_10191', { selectIndex: int(1), itemId: repeated(2, int) });
export const SC_10192 = message('SC_10192', { selectIndex: int(1), itemId: repeated(2, int) });

/** Draws once, or with 2 ten times. */
export const CS_10193 = message('CS_10193', { type: int(1) });
export const SC_10194 = message('SC_10194', {
  freeNum: int(1),
  selectProgress: int(2),
  goal: int(3),
  nomalProgress: int(4),
});

/** Takes a pack that costs no money. */
export const CS_10195 = message('CS_10195', { giftId: int(1) });
/** Its result is 1 when the player has got it. */
export const SC_10196 = message('SC_10196', { result: int(1), giftId: int(2), buyNum: int(3) });

/** A pack was paid for. */
export const SC_10198 = message('SC_10198', pack);
