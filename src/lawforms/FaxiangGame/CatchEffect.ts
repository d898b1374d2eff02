import { Countdown } from '@/core/time/Countdown';
import { component } from '@/layer/layout/component';
import type * as Faxiang from './Faxiang.pkg';

/** Tells what a caught piece does for a while, and for how long. */
export class CatchEffect extends component<typeof Faxiang.CatchEffect>('Faxiang', 'CatchEffect') {
  /** After the seconds left. */
  unit = '秒';
  onOver = () => {};
  readonly #left = new Countdown(
    (seconds) => {
      this.timeLb.text = `剩余时间：${seconds}${this.unit}`;
    },
    () => {
      this.visible = false;
      this.onOver();
    },
  );

  get isOn(): boolean {
    return this.#left.secondsLeft > 0;
  }

  /** Begins it, or lets it last longer. */
  extend(seconds: number, deed: string): void {
    this.visible = true;
    this.desLb.text = `${seconds}${deed}`;
    this.#left.start(this.#left.secondsLeft + seconds);
  }

  stop(): void {
    this.visible = false;
    this.#left.stop();
  }
}
