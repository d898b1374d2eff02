/** The names of the player and of his partner. */
export const OWN = '#7fff5d';
export const OTHER = '#f4eac3';
