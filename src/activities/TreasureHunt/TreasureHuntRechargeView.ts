/*
 * Lists the recharge goals of the current qs, ordered by claim state, and draws them again when
 * the hunt's data arrives. The rows get the state worked out here, so sorting and display cannot
 * disagree.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { placeOfState } from '@/ui/widgets/items/claimState';
import type * as TreasureHunt from './TreasureHunt.pkg';
import { TreasureHuntCtrl } from './TreasureHuntCtrl';
import { TreasureHuntPanel } from './TreasureHuntPanel';

/** Rewards for what is recharged during the hunt. */
@panel(UIConstEnum.treasure_rechage)
export class TreasureHuntRechargeView extends component<
  typeof TreasureHunt.TreasureHuntRechargeView,
  TreasureHuntPanel
>('TreasureHunt', 'TreasureHuntRechargeView', TreasureHuntPanel) {
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.treasureHunt, this.draw, this);
  }

  override draw(): void {
    const store = TreasureHuntCtrl.gInst();
    // The state is worked out once per goal and carried along. Lower states come first, and goals
    // of equal state keep the order of the table, since the sort is stable.
    const goals = DBRecord.fetchKvs('lytblc_617', { qs: store.qs })
      .map((goal) => ({ goal, state: placeOfState(store.rechargeState(goal)) }))
      .sort((a, b) => a.state - b.state);
    this.list.show(goals, (row, { goal, state }) => row.setData(goal, state));
  }
}
