import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

export const MonthCardStruct = message('MonthCardStruct', {
  id: int(1),
  /** When the card ends, in seconds of the server's time. */
  endTime: int(2),
  /** 1 once today's reward is claimed. */
  reward: int(3),
  /** The money paid towards the card. */
  charge: int(4),
});
export type MonthCardStruct = Of<typeof MonthCardStruct>;

export const SC_31200 = message('SC_31200', { cards: repeated(1, MonthCardStruct) });

/** Claims today's reward of a card. */
export const CS_31201 = message('CS_31201', { id: int(1) });
