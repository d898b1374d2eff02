/*
 * Sets the bar's value from where a touch begins or moves, and raises CHANGED only if the rounded
 * value differs.
 */
import { UIEvent } from '../events/UIEvent';
import { UIBar } from './UIBar';

/** A bar whose value the player sets, in whole steps. */
export class UISlider extends UIBar {
  override _opaque = true;

  override _receive(event: UIEvent, ...details: unknown[]): void {
    super._receive(event, ...details);
    if (event.type === UIEvent.TOUCH_BEGIN) event.claimAlone();
    if (event.type === UIEvent.TOUCH_BEGIN || event.type === UIEvent.TOUCH_MOVE) this.#follow(event);
  }

  #follow(event: UIEvent): void {
    const share = (this.fromRoot(event).x - this._start) / this._length;
    // With a start of 10, a length of 200 and a range of 0 to 50, a touch at 112 gives 25.5,
    // rounded to 26.
    const value = Math.round(this.min + Math.min(1, Math.max(0, share)) * (this.max - this.min));
    if (value === this.value) return;
    this.value = value;
    this._raise(UIEvent.CHANGED);
  }
}
