/*
 * Puts an item's picture on a round button that keeps NoticeButton's red dot.
 */
import { component } from '@/layer/layout/component';
import type { UILoader } from '@/layer/pictures/UILoader';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from '../Common.pkg';
import { NoticeButton } from './NoticeButton';

export class IconBtn extends component<typeof Common.IconBtn, NoticeButton>(
  'Common',
  'IconBtn',
  NoticeButton,
) {
  /** The picture of an item. */
  setData(icon: number | string): void {
    // The cast holds because the layout declares `icon` as a loader.
    CommonManager.setItemIconUrl(this.getChild('icon') as UILoader, icon);
  }
}
