/*
 * Fills three podium places and the player's standing from the store. Opening draws what is
 * already known and then asks with CS_31101; fengshenbang_update draws again, while the clock
 * renews only the time between draws. Closing stops the clock and removes the figures.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { EverySecond } from '@/core/time/EverySecond';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as FengShenBang from './FengShenBang.pkg';
import { FengShenBangCtrl } from './FengShenBangCtrl';
import { showPodium } from './showPodium';
import { showTimeLeft } from './timeLeft';
import { leadOn } from './ways';

/** The best three of the last tournament, and how the player stands. */
export class Child_FengShenBang_Zs extends component<typeof FengShenBang.Child_FengShenBang_Zs>(
  'FengShenBang',
  'Child_FengShenBang_Zs',
) {
  readonly #everySecond = new EverySecond(() => showTimeLeft(this.timeLb));

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'fengshenbang1');
    leadOn(this);
  }

  open(): void {
    this.#everySecond.start();
    this.#draw();
    FengShenBangCtrl.gInst().CS_31101();
  }

  close(): void {
    this.#everySecond.stop();
    for (const { roleSpine } of this.#podium) roleSpine.removeModel();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fengshenbang_update, this.#draw, this);
  }

  /**
   * First to third place, in the order in which showPodium gets them. Drawing and closing share
   * this list, so a place added here is also cleared on closing.
   */
  get #podium() {
    return [this.place1, this.place2, this.place3];
  }

  #draw(): void {
    showPodium(this.#podium);
    showTimeLeft(this.timeLb);
    this.standing.draw();
  }
}
