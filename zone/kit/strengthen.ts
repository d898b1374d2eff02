import type { GeneralStrut } from '@/protocol/structs';
import { type AttributeList, attrCombin } from '@/tables/attributeLists';
import type { Player } from '../Player';
import { zoneState } from '../states';
import type { Zone } from '../Zone';

/** What a system gives to each of a player's pets, and what to one of them alone. */
type Gains = (player: Player) => readonly AttributeList[];
type OwnGains = (player: Player, pet: GeneralStrut) => readonly AttributeList[];

const systems = zoneState(() => new Map<number, { readonly toAll: Gains; readonly toOne: OwnGains }>());

/** Lets a system make pets stronger. Whenever its gains change, it calls `tellStrength`. */
export function strengthen(zone: Zone, system: number, toAll: Gains, toOne: OwnGains = () => []): void {
  systems(zone).set(system, { toAll, toOne });
}

/** The systems that make pets stronger. */
export function strengtheners(zone: Zone): number[] {
  return [...systems(zone).keys()];
}

/** Adds up what a player's pets have from all systems, or from all but one. It is asked once for many pets. */
export function gainsOf(
  player: Player,
  without?: number,
): (pet: GeneralStrut) => ReadonlyMap<number, number> {
  const giving = [...systems(player.zone)].flatMap(([id, system]) => (id === without ? [] : system));
  const toAll = attrCombin(giving.flatMap((system) => system.toAll(player)));
  return (pet) => new Map(attrCombin([toAll, ...giving.flatMap((system) => system.toOne(player, pet))]));
}
