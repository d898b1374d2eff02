/*
 * A button for one camp: `setData` hands its image and the camp's number to `showCamp`, which does
 * the rest.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as CampBattle from './CampBattle.pkg';
import { showCamp } from './showCamp';

/** Turns to the bracket of a camp. */
export class BtnCampCheck extends component<typeof CampBattle.BtnCampCheck, UIButton>(
  'CampBattle',
  'BtnCampCheck',
  UIButton,
) {
  setData(camp: number): void {
    showCamp(this.campImg, camp);
  }
}
