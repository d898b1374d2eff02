import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as YiShouSkin from './YiShouSkin.pkg';
import { canPay, isEverybodys, YiShouSkinCtrl } from './YiShouSkinCtrl';

/** From this quality on a skin shines, each quality in its own way. */
const FIRST_SHINING = 5;
const GLOWS = 186;

/** A skin as a card: as it is, or in a preview with its next star. */
export class YiShouSkinItem extends component<typeof YiShouSkin.YiShouSkinItem>(
  'YiShouSkin',
  'YiShouSkinItem',
  UIButton,
) {
  #skinId = 0;

  setData(skin: Row<'yspf_209'>, isPreview = false): void {
    const { ID, pz, card, bq, star_limit } = skin;
    const store = YiShouSkinCtrl.gInst();
    const isOwned = store.isActiveSkin(ID);
    const stars = store.getSkinStarLevel(ID);
    this.#skinId = ID;
    CommonManager.setQualityGridUrl(this.bg, pz);
    CommonManager.setHeroCardUrl(this.cardImg, card);
    this.greyed = !isOwned;
    this.c1.selectedIndex = Number(bq !== '');
    if (bq) CommonManager.setYiShouSkinUrl(this.flagIcon, bq);
    this.starGro.visible = !isEverybodys(skin);
    drawStars(this.starList, isPreview ? Math.min(stars + 1, star_limit) : stars);
    this.chuanImg.visible = !isPreview && store.isChuan(ID);
    this.redImg.visible = !isEverybodys(skin) && stars !== star_limit && canPay(skin);
    this.redImg.greyed = false;
    this.#shine(pz, isOwned);
  }

  /** Marks the card if it shows the chosen skin. */
  setSelect(skinId: number): void {
    this.c2.selectedIndex = Number(skinId !== this.#skinId);
  }

  #shine(quality: number, isOwned: boolean): void {
    this.spineComp.visible = isOwned && quality >= FIRST_SHINING;
    if (quality >= FIRST_SHINING) this.spineComp.setUIEff(GLOWS + quality);
    else this.spineComp.clearSpineEff();
  }
}
