/*
 * Shows the bar with its great reward and, below it, the list of steps. Everything is drawn from
 * the state that the controller holds, once on opening and again at each notice of a change. The
 * view keeps no state of its own; claiming the great reward goes back through the controller.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { claimState } from '@/ui/widgets/items/claimState';
import { during } from '../container/during';
import type { SC_31712 } from './BuBuGaoSheng.messages';
import type * as BuBuGaoSheng from './BuBuGaoSheng.pkg';
import { BuBuGaoShengCtrl } from './BuBuGaoShengCtrl';
import { greatRewardOf, stepsOf } from './ladder';

/** A ladder of gifts, free ones and bought ones, to be taken step by step. */
@OrvaneViewReg(UIConstEnum.bubugaosheng, LayerType.tipsLayer)
@during(UIConstEnum.bubugaosheng)
export class BuBuGaoShengView extends component<typeof BuBuGaoSheng.BuBuGaoShengView>(
  'BuBuGaoSheng',
  'BuBuGaoShengView',
) {
  open(): void {
    showScenery({ spineComp: this.spineComp }, UIConstEnum.bubugaosheng);
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.bubugaosheng, this.#draw, this);
  }

  #draw(): void {
    const { data } = BuBuGaoShengCtrl.gInst();
    // Before the first message there is nothing to draw; the notice that follows it draws then.
    if (!data) return;
    this.#drawGreatReward(data);
    this.#drawSteps(data);
  }

  #drawGreatReward({ actId, qs, process, rewardProcess }: SC_31712): void {
    const row = greatRewardOf(qs);
    if (!row) return;
    this.bar.max = row.ds;
    // The value may pass the maximum, as in 136/100, since steps go on adding after the goal is
    // reached.
    this.bar.value = process;
    const state = claimState(rewardProcess, process >= row.ds);
    const claim = () => BuBuGaoShengCtrl.gInst().CS_31715(actId, row.key);
    this.rewardList.show(CommonUtils.makeItemListArr(row.item), (cell, item) =>
      cell.setData(item, state, false, Handler.create(null, claim)),
    );
  }

  #drawSteps({ actId, qs, rewardIds }: SC_31712): void {
    const steps = stepsOf(qs);
    // With three of eight steps taken the current one is 4; with all eight taken it stays at 8
    // instead of pointing past the end.
    const current = Math.min(rewardIds.length + 1, steps.length);
    // A step may be taken more than once: its id then stands in rewardIds several times, and it is
    // done when the count reaches time.
    const isDone = ({ key, time }: (typeof steps)[number]) =>
      rewardIds.filter((id) => id === key).length >= time;
    this.list.show(steps, (card, step) =>
      card.setData({ step, actId, current, isDone: isDone(step), isLast: step.paixu === steps.length }),
    );
    // Brings the first open step into sight: three done steps scroll to index 3, the fourth card.
    // When all eight are done, the last index, 7, is the limit.
    this.list.scrollTo(Math.min(steps.filter(isDone).length, steps.length - 1));
  }
}
