/*
 * Fits a floating line to its text, so that FloatLines can stack it by height.
 */
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';

const MARGIN = 5;

/** A floating line of text. */
export class MainStrTips extends component<typeof Common.MainStrTips>('Common', 'MainStrTips') {
  setData(text: string): void {
    // Read before the background changes: 56 - 49 = 7 at first.
    const spare = this.height - this.bg.height;
    this.lblTips.text = text;
    this.bg.height = this.lblTips.height + MARGIN;
    this.height = this.bg.height + spare;
  }
}
