/*
 * Shows a task by joining its table row, which has the name, goal and reward, with the state and
 * progress that the server told, looked up by the row's ID.
 */
import { component } from '@/layer/layout/component';
import { TaskState } from '@/player/Task/Task.messages';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { showSeasonTask } from '../Ladder/showSeasonTask';
import type * as WenDingSanJie from './WenDingSanJie.pkg';
import { WenDingSanJieCtrl } from './WenDingSanJieCtrl';
import { WenDingSanJieVo } from './WenDingSanJieVo';

const PAGES = {
  [TaskState.Running]: 'running',
  [TaskState.Done]: 'done',
  [TaskState.Claimed]: 'claimed',
} as const;

/** A task of the ladder. */
export class ComWenDingSanJieItem5 extends component<typeof WenDingSanJie.ComWenDingSanJieItem5>(
  'WenDingSanJie',
  'ComWenDingSanJieItem5',
) {
  override onConstruct(): void {
    // Set once, since it doesn't depend on the row; the claim button is set in `setData` because
    // its handler holds the ID of the task shown.
    this.btn_qianwang.onClick(() => ViewMgr.close(UIConstEnum.WenDingSanJie_Task));
  }

  /** One that the server hasn't told yet has an empty bar. */
  setData({ ID, rwms: name, reward, rwcs }: Row<'wdrw_254'>): void {
    const { state, progress = 0 } = WenDingSanJieVo.gInst().getTaskById(ID);
    const page = PAGES[(state ?? TaskState.Running) as TaskState];
    // A told task with `rwcs` [5] and progress 3 gets goal 5. Without a state the goal is 0 and
    // the page `running`, whatever the table says.
    showSeasonTask(this, { page, name, reward, goal: state === undefined ? 0 : (rwcs[0] ?? 0), progress });
    this.btn_lingqu.onClick(() => WenDingSanJieCtrl.gInst().CG23005(ID));
  }
}
