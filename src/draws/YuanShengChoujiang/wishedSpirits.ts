import { SPIRITS } from '@/spirits/YuanShen/spirits';

/** Draws a spirit. */
export const DRAW_ITEM = 110_930;
/** Holds the spirits from which the player picks some. */
export const OWN_CHOICE = 110_931;
export const PICKS = 3;

export const RED = 4;
const BEST = 6;

export const spiritsOf = (wanted: number) =>
  SPIRITS.filter(({ quality }) => quality === wanted).map(({ id }) => id);

export const BEST_SPIRITS = spiritsOf(BEST);
export const OTHER_SPIRITS = SPIRITS.map(({ id }) => id).filter((id) => !BEST_SPIRITS.includes(id));
