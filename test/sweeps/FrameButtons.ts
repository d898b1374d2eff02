import { Firsts } from './Firsts';

/** The way out, the money, and the tabs of events. */
const FRAME = /\.(btnCloseBase|topItem\.\w+|ActComView\.tabList\[\]) /;

/** What frames a screen is the same on all its pages: it is enough to try it on the first one. */
export class FrameButtons {
  readonly #firsts = new Firsts();

  isToTry(button: string, opening: string): boolean {
    return !FRAME.test(button) || this.#firsts.isAt(opening, button);
  }
}
