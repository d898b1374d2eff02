import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { type Guild, guildOf } from '../ZongZuBase/Guilds.zone';
import { addPacket, grab, packetsOf } from './ZongZuHongBao.zone';

const KINDS = [1001, 1002, 1003];
const SECONDS_BETWEEN_DEEDS = 90;
/** The first packets follow each other quickly, and each later one takes the place of an old one. */
const FIRST_PACKETS = 6;
const SECONDS_BETWEEN_LATER_ONES = 1_800;

/** When the next deed and the next packet are due. */
const plans = zoneState(() => new Map<Guild, { deed: number; packet: number }>());

/** Made-up members hand out packets, and grab those of others. */
export default (zone: Zone): void => {
  zone.onBeat((player) => {
    const guild = guildOf(player);
    const others = guild?.members.filter(isNeighbour) ?? [];
    const plan = (guild && plans(zone).get(guild)) ?? { deed: 0, packet: 0 };
    if (!guild || !others.length || zone.time < plan.deed) return;
    plans(zone).set(guild, plan);
    plan.deed = zone.time + SECONDS_BETWEEN_DEEDS;
    const packets = packetsOf(guild);
    const turn = packets.at(-1)?.id ?? 0;
    for (const { id } of packets) grab(turnOf(others, id + turn), guild, { id });
    if (zone.time < plan.packet) return;
    plan.packet = zone.time + (packets.length < FIRST_PACKETS ? 0 : SECONDS_BETWEEN_LATER_ONES);
    addPacket(turnOf(others, turn), guild, KINDS[turn % KINDS.length] ?? 0, () => {});
  });
};

function turnOf(members: readonly Player[], turn: number): Player {
  return members[turn % members.length] as Player;
}
