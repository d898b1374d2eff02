import { SchedulerManager } from '@/core/time/SchedulerManager';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type * as Common from '@/ui/widgets/Common.pkg';
import { UIConstEnum } from '../ids/UIConstEnum';
import { LayerType } from './LayerType';
import { OrvaneViewReg } from './OrvaneDecorator';
import type { ViewFguiBase } from './ViewFguiBase';

const LONGEST_SECONDS = 3;

/** Shows that a screen is on its way, for a few seconds at most. */
@OrvaneViewReg(UIConstEnum.load_ui, LayerType.tipsLayer)
export class ViewLoadUI extends component<typeof Common.ViewLoadUI>('Common', 'ViewLoadUI') {
  base?: ViewFguiBase;
  #timer: ScheduleEntry | undefined;

  open(): void {
    this.#timer ??= SchedulerManager.gInst().scheduleOnce(LONGEST_SECONDS, () => this.base?.closeView());
  }

  close(): void {
    SchedulerManager.gInst().unschedule(this.#timer);
    this.#timer = undefined;
  }
}
