/** All parts of the event begin together. */
export const TERM = { days: 7, from: 29 };
