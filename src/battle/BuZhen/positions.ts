/** The seats of a team. In this order they are given away. */
export const POSITIONS = [1, 2, 3, 4, 5, 6];
