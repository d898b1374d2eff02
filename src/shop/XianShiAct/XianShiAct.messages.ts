import { int, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';

/** How often a pack was bought. */
export const OstGiftInfo = message('OstGiftInfo', { id: int(1), buyNum: int(2) });

/** The running event, with all counts of its period. */
export const SC_10160 = message('SC_10160', {
  qs: int(1),
  endTime: int(2),
  giftInfo: repeated(3, OstGiftInfo),
});

export const SC_10162 = message('SC_10162', { id: int(1), buyNum: int(2) });
