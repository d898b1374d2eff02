/*
 * Shows the tasks with their scenery and the time left. Opening resets the scroll position, writes
 * the time and draws the list; a task update afterwards draws only the list again, so the player
 * keeps his place.
 */
import { panel } from '@/activities/container/panel';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { SPIRIT_ACTIVITY } from './spiritActivity';
import type * as XianDingYuanShen from './XianDingYuanShen.pkg';
import { XianDingYuanShenVo } from './XianDingYuanShenVo';

/** Tasks for whoever draws spirits while the limited one is there. */
@panel(UIConstEnum.XianDingYuanShen)
export class XianDingYuanShenView extends component<typeof XianDingYuanShen.XianDingYuanShenView>(
  'XianDingYuanShen',
  'XianDingYuanShenView',
) {
  open(): void {
    showScenery(this, UIConstEnum.XianDingYuanShen);
    this.list.scroll.toStart();
    // An activity that isn't known counts as having no time left.
    const left = CustomActCtrl.gInst().getActVoByUid(SPIRIT_ACTIVITY)?.surTime ?? 0;
    this.txt_reminTime.title = `剩余时间：${DateUtil.formatRemainingTime(left)}`;
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    // `on` tells whether to listen or to stop; both go through this one call with the same
    // handler.
    GameWorld.control.register(on, MsgType.task_update, this.#draw, this);
  }

  #draw(): void {
    const tasks = XianDingYuanShenVo.gInst().getXianDingYuanShenArr();
    // Lower states come first, which puts taken tasks last; equal states keep the table's order.
    // Sorting in place touches no shared data, because the array is built anew for each call.
    this.list.show(
      tasks.sort((a, b) => a.state - b.state),
      (row, task) => row.setData(task),
    );
  }
}
