/*
 * Labels one day's tab, switches its state page between locked and open, and takes both flags from
 * the caller instead of working them out.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';

/** A day of the seven-day targets. */
export class SevenTab extends component<typeof KaiFuQingDian.SevenTab, UIButton>(
  'KaiFuQingDian',
  'SevenTab',
  UIButton,
) {
  setData(day: number, isLocked: boolean, isWaiting: boolean): void {
    this.title = `第${day}天`;
    this.stateCtrl.selectedPage = isLocked ? 'locked' : 'open';
    this.redImg.visible = isWaiting;
  }
}
