/*
 * Disables or merely marks a button for a number of seconds, writes the seconds left into its
 * title and restores it afterwards. A controller is bound to its button by register(), started by
 * startCD() or a click, and driven by a tick each second that ends in stopCD(). The static pair
 * keeps the latest controller of each button in a shared weak map, so that a new start can replace
 * a running one.
 */
import { SchedulerManager } from '@/core/time/SchedulerManager';
import type { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { Singleton } from '@/layer/run';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { UIButton } from '@/layer/widgets/UIButton';

class CoolDowns extends Singleton {
  readonly byButton = new WeakMap<UIButton, CDController>();
}

/** Lets a button rest for some seconds, which its title can count down. */
export class CDController {
  #btn: UIButton | null = null;
  #defaultStr = '';
  #cdStr = '';
  #defaultCD = 0;
  #curCD = 0;
  #endFun: Handler | null = null;
  #tick: ScheduleEntry | undefined;

  /** In the pattern, "ss" stands for the seconds left. `onEnd` runs when the time is up. */
  static startCDOnce(
    button: UIButton,
    seconds = 2,
    enabled = false,
    pattern?: string,
    onEnd: Handler | null = null,
  ): void {
    // Has to come first: it restores the title, which register() then records as the one to return
    // to. Otherwise a running countdown's text would be kept for good.
    CDController.stopCDOnce(button);
    const coolDown = new CDController();
    coolDown.register(button, seconds, pattern ?? button.title, false, onEnd);
    coolDown.startCD(seconds, enabled);
    CoolDowns.gInst().byButton.set(button, coolDown);
  }

  /** Ends it at once, without its `onEnd`. */
  static stopCDOnce(button: UIButton): void {
    CoolDowns.gInst().byButton.get(button)?.destry();
  }

  get isRunning(): boolean {
    return this.#tick?.active ?? false;
  }

  get curCD(): number {
    return this.#curCD;
  }

  /** With `auto`, each click on the button starts the cool-down. */
  register(
    button: UIButton,
    seconds = 2,
    pattern = '',
    auto = true,
    endCallback: Handler | null = null,
  ): void {
    this.#btn = button;
    this.#defaultStr = button.title;
    this.#cdStr = pattern;
    this.#defaultCD = seconds;
    this.#endFun = endCallback;
    if (auto) button.on(UIEvent.CLICK, this.#onClick, this);
  }

  ungister(button: UIButton): void {
    this.stopCD(false);
    button.off(UIEvent.CLICK, this.#onClick, this);
  }

  startCD(seconds = 2, enabled = false): void {
    if (seconds <= 0 || !this.#btn) return;
    this.#defaultCD = seconds;
    this.#curCD = seconds;
    this.#btn.enabled = enabled;
    // A restart while running only sets the count anew; a second tick would count down twice as
    // fast.
    if (!this.isRunning) this.#tick = SchedulerManager.gInst().schedule(() => this.#count(), 1);
  }

  stopCD(runEnd: boolean): void {
    // When nothing runs, title and state stay untouched and the end handler is not called.
    if (!this.isRunning || !this.#btn) return;
    SchedulerManager.gInst().unschedule(this.#tick);
    this.#curCD = 0;
    this.#btn.title = this.#defaultStr;
    this.#btn.enabled = true;
    // Runs last, so the handler finds the button restored and may start it again.
    if (runEnd) this.#endFun?.run();
  }

  destry(): void {
    if (this.#btn) this.ungister(this.#btn);
    this.#endFun?.recover();
  }

  #onClick(): void {
    this.startCD(this.#defaultCD);
  }

  #count(): void {
    // The title shows the count before it drops. With 2 seconds, the first tick writes 2, the
    // second writes 1 and the third ends it, one second later than the number says.
    if (this.#curCD <= 0) {
      this.stopCD(true);
      return;
    }
    if (this.#btn) this.#btn.title = this.#cdStr.replace('ss', String(this.#curCD));
    this.#curCD--;
  }
}
