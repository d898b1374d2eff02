/*
 * The plain stepper hands its options to `begin` as they are, takes even a maximum below the
 * minimum, and stops listening when hidden.
 */
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { Stepper, type StepperOptions } from './Stepper';

export class NumComp1 extends component<typeof Common.NumComp1, Stepper>('Common', 'NumComp1', Stepper) {
  onShow(options: StepperOptions): void {
    this.begin(options);
  }

  onHide(): void {
    this.listen(false);
  }
}
