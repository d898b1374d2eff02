import { playerState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { CS_22501 } from './Wechat.messages';

/** What each player may be notified of; nobody is. */
export const subscriptions = playerState(() => ({ templates: [] as readonly string[] }));

export default (zone: Zone) => {
  zone.on(CS_22501, (player, { msgIds }) => {
    subscriptions(player).templates = msgIds;
  });
};
