/** How many every line has. */
export const DIFFICULTIES = 24;

/** Of the pets that wait there. */
export const foeLevelAt = (pass: number) => 5 * pass;
