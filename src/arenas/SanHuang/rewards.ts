/** What seats pay: merit, which is only counted, and a currency. Both are pictures as well. */
export const MERIT = 1184;
export const WISDOM = 25;
