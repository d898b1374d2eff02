/*
 * Shows the goods of one reward node and hands its cells a shared handler that requests the claim.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as DailyTrial from './DailyTrial.pkg';
import { DailyTrialCtrl } from './DailyTrialCtrl';

/** What a line gives once the player has come so far. */
export class DailyTrialNodeReward extends component<typeof DailyTrial.DailyTrialNodeReward>(
  'DailyTrial',
  'DailyTrialNodeReward',
) {
  setData({ type, jd, award }: Row<'mrsljdjl_112'>, state: ClaimState): void {
    // The request names the node by type and jd and no single item, so whichever cell runs the
    // handler asks for the same reward.
    const claim = Handler.create(null, () => DailyTrialCtrl.gInst().CS_30407(type, jd));
    this.list.show(CommonUtils.makeItemListArr(award), (cell, item) =>
      cell.setData(item, state, false, claim),
    );
  }
}
