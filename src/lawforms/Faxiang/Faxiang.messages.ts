import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { KVLongValue } from '@/protocol/structs';

/** A slot for a rune; without one its item is 0. */
export const LawFromPosDaoInfo = message('LawFromPosDaoInfo', { itemId: int(1), pos: int(2) });
export type LawFromPosDaoInfo = Of<typeof LawFromPosDaoInfo>;

/** A place for a pet that assists; without one its id is 0. */
export const LawFromHelpInfo = message('LawFromHelpInfo', { guid: int(1), pos: int(2) });
export type LawFromHelpInfo = Of<typeof LawFromHelpInfo>;

/** An activated law form. */
export const LawFromInfo = message('LawFromInfo', {
  lawFormId: int(1),
  starLevel: int(2),
  level: int(3),
  wakeUpLevel: int(4),
  lawFromPosDaoInfo: repeated(5, LawFromPosDaoInfo),
  lawFromHelpInfo: repeated(6, LawFromHelpInfo),
});
export type LawFromInfo = Of<typeof LawFromInfo>;

/** Places whose pets are gone. */
export const LawFormClearInfo = message('LawFormClearInfo', { lawFormId: int(1), pos: repeated(2, int) });

/** How often a pack was bought in its day or week. */
export const LawFromGiftInfo = message('LawFromGiftInfo', { giftId: int(1), buyNum: int(2) });

/** The player's law forms, and those that are registered in the pictorial. */
export const SC_10400 = message('SC_10400', {
  lawFormId: repeated(1, int),
  lawFromInfo: repeated(2, LawFromInfo),
});

/** Activates a law form. */
export const CS_10401 = message('CS_10401', { lawFormId: int(1) });
export const SC_10402 = message('SC_10402', { lawFormId: int(1) });

/** Raises its level. */
export const CS_10403 = message('CS_10403', { lawFormId: int(1) });
export const SC_10404 = message('SC_10404', { lawFormId: int(1), level: int(2) });

/** Raises its star. */
export const CS_10405 = message('CS_10405', { lawFormId: int(1) });
export const SC_10406 = message('SC_10406', { lawFormId: int(1), starLevel: int(2) });

/** Awakens it a step further. */
export const CS_10407 = message('CS_10407', { lawFormId: int(1) });
export const SC_10408 = message('SC_10408', { lawFormId: int(1), wakeUpLevel: int(2) });

/** Registers it in the pictorial. */
export const CS_10409 = message('CS_10409', { lawFormId: int(1) });
export const SC_10410 = message('SC_10410', { lawFormId: int(1) });

/** Lets a pet assist it. */
export const CS_10411 = message('CS_10411', { lawFormId: int(1), guid: int(2), pos: int(3) });
export const SC_10412 = message('SC_10412', { lawFormId: int(1), guid: int(2), pos: int(3) });

/** Puts a rune into a slot. */
export const CS_10413 = message('CS_10413', { lawFormId: int(1), itemId: int(2), pos: int(3) });
export const SC_10414 = message('SC_10414', { lawFormId: int(1), itemId: int(2), pos: int(3) });

/** Fills all slots with the best runes. */
export const CS_10415 = message('CS_10415', { lawFormId: int(1) });
export const SC_10416 = message('SC_10416', {
  lawFormId: int(1),
  lawFromPosDaoInfo: repeated(2, LawFromPosDaoInfo),
});

/** Takes all runes out. */
export const CS_10417 = message('CS_10417', { lawFormId: int(1) });
export const SC_10418 = message('SC_10418', { lawFormId: int(1) });

/** Makes so many runes of a kind out of lesser ones. */
export const CS_10419 = message('CS_10419', { lawFormId: int(1), itemId: int(2), pos: int(3), num: int(4) });

/** Makes all that can be made. */
export const CS_10421 = message('CS_10421', { lawFormId: int(1) });

/** Asks what all that was done for a form adds up to. */
export const CS_10423 = message('CS_10423', { lawFormId: int(1) });
export const SC_10424 = message('SC_10424', { lawFormId: int(1), kVLongValue: repeated(2, KVLongValue) });

export const SC_10426 = message('SC_10426', { lawFormClearInfo: repeated(1, LawFormClearInfo) });

/** The board of prizes: what is drawn, how often, and the form that is the grand prize. */
export const SC_10450 = message('SC_10450', {
  rewardId: repeated(1, int),
  drawNum: int(2),
  selectId: int(3),
  LawFromGiftInfo: repeated(4, LawFromGiftInfo),
});

/** Chooses the grand prize. */
export const CS_10451 = message('CS_10451', { selectId: int(1) });
export const SC_10452 = message('SC_10452', { selectId: int(1) });

/** What a draw has brought. */
export const SC_10454 = message('SC_10454', { rewardId: int(1) });

/** Takes a pack that costs no money. */
export const CS_10455 = message('CS_10455', { giftId: int(1) });
export const SC_10456 = message('SC_10456', { giftId: int(1), buyNum: int(2) });
