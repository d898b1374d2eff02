/*
 * Plays one effect at the point of each touch and notifies the game of the click. A single display
 * on the root is reused, so a new touch clears the splash before it. When a splash completes, it
 * is cleared and the root is checked for further effect displays.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { UIRoot } from '@/layer/stage/UIRoot';
import { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import { MsgType } from '../events/MsgType';
import { GameWorld } from '../GameWorld';

const EFFECT = 121;

/** A splash under every finger, once the player is in the game. */
export class TouchEffect {
  #display: SpineEffComp | null = null;

  start(): void {
    const root = UIRoot.gInst().view;
    // A repeated start keeps the display that is already there.
    this.#display ??= root.addChild(SpineEffComp.createInstance());
    root.on(UIEvent.TOUCH_BEGIN, this.clickEffect, this);
  }

  clear(): void {
    this.#display?.clearSpineEff();
  }

  clickEffect({ x, y }: UIEvent): void {
    const display = this.#display;
    if (!display) return;
    display.clearSpineEff();
    // Set before the effect starts below, so that its end is not missed.
    display.seklton.listeners.complete = () => {
      display.clearSpineEff();
      reportStrayEffects();
    };
    display.setPosition(x, y);
    display.setUIEff(EFFECT, false);
    GameWorld.control.notify(MsgType.click_screen);
  }
}

/** Of all effects only this one belongs on the root itself. */
function reportStrayEffects(): void {
  const { children } = UIRoot.gInst().view;
  const displays = children.filter((child) => child instanceof SpineEffComp);
  if (displays.length > 1) console.error('注意>=有多个spine组件', children);
}
