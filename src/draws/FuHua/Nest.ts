import { SchedulerManager } from '@/core/time/SchedulerManager';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { EGGS } from './eggs';
import type * as FuHua from './FuHua.pkg';
import type { IncubationType } from './IncubationType';

const HATCHES = 208;
const SECONDS_BETWEEN_KNOCKS = 5;
const KNOCK = 'Attack';

/** Somebody in its egg knocks now and then. */
export class Nest extends component<typeof FuHua.Nest>('FuHua', 'Nest') {
  #knocking: ScheduleEntry | undefined;
  #hatched: (() => void) | undefined;

  override onConstruct(): void {
    this.egg.spineCompleteCb = (animation) => {
      if (animation === KNOCK) this.egg.play('Idle');
    };
  }

  get isHatching(): boolean {
    return !this.egg.visible;
  }

  /** An egg that is opening at the moment does so to its end. */
  setEgg(type: IncubationType): void {
    SchedulerManager.gInst().unschedule(this.#knocking);
    const egg = EGGS.find((one) => one.type === type);
    if (egg) this.egg.setModel({ id: egg.model });
    this.#knocking = SchedulerManager.gInst().schedule(
      () => this.egg.play(KNOCK, false),
      SECONDS_BETWEEN_KNOCKS,
    );
  }

  /** The egg breaks open, and is whole again afterwards. */
  hatch(done: () => void): void {
    this.#hatched = done;
    this.egg.visible = false;
    this.burst.setUIEff(HATCHES, false);
    this.burst.skeleton.listeners.complete = () => this.#closeUp();
  }

  /** Nobody looks any more: what is hatching is out at once. */
  rest(): void {
    SchedulerManager.gInst().unschedule(this.#knocking);
    this.#closeUp();
  }

  #closeUp(): void {
    const hatched = this.#hatched;
    this.#hatched = undefined;
    this.burst.clearSpineEff();
    this.egg.visible = true;
    hatched?.();
  }
}
