import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';

/** A prompt that the main screens hold; it stays hidden. */
export class QuickUseItem extends component<typeof Common.QuickUseItem>('Common', 'QuickUseItem') {
  override onConstruct(): void {
    this.closeBtn.on(UIEvent.CLICK, this.setData, this);
  }

  setData(): void {
    this.visible = false;
  }
}
