import { int, text } from './fields';
import { message } from './message';

export const CS_101 = message('CS_101', {
  /** The account, its device and the zone, as JSON. */
  loginData: text(1),
});

export const SC_102 = message('SC_102', {
  /** Non-zero: the account has a role in the zone. */
  rtn: int(1),
});

export const CS_105 = message('CS_105', { type: int(1), name: text(2) });

export const SC_106 = message('SC_106', {
  rtn: int(1),
  heroId: int(2),
  currentTime: int(3),
  betweenOpen: int(4),
});
