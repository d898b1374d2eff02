/** What the creature eats, and the event's currency. */
export const FEED = 3_108_201;
export const FINE_FEED = 3_108_202;
export const SCALE = 3_108_203;
/** Draws a blessing. */
export const TOKEN = 3_108_204;
/** Lets the creature race faster for a while. */
export const PEACH = 3_108_205;
