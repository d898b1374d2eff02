import { SchedulerManager } from '@/core/time/SchedulerManager';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type * as Common from '@/ui/widgets/Common.pkg';
import { UIConstEnum } from '../ids/UIConstEnum';
import { LayerType } from './LayerType';
import { OrvaneViewReg } from './OrvaneDecorator';
import type { ViewFguiBase } from './ViewFguiBase';
import { ViewMgr } from './ViewMgr';

const LONGEST_SECONDS = 3;

/** Shows that a screen is on its way: for a few seconds at most, or as long as its code takes. */
@OrvaneViewReg(UIConstEnum.load_ui, LayerType.tipsLayer)
export class ViewLoadUI extends component<typeof Common.ViewLoadUI>('Common', 'ViewLoadUI') {
  base?: ViewFguiBase;
  #timer: ScheduleEntry | undefined;

  open(): void {
    this.#timer ??= SchedulerManager.gInst().schedule(() => {
      if (!ViewMgr.gInst().coming.isHurrying) this.base?.closeView();
    }, LONGEST_SECONDS);
  }

  close(): void {
    SchedulerManager.gInst().unschedule(this.#timer);
    this.#timer = undefined;
  }
}
