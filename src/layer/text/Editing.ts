import { UIEvent } from '../events/UIEvent';
import { Singleton } from '../run';
import { Stage } from '../stage/Stage';
import { UIRoot } from '../stage/UIRoot';
import { Clock, Phase, type Ticker } from '../time/Clock';
import { PageField } from './PageField';
import type { UIInput } from './UIInput';

/** The one text that the player is editing. A touch anywhere else ends it before it does anything. */
export class Editing extends Singleton {
  #input: UIInput | null = null;
  #field: PageField | null = null;
  #ticker: Ticker | null = null;

  begin(input: UIInput): void {
    if (input === this.#input) return;
    this.end();
    this.#input = input;
    UIRoot.gInst().view.on(UIEvent.TOUCH_BEGIN, this.#touched, this);
    this.#ticker = Clock.gInst().onFrame(Phase.LateUpdate, () => this.#follow());
    const { canvas } = Stage.gInst();
    if (canvas) this.#field = new PageField(input, canvas, () => this.end());
  }

  end(): void {
    this.#finish();
    UIRoot.gInst().view.off(UIEvent.TOUCH_END, this.end, this);
    this.#removeField();
  }

  endRun(): void {
    this.#input = null;
    this.#removeField();
  }

  /** What was typed counts from now on. */
  #finish(): void {
    const input = this.#input;
    if (!input) return;
    this.#input = null;
    UIRoot.gInst().view.off(UIEvent.TOUCH_BEGIN, this.#touched, this);
    Clock.gInst().stopTicking(this.#ticker);
    this.#field?.hide();
    input._raise(UIEvent.EDITED);
  }

  #removeField(): void {
    const field = this.#field;
    // As it goes it loses the focus, which ends the editing once more.
    this.#field = null;
    field?.remove();
  }

  #touched(event: UIEvent): void {
    if (event.target === this.#input?.node) return;
    this.#finish();
    // The keyboard goes with the field, and the page may grow: what lies under the finger stays there until it lifts.
    UIRoot.gInst().view.on(UIEvent.TOUCH_END, this.end, this);
  }

  #follow(): void {
    if (this.#input?.node.inScene) this.#field?.follow();
    else this.end();
  }
}
