/** The stages of chaos pets. */
export const STAGES = [1, 2, 3, 4, 5];
/** In percent. */
export const AID_A_STAGE = 10;
