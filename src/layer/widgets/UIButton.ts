import { Container, type PointData } from 'pixi.js';
import { UIEvent } from '../events/UIEvent';
import type { PageController } from '../pages/PageController';
import type { UIObject } from '../tree/UIObject';
import { stopTweens, tween } from '../tween/tween';
import { ButtonSound } from './ButtonSound';
import { type LabelOptions, UILabel } from './UILabel';

export interface ButtonOptions extends LabelOptions {
  /** A click turns a "check" on and off, and a "radio" only on. */
  toggle?: 'check' | 'radio';
  selected?: boolean;
  /** The size that a finger can hit, when the picture is smaller. */
  reach?: readonly [width: number, height: number];
  /** The pages that a click opens, by the controllers of the component around; it is selected while they show. */
  opens?: Readonly<Record<string, number | string>>;
}

/**
 * A component that moves under the finger, and can be selected. Its layout may show that with the page controller
 * "selected" (no, yes), and with "look" (plain, greyed, disabled) what else would just turn grey.
 */
export class UIButton extends UILabel {
  override _opaque = true;
  #reach: NonNullable<ButtonOptions['reach']> = [0, 0];
  #toggle: ButtonOptions['toggle'];
  #opens: NonNullable<ButtonOptions['opens']> = {};
  #selected = false;
  #pressed = false;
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
    const pages = this.getController('selected');
    if (pages) pages.selectedIndex = Number(value);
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

  /** Whether the pages that a click opens show now. */
  get _isOpen(): boolean {
    const pages = this.#pages;
    return pages.length > 0 && pages.every(([controller, page]) => controller.shows(page));
  }

  _open(): void {
    for (const [controller, page] of this.#pages) controller.select(page);
  }

  override _receive(event: UIEvent, ...details: unknown[]): void {
    event.button ??= this;
    if (event.type === UIEvent.TOUCH_BEGIN && event.button === this) this.#press(event);
    if (event.type === UIEvent.TOUCH_END && this.#pressed) this.#release();
    if (event.type === UIEvent.CLICK) this.#click(event);
    super._receive(event, ...details);
  }

  /** One that is not opaque is hit on what it shows alone. */
  override _covers({ x, y }: PointData): boolean {
    if (this._opaque === false) {
      return this.children.some((part) => part._shown && part._covers({ x: x - part.x, y: y - part.y }));
    }
    const beside = Math.max(0, this.#reach[0] - this.width) / 2;
    const above = Math.max(0, this.#reach[1] - this.height) / 2;
    return x >= -beside && x < this.width + beside && y >= -above && y < this.height + above;
  }

  override _catchesTouch(): boolean {
    return true;
  }

  override dispose(): void {
    stopTweens(this.#face.scale);
    super.dispose();
  }

  protected override _greyedChanged(): void {
    const look = this.getController('look');
    if (look) look.selectedIndex = this.enabled ? Number(this.greyed) : 2;
    else for (const child of this.children) child.greyed = this.greyed || !this.enabled;
  }

  get #pages(): [controller: PageController, page: number | string][] {
    return Object.entries(this.#opens).flatMap(([name, page]) => {
      const controller = controllerAbove(this, name);
      return controller ? [[controller, page]] : [];
    });
  }

  #press(event: UIEvent): void {
    event.claims.add(this);
    this.#pressed = true;
    this.#face.pivot.set(this.width / 2, this.height / 2);
    this.#face.position.copyFrom(this.#face.pivot);
    this.#shrink(0.95, 0.09);
  }

  #release(): void {
    this.#pressed = false;
    this.#shrink(1, 0.14);
  }

  #shrink(scale: number, seconds: number): void {
    stopTweens(this.#face.scale);
    tween(this.#face.scale).to({ x: scale, y: scale }, seconds, 'sineOut');
  }

  #click(event: UIEvent): void {
    const sound = ButtonSound.gInst();
    if (event.button === this) sound.play(sound.volume);
    this._open();
    if (!this.#toggle || (this.#toggle === 'radio' && this.#selected)) return;
    this.selected = !this.#selected;
    this._raise(UIEvent.CHANGED);
  }
}

/** A list may stand between the button and the component whose pages it opens. */
function controllerAbove(object: UIObject, name: string): PageController | null {
  for (let up = object.parent; up; up = up.parent) {
    const controller = up.getController(name);
    if (controller) return controller;
  }
  return null;
}
