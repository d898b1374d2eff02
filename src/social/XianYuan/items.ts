/** Hung into the wishing tree. */
export const KNOT = 270_100;

/** The rings of bonds, in the order of their numbers. */
export const RINGS: readonly number[] = [270_101, 270_102, 270_103];
