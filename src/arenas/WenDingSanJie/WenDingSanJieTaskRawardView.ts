/*
 * Lists the tasks of the player's tier on two pages, daily and seasonal. The tasks come from the
 * tables; events about claims or task progress just have the rows set again. Nothing is asked of
 * the server here.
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
import type * as WenDingSanJie from './WenDingSanJie.pkg';
import { WenDingSanJieVo } from './WenDingSanJieVo';

/** The tasks of the player's tier: of the day, and of the season. */
@OrvaneViewReg(UIConstEnum.WenDingSanJie_Task, LayerType.tipsLayer)
export class WenDingSanJieTaskRawardView extends component<typeof WenDingSanJie.WenDingSanJieTaskRawardView>(
  'WenDingSanJie',
  'WenDingSanJieTaskRawardView',
) {
  open(page: number): void {
    this.c1.selectedIndex = page;
    this.refresh();
  }

  registerEvent(on: boolean): void {
    // Claims made in this ladder and changes in the general task book arrive as separate events,
    // and both can alter a row.
    for (const event of [MsgType.wendingsanjie_Task_update, MsgType.task_update])
      GameWorld.control.register(on, event, this.refresh, this);
    ReddotMgr.registerEvent(on, ReddotEnum.wdsjmeireTaskLingquRed, this.btn_meireTask.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.wdsjchengjiuTaskLingquRed, this.btn_chengjiuTask.redImg);
  }

  refresh(): void {
    // Without a tier this is 0, and the lists hold whatever rows the table has for 0.
    const fz = WenDingSanJieVo.gInst().getBaoMingPos();
    for (const [index, list] of [this.list_meire, this.list_chengjiu].entries()) {
      // The index gives the kind: list_meire at 0 takes rcsj 1, the value the zone treats as
      // daily, and list_chengjiu at 1 takes rcsj 2. Both are filled whichever page is open, so
      // switching needs no redraw.
      const tasks = DBRecord.fetchKvs('wdrw_254', { fz, rcsj: index + 1 });
      list.show(tasks, (row, task) => row.setData(task));
    }
  }
}
