/** The last day of the server on which the event of five draws has a button in the city. */
export const LAST_DAY_OF_FIVE_DRAWS = 202801;
