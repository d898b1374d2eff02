/*
 * Draws one damage milestone with its item, state and threshold; its claim handler asks the server
 * for all rewards that are ready.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { shortDamage } from './shortDamage';
import type * as ZongZuTrial from './ZongZuTrial.pkg';
import { type DamageReward, ZongZuTrialCtrl } from './ZongZuTrialCtrl';

/** What so much damage brings. */
export class ZongZuTrialReward extends component<typeof ZongZuTrial.ZongZuTrialReward>(
  'ZongZuTrial',
  'ZongZuTrialReward',
) {
  setData({ cfg, statue }: DamageReward): void {
    const claim = Handler.create(null, () => ZongZuTrialCtrl.gInst().CS_21005());
    // The grid has room for one item, so the first of the reward is shown.
    this.grid.setData(CommonUtils.makeItemListArr(cfg.reward)[0], statue, false, claim);
    // The bar is either empty or full: 1 once the damage is reached, claimed or not.
    this.bar.value = Number(statue !== ClaimState.Idle);
    this.numLb.text = shortDamage(cfg.shz);
  }
}
