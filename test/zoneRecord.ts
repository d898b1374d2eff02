import type { ZoneRecord } from '@/login/Login/zones/ZoneRecord';

/** An open zone as the server list names it. */
export const zoneRecord = (zoneid: number, more: Partial<ZoneRecord> = {}): ZoneRecord => ({
  zoneid,
  serverName: `${zoneid}区`,
  state: 1,
  loginstate: 1,
  onlineStatus: 1,
  clienturl: '',
  ...more,
});
