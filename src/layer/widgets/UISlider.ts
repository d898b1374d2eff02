import { UIEvent } from '../events/UIEvent';
import { UIBar } from './UIBar';

/** A bar whose value the player sets, in whole steps. Its child "grip" marks the end of the filled part. */
export class UISlider extends UIBar {
  override _opaque = true;

  override _receive(event: UIEvent, ...details: unknown[]): void {
    super._receive(event, ...details);
    if (event.type === UIEvent.TOUCH_BEGIN) event.claimAlone();
    if (event.type === UIEvent.TOUCH_BEGIN || event.type === UIEvent.TOUCH_MOVE) this.#follow(event);
  }

  protected override _draw(): void {
    super._draw();
    const grip = this.getChild('grip');
    if (grip) grip.x = this.#start + this._length * this._share - grip.width / 2;
  }

  get #start(): number {
    return this.getChild('bar')?.x ?? 0;
  }

  #follow(event: UIEvent): void {
    const share = (this.fromRoot(event).x - this.#start) / this._length;
    const value = Math.round(this.min + Math.min(1, Math.max(0, share)) * (this.max - this.min));
    if (value === this.value) return;
    this.value = value;
    this._raise(UIEvent.CHANGED);
  }
}
