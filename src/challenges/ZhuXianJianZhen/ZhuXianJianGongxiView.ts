/*
 * Shows a fixed congratulation: open takes no arguments, sets the header from one constant and
 * lists the items that the table of constants holds under another. It just displays the rewards
 * and sends no request for them.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as ZhuXianJianZhen from './ZhuXianJianZhen.pkg';

const CLEARED = 10;
const REWARDS = 200_608;

/** Congratulates on a cleared formation. */
@OrvaneViewReg(UIConstEnum.zhuxianjian_gongxi, LayerType.tipsLayer)
export class ZhuXianJianGongxiView extends component<typeof ZhuXianJianZhen.ZhuXianJianGongxiView>(
  'ZhuXianJianZhen',
  'ZhuXianJianGongxiView',
) {
  static readonly uiRes = ['Reward'];

  open(): void {
    this.comp.setData(CLEARED);
    this.list.show(CommonUtils.getConstItems(REWARDS), (cell, item) => cell.setData(item));
  }
}
