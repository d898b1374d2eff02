/*
 * Shows one title beside one value in an input, and passes the value on even when it is undefined.
 */
import { component } from '@/layer/layout/component';
import type * as GM from './GM.pkg';

/** A field with its label. */
export class GmBar extends component<typeof GM.GmBar>('GM', 'GmBar') {
  setData(title: string, value: string | undefined): void {
    this.lbTitle.text = title;
    this.lbInput.text = value;
  }
}
