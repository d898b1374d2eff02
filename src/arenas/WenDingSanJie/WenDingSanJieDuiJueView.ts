/*
 * Fits the shared duel view to this ladder by overriding how each side is shown and how the battle
 * starts. The controller stores the found opponent in WenDingSanJieVo before it opens the view,
 * and showOpponent relies on that order.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { DianFengDuiJueDuiJueView } from '../DianFengDuiJue/DianFengDuiJueDuiJueView';
import type { Duellist } from '../DianFengDuiJue/DuelSide';
import type * as WenDingSanJie from './WenDingSanJie.pkg';
import { WenDingSanJieCtrl } from './WenDingSanJieCtrl';
import { WenDingSanJieVo } from './WenDingSanJieVo';

/** Shows both sides of a match; the battle begins when it closes, whatever closes it. */
@OrvaneViewReg(UIConstEnum.WenDingSanJie_duiJue, LayerType.tipsLayer)
export class WenDingSanJieDuiJueView extends component<
  typeof WenDingSanJie.WenDingSanJieDuiJueView,
  DianFengDuiJueDuiJueView
>('WenDingSanJie', 'WenDingSanJieDuiJueView', DianFengDuiJueDuiJueView) {
  static readonly uiRes = ['JieSuan', 'DianFengDuiJue'];

  protected override showOwn(player: Duellist): void {
    const vo = WenDingSanJieVo.gInst();
    this.com_my.setWorld(player, vo.getBaoMingPos(), vo.getScoreData());
  }

  protected override showOpponent(): void {
    const vo = WenDingSanJieVo.gInst();
    const { player, score = 0 } = vo.getPipeiPlayer() ?? {};
    // Both sides get the player's own tier, since the message about the opponent is read just for
    // player and score. Without a player the enemy side is left as it is.
    if (player) this.com_enemy.setWorld(player, vo.getBaoMingPos(), score);
  }

  protected override fight(): void {
    WenDingSanJieCtrl.gInst().CG23013();
  }
}
