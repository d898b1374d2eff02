/*
 * Hands a pet's display options to the spine component inside the window, and empties that
 * component again on clearData.
 */
import { component } from '@/layer/layout/component';
import type { PetDisplayOptions } from '@/ui/widgets/spine/DisplayOptions';
import type * as YuanShen from '../YuanShen.pkg';

/** A pet's portrait in a window. */
export class YuanShenSpine extends component<typeof YuanShen.YuanShenSpine>('YuanShen', 'YuanShenSpine') {
  setData(data: PetDisplayOptions): void {
    this.spineComp.setData(data);
  }

  clearData(): void {
    this.spineComp.clearData();
  }
}
