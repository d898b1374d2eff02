/*
 * Shows one prize for points and lets the player claim it, from the state that the seven-day data
 * gives.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import type * as KaiFuQingDian from './KaiFuQingDian.pkg';
import { KaiFuQingDianCtrl } from './KaiFuQingDianCtrl';

/** What so many points of the seven-day targets bring. */
export class SevenDayReward extends component<typeof KaiFuQingDian.SevenDayReward>(
  'KaiFuQingDian',
  'SevenDayReward',
) {
  setData({ id, jf, reward }: Row<'kfqdmb_244'>): void {
    // Before the data has come there are no points and no claimed prizes, so the defaults keep the
    // cell drawable.
    const { actId = 0, point = 0, rewards = [] } = KaiFuQingDianCtrl.gInst().sevenData ?? {};
    // Having exactly the needed points is enough.
    const state = claimState(rewards.includes(id), point >= jf);
    const [prize] = CommonUtils.makeItemListArr(reward);
    const claim = Handler.create(null, () => KaiFuQingDianCtrl.gInst().CS_31525(actId, id));
    this.lb.text = jf;
    this.grid.setData(prize, state, false, claim);
  }
}
