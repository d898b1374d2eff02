/*
 * Lists the recharge goals with a countdown to the time that the entry icon also ends at. It draws
 * on opening and again at each transfer_recharge message, with states taken fresh from
 * TransferCtrl.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { placeOfState } from '@/ui/widgets/items/claimState';
import type * as Transfer from './Transfer.pkg';
import { TransferCtrl } from './TransferCtrl';

/** Rewards for what a player who has moved here recharges. */
@panel(UIConstEnum.transfer_recharge)
export class TransferRechargeView extends component<typeof Transfer.TransferRechargeView>(
  'Transfer',
  'TransferRechargeView',
) {
  readonly #untilMorning = new Countdown((seconds) => {
    this.timelb.title = `剩余时间：${DateUtil.formatUsedTime2(seconds)}`;
  });

  open(): void {
    showScenery(this, UIConstEnum.transfer_recharge);
    // Done on opening only, so that a redraw after a claim does not ask the list to jump back to
    // the top.
    this.list.scroll.toStart();
    this.#untilMorning.startUntil(DateUtil.get8Hourse());
    this.#draw();
  }

  close(): void {
    // Ends the ticking that open started, so the label is not written to while the page is closed.
    this.#untilMorning.stop();
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.transfer_recharge, this.#draw, this);
  }

  /** What can be claimed comes first, what is claimed last. */
  #draw(): void {
    const goals = Object.values(Config.zdlc_269).map((goal) => ({
      goal,
      state: placeOfState(TransferCtrl.gInst().rechargeState(goal)),
    }));
    // The sort is stable, so goals in the same state stay in the order of the table. With 68 yuan
    // and the first row claimed, the order is 30, 68, 128, 328, 648, 6.
    goals.sort((a, b) => a.state - b.state);
    this.list.show(goals, (row, { goal, state }) => row.setData(goal, state));
  }
}
