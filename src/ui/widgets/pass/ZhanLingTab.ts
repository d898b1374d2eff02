/*
 * Draws one pass as a tab: its picture and its label, on top of what `NoticeButton` brings.
 */
import { component } from '@/layer/layout/component';
import type { UILoader } from '@/layer/pictures/UILoader';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { NoticeButton } from '../buttons/NoticeButton';
import type * as Common from '../Common.pkg';

export class ZhanLingTab extends component<typeof Common.ZhanLingTab, NoticeButton>(
  'Common',
  'ZhanLingTab',
  NoticeButton,
) {
  setData(picture: string, label: string | undefined): void {
    // Found by name and cast, so the layout must keep a loader called `icon`.
    CommonManager.setZLBg(this.getChild('icon') as UILoader, picture);
    this.lb.text = label;
  }
}
