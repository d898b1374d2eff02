/*
 * Lists the daily and the season tasks on two pages, with a red dot on each tab. The rows come
 * from the task table, and their state is left to the row itself. Opening picks the page and fills
 * both lists, and either task event fills them again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';

/** The tasks of a day, and those of the season. */
@OrvaneViewReg(UIConstEnum.ZongZuLinDi_Task, LayerType.tipsLayer)
export class ZongZuLinDiTaskView extends component<typeof ZongZuLinDi.ZongZuLinDiTaskView>(
  'ZongZuLinDi',
  'ZongZuLinDiTaskView',
) {
  open(page: number): void {
    this.c1.selectedIndex = page;
    this.refresh();
  }

  registerEvent(on: boolean): void {
    // Two sources can change a row, the activity's own task event and the general one, so both
    // lead to refresh.
    for (const event of [MsgType.ZongZuLinDiTaskUpdate, MsgType.task_update])
      GameWorld.control.register(on, event, this.refresh, this);
    ReddotMgr.registerEvent(on, ReddotEnum.zzldmeireTaskLingquRed, this.btn_meireTask.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.zzldSaijiTaskLingquRed, this.btn_saijiTask.redImg);
  }

  refresh(): void {
    for (const [index, list] of [this.list_meire, this.list_saiji].entries()) {
      // The column dlx counts from 1 and the lists from 0: list_meire at index 0 takes dlx 1,
      // list_saiji at index 1 takes dlx 2.
      const tasks = DBRecord.fetchKvs('zzldrw_217', { dlx: index + 1 });
      list.show(tasks, (row, task) => row.setData(task));
    }
  }
}
