/*
 * Draws one step of the pass: its points, its free item and its paid goods, each with a claim
 * state and a handler that asks for just that track of that step. Reached is judged by the points
 * held against jf, claimed by the row IDs in the token's lists.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import type { ChaosTokenStrut } from '../HunDunAct.messages';
import type * as HunDunAct from '../HunDunAct.pkg';
import { HunDunActCtrl } from '../HunDunActCtrl';
import { POINTS } from '../items';
import { Claim } from './Claim';

/** A step of the pass. */
export class HunYuanZlItem extends component<typeof HunDunAct.HunYuanZlItem>('HunDunAct', 'HunYuanZlItem') {
  setData({ ID, qs, jf, reward, reward2 }: Row<'hdzl_258'>, token: ChaosTokenStrut): void {
    const isReached = CommonUtils.getItemCount(POINTS) >= jf;
    const isBought = token.buy === 1;
    const claim = (track: Claim) => Handler.create(null, () => HunDunActCtrl.gInst().CS_23507(qs, track, ID));
    // Both arguments need the purchase, so without it the paid goods are neither claimed nor due,
    // however many points there are.
    const paidState = claimState(isBought && token.buyList.includes(ID), isBought && isReached);
    const [free] = CommonUtils.makeItemListArr(reward);
    this.indexLb.text = jf;
    this.c1.selectedPage = isReached ? 'reached' : 'ahead';
    this.grid.setData(free, claimState(token.freeList.includes(ID), isReached), false, claim(Claim.Free));
    this.list.show(CommonUtils.makeItemListArr(reward2), (cell, item) =>
      cell.setData(item, paidState, !isBought, claim(Claim.Paid)),
    );
  }
}
