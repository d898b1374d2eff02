/*
 * Gives a tab button the icon of an activity; TableComponent recognises the class when it renders
 * a tab and calls setData with the system's number.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { NoticeButton } from '../buttons/NoticeButton';
import type * as Common from '../Common.pkg';

/** An activity as a tab. */
export class RechargeBtn extends component<typeof Common.RechargeBtn, NoticeButton>(
  'Common',
  'RechargeBtn',
  NoticeButton,
) {
  readonly isTab = true;

  setData(id: number | string): void {
    CommonManager.setActIcon(this.loader_icon, id);
  }
}
