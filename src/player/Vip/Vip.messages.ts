import { int, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';

export const SC_30800 = message('SC_30800', {
  vipLv: int(1),
  vipExp: int(2),
  /** The levels whose gift the player has. */
  vipBags: repeated(3, int),
  /** Counts the days of the daily box. */
  day: int(4),
  /** 1 when today's box is taken. */
  reward: int(5),
});

/** Takes or buys the gift of a level. */
export const CS_30801 = message('CS_30801', { vipLv: int(1) });

export const SC_30802 = message('SC_30802', { vipBags: repeated(1, int) });

/** The daily box has been taken. */
export const SC_30804 = message('SC_30804', { vipExp: int(1), vipLv: int(2), reward: int(3) });
