/*
 * Shows one ready line of text; its colour is already in the markup of that text.
 */
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type * as Tips from '../Tips.pkg';

/** One attribute. */
@registered
export class comItemtipsAttr extends component<typeof Tips.comItemtipsAttr>('Tips', 'comItemtipsAttr') {
  setData(text: string): void {
    this.txt_attr.text = text;
  }
}
