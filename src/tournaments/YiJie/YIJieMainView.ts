import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ModeCards } from './ModeCards';
import { OWN_ZONE } from './modes';
import type * as YiJie from './YiJie.pkg';

/** The modes of the player's own zone. */
export class YIJieMainView extends component<typeof YiJie.YIJieMainView>('YiJie', 'YIJieMainView') {
  #cards!: ModeCards;

  override onConstruct(): void {
    this.#cards = new ModeCards(this.list, OWN_ZONE);
  }

  open(): void {
    CommonManager.setBg(this.bg, 'yijieBj');
    this.#cards.open();
  }

  refresh(): void {
    this.#cards.refresh();
  }

  close(): void {
    this.#cards.close();
  }

  registerEvent(on: boolean): void {
    this.#cards.registerEvent(on);
  }
}
