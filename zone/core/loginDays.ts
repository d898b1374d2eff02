import type { Player } from '../Player';
import { playerState } from '../states';

const logins = playerState(() => ({ days: 0, inARow: 0, latest: 0 }));

/** On how many days the player has been here, and on how many in a row; today counts as soon as he comes. */
export function loginDays(player: Player): { readonly days: number; readonly inARow: number } {
  const state = logins(player);
  const { openDays } = player.zone.calendar;
  if (state.latest === openDays || !player.connection) return state;
  state.inARow = state.latest === openDays - 1 ? state.inARow + 1 : 1;
  state.latest = openDays;
  state.days++;
  return state;
}
