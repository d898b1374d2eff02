/*
 * Lists a row for each star that a skin can reach; the rows get the skin and work out their own
 * texts.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { AnySkin } from './skinState';
import type * as YiShouSkin from './YiShouSkin.pkg';

/** What each star of a skin gives: a pet's, or the player's own. */
@OrvaneViewReg(UIConstEnum.yishou_skin_attr, LayerType.tipsLayer)
export class YiShouSkinAttrView extends component<typeof YiShouSkin.YiShouSkinAttrView>(
  'YiShouSkin',
  'YiShouSkinAttrView',
) {
  open(skin: AnySkin): void {
    // A star_limit of 5 gives 0 to 4, and setData adds one to get the star.
    const stars = Array.from({ length: skin.star_limit }, (_, index) => index);
    this.list.show(stars, (row, index) => row.setData(index, skin));
  }
}
