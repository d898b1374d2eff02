/*
 * Draws one row for either kind of entry, with a progress bar for each partner, and sends the
 * claim or opens the place to go. The progress comes from XianYuanVo by partner and task id, the
 * rest from the entry itself.
 */
import { component } from '@/layer/layout/component';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { PrizeState } from '@/ui/widgets/items/PrizeState';
import type * as XianYuan from './XianYuan.pkg';
import { XianYuanCtrl } from './XianYuanCtrl';
import { type BondTask, XianYuanVo } from './XianYuanVo';

/** A task or an achievement, and how far both are. */
export class ComXianYuanItem3 extends component<typeof XianYuan.ComXianYuanItem3>(
  'XianYuan',
  'ComXianYuanItem3',
) {
  #task!: BondTask;

  override onConstruct(): void {
    this.btn_lingqu.onClick(() => XianYuanCtrl.gInst().CG31963(this.#task.id));
    this.btn_qianwang.onClick(() => ViewMgr.open(this.#task.tzjm));
  }

  setData(task: BondTask): void {
    this.#task = task;
    const { id, reward, tzjm, LingquState } = task;
    const store = XianYuanVo.gInst();
    // The field rwcs tells a task from an achievement. A task takes its first number; an
    // achievement takes the last of cs, so [1, 5, 10] gives 10.
    const goal = ('rwcs' in task ? task.rwcs[0] : task.cs.at(-1)) ?? 0;
    this.txt_taskDesc.text = 'rwms' in task ? task.rwms : task.cjms;
    this.com_reward.setData(CommonUtils.makeItemListArr(reward)[0]);
    this.txt_name0.text = store.getLeftName();
    this.txt_name1.text = store.getRightName();
    this.bar_jindu0.max = this.bar_jindu1.max = goal;
    this.bar_jindu0.value = store.getTaskInfo(store.getLeftRid(), id)?.progress ?? 0;
    this.bar_jindu1.value = store.getTaskInfo(store.getRightRid(), id)?.progress ?? 0;
    // The state serves directly as page index, so the pages of c1 must keep the order of its
    // values.
    this.c1.selectedIndex = LingquState;
    this.btn_lingqu.checkNotice = LingquState === PrizeState.Ready;
    this.btn_qianwang.visible = tzjm > 0;
  }
}
