/** Draws shards of artefacts. */
export const DRAW_ITEM = 250_130;
/** The artefacts that stand on the page. */
export const SHOWCASE = [2, 7, 8, 12] as const;
