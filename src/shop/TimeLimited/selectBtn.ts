/*
 * Lights a page's mark while its index equals the current one: index 2 shows `select` at page 2
 * and hides it at page 3.
 */
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as TimeLimited from './TimeLimited.pkg';

/** The mark of a page. */
@registered
export class selectBtn extends component<typeof TimeLimited.selectBtn, UIButton>(
  'TimeLimited',
  'selectBtn',
  UIButton,
) {
  setData(index: number, current: number): void {
    this.select.visible = index === current;
  }
}
