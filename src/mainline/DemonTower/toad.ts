/** Brings the tower's rewards. */
export const TOAD = 213_001;
