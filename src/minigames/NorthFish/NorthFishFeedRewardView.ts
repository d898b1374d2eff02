/*
 * Lists the growth steps of the present period with their rewards and lets the player claim them.
 * The state of each row comes from the growth and the claimed list in NorthFishCtrl. A claim goes
 * to the server, and the list is redrawn when the new feeding state arrives.
 */
import { during } from '@/activities/container/during';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { prizeState } from '@/ui/widgets/items/PrizeState';
import type * as NorthFish from './NorthFish.pkg';
import { NorthFishCtrl } from './NorthFishCtrl';
import { NorthFishVo } from './NorthFishVo';

/** What the steps of the great fish's growth bring. */
@OrvaneViewReg(UIConstEnum.north_fish_stage_reward, LayerType.tipsLayer)
@during(UIConstEnum.north_fish)
export class NorthFishFeedRewardView extends component<typeof NorthFish.NorthFishFeedRewardView>(
  'NorthFish',
  'NorthFishFeedRewardView',
) {
  open(): void {
    const { curQs, northFishStatue } = NorthFishCtrl.gInst();
    const stage = NorthFishVo.gInst().qsAndysByCfg(curQs, northFishStatue);
    // Set on opening alone; the notices that follow redraw just the list.
    CommonManager.setNorthFish(this.creature, stage?.jddt ?? '');
    this.updateView();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.update_northFish_feed, this.updateView, this);
  }

  updateView(): void {
    const { curQs, northFishGrowth, SC_23810Data } = NorthFishCtrl.gInst();
    const claimed = SC_23810Data?.stageGetList ?? [];
    // A step counts as reached when the growth equals its czz. The sort goes by the number of the
    // state, and steps of equal state keep the order of the table.
    const steps = DBRecord.fetchKvs('bmyyjd_264', { qs: curQs })
      .map((step) => ({ step, state: prizeState(claimed.includes(step.ID), northFishGrowth >= step.czz) }))
      .sort((a, b) => a.state - b.state);
    this.list.show(steps, (row, { step: { ID, bpwb, reward }, state }) =>
      row.setData({
        text: bpwb || '配置有问题',
        state,
        reward,
        claim: () => NorthFishCtrl.gInst().CS_23879(ID),
        // Growth comes from feeding and not from this window, so going there means closing it.
        go: () => ViewMgr.close(UIConstEnum.north_fish_stage_reward),
      }),
    );
  }
}
