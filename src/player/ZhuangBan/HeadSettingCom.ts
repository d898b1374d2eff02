/*
 * Fills one small cell with the picture of a figure, portrait or frame, then sets its marks. Where
 * the picture comes from depends on the look's type, while tick, grey and red dot follow the
 * player's state alike for all three.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Setting from '../Setting/Setting.pkg';
import { beingOf, canActivate, isWorn, type Look, ZhuangBanEnum } from './looks';

/** A figure, a portrait or a frame among those to choose from. */
export class HeadSettingCom extends component<typeof Setting.HeadSettingCom>(
  'Setting',
  'HeadSettingCom',
  UIButton,
) {
  setData(look: Look, isOwned: boolean): void {
    this.#showPicture(look);
    this.usedTipImage.visible = isWorn(look);
    this.head.greyed = !isOwned;
    this.head.redImg.greyed = false;
    this.head.redImg.visible = canActivate(look);
  }

  #showPicture(look: Look): void {
    const picture = look.resource[1] ?? 0;
    const being = look.type === ZhuangBanEnum.xingXiang ? beingOf(look) : null;
    // A frame is shown around the portrait that the player wears now.
    if (look.type === ZhuangBanEnum.touxiangKuang) this.head.setIcon(ownPortrait(), picture);
    else this.head.setIcon(being ? 0 : picture);
    // Figure 1003 gets its head from row 3010204 of yishou_209; a figure whose row is not found
    // keeps the picture set above.
    if (being) CommonManager.setHeroHeadUrl(this.head.headImg, being.row.head);
  }
}

function ownPortrait(): string | number {
  return Config.shezhi_210[RoleCtrl.gInst().getRoleInfo()?.icon ?? 0]?.resource[1] ?? 0;
}
