import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

const pack = { giftId: int(1), buyNum: int(2), endTime: int(3) };

/** A pack that is offered for a time. */
export const LtGiftInfo = message('LtGiftInfo', pack);
export type LtGiftInfo = Of<typeof LtGiftInfo>;

/** All that are offered. */
export const SC_10180 = message('SC_10180', { giftInfo: repeated(1, LtGiftInfo) });
/** One was bought. */
export const SC_10182 = message('SC_10182', { giftId: int(1), buyNum: int(2) });
/** Some are gone. */
export const SC_10184 = message('SC_10184', { giftId: repeated(1, int) });
/** One is new, or offered for longer. */
export const SC_10186 = message('SC_10186', pack);
