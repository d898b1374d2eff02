/*
 * Sets a battle background and points the camera view at one fixed pet when the screen opens.
 * Neither depends on the player's own data.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as GM from './GM.pkg';

const PET = 404070;

/** The stage on which effects of skills are tried. */
@OrvaneViewReg(UIConstEnum.GMskill_Test)
export class GmskillTest extends component<typeof GM.GmskillTest>('GM', 'GmskillTest') {
  open(): void {
    this.baseBg.setBattleBgData([], 'bamboo');
    this.CameraView.setData({ id: PET });
  }
}
