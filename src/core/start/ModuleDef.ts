/** The asset bundles. */
export enum ModuleDef {
  GAME_fgui = 'fgui',
  GAME_config = 'config',
  GAME_Icon = 'icon',
  SPINE = 'spine',
  SOUND = 'sound',
  /**
   * Capitalised, unlike the others; `Boot` passes these values to `loadBundle` as they stand.
   */
  GAME_Login = 'Login',
}
