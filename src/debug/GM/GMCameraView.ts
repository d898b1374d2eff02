/*
 * Shows one and the same pet in all six places, so that a single setData fills both sides.
 */
import { component } from '@/layer/layout/component';
import type * as GM from './GM.pkg';

/** Two rows of pets that face each other. */
export class GMCameraView extends component<typeof GM.GMCameraView>('GM', 'GMCameraView') {
  setData(pet: { readonly id: number }): void {
    // The names are those of the layout, which has no spineComp3.
    const { spineComp0, spineComp1, spineComp2, spineComp4, spineComp5, spineComp6 } = this;
    for (const display of [spineComp0, spineComp1, spineComp2, spineComp4, spineComp5, spineComp6])
      display.setData(pet);
  }
}
