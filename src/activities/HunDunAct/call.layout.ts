import { image, loader, type Pair } from '@/layer/layout';

/** The name of a chaos pet in brush characters, below its camp; `showCall` fills it. */
export const call = ([left, top]: Pair) => ({
  campDisc: image('disc-plain', { at: [left + 7, top], size: [64, 64] }),
  campImg: loader({ at: [left + 15, top + 8], size: [48, 48] }),
  nameImg: loader({ at: [left, top + 72], size: [78, 154] }),
});
