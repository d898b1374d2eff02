import type { CustomActVo } from '@/core/activity/CustomActVo';
import { Countdown } from '@/core/time/Countdown';
import type { UILoader } from '@/layer/pictures/UILoader';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UILabel } from '@/layer/widgets/UILabel';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import { termText } from './termText';

/** What the panels of events have in common: a beast at its place, and how long the event lasts. */
export class EventPanel extends UIComponent {
  bg!: UILoader;
  spineComp!: SpineCom;
  timeLb!: UILabel;
  activity!: CustomActVo;
  timePrefix = '剩余时间：';
  readonly #countdown = new Countdown(() => this.showTime());

  /** When the event ends: mostly with the tab's activity. */
  get endTime(): number {
    return this.activity.endTime;
  }

  open(activity: CustomActVo): void {
    this.activity = activity;
    showScenery(this, activity.sysId);
    this.#countdown.startUntil(this.endTime);
    this.draw();
  }

  close(): void {
    this.#countdown.stop();
    this.spineComp.clearData();
  }

  /** At once, and then every second. */
  showTime(): void {
    const { startTime } = this.activity;
    this.timeLb.title = termText({ startTime, endTime: this.endTime }, this.timePrefix);
  }

  /** Each panel draws its own rows. */
  draw(): void {}
}
