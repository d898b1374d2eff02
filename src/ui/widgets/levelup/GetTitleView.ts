/*
 * Fills the pop-up for a gained title: the banner, the icon and two bonus texts, each set anew on
 * every opening.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as Reward from '../Reward.pkg';

const TITLE_GAINED = 7;

/** Celebrates a title, with its first two bonuses. */
@OrvaneViewReg(UIConstEnum.get_title, LayerType.tipsLayer)
export class GetTitleView extends component<typeof Reward.GetTitleView>('Reward', 'GetTitleView') {
  open(title: number): void {
    this.comp.setData(TITLE_GAINED);
    const row = Config.shezhi_210[title];
    // Emptied first, so that an unknown title does not keep the icon of the one before.
    this.titleIcon.url = '';
    if (row) CommonManager.setTitleIcon(this.titleIcon, title);
    // Bonuses past the second are dropped; a missing one leaves its label blank. [101, 30] reads
    // 生命+30.
    const [left, right] = (row?.attr ?? []).map(
      ([id, value]) => `${AttrNameConst.getAttrName(id)}+${AttrNameConst.getValByType(id, value)}`,
    );
    this.leftAttrLb.text = left;
    this.rightAttrLb.text = right;
  }
}
