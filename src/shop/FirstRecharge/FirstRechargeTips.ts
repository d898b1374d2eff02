import { component } from '@/layer/layout/component';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Common from './Common.pkg';

/** The pet that comes with the first recharge. */
const PET = 201206;
const SCALE = 0.44;

/** Reminds of the first recharge. */
export class FirstRechargeTips extends component<typeof Common.FirstRechargeTips>(
  'Common',
  'FirstRechargeTips',
) {
  override onConstruct(): void {
    this.closeBtn.onClick(() => {
      this.visible = false;
    });
  }

  setData(): void {
    this.spineComp.setModel({ id: CommonUtils.getConstNum(PET), scaleX: -SCALE, scaleY: SCALE });
  }
}
