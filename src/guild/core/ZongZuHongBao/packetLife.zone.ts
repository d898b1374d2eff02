import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { type Guild, guildOf } from '../ZongZuBase/Guilds.zone';
import { addPacket, grab, packetsOf } from './ZongZuHongBao.zone';

const KINDS = [1001, 1002, 1003];
const SECONDS_BETWEEN_PACKETS = 90;
const MOST_OPEN = 6;

const next = zoneState(() => new Map<Guild, number>());

/** Made-up members hand out packets, and grab those of others. */
export default (zone: Zone): void => {
  zone.onBeat((player) => {
    const guild = guildOf(player);
    const others = guild?.members.filter(isNeighbour) ?? [];
    if (!guild || !others.length || zone.time < (next(zone).get(guild) ?? 0)) return;
    next(zone).set(guild, zone.time + SECONDS_BETWEEN_PACKETS);
    const packets = packetsOf(guild);
    for (const { id } of packets) grab(turnOf(others, id + packets.length), guild, { id });
    const count = packets.length;
    if (count >= MOST_OPEN) return;
    addPacket(turnOf(others, count), guild, KINDS[count % KINDS.length] ?? 0, () => {});
  });
};

function turnOf(members: readonly Player[], turn: number): Player {
  return members[turn % members.length] as Player;
}
