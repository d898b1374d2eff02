import { component } from '@/layer/layout/component';
import type * as Tips from '../Tips.pkg';
import { showQuality } from './showQuality';

/** The look of a quality alone, for tooltips with a head of their own. */
export class TipsComp1 extends component<typeof Tips.TipsComp1>('Tips', 'TipsComp1') {
  setData(quality: number): void {
    showQuality(this, quality);
  }
}
