import { bool, int, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';

export const SC_10140 = message('SC_10140', {
  loginDays: int(1),
  /** The days whose rewards are claimed. */
  dayList: repeated(2, int),
});

/** Claims the reward of a day. */
export const CS_10141 = message('CS_10141', { day: int(1) });

export const SC_10142 = message('SC_10142', { result: bool(1), rewardDay: int(2) });
