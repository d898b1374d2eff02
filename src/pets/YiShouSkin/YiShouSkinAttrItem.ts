import { component } from '@/layer/layout/component';
import { MainSkinCtrl } from '@/player/MainSkin/MainSkinCtrl';
import type { Row } from '@/tables/Config';
import { bonusesOf, bonusText, nameOf } from './bonuses';
import type * as YiShouSkin from './YiShouSkin.pkg';
import { YiShouSkinCtrl } from './YiShouSkinCtrl';

type PetSkin = Row<'yspf_209'>;

/** Skins of the player have no bonuses of their own for a kind of pet. */
export type AnySkin = Pick<PetSkin, 'ID' | 'star_limit' | 'qtysjc'> & Partial<Pick<PetSkin, 'yszsjc'>>;

const NAME_LENGTH = 2;

/** What a star of a skin gives. */
export class YiShouSkinAttrItem extends component<typeof YiShouSkin.YiShouSkinAttrItem>(
  'YiShouSkin',
  'YiShouSkinAttrItem',
) {
  setData(index: number, skin: AnySkin): void {
    const stars = index + 1;
    this.titleLb.text = `${stars}星激活`;
    this.c1.selectedIndex = Number(starsOf(skin) < stars);
    this.c2.selectedIndex = Number(!skin.yszsjc);
    const labels = [this.attrLb1, this.attrLb2, this.attrLb3, this.attrLb4, this.attrLb5, this.attrLb6];
    for (const [place, bonus] of bonusesOf(skin).entries()) {
      const label = labels[place];
      if (label) label.text = `${nameOf(bonus, place).slice(0, NAME_LENGTH)}+${bonusText(bonus, stars)}`;
    }
  }
}

/** 0 for a skin that the player lacks. */
function starsOf({ ID, yszsjc }: AnySkin): number {
  if (yszsjc) {
    const store = YiShouSkinCtrl.gInst();
    return store.isActiveSkin(ID) ? store.getSkinStarLevel(ID) : 0;
  }
  const skins = MainSkinCtrl.gInst();
  return skins.isActiveSkin(ID) ? skins.getStarLv(ID) : 0;
}
