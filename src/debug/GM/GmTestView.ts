/*
 * Builds one button for each entry of the shortcuts table when the screen opens. An entry brings
 * its own label and tap action, so a new one needs no change here.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as GM from './GM.pkg';
import { shortcuts } from './shortcuts';

/** A button for each feature that developers often need. */
@OrvaneViewReg(UIConstEnum.GmTest)
export class GmTestView extends component<typeof GM.GmTestView>('GM', 'GmTestView') {
  open(): void {
    this.baseBg.setData();
    this.list.show(shortcuts, (button, { label, go }) => {
      button.title = label;
      button.onClick(go);
    });
  }
}
