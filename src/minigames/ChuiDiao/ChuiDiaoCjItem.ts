/*
 * Shows one achievement with its progress, rewards and state, and lets the player claim it or go
 * where it is earned.
 */
import { component } from '@/layer/layout/component';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as ChuiDiao from './ChuiDiao.pkg';

const { chuidiao_zhutian, chuidiao_chengjiu } = UIConstEnum;

export class ChuiDiaoCjItem extends component<typeof ChuiDiao.ChuiDiaoCjItem>('ChuiDiao', 'ChuiDiaoCjItem') {
  setData({ ID, ms, cs, reward, tz }: Row<'cdcj_255'>): void {
    const tasks = TaskCtrl.gInst();
    // A task of which nothing has been told counts as running with no progress.
    const { state = TaskState.Running, progress = 0 } = tasks.getTaskData(chuidiao_zhutian, ID) ?? {};
    this.titleLb.text = `${ms}(${progress}/${cs.at(-1)})`;
    this.rewardList.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    // The pages of `c1` have to stand in the order of the `TaskState` values.
    this.c1.selectedIndex = state;
    this.getBtn.redImg.visible = true;
    this.getBtn.onClick(() => tasks.CS_30203(chuidiao_zhutian, ID));
    this.goBtn.onClick(() => {
      ViewMgr.close(chuidiao_chengjiu);
      ViewMgr.open(tz);
    });
  }
}
