import { int, repeated, text } from '@/protocol/fields';
import { ItemStruct } from '@/protocol/ItemStruct';
import { message } from '@/protocol/message';

/** The whole event: draws made, how far the player has come, up to where he has claimed, and the latest news. */
export const SC_31970 = message('SC_31970', {
  actId: int(1),
  lottyCount: int(2),
  progress: int(3),
  rewardProgress: int(4),
  /** 1 when the player skips the machine's play. */
  skin: int(5),
  records: repeated(6, text),
});

/** Draws. What others draw is told under the next number. */
export const CS_31971 = message('CS_31971', { actId: int(1) }, ['SC_31974']);
export const SC_31974 = message('SC_31974', {
  lottyCount: int(1),
  /** How many times the price comes back, in ten-thousandths. */
  beishu: int(2),
  itemList: repeated(3, ItemStruct),
});

/** Somebody has drawn. */
export const SC_31972 = message('SC_31972', { record: text(1) });

export const CS_31973 = message('CS_31973', { skin: int(1) });

/** Claims what the progress has brought. */
export const CS_31975 = message('CS_31975', { actId: int(1) });
export const SC_31976 = message('SC_31976', { actId: int(1), rewardProgress: int(2) });
