import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import type { Bonus } from './bonuses';
import { drawSkinBonus } from './drawSkin';
import type * as YiShouSkin from './YiShouSkin.pkg';
import { YiShouSkinCtrl } from './YiShouSkinCtrl';

/** A bonus now, and with the next star. */
export class YiShouSkinLockItem extends component<typeof YiShouSkin.YiShouSkinLockItem>(
  'YiShouSkin',
  'YiShouSkinLockItem',
) {
  setData(skinId: number, bonus: Bonus): void {
    const stars = YiShouSkinCtrl.gInst().getSkinStarLevel(skinId);
    const isOwned = YiShouSkinCtrl.gInst().isActiveSkin(skinId);
    drawSkinBonus(this, bonus, { stars, isOwned }, Config.yspf_209[skinId]?.star_limit ?? stars);
  }
}
