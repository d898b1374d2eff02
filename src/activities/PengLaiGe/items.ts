/** What a build takes, what it brings, and what immortals like to drink. */
export const CRYSTAL = 3_108_101;
export const PETAL = 3_108_102;
export const WINE = 3_108_103;
