import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { type Bonus, bonusText } from './bonuses';
import type * as YiShouSkin from './YiShouSkin.pkg';
import { YiShouSkinCtrl } from './YiShouSkinCtrl';

/** Life, attack and defence, as numbers and as percentages. */
const MARKS: Readonly<Record<number, number>> = { 101: 0, 201: 0, 102: 1, 202: 1, 103: 2, 203: 2 };

/** A bonus now, and with the next star. */
export class YiShouSkinLockItem extends component<typeof YiShouSkin.YiShouSkinLockItem>(
  'YiShouSkin',
  'YiShouSkinLockItem',
) {
  setData(skinId: number, bonus: Bonus): void {
    const stars = YiShouSkinCtrl.gInst().getSkinStarLevel(skinId);
    const limit = Config.yspf_209[skinId]?.star_limit ?? stars;
    this.leftLb.text = bonusText(bonus, stars);
    this.rightLb.text = bonusText(bonus, Math.min(stars + 1, limit));
    this.lockStatue.selectedIndex = Number(YiShouSkinCtrl.gInst().isActiveSkin(skinId));
    this.c1.selectedIndex = MARKS[bonus.attribute] ?? this.c1.selectedIndex;
  }
}
