/*
 * Opens the help text of a given number in a dialog that grows with the text up to a limit.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Common from '../Common.pkg';

/** Above and below the text. */
const MARGINS = 160;
/** Longer rules are scrolled. */
const HIGHEST = 1000;

/** Explains the rules of a screen. */
@OrvaneViewReg(UIConstEnum.wanfa_shuoming, LayerType.tipsLayer)
export class RuleView extends component<typeof Common.RuleView>('Common', 'RuleView') {
  static showRule(id: number): void {
    ViewMgr.open(UIConstEnum.wanfa_shuoming, id);
  }

  open(id: number): void {
    // The text goes in first, because the next line measures the label.
    this.page.ruleLb.text = Config.shuoming_603[id]?.neirong;
    // A label 300 high gives 460; from 840 on the dialog stays at 1000.
    this.height = Math.min(HIGHEST, MARGINS + this.page.ruleLb.height);
    // An open view can be shown again while scrolled down.
    this.page.scroll.toStart();
  }
}
