/**
 * Numbers the tournament's states, sent as integers in SC_10372.
 */
export enum TournamentState {
  Over = 0,
  Announced,
  Groups,
  Finals,
}
