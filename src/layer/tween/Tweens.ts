/*
 * Once per frame, advances the running tweens by that frame's seconds, and stops those that a
 * given test picks out.
 */
import { Roster } from '../Roster';
import { Singleton } from '../run';
import { Clock, Phase } from '../time/Clock';
import type { Tween } from './tween';

/** The tweens that run now, in the order of their making. */
export class Tweens extends Singleton {
  #running = new Roster<Tween>();

  constructor() {
    super();
    const clock = Clock.gInst();
    clock.onFrame(Phase.Tween, (seconds) => {
      this.#running.walk((tween) => {
        // A tween made in frame 5 first moves in frame 6, even if this walk already reaches it in
        // frame 5.
        if (tween.sinceFrame < clock.frame) tween.advance(seconds);
      });
    });
  }

  add(tween: Tween): void {
    this.#running.add(tween);
  }

  remove(tween: Tween): void {
    this.#running.remove(tween);
  }

  /** None of them completes. */
  stopAll(matches: (tween: Tween) => boolean): void {
    this.#running.walk((tween) => {
      if (matches(tween)) tween.stop();
    });
  }
}
