/**
 * Periods count from 1, which is also what periodOf falls back to.
 */
export const PERIODS = [1, 2];
