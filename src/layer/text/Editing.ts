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
    const input = this.#input;
    if (!input) return;
    this.#input = null;
    UIRoot.gInst().view.off(UIEvent.TOUCH_BEGIN, this.#touched, this);
    Clock.gInst().stopTicking(this.#ticker);
    this.#field?.close();
    this.#field = null;
    input._raise(UIEvent.EDITED);
  }

  endRun(): void {
    this.#field?.close();
  }

  #touched(event: UIEvent): void {
    if (event.target !== this.#input?.node) this.end();
  }

  #follow(): void {
    if (this.#input?.node.inScene) this.#field?.follow();
    else this.end();
  }
}
