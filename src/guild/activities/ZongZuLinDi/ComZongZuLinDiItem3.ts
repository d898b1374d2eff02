/*
 * Fills a task row by joining its table entry with the progress kept in `ZongZuLinDiVo`. The claim
 * button is bound to the task's id on each filling, while the other button just closes the task
 * window and is bound once.
 */
import { showSeasonTask } from '@/arenas/Ladder/showSeasonTask';
import { component } from '@/layer/layout/component';
import { TaskState } from '@/player/Task/Task.messages';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';
import { ZongZuLinDiCtrl } from './ZongZuLinDiCtrl';
import { ZongZuLinDiVo } from './ZongZuLinDiVo';

/** A task of the territories. */
export class ComZongZuLinDiItem3 extends component<typeof ZongZuLinDi.ComZongZuLinDiItem3>(
  'ZongZuLinDi',
  'ComZongZuLinDiItem3',
) {
  override onConstruct(): void {
    this.btn_qianwang.onClick(() => ViewMgr.close(UIConstEnum.ZongZuLinDi_Task));
  }

  setData({ id, ms, reward, cs }: Row<'zzldrw_217'>): void {
    const { state, progress = 0 } = ZongZuLinDiVo.gInst().getTaskById(id);
    // A task without a state is not looked up among the claimed ones and counts as running.
    const isClaimed = state && ZongZuLinDiVo.gInst().getTaskLinQuState(id);
    const over = isClaimed ? 'claimed' : 'running';
    // `Done` goes before a claim, so `claimed` appears only in another state.
    const page = state === TaskState.Done ? 'done' : over;
    // Without a state the goal is 0 too.
    const goal = state === undefined ? 0 : (cs[0] ?? 0);
    showSeasonTask(this, { page, name: ms, reward, goal, progress });
    this.btn_lingqu.onClick(() => ZongZuLinDiCtrl.gInst().CG21309(id));
  }
}
