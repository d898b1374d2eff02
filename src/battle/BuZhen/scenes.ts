/** The battlefields, by their numbers from 1 on. */
export const SCENES = ['bamboo', 'fire', 'snow', 'palace', 'demon'] as const;

export type Scene = (typeof SCENES)[number];
