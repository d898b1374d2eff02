/*
 * Shows the winners of one group, as they come with the `SC_10394` message that opens the window.
 * It asks the server for nothing itself; the bracket view sends the request and the controller
 * opens this.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type { SC_10394 } from './WanJieBaZhu.messages';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';
import { RULES } from './WanJieBaZhuView';

/** Who has won in a group. */
@OrvaneViewReg(UIConstEnum.wanjiebazhu_group)
export class WanJieBaZhuGroupView extends component<typeof WanJieBaZhu.WanJieBaZhuGroupView>(
  'WanJieBaZhu',
  'WanJieBaZhuGroupView',
) {
  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'wanjiebazhuBg3');
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
  }

  open({ awmZoneTop }: SC_10394): void {
    // The last row is told so and hides its line: of four winners, that is index 3.
    this.list.show(awmZoneTop, (row, entry, index) =>
      row.setData(entry, index, index === awmZoneTop.length - 1),
    );
    this.emptyTip.visible = !awmZoneTop.length;
  }
}
