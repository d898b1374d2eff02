/** Sprites of the login and the loading screen: they come with the first download. */
export const FIRST_SPRITES: ReadonlySet<string> = new Set([
  'places-login',
  'places-hero',
  'places-cloud',
  'places-zone',
  'places-pearl',
  'places-crane',
  'main',
  'disc-dark',
  'check',
  'check-on',
  'ink',
  'go',
  'bar',
  'fill',
  'dot',
]);
