import { Clock } from '../time/Clock';
import type { Picture } from './Picture';

const FIRST_PAUSE_MS = 4000;

/**
 * A line that was lost may be back soon: asks again, ever more slowly, as long as the picture is wanted. `failed`
 * hears of the first error.
 */
export function loadAtLast(
  picture: Picture,
  isWanted: () => boolean,
  done: () => void,
  failed?: (error: Error) => void,
  pause = FIRST_PAUSE_MS,
): void {
  picture.load((error) => {
    if (!error) done();
    else if (isWanted()) {
      Clock.gInst().after(pause, () => {
        if (isWanted()) loadAtLast(picture, isWanted, done, undefined, 2 * pause);
      });
      failed?.(error);
    }
  });
}
