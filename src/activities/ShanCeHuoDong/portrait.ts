/** The pet that stands on both pop-ups. */
export const PORTRAIT = 104060;
