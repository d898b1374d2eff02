/*
 * Shows the cross-zone cards over a scenery and hands each call from its owner straight on to
 * ModeCards, which keeps the state.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { ModeCards } from './ModeCards';
import { CROSS_ZONE } from './modes';
import type * as YiJie from './YiJie.pkg';

/**
 * CROSS_ZONE holds five modes, so the sixth card gets no mode and announces more to come.
 */
const PLACES = 6;

/** The modes against players of other zones. */
export class KuaFuMainView extends component<typeof YiJie.KuaFuMainView>('YiJie', 'KuaFuMainView') {
  #cards!: ModeCards;

  override onConstruct(): void {
    this.#cards = new ModeCards(this.list, CROSS_ZONE, PLACES);
  }

  open(): void {
    showScenery(this, UIConstEnum.DianFengDuiJue_Main);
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
