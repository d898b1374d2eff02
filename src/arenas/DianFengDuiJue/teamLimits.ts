/** How many pets each of the three teams takes. */
export const TEAM_LIMITS = [1, 3, 6] as const;
