/*
 * Fills one row of the list of stars with the skin's bonuses at that star, lit once the player has
 * reached it.
 */
import { component } from '@/layer/layout/component';
import { bonusesOf, bonusText, nameOf } from './bonuses';
import { type AnySkin, stateOf } from './skinState';
import type * as YiShouSkin from './YiShouSkin.pkg';

const NAME_LENGTH = 2;

/** What a star of a skin gives. */
export class YiShouSkinAttrItem extends component<typeof YiShouSkin.YiShouSkinAttrItem>(
  'YiShouSkin',
  'YiShouSkinAttrItem',
) {
  setData(index: number, skin: AnySkin): void {
    const stars = index + 1;
    this.titleLb.text = `${stars}星激活`;
    const state = stateOf(skin);
    this.c1.selectedPage = state.isOwned && state.stars >= stars ? 'lit' : 'dim';
    // A skin without yszsjc has just three bonuses: true becomes 1, the page three.
    this.c2.selectedIndex = Number(!skin.yszsjc);
    const labels = [this.attrLb1, this.attrLb2, this.attrLb3, this.attrLb4, this.attrLb5, this.attrLb6];
    for (const [place, bonus] of bonusesOf(skin).entries()) {
      const label = labels[place];
      // Names are cut to two characters to fit the narrow columns, and bonuses past the sixth have
      // no label.
      if (label) label.text = `${nameOf(bonus, place).slice(0, NAME_LENGTH)}+${bonusText(bonus, stars)}`;
    }
  }
}
