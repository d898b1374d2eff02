/** The last day of the server on which the event of five draws has a button in the city. */
export const LAST_DAY_OF_FIVE_DRAWS = 202801;

/** As `or` in a system's row: its tab lives only while the server announces an activity of it. */
export const ONLY_WHILE_ANNOUNCED = 1;
