import { int, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** What the recharges of the test come back as. */
export const SC_31800 = message('SC_31800', {
  /** 0 while the test runs; afterwards the days logged in count. */
  stage: int(1),
  recharge: int(2),
  rebateNum: int(3),
  /** Set once the vouchers are claimed. */
  reward: int(4),
  loginDay: int(5),
  endTime: int(6),
});
export type SC_31800 = Of<typeof SC_31800>;

/** The gift for a review. */
export const SC_23700 = message('SC_23700', {
  /** 1 asks the client to show it at once. */
  open: int(1),
  reward: int(2),
  popNum: int(3),
  url: text(4),
});
export type SC_23700 = Of<typeof SC_23700>;

/** `ReviewState.Visited`: the page has been visited. */
export const CS_23703 = message('CS_23703', { reward: int(1) }, ['SC_23700']);
