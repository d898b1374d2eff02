/*
 * Joins two things that run side by side while the page is open: the cards of the own zone, kept
 * by ModeCards, and the podium with its time above them. Opening and refreshing both send a
 * request, and a fengshenbang_update draws the podium again. The cards and the podium's time line
 * each have a ticker of their own, so closing has to stop both.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { EverySecond } from '@/core/time/EverySecond';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { FengShenBangCtrl } from '../FengShenBang/FengShenBangCtrl';
import { showPodium } from '../FengShenBang/showPodium';
import { showTimeLeft } from '../FengShenBang/timeLeft';
import { ModeCards } from './ModeCards';
import { OWN_ZONE } from './modes';
import type * as YiJie from './YiJie.pkg';

/** The modes of the player's own zone, and above them the best three of the investiture tournament. */
export class YIJieMainView extends component<typeof YiJie.YIJieMainView>('YiJie', 'YIJieMainView') {
  /**
   * The podium places in this layout come from this other package.
   */
  static readonly uiRes = ['FengShenBang'];

  #cards!: ModeCards;
  readonly #everySecond = new EverySecond(() => this.#showTime());

  override onConstruct(): void {
    for (const place of this.#podium) place.form.selectedPage = 'plate';
    this.#cards = new ModeCards(this.list, OWN_ZONE);
  }

  open(): void {
    CommonManager.setBg(this.bg, 'yijieBj');
    this.#cards.open();
    this.#everySecond.start();
    // Draws with what is known already, before the request goes out.
    this.#draw();
    FengShenBangCtrl.gInst().CS_31101();
  }

  refresh(): void {
    this.#cards.refresh();
    FengShenBangCtrl.gInst().CS_31101();
  }

  close(): void {
    this.#everySecond.stop();
    this.#cards.close();
  }

  registerEvent(on: boolean): void {
    this.#cards.registerEvent(on);
    GameWorld.control.register(on, MsgType.fengshenbang_update, this.#draw, this);
  }

  get #podium() {
    return [this.place1, this.place2, this.place3];
  }

  #draw(): void {
    showPodium(this.#podium);
    this.#showTime();
  }

  #showTime(): void {
    showTimeLeft(this.timeLb, '：');
  }
}
