/*
 * A stepper whose two outer buttons move the number by ten, while the setter of `value` keeps it
 * within the bounds. It is also stricter about what is typed.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { Stepper, type StepperOptions } from './Stepper';

const JUMP = 10;
const WHOLE_NUMBER = /^[1-9]\d*$/;

/** Jumps by ten in both directions. */
export class NumComp3 extends component<typeof Common.NumComp3, Stepper>('Common', 'NumComp3', Stepper) {
  setData(options: StepperOptions): void {
    this.begin(options);
  }

  onHide(): void {
    this.listen(false);
  }

  protected override listen(on: boolean): void {
    super.listen(on);
    this.btnMin[on ? 'on' : 'off'](UIEvent.CLICK, this.#jumpDown, this);
  }

  protected override jumpUp(): void {
    // From 5 with a maximum of 12, the sum 15 ends at 12.
    this.value += JUMP;
  }

  protected override parse(text: string): number {
    // "07", "7.9" and an empty text give 1 here, where the base class would read 7, 7 and 0.
    return WHOLE_NUMBER.test(text) ? Number(text) : 1;
  }

  #jumpDown(): void {
    this.value -= JUMP;
  }
}
