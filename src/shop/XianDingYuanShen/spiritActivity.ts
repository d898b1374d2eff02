/** The activity under which the limited spirit is announced. */
export const SPIRIT_ACTIVITY = 2006;
