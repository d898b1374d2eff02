/** The places where equipment is worn: 1 to 12. */
export const SLOTS: readonly number[] = Array.from({ length: 12 }, (_, index) => index + 1);
