/*
 * Shows one task in the event's list and reacts to its buttons. The handlers are set once, but
 * read the stored row and activity only when tapped, so a row that is filled anew acts for the
 * task it shows now. A claim is merely sent; the row changes when the view draws again after the
 * answer.
 */
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { component } from '@/layer/layout/component';
import { TaskState } from '@/player/Task/Task.messages';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as ActEmperorArrival from './ActEmperorArrival.pkg';
import { ActEmperorArrivalCtrl } from './ActEmperorArrivalCtrl';

/** A task, its rewards and how far it has come. */
export class ActEmperorArrivalItem extends component<typeof ActEmperorArrival.ActEmperorArrivalItem>(
  'ActEmperorArrival',
  'ActEmperorArrivalItem',
) {
  /**
   * Set by setData, which must run before a button is tapped.
   */
  #row!: Row<'rhjl_225'>;
  #activity = 0;

  override onConstruct(): void {
    this.claimBtn.onClick(() => ActEmperorArrivalCtrl.gInst().CS_21901(this.#activity, this.#row.id));
    this.claimedBtn.onClick(() => ViewMgr.gInst().showTips('奖励已领取'));
    this.goBtn.onClick(this.#go, this);
  }

  setData(row: Row<'rhjl_225'>, { cfgId }: CustomActVo): void {
    this.#row = row;
    this.#activity = cfgId;
    const task = ActEmperorArrivalCtrl.gInst().getTask(cfgId, row.id);
    this.nameLb.text = row.name;
    this.rewardList.show(CommonUtils.makeItemListArr(row.reward), (cell, item) => cell.setData(item));
    this.bar.visible = task !== undefined;
    this.bar.max = row.value.at(-1) ?? 0;
    this.bar.value = task?.progress ?? 0;
    // A task without a record, or a running one with no screen to go to, such as the login, shows
    // no button. Once done, it gets the claim button like the others.
    if (!task || (task.state === TaskState.Running && !row.tz)) this.stateCtrl.selectedPage = 'waiting';
    else this.stateCtrl.selectedIndex = task.state;
    this.claimBtn.checkNotice = true;
  }

  #go(): void {
    ViewMgr.open(this.#row.tz);
    ViewMgr.close(UIConstEnum.emperor_arrival);
  }
}
