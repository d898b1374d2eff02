import { UIEvent } from '../events/UIEvent';
import type { Place } from '../layout/layout';
import { Editing } from './Editing';
import type { Run } from './Run';
import { type TextOptions, UIText } from './UIText';

export interface InputOptions extends Omit<TextOptions, 'markup'> {
  /** Shown while nothing is typed. */
  hint?: string;
  hintColor?: string;
  /** Binds what is typed, not what code sets. */
  maxLength?: number;
  /** It holds a number: phones show digits, and what is typed takes its place. */
  digits?: boolean;
}

/**
 * A text that the player can edit, of several lines if its box has room for them. Only the player's own changes
 * raise `UIEvent.CHANGED`, and `UIEvent.EDITED` when they end.
 */
export class UIInput extends UIText {
  override _opaque = true;
  editable = true;
  maxLength = Number.POSITIVE_INFINITY;
  _digits = false;
  #hint = '';
  #hintColor: string | undefined;

  get hint(): string {
    return this.#hint;
  }
  set hint(value: string) {
    this.#hint = value;
    this._textChanged();
  }

  override _setUp(spec: InputOptions & Place): void {
    this.#hint = spec.hint ?? '';
    this.#hintColor = spec.hintColor;
    this.maxLength = spec.maxLength ?? this.maxLength;
    this._digits = spec.digits ?? false;
    super._setUp({ ...spec, grow: 'none' });
  }

  override _receive(event: UIEvent, ...details: unknown[]): void {
    if (event.type === UIEvent.CLICK && this.editable) Editing.gInst().begin(this);
    super._receive(event, ...details);
  }

  /** The player has typed this, here or on the host's keyboard. */
  type(text: string): void {
    const typed = [...text].slice(0, this.maxLength).join('');
    if (!this.editable || typed === this.text) return;
    this.text = typed;
    this._raise(UIEvent.CHANGED);
  }

  _endEditing(): void {
    Editing.gInst().end();
  }

  protected override _runs(): readonly Run[] {
    return this.text
      ? super._runs()
      : [{ text: this.#hint, marks: this.#hintColor ? { color: this.#hintColor } : {} }];
  }
}
