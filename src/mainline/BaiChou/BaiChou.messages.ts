import { int, repeated } from '@/protocol/fields';
import { message } from '@/protocol/message';

/** Asked for with CS_21101. */
export const SC_21102 = message('SC_21102', {
  /** Seconds. */
  onlineTime: int(1),
  /** 0 in the first minutes of a new role. */
  loginDay: int(2),
  /** The claimed gifts. */
  getList: repeated(3, int),
});

export const CS_21103 = message('CS_21103', { cfgId: int(1) });

/** All claimed gifts, after a claim. */
export const SC_21104 = message('SC_21104', { getList: repeated(1, int) });

/** Stages whose reward is claimed: all of them after a login, else the new ones. */
export const SC_21200 = message('SC_21200', { getList: repeated(1, int) });

/** Claims the reward of a stage, or with 0 all that are due. */
export const CS_21201 = message('CS_21201', { chapterId: int(1) });
