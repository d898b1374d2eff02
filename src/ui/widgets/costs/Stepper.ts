/*
 * Keeps a number between two bounds and writes it into an input. Taps and typed text both end in
 * the setter of `value`, which clamps, draws and raises an event if the number moved. `begin`
 * starts a round by setting bounds, then value, then listeners; `listen(false)` ends it.
 * Subclasses change single steps by overriding `setBounds`, `listen`, `jumpUp`, `parse` or
 * `drawValue`.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import type { UIInput } from '@/layer/text/UIInput';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIButton } from '@/layer/widgets/UIButton';

export interface StepperOptions {
  readonly minValue?: number;
  readonly maxValue: number;
  readonly value?: number;
}

/** Lets the player choose a whole number. Changes raise `UIEvent.CHANGED`. */
export class Stepper extends UIComponent {
  btnSub!: UIButton;
  btnAdd!: UIButton;
  btnMax!: UIButton;
  input!: UIInput;
  /** What plus and minus add and take. */
  speed = 1;
  #value = 0;
  #minValue = 0;
  #maxValue = Number.MAX_VALUE;

  get value(): number {
    return this.#value;
  }
  set value(value: number) {
    const former = this.#value;
    this.setValue(value);
    // Compared after clamping, so a tap on plus at the maximum raises nothing.
    if (this.#value !== former) {
      this.node.events.emit(UIEvent.CHANGED, new UIEvent(UIEvent.CHANGED, this, this.node));
    }
  }

  /** Without an event. */
  setValue(value: number): void {
    // The maximum is applied last and wins when the bounds cross: 1 and 0 give 0.
    this.#value = Math.min(this.#maxValue, Math.max(this.#minValue, value));
    // Drawn even if the number is the same, so that a typed 99 turns back into 12 when 12 was
    // already the value.
    this.drawValue();
  }

  get minValue(): number {
    return this.#minValue;
  }
  set minValue(value: number) {
    this.setBounds(value, this.#maxValue);
  }

  get maxValue(): number {
    return this.#maxValue;
  }
  set maxValue(value: number) {
    this.setBounds(this.#minValue, value);
  }

  protected setBounds(min: number, max: number): void {
    this.#minValue = min;
    this.#maxValue = max;
    // Brings the present number within the new bounds, with an event if that moves it.
    this.value = this.#value;
  }

  protected begin({ minValue = 1, maxValue, value = 1 }: StepperOptions): void {
    // Bounds come first, since `value` is clamped to them. A fresh stepper at 0 with bounds 1 to
    // 12 and value 5 passes through 1 and raises two events.
    this.setBounds(minValue, maxValue);
    this.value = value;
    this.input.editable = maxValue > 0;
    this.listen(true);
  }

  protected listen(on: boolean): void {
    const change = on ? 'on' : 'off';
    this.btnAdd[change](UIEvent.CLICK, this.#add, this);
    this.btnSub[change](UIEvent.CLICK, this.#subtract, this);
    // Looked up on the instance, so an overriding `jumpUp` is the one attached.
    this.btnMax[change](UIEvent.CLICK, this.jumpUp, this);
    this.input[change](UIEvent.EDITED, this.#readInput, this);
  }

  protected jumpUp(): void {
    this.value = this.#maxValue;
  }

  /** What was typed: no number counts as 0. */
  protected parse(text: string): number {
    // "7.9" gives 7. "7只" gives NaN, hence 0, which the setter lifts to the minimum.
    return Math.trunc(Number(text)) || 0;
  }

  protected drawValue(): void {
    this.input.text = String(this.#value);
  }

  #add(): void {
    this.value += this.speed;
  }

  #subtract(): void {
    this.value -= this.speed;
  }

  #readInput(): void {
    this.value = this.parse(this.input.text);
  }
}
