import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { showTabs } from './showTabs';
import { TitledFrame } from './TitledFrame';

/** Title, tabs and close button on whatever lies behind. */
export class FrameCom3 extends component<typeof Common.FrameCom3, TitledFrame>(
  'Common',
  'FrameCom3',
  TitledFrame,
) {
  setData(systems: readonly number[]): void {
    showTabs(this, systems);
  }
}
