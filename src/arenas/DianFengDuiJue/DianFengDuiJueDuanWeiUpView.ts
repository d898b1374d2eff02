/*
 * Shows the new tier over its background when it opens, reading the score from the shared Vo
 * instead of taking it as an argument, so the Vo must be updated first.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';
import { showTier } from './showTier';
import { FIRST_SCORE } from './tiers';

/** The season's best tier has changed. */
@OrvaneViewReg(UIConstEnum.DianFengDuiJue_DuanWeiUp, LayerType.tipsLayer)
export class DianFengDuiJueDuanWeiUpView extends component<typeof DianFengDuiJue.DianFengDuiJueDuanWeiUpView>(
  'DianFengDuiJue',
  'DianFengDuiJueDuanWeiUpView',
) {
  open(): void {
    CommonManager.setBg(this.img_bg, 'dianfengduijueDWUpBg');
    // A best score of 0 counts as none and falls back to FIRST_SCORE, the lowest score shown.
    showTier(DianFengDuiJueVo.gInst().getMyhistoryScore() || FIRST_SCORE, this.tier, this.img_dw);
  }
}
