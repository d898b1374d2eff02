/*
 * Shows one activity task with its reward, progress and state. setData keeps the row for the two
 * buttons, whose shared handler either claims the reward or opens the view that the row names.
 */
import { component } from '@/layer/layout/component';
import { TaskState } from '@/player/Task/Task.messages';
import type { Row } from '@/tables/Config';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';
import { recordOf } from './recordOf';
import type * as ZongZuHuoYue from './ZongZuHuoYue.pkg';

const DAILY = 2;

/** A task that makes the guild more active. */
export class ZongZuHyItem extends component<typeof ZongZuHuoYue.ZongZuHyItem>(
  'ZongZuHuoYue',
  'ZongZuHyItem',
) {
  #task!: Row<'zzhy_217'>;

  override onConstruct(): void {
    for (const button of [this.claimBtn, this.goBtn]) button.onClick(this.#act, this);
  }

  setData(task: Row<'zzhy_217'>): void {
    this.#task = task;
    const { id, dl, bt, tips, cs, reward } = task;
    const { state, progress } = recordOf(id);
    // TaskState serves as a page index here, so its values must follow the order of the
    // controller's pages.
    this.stateCtrl.selectedIndex = state;
    this.tagCtrl.selectedPage = dl === DAILY ? 'daily' : 'weekly';
    this.grid.setData(CommonUtils.makeItemListArr(reward)[0]);
    this.nameLb.text = `${bt}(${progress}/${cs.at(-1)})`;
    this.desLb.text = tips;
    this.claimBtn.checkNotice = state === TaskState.Done;
  }

  #act(): void {
    const { id, tz } = this.#task;
    // The record is read again at the tap, since the state may have changed after the row was
    // drawn.
    if (recordOf(id).state === TaskState.Done) ZongZuBaseCtrl.gInst().CS_30151(id);
    else ViewMgr.open(tz);
  }
}
