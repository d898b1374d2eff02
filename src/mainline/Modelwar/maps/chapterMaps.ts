import type { Prop } from './props';

export interface ChapterMap {
  readonly ground: 'meadow' | 'sand' | 'snow';
  /** What stands on it; what is named twice is there twice as often. */
  readonly props: readonly Prop[];
  readonly seed: number;
}

/** The maps of the chapters, by their ids. */
export const CHAPTER_MAPS: Readonly<Record<number, ChapterMap>> = {
  1000: { ground: 'meadow', props: ['pine', 'pine', 'stump', 'rock', 'pond', 'lantern', 'shrine'], seed: 7 },
  2000: { ground: 'meadow', props: ['bamboo', 'bamboo', 'bamboo', 'rock', 'mushrooms', 'lantern'], seed: 21 },
  3000: { ground: 'sand', props: ['rock', 'rock', 'stump', 'pine', 'lantern', 'shrine'], seed: 3 },
  4000: { ground: 'snow', props: ['pine', 'pine', 'rock', 'lantern', 'shrine', 'pond'], seed: 14 },
  5000: { ground: 'sand', props: ['fence', 'stump', 'lantern', 'lantern', 'bamboo', 'rock'], seed: 35 },
  6000: { ground: 'meadow', props: ['mushrooms', 'stump', 'pine', 'bamboo', 'rock', 'lantern'], seed: 42 },
};

/** Where the tour leads: from the first place to the last and back again. */
export const TOUR = [
  [1275, 1100],
  [1850, 900],
  [2050, 1500],
  [1600, 1900],
  [1950, 2350],
  [1200, 2250],
  [600, 2350],
  [500, 1650],
  [750, 1050],
] as const;
