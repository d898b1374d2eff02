/*
 * Fills the pop-up for a new level from the VipChange that VipCtrl passes on opening. Both levels
 * are shown as they came, while privileges and gift are looked up for curLv alone.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { privilegesOf } from './privilegesOf';
import type * as Vip from './Vip.pkg';
import type { VipChange } from './VipCtrl';

const VIP_LEVEL = 14;

/** Tells of a new VIP level and what it brings. */
@OrvaneViewReg(UIConstEnum.vip_up, LayerType.tipsLayer)
export class VipLevelUpView extends component<typeof Vip.VipLevelUpView>('Vip', 'VipLevelUpView') {
  /**
   * The layout uses Reward/RewardComp, which belongs to this package.
   */
  static readonly uiRes = ['Reward'];

  open({ lastlv, curLv }: VipChange): void {
    this.comp.setData(VIP_LEVEL);
    this.lastLb.text = lastlv;
    this.curLb.text = curLv;
    const privileges = privilegesOf(curLv);
    this.tqList.show(privileges, (row, privilege, index) => row.setData(index, privilege));
    // A level without a row, such as 99, gets an empty gift list and no error.
    const gift = CommonUtils.makeItemListArr(Config.zzvip_224[curLv]?.reward ?? []);
    this.rewardList.show(gift, (cell, item) => cell.setData(item));
  }
}
