import type { Player } from './Player';
import type { Zone } from './Zone';

interface Holder {
  readonly states: Map<unknown, object>;
}

/**
 * A feature's own part of each player's state, made on first use:
 *
 *     const bag = playerState(() => ({ items: new Map<number, number>() }));
 *     bag(player).items.set(2001, 5);
 */
export function playerState<T extends object>(make: (player: Player) => T): (player: Player) => T {
  return (player) => stateOf(player, make);
}

/** The same for what all players share. */
export function zoneState<T extends object>(make: (zone: Zone) => T): (zone: Zone) => T {
  return (zone) => stateOf(zone, make);
}

function stateOf<H extends Holder, T extends object>(holder: H, make: (holder: H) => T): T {
  const known = holder.states.get(make);
  if (known) return known as T;
  const made = make(holder);
  holder.states.set(make, made);
  return made;
}
