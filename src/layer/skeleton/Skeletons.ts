import { guarded } from '../guarded';
import { Roster } from '../Roster';
import { Singleton } from '../run';
import { Clock, Phase } from '../time/Clock';
import type { Skeleton } from './Skeleton';

/** Moves all skeletons that play: in each frame first all their events come, then all completions. */
export class Skeletons extends Singleton {
  #playing = new Roster<Skeleton>();

  constructor() {
    super();
    Clock.gInst().onFrame(Phase.Skeleton, (seconds) => {
      const completions: (() => void)[] = [];
      this.#playing.walk((skeleton) => skeleton.advance(seconds, completions));
      for (const complete of completions) guarded(complete);
    });
  }

  add(skeleton: Skeleton): void {
    this.#playing.add(skeleton);
  }

  remove(skeleton: Skeleton): void {
    this.#playing.remove(skeleton);
  }
}
