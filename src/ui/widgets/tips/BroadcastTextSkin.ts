/*
 * Queues announcements and hands them one at a time to btxt, which calls back when a text has left
 * the line. The same method starts a run and goes on with it, and closes the view once the queue
 * is empty.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Common from '../Common.pkg';

const MOST_WAITING = 20;

/** Announcements to the whole server, one after the other across the top of the screen. */
@OrvaneViewReg(UIConstEnum.broadcastText, LayerType.floaterLayer)
export class BroadcastTextSkin extends component<typeof Common.BroadcastTextSkin>(
  'Common',
  'BroadcastTextSkin',
) {
  /** Outlives a closing: the next opening goes on with it. */
  readonly #waiting: string[] = [];
  #isScrolling = false;

  override onConstruct(): void {
    this.touchable = false;
    this.btxt.callBack = Handler.create(this, this.#next);
  }

  open(text: string): void {
    this.#waiting.push(text);
    // The running text is no longer in the queue, so it is never the one dropped.
    if (this.#waiting.length > MOST_WAITING) this.#waiting.shift();
    if (!this.#isScrolling) this.#next();
  }

  close(): void {
    // Without this the next opening would just queue its text and wait for a callback that clear()
    // has cut off.
    this.#isScrolling = false;
    this.btxt.clear();
  }

  #next(): void {
    this.btxt.clear();
    const text = this.#waiting.shift();
    this.#isScrolling = text !== undefined;
    if (text === undefined) ViewMgr.close(UIConstEnum.broadcastText);
    else this.btxt.setdata(text);
  }
}
