import { guarded } from '@/layer/guarded';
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

/** What is looked at on every beat of a player and after every request, whether his client asks for it or not. */
const watched = playerState(() => new Set<(player: Player) => void>());

export function watch(player: Player, look: (player: Player) => void): void {
  watched(player).add(look);
}

export function lookAtWatched(player: Player): void {
  for (const look of watched(player)) guarded(() => look(player));
}

/** Makes states that begin anew at their own times. What a former one still owes is settled on the next beat. */
export type StateMaker = <T extends object>(
  make: (player: Player) => T,
  settle?: (player: Player, former: T) => void,
) => (player: Player) => T;

/** For periods of a feature's own, told apart by a number. */
export function periodStates(periodOf: (player: Player) => number): StateMaker {
  return (make, settle) => {
    const latest = playerState((player) => {
      if (settle) watch(player, stateNow);
      return { period: periodOf(player), state: make(player) };
    });
    return stateNow;

    function stateNow(player: Player): ReturnType<typeof make> {
      const known = latest(player);
      const period = periodOf(player);
      if (known.period !== period) {
        const former = known.state;
        Object.assign(known, { period, state: make(player) });
        settle?.(player, former);
      }
      return known.state;
    }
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
