import { int } from '@/protocol/fields';
import { message } from '@/protocol/message';

/** 0 as long as the reward waits. */
export const SC_24100 = message('SC_24100', { reward: int(1) });

export const SC_24102 = message('SC_24102', { addReward: int(1), loginReward: int(2) });

/** Which of the rewards for the shortcut the player claims. */
export enum ShortcutReward {
  Added = 1,
  LoggedIn = 2,
}

export const CS_24103 = message('CS_24103', { type: int(1) });
