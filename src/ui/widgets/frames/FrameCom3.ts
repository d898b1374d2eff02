import { component } from '@/layer/layout/component';
import { UILabel } from '@/layer/widgets/UILabel';
import type * as Common from '../Common.pkg';
import { showTabs } from './showTabs';

/** Title, tabs and close button on whatever lies behind. */
export class FrameCom3 extends component<typeof Common.FrameCom3>('Common', 'FrameCom3', UILabel) {
  setData(systems: readonly number[]): void {
    showTabs(this, systems);
  }
}
