import { Container, type PointData } from 'pixi.js';
import { UIEvent } from '../events/UIEvent';
import { stopTweens, tween } from '../tween/tween';
import { ButtonSound } from './ButtonSound';
import { type LabelOptions, UILabel } from './UILabel';

export interface ButtonOptions extends LabelOptions {
  /** A click turns a "check" on and off, and a "radio" only on. */
  toggle?: 'check' | 'radio';
  selected?: boolean;
  /** The size that a finger can hit, when the picture is smaller. */
  reach?: readonly [width: number, height: number];
  /** The pages of the parent's controllers that a click opens; it is selected while they show. */
  opens?: Readonly<Record<string, number | string>>;
}

const PRESSED = { scale: 0.95, seconds: 0.09 };
const RELEASED = { scale: 1, seconds: 0.14 };

/**
 * A component that moves under the finger, and can be selected. Its layout shows the states with two page
 * controllers, either of which it may leave out: "selected" (no, yes) and "look" (plain, greyed, disabled).
 */
export class UIButton extends UILabel {
  override _opaque = true;
  #reach: NonNullable<ButtonOptions['reach']> = [0, 0];
  #toggle: ButtonOptions['toggle'];
  #opens: NonNullable<ButtonOptions['opens']> = {};
  #selected = false;
  /** What shrinks under the finger, so that the button's own scale stays free for code. */
  #face = this.node.container.addChild(new Container());

  override get _content(): Container {
    return this.#face;
  }

  /** Raises no event when code sets it. */
  get selected(): boolean {
    return this.#selected;
  }
  set selected(value: boolean) {
    this.#selected = value;
    this.#showPage('selected', Number(value));
  }

  /** A disabled button looks grey, and touches end on it. */
  get enabled(): boolean {
    return !this._disabled;
  }
  set enabled(value: boolean) {
    this._disabled = !value;
    this._greyedChanged();
  }

  override _setUp(options: ButtonOptions): void {
    super._setUp(options);
    this.#toggle = options.toggle ?? this.#toggle;
    this.#opens = options.opens ?? this.#opens;
    this.#reach = options.reach ?? this.#reach;
    if (options.selected !== undefined) this.selected = options.selected;
  }

  override _receive(event: UIEvent, ...details: unknown[]): void {
    if (event.target === this.node) this.#answer(event);
    super._receive(event, ...details);
  }

  override _covers({ x, y }: PointData): boolean {
    const beside = Math.max(0, this.#reach[0] - this.width) / 2;
    const above = Math.max(0, this.#reach[1] - this.height) / 2;
    return x >= -beside && x < this.width + beside && y >= -above && y < this.height + above;
  }

  override dispose(): void {
    stopTweens(this.#face.scale);
    super.dispose();
  }

  protected override _greyedChanged(): void {
    const grey = this.greyed || !this.enabled;
    for (const child of this.children) child.greyed = grey;
    this.#showPage('look', this.enabled ? Number(this.greyed) : 2);
  }

  #answer(event: UIEvent): void {
    if (event.type === UIEvent.TOUCH_BEGIN) {
      event.claims.add(this);
      this.#press(PRESSED);
    }
    if (event.type === UIEvent.TOUCH_END) this.#press(RELEASED);
    if (event.type === UIEvent.CLICK) this.#click();
  }

  #click(): void {
    const sound = ButtonSound.gInst();
    sound.play(sound.volume);
    for (const [name, page] of Object.entries(this.#opens)) this.parent?.getController(name)?.select(page);
    if (!this.#toggle || (this.#toggle === 'radio' && this.#selected)) return;
    this.selected = !this.#selected;
    this._raise(UIEvent.CHANGED);
  }

  #showPage(controller: string, page: number): void {
    const pages = this.getController(controller);
    if (pages) pages.selectedIndex = page;
  }

  #press({ scale, seconds }: typeof PRESSED): void {
    this.#face.pivot.set(this.width / 2, this.height / 2);
    this.#face.position.copyFrom(this.#face.pivot);
    stopTweens(this.#face.scale);
    tween(this.#face.scale).to({ x: scale, y: scale }, seconds, 'sineOut');
  }
}
