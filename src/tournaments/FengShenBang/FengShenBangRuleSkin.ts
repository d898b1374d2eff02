/*
 * Shows one page of rules for each tab, read from the shuoming_603 table. Opening and each change
 * of the tab lead to #draw.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as FengShenBang from './FengShenBang.pkg';

/**
 * The key of the first tab's text; the others follow one by one, so tab 1 reads 2102.
 */
const FIRST_PAGE = 2101;

/** The rules of the tournament, and of the bets. */
@OrvaneViewReg(UIConstEnum.fengshenbang_rule, LayerType.tipsLayer)
export class FengShenBangRuleSkin extends component<typeof FengShenBang.FengShenBangRuleSkin>(
  'FengShenBang',
  'FengShenBangRuleSkin',
) {
  override onConstruct(): void {
    this.tabCtrl.on(UIEvent.STATE_CHANGED, this.#draw, this);
  }

  open(): void {
    this.tabCtrl.selectedIndex = 0;
    // Drawn here as well, so that the text does not depend on the tab having changed.
    this.#draw();
  }

  #draw(): void {
    this.page.ruleLb.text = Config.shuoming_603[FIRST_PAGE + this.tabCtrl.selectedIndex]?.neirong;
    // A new text would otherwise stay scrolled as far as the last one.
    this.page.scroll.toStart();
  }
}
