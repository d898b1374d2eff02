/*
 * Shows a star box: how many stars its chapter needs and has, the goods inside, and buttons to
 * collect them or to go after missing stars. Rows of different looks build on this class, so their
 * layouts must have children with the names declared here. The caller brings the way to the
 * missing stars, as it depends on where the row is shown.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import type { UIList } from '@/layer/list/UIList';
import type { PageController } from '@/layer/pages/PageController';
import type { UIText } from '@/layer/text/UIText';
import { UIComponent } from '@/layer/tree/UIComponent';
import type { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import type { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { ZhuluzhizhanCtrl } from './ZhuluzhizhanCtrl';
import { ZhuluzhizhanVo } from './ZhuluzhizhanVo';

const MISSING = ColorUtil.CRIMSON;

/** What so many stars of a chapter open. */
export class StarBoxRow extends UIComponent {
  /**
   * No constructor sets these fields; they are children of the layout, found by name, hence the
   * `!`.
   */
  c1!: PageController;
  txt_desc!: UIText;
  list_reward!: UIList<GridCom>;
  btn_lingqu!: NoticeButton;
  btn_qianwang!: UIButton;

  /** `seek` leads to where the missing stars are. */
  setData(box: number, seek: () => void): void {
    const war = ZhuluzhizhanVo.gInst();
    const { zj, star, reward } = rowIn(Config.zlzjjl_222, box);
    const stars = war.getZhangjieStar(zj);
    // Reaching the number is enough: 16 of 16 counts as done, 15 of 16 takes the colour for
    // missing.
    const progress = StringUtil.formatColorString(
      `(${stars}/${star})`,
      stars >= star ? ColorUtil.GREED : MISSING,
    );
    const state = war.getBoxRewardState(box);
    this.txt_desc.text = StringUtil.format1('第%s章累计%s星%s', zj, star, progress);
    // The state doubles as the page number.
    this.c1.selectedIndex = state;
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    this.btn_lingqu.checkNotice = state === ClaimState.Ready;
    this.btn_lingqu.onClick(() => ZhuluzhizhanCtrl.gInst().CG30303(box));
    this.btn_qianwang.onClick(seek);
  }
}
