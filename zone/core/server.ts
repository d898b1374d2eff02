import { SC_258, SC_272, SC_22900, SC_22902 } from '@/protocol/server.messages';
import type { Player } from '../Player';
import { loginState, zoneState } from '../states';
import { Turn, type Zone } from '../Zone';

const closedSystems = zoneState(() => new Set<number>());
/** The day of which the client knows. */
const known = loginState(() => ({ day: 0 }));

/** The zone's opening, its days and the systems that it has closed. */
export function serveServer(zone: Zone): void {
  zone.onEnter((player) => player.send(SC_258, { openTime: zone.calendar.openTime }), Turn.World);
  zone.onEnter(tellDay, Turn.World);
  zone.onEnter((player) => {
    player.send(SC_22900, { closeList: [...closedSystems(zone)].map((sysId) => ({ sysId, state: 1 })) });
  }, Turn.World);
  zone.onBeat((player) => {
    if (tellDay(player)) zone.beginDay(player);
  });
}

export function closeSystem(zone: Zone, sysId: number): void {
  closedSystems(zone).add(sysId);
  zone.tellAll(SC_22902, { closeStruct: { sysId, state: 1 } });
}

/** Once a day: the client counts how often it hears it. */
function tellDay(player: Player): boolean {
  const { openDays } = player.zone.calendar;
  if (known(player).day === openDays) return false;
  known(player).day = openDays;
  player.send(SC_272, { openDays, open08Day: openDays });
  return true;
}
