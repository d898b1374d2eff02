import { type ActivityStruct, CS_6603, SC_6600, SC_6602 } from '@/protocol/activity.messages';
import type { Player } from '../Player';
import { zoneState } from '../states';
import { Turn, type Zone } from '../Zone';

interface Activity {
  readonly record: ActivityStruct;
  readonly tell: (player: Player) => void;
}

const RUNNING = 1;
const ENDED = 2;
const DAY = 86_400;

const activities = zoneState(() => new Map<number, Activity>());

export function serveActivities(zone: Zone): void {
  const running = activities(zone);
  const records = () => [...running.values()].map(({ record }) => record);
  zone.onEnter((player) => player.send(SC_6600, { activityList: records() }), Turn.Account);
  zone.onBeat(() => {
    for (const { cfgId, endTime } of records()) if (endTime <= zone.time) endActivity(zone, cfgId);
  });
  zone.on(CS_6603, (player, { cfgId }) => running.get(cfgId)?.tell(player));
}

/** Announces an activity of the table of activities; `tell` sends the feature's own data of it. */
export function startActivity(
  zone: Zone,
  cfgId: number,
  tell: (player: Player) => void,
  { period = 1, days = 7 } = {},
): void {
  const startTime = zone.time;
  const record = { cfgId, state: RUNNING, startTime, endTime: startTime + days * DAY, qs: period };
  activities(zone).set(cfgId, { record, tell });
  zone.tellAll(SC_6602, { activityList: [record] });
}

export function endActivity(zone: Zone, cfgId: number): void {
  const ended = activities(zone).get(cfgId);
  if (!ended) return;
  activities(zone).delete(cfgId);
  zone.tellAll(SC_6602, { activityList: [{ ...ended.record, state: ENDED }] });
}
