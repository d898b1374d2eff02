import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { type AnySkin, stateOf } from './skinState';
import type * as YiShouSkin from './YiShouSkin.pkg';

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

  setData(skin: AnySkin, isPreview = false): void {
    const { ID, pz, card, bq, cost, star_limit } = skin;
    const { stars, isOwned, isWorn, canRaise } = stateOf(skin);
    this.#skinId = ID;
    CommonManager.setQualityGridUrl(this.bg, pz);
    CommonManager.setHeroCardUrl(this.cardImg, card);
    this.greyed = !isOwned;
    this.c1.selectedIndex = Number(bq !== '');
    if (bq) CommonManager.setYiShouSkinUrl(this.flagIcon, bq);
    this.starGro.visible = cost.length > 0;
    drawStars(this.starList, isPreview ? Math.min(stars + 1, star_limit) : stars);
    this.chuanImg.visible = !isPreview && isWorn;
    this.redImg.visible = canRaise;
    for (const mark of [this.redImg, this.ring]) mark.greyed = false;
    this.#shine(isOwned ? pz : 0);
  }

  /** Marks the card if it shows the chosen skin. */
  setSelect(skinId: number): void {
    this.c2.selectedIndex = Number(skinId !== this.#skinId);
  }

  #shine(quality: number): void {
    if (quality >= FIRST_SHINING) this.spineComp.setUIEff(GLOWS + quality);
    else this.spineComp.clearSpineEff();
  }
}
