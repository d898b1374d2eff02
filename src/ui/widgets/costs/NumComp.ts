/*
 * Couples a stepper with a slider in both directions: a number that is drawn moves the slider, and
 * a moved slider sets the number. `onShow` sets the bounds and attaches the listeners, `onHide`
 * detaches them.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { Stepper, type StepperOptions } from './Stepper';

/** With a slider. */
export class NumComp extends component<typeof Common.NumComp, Stepper>('Common', 'NumComp', Stepper) {
  onShow(options: StepperOptions): void {
    const isOpen = options.maxValue > 0;
    const { minValue = 1, maxValue } = options;
    // A maximum of 0 is raised to the minimum, 1. Otherwise `setBounds` would ignore the pair and
    // the bounds of an earlier showing would stay.
    this.begin({ ...options, maxValue: Math.max(minValue, maxValue) });
    // Must follow `begin`, which goes by the raised maximum and so makes the input editable.
    this.input.editable = isOpen;
    this.slider.touchable = isOpen;
    for (const button of [this.btnAdd, this.btnSub, this.btnMax]) button.enabled = isOpen;
  }

  onHide(): void {
    this.listen(false);
  }

  /** Bounds that leave no number are ignored. */
  protected override setBounds(min: number, max: number): void {
    if (min <= max) super.setBounds(min, max);
  }

  protected override listen(on: boolean): void {
    super.listen(on);
    this.slider[on ? 'on' : 'off'](UIEvent.CHANGED, this.#slide, this);
  }

  protected override drawValue(): void {
    super.drawValue();
    this.slider.max = this.maxValue;
    this.slider.value = this.value;
  }

  #slide(): void {
    // A slider at 0 counts as 1; the setter then applies the bounds.
    this.value = Math.max(1, this.slider.value);
  }
}
