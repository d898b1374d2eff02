/** Whether the player fights on, or goes back for missing stars. */
export enum ChallengeStateEnum {
  putong = 1,
  buxing = 2,
}
