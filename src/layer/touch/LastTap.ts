import type { PointData } from 'pixi.js';
import { Singleton } from '../run';
import { Clock, type Timer } from '../time/Clock';
import type { UIObject } from '../tree/UIObject';
import { hitTest, pathFrom } from './hitTest';
import { isSame, type Sight, sightOf } from './sightOf';

/** How long something has to lie under a finger to be seen and meant. */
const SEEN_MS = 600;
const SAME_PLACE = 48;
const LOOK_MS = 100;
/** After that nobody taps on. */
const WATCH_MS = 5000;

interface Watched {
  readonly at: PointData;
  readonly tapped: Sight;
  /** What lies there now, and since when. */
  sight: Sight;
  since: number;
}

/**
 * Watches the place of the last tap. What has just come there isn't meant by the next one: a page that has opened, a
 * row that has moved up, what lay behind a pop-up that the tap has closed, or a button that a late answer has changed.
 */
export class LastTap extends Singleton {
  #watched: Watched | null = null;
  #looking: Timer | null = null;
  #end: Timer | null = null;
  #frame = -1;
  /** What has come to mean something else without a tap, and when. */
  #renewed = new WeakMap<UIObject, number>();

  /** Whether what happens now comes of a tap. */
  get isNow(): boolean {
    return this.#frame === Clock.gInst().frame;
  }

  /** Whether a finger that comes down there means what lies there. */
  isMeant(at: PointData): boolean {
    return !this.#isRenewed(at) && !this.#isNewAfterTap(at);
  }

  /** A button, or a whole screen, does something else than the player has seen there. */
  renew(object: UIObject): void {
    this.#renewed.set(object, Clock.gInst().now);
  }

  #isRenewed(at: PointData): boolean {
    const latest = Clock.gInst().now - SEEN_MS;
    return pathFrom(hitTest(at)).some((object) => (this.#renewed.get(object) ?? latest) > latest);
  }

  #isNewAfterTap({ x, y }: PointData): boolean {
    const watched = this.#watched;
    if (!watched || Math.hypot(x - watched.at.x, y - watched.at.y) >= SAME_PLACE) return false;
    this.#look(watched);
    return !isSame(watched.tapped, watched.sight) && Clock.gInst().now - watched.since < SEEN_MS;
  }

  /** Takes the tap that has hit what it saw, before anything comes of it. */
  watch(at: PointData, tapped: Sight): void {
    this.forget();
    const clock = Clock.gInst();
    this.#frame = clock.frame;
    const watched = { at, tapped, sight: tapped, since: clock.now };
    this.#watched = watched;
    this.#looking = clock.every(LOOK_MS, () => this.#look(watched));
    this.#end = clock.after(WATCH_MS, () => this.forget());
  }

  /** The player has moved things himself, and knows what lies there. */
  forget(): void {
    this.#watched = null;
    for (const timer of [this.#looking, this.#end]) Clock.gInst().cancel(timer);
  }

  #look(watched: Watched): void {
    const sight = sightOf(hitTest(watched.at));
    if (!isSame(watched.sight, sight)) watched.since = Clock.gInst().now;
    watched.sight = sight;
  }
}
