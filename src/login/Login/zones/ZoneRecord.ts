/** A zone as the server list tells it. */
export interface ZoneRecord {
  readonly zoneid: number;
  readonly serverName: string;
  /** 1 open; 0 closed, which only testers see. */
  readonly state: number;
  /** 0: logins are refused. */
  readonly loginstate: number;
  /** From 0 to 3. */
  readonly onlineStatus: number;
  /** Its WebSocket address. */
  readonly clienturl: string;
  /** The group that it belongs to, 1 when it isn't said. */
  readonly bigZoneId?: number;
  /** Of the account's role there, among the recent zones. */
  readonly level?: number;
}

export interface ServerList {
  /** 1: a tester, a banned account, an account without a role. */
  readonly white?: number;
  readonly black?: number;
  readonly newPlayer?: number;
  /** Every zone. */
  readonly formal?: readonly ZoneRecord[];
  /** Where the account has a role. */
  readonly recent?: readonly ZoneRecord[];
  /** The one that the server suggests. */
  readonly flowServer?: ZoneRecord;
  readonly bigZones?: readonly { readonly bigZoneId: number; readonly bigZoneName: string }[];
}

/** Pictures of the states by `onlineStatus`; a closed zone shows the first. */
const FLAGS = [0, 2, 1, 2];

/** The address of the picture that tells how busy a zone is. */
export function flagOf({ state, onlineStatus }: ZoneRecord): string {
  return `ui://Login/sing${(state === 1 && FLAGS[onlineStatus]) || 0}`;
}

export function hasAddress({ clienturl }: ZoneRecord): boolean {
  return /^wss?:\/\/./.test(clienturl);
}
