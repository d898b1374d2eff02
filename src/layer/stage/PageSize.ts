import { Clock } from '../time/Clock';

/** A keyboard needs a moment to go. */
const LEAVING_MS = 1000;

/** The room that the page has for the game. What a keyboard takes from its height doesn't count. */
export class PageSize {
  width = 0;
  height = 0;
  #typedAt = Number.NEGATIVE_INFINITY;

  /** Says whether it has changed. */
  measure(): boolean {
    const { innerWidth: width, innerHeight: height } = window;
    const isHidden = !width || !height;
    const isSame = width === this.width && height === this.height;
    const isLower = width === this.width && height < this.height;
    if (isHidden || isSame || (isLower && this.#hasKeyboard())) return false;
    this.width = width;
    this.height = height;
    return true;
  }

  #hasKeyboard(): boolean {
    const { now } = Clock.gInst();
    if (document.activeElement?.matches('input, textarea')) this.#typedAt = now;
    return now - this.#typedAt < LEAVING_MS;
  }
}
