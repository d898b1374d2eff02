import { SC_258, SC_272, SC_22900, SC_22902 } from '@/protocol/server.messages';
import type { Player } from '../Player';
import { playerState, zoneState } from '../states';
import { Turn, type Zone } from '../Zone';

const closedSystems = zoneState(() => new Set<number>());
const told = playerState(() => ({ openDays: 0, open08Day: 0 }));

/** The zone's opening, its days and the systems that it has closed. */
export function serveServer(zone: Zone): void {
  zone.onEnter((player) => player.send(SC_258, { openTime: zone.calendar.openTime }), Turn.World);
  zone.onEnter(tellDays, Turn.World);
  zone.onEnter((player) => {
    player.send(SC_22900, { closeList: [...closedSystems(zone)].map((sysId) => ({ sysId, state: 1 })) });
  }, Turn.World);
  zone.onBeat((player) => {
    const { openDays, open08Days } = zone.calendar;
    if (told(player).openDays !== openDays || told(player).open08Day !== open08Days) tellDays(player);
  });
}

export function closeSystem(zone: Zone, sysId: number): void {
  closedSystems(zone).add(sysId);
  zone.tellAll(SC_22902, { closeStruct: { sysId, state: 1 } });
}

export function openSystem(zone: Zone, sysId: number): void {
  closedSystems(zone).delete(sysId);
  zone.tellAll(SC_22902, { closeStruct: { sysId, state: 0 } });
}

function tellDays(player: Player): void {
  const { openDays, open08Days } = player.zone.calendar;
  const days = { openDays, open08Day: open08Days };
  Object.assign(told(player), days);
  player.send(SC_272, days);
}
