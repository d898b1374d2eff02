import type { Calendar } from './Calendar';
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

/** The same, made anew every day at 08:00. */
export const dailyState = periodStates(({ open08Days }) => open08Days);

/** The same, made anew every Monday at 08:00. */
export const weeklyState = periodStates(({ week }) => week);

/** The same, made anew on the first of every month at 08:00. */
export const monthlyState = periodStates(({ month }) => month);

/** For periods of a feature's own, told apart by a number. */
export function periodStates(periodOf: (calendar: Calendar) => number) {
  return <T extends object>(make: (player: Player) => T): ((player: Player) => T) => {
    const latest = playerState((player) => ({
      period: periodOf(player.zone.calendar),
      state: make(player),
    }));
    return (player) => {
      const period = periodOf(player.zone.calendar);
      if (latest(player).period !== period) Object.assign(latest(player), { period, state: make(player) });
      return latest(player).state;
    };
  };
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
