import { Kick } from '../Player';
import { zoneState } from '../states';
import type { Zone } from '../Zone';
import { NOTICES } from './notices';
import { REALMS } from './realms';

/** What the web addresses tell before a client connects; tests change it as they need. */
export const lobby = zoneState(() => ({
  realms: REALMS,
  notices: NOTICES,
  maintenance: false,
  /** Account ids. */
  banned: new Set<string>(),
  testers: new Set<string>(),
  /** The answer about builds under review. */
  review: { check: 0, bring: 0, codeVersion: '0', versionNum: '0', keFu: 1 },
  /** An opening that clients count down to, in seconds; 0 when there is none. */
  openTime: 0,
}));

/** Sends everyone away and lets nobody in until `lobby(zone).maintenance` is false again. */
export function beginMaintenance(zone: Zone): void {
  lobby(zone).maintenance = true;
  for (const player of zone.players) player.kick(Kick.Maintenance);
}
