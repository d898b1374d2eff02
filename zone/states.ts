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
export const dailyState = periodStates(({ zone }) => zone.calendar.openDays);

/** The same, made anew every Monday at 08:00. */
export const weeklyState = periodStates(({ zone }) => zone.calendar.week);

/** The same, made anew on the first of every month at 08:00. */
export const monthlyState = periodStates(({ zone }) => zone.calendar.month);

/** The same, made anew for each client that has just been loaded: after a broken line it is still there. */
export const loginState = periodStates(({ logins }) => logins);

/** Makes states that begin anew at their own times. What a former one still owes can be settled. */
export type StateMaker = <T extends object>(
  make: (player: Player) => T,
  settle?: (player: Player, former: T) => void,
) => (player: Player) => T;

/** For periods of a feature's own, told apart by a number. */
export function periodStates(periodOf: (player: Player) => number): StateMaker {
  return (make, settle) => {
    const latest = playerState((player) => ({ period: periodOf(player), state: make(player) }));
    return (player) => {
      const known = latest(player);
      const period = periodOf(player);
      if (known.period !== period) {
        const former = known.state;
        Object.assign(known, { period, state: make(player) });
        settle?.(player, former);
      }
      return known.state;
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
