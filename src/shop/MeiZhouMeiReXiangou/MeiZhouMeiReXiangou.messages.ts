import { GiftInfo } from '@/draws/YuanShengChoujiang/YuanShengChoujiang.messages';
import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** How often each pack was taken this week or month, and when they end. */
export const SC_10170 = message('SC_10170', {
  weekGiftInfo: repeated(1, GiftInfo),
  monthGiftInfo: repeated(2, GiftInfo),
  weekEndTime: int(3),
  monthEndTime: int(4),
});
export type SC_10170 = Of<typeof SC_10170>;

/** Takes a free pack. */
export const CS_10171 = message('CS_10171', { giftId: int(1) });
/** Answers it; 1 when it is granted. */
export const SC_10172 = message('SC_10172', { result: int(1), giftId: int(2), buyNum: int(3) });

/** A pack was bought. */
export const SC_10174 = message('SC_10174', { giftId: int(1), buyNum: int(2) });
