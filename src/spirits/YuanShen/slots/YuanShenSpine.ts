import { component } from '@/layer/layout/component';
import type { DisplayOptions } from '@/ui/widgets/spine/DisplayOptions';
import type * as YuanShen from '../YuanShen.pkg';

/** A pet's portrait in a window. */
export class YuanShenSpine extends component<typeof YuanShen.YuanShenSpine>('YuanShen', 'YuanShenSpine') {
  setData(data: DisplayOptions): void {
    this.spineComp.setData(data);
  }

  clearData(): void {
    this.spineComp.clearData();
  }
}
