import { component } from '@/layer/layout/component';
import { type Bonus, bonusText } from './bonuses';
import { type AnySkin, stateOf } from './skinState';
import type * as YiShouSkin from './YiShouSkin.pkg';

/** Life, attack and defence, as numbers and as percentages. */
const MARKS: Readonly<Record<number, number>> = { 101: 0, 201: 0, 102: 1, 202: 1, 103: 2, 203: 2 };

/** A bonus now, and with the next star. */
export class YiShouSkinLockItem extends component<typeof YiShouSkin.YiShouSkinLockItem>(
  'YiShouSkin',
  'YiShouSkinLockItem',
) {
  setData(skin: AnySkin, bonus: Bonus): void {
    const { stars, isOwned } = stateOf(skin);
    this.leftLb.text = bonusText(bonus, stars);
    this.rightLb.text = bonusText(bonus, Math.min(stars + 1, skin.star_limit));
    this.lockStatue.selectedIndex = Number(isOwned);
    this.c1.selectedIndex = MARKS[bonus.attribute] ?? this.c1.selectedIndex;
  }
}
