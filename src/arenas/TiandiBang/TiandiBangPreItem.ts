/*
 * Fills one line of the reward preview from a prize that is either a tier or a range of places.
 * Both kinds share the picture or label, the caption and the reward cells; only tiers also show
 * progress and can be claimed. A second entry draws the player's own place with the same parts,
 * but without a claim.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as TiandiBang from './TiandiBang.pkg';
import { TiandiBangCtrl } from './TiandiBangCtrl';
import type { TiandiBangPreVo } from './TiandiBangPreVo';

const MEDALS = 3;

/** What a tier or a range of places brings; also the player's own place. */
export class TiandiBangPreItem extends component<typeof TiandiBang.TiandiBangPreItem>(
  'TiandiBang',
  'TiandiBangPreItem',
) {
  setData({ cfg, index, statue }: TiandiBangPreVo): void {
    // Only tier rows have this field, and the check also narrows the type for the lines below.
    const isTier = 'dw' in cfg;
    // A range that starts at place 3 still gets a picture; one that starts at 4 shows its caption
    // instead.
    const hasPicture = isTier || cfg.zxpm <= MEDALS;
    this.mark.selectedPage = hasPicture ? 'picture' : 'label';
    if (hasPicture) CommonManager.setYijieIcon(this.iconImg, isTier ? cfg.icon : cfg.zxpm);
    this.indexLb.text = index;
    const isTaken = statue === ClaimState.Taken;
    this.takenLb.visible = isTaken;
    // Progress and the mark for a taken reward lie on the same spot, so at most one of them is
    // visible.
    this.progressLb.visible = isTier && !isTaken;
    if (isTier) this.progressLb.text = `${TiandiBangCtrl.gInst().myScore}/${cfg.dcjf} `;
    const ctrl = TiandiBangCtrl.gInst();
    const claim = isTier ? Handler.create(ctrl, ctrl.CS_20213, [Number(cfg.dw)]) : null;
    this.#showRewards(cfg, statue, claim);
  }

  /** The player's own place, with what its range brings. */
  showOwn(rank: number, cfg: TiandiBangPreVo['cfg'] | undefined): void {
    this.own.selectedPage = 'yes';
    this.mark.selectedPage = 'label';
    this.progressLb.visible = this.takenLb.visible = false;
    // Rank 0 means no place: the text stands in for the number and the rewards are hidden.
    this.indexLb.text = rank || '未上榜';
    this.list.visible = rank > 0;
    if (cfg) this.#showRewards(cfg);
  }

  #showRewards(
    { reward }: TiandiBangPreVo['cfg'],
    state = ClaimState.Idle,
    claim: Handler | null = null,
  ): void {
    this.list.show(CommonUtils.makeItemListArr(reward), (cell, item) => {
      cell.setData(item, state, false, claim);
    });
  }
}
