import { Singleton } from '../run';
import type { Atlas } from './Atlas';

/** The decoded images that the game holds. In the background a phone may empty them all, and tells nobody. */
export class Bitmaps extends Singleton {
  readonly holders = new Set<Atlas>();

  /** `renewed` hears of each that has come again. */
  renew(renewed: () => void): void {
    globalThis.decodedAhead?.clear();
    for (const atlas of this.holders) atlas.renew(renewed);
  }
}
