/** How a mini-game under review shows itself before the login. */
export enum AppShowType {
  DEFAULT = 1,
  SPECIAL = 2,
  msgf = 3,
  wsys = 4,
}
