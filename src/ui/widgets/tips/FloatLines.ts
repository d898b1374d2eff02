/*
 * Shows messages one at a time, at least 0.4 seconds apart, as lines that rise from an anchor. A
 * chain of timers takes them from the queue: each step shows one and plans the next, until a step
 * finds the queue empty and ends the chain. The owner hears of each step through onStep.
 */
import { SchedulerManager } from '@/core/time/SchedulerManager';
import type { ComponentClass } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { UIObject } from '@/layer/tree/UIObject';
import { tween } from '@/layer/tween/tween';

const SECONDS_BETWEEN = 0.4;
const RISE_SECONDS = 0.3;
const STAY_SECONDS = 1;
const FADE_SECONDS = 0.5;

interface Line<Message> extends UIObject {
  setData(message: Message): void;
}

/** Messages of one kind. Each new line pushes the older ones up; all fade after a while. */
export class FloatLines<Message> {
  #waiting: Message[] = [];
  /** The oldest first. */
  #lines: Line<Message>[] = [];
  #next: ScheduleEntry | undefined;

  constructor(
    private readonly Line: ComponentClass<Line<Message>>,
    /** Where lines appear. */
    private readonly anchor: UIObject,
    /** Called before each line, and when none is left to show. */
    private readonly onStep: (hasMore: boolean) => void,
  ) {}

  add(message: Message): void {
    this.#waiting.push(message);
    // While a step is planned the message waits its turn; otherwise it shows at once.
    if (!this.#next?.active) this.#step();
  }

  clear(): void {
    SchedulerManager.gInst().unschedule(this.#next);
    for (const line of this.#lines) line.dispose();
    this.#lines = [];
    this.#waiting = [];
  }

  #step(): void {
    const [message] = this.#waiting.splice(0, 1);
    this.onStep(message !== undefined);
    if (message === undefined) return;
    this.#show(message);
    this.#next = SchedulerManager.gInst().scheduleOnce(SECONDS_BETWEEN, () => this.#step());
  }

  #show(message: Message): void {
    const { x, y, parent } = this.anchor;
    const line = this.Line.createInstance();
    // The data goes in before the heights are added up, since it can change the height of the
    // line.
    line.setData(message);
    line.setPosition(x, y);
    parent?.addChild(line);
    this.#lines.push(line);
    let top = y;
    // From the newest to the oldest: with heights of 56 the newest rises to y - 56, the one before
    // it to y - 112.
    for (const shown of this.#lines.toReversed()) {
      top -= shown.height;
      tween<UIObject>(shown).to({ y: top }, RISE_SECONDS);
    }
    tween<UIObject>(line)
      .wait(STAY_SECONDS)
      .to({ alpha: 0 }, FADE_SECONDS)
      .onComplete(() => {
        // Lines all last 1.5 seconds, so the one that ends is the first. With differing times this
        // would remove the wrong one.
        this.#lines.shift();
        line.dispose();
      });
  }
}
