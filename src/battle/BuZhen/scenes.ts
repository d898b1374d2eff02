/** The battlefields. */
export const SCENES = ['bamboo', 'fire', 'snow', 'palace', 'demon'] as const;

export type Scene = (typeof SCENES)[number];
