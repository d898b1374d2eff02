import { UIComponent } from '../tree/UIComponent';

export interface BarOptions {
  value?: number;
  max?: number;
  min?: number;
  /** What the child "title" tells: "35/30", "35", "100%", or whatever code writes there. */
  tells?: 'valueOfMax' | 'value' | 'percent' | 'nothing';
  /** The child that marks the end of the filled part: "grip" when it isn't said. */
  grip?: string;
}

/** Fills its child "bar" as far as the value has come. */
export class UIBar extends UIComponent {
  #value = 0;
  #min = 0;
  #max = 100;
  #tells: NonNullable<BarOptions['tells']> = 'valueOfMax';
  #grip = 'grip';
  /** How much of the width the filled part leaves free even when it is full. */
  #rim: number | null = null;

  /** Stays as it was given, outside of the range too. */
  get value(): number {
    return this.#value;
  }
  set value(value: number) {
    this.#value = Number(value);
    this.#show();
  }

  get min(): number {
    return this.#min;
  }
  set min(value: number) {
    this.#min = Number(value);
    this.#show();
  }

  get max(): number {
    return this.#max;
  }
  set max(value: number) {
    this.#max = Number(value);
    this.#show();
  }

  override _setUp(options: BarOptions): void {
    this.#min = options.min ?? this.#min;
    this.#max = options.max ?? this.#max;
    this.#value = options.value ?? this.#value;
    this.#tells = options.tells ?? this.#tells;
    this.#grip = options.grip ?? this.#grip;
    this.#show();
  }

  /** Leaves the title alone, which code may have written. */
  protected override _sizeChanged(): void {
    super._sizeChanged();
    this.#fill();
  }

  /** From 0 to 1, also when there is no range at all. */
  protected get _share(): number {
    const share = (this.#value - this.#min) / (this.#max - this.#min);
    return Number.isFinite(share) ? Math.min(1, Math.max(0, share)) : 0;
  }

  /** Where the filled part begins, and how long it can be. */
  protected get _start(): number {
    return this.getChild('bar')?.x ?? 0;
  }

  protected get _length(): number {
    return this.width - (this.#rim ?? 0);
  }

  #show(): void {
    this.#fill();
    if (this.#tells !== 'nothing') Object.assign(this.getChild('title') ?? {}, { text: this.#text() });
  }

  #fill(): void {
    const bar = this.getChild('bar');
    if (bar) {
      this.#rim ??= this.width - bar.width;
      bar.width = this._length * this._share;
    }
    const grip = this.getChild(this.#grip);
    if (grip) grip.x = this._start + this._length * this._share - grip.width / 2;
  }

  #text(): string {
    if (this.#tells === 'percent') return `${Math.floor(this._share * 100)}%`;
    // A value that moves over a time passes through long fractions.
    const value = Number(this.#value.toFixed(2));
    return this.#tells === 'value' ? String(value) : `${value}/${this.#max}`;
  }
}
