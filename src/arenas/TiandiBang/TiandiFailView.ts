/*
 * Shows a lost battle by way of the view for a won one, which it extends under a layout of its
 * own. The base class fills the view on opening; this class adds two buttons, lets them join the
 * animation and replaces the score changes with zeros.
 */
import { closeResult } from '@/battle/JieSuan/closeResult';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as TiandiBang from './TiandiBang.pkg';
import { TiandiBangBattleView } from './TiandiBangBattleView';

/** A battle of the arena is lost, which costs no score. */
@OrvaneViewReg(UIConstEnum.tiandibang_battle_fail, LayerType.tipsLayer)
export class TiandiFailView extends component<typeof TiandiBang.TiandiFailView, TiandiBangBattleView>(
  'TiandiBang',
  'TiandiFailView',
  TiandiBangBattleView,
) {
  override onConstruct(): void {
    // Both buttons do the same: they close the result.
    for (const button of [this.closeBtn, this.nextBtn]) {
      button.onClick(closeResult);
    }
  }

  override open(result: ResultRecord): void {
    console.log('init tiandibang', result);
    // The base class does all the drawing, so this call must stay.
    super.open(result);
  }

  override getAniNodes(): UIObject[] {
    // The buttons exist only in this layout, so the base class cannot list them; they are appended
    // after its own nodes.
    return [...super.getAniNodes(), this.closeBtn, this.nextBtn];
  }

  /**
   * Both sides get a zero, in line with the title, which says that the score is unchanged.
   */
  protected override get unchanged(): readonly [string, string] {
    return ['(+0)', '(-0)'];
  }
}
