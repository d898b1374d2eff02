import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { drawSkinCard } from './drawSkin';
import type * as YiShouSkin from './YiShouSkin.pkg';
import { canPay, isEverybodys, YiShouSkinCtrl } from './YiShouSkinCtrl';

/** A skin as a card: as it is, or in a preview with its next star. */
export class YiShouSkinItem extends component<typeof YiShouSkin.YiShouSkinItem>(
  'YiShouSkin',
  'YiShouSkinItem',
  UIButton,
) {
  #skinId = 0;

  setData(skin: Row<'yspf_209'>, isPreview = false): void {
    const { ID, card, star_limit } = skin;
    const store = YiShouSkinCtrl.gInst();
    const stars = store.getSkinStarLevel(ID);
    this.#skinId = ID;
    CommonManager.setHeroCardUrl(this.cardImg, card);
    const state = {
      stars,
      isOwned: store.isActiveSkin(ID),
      isWorn: store.isChuan(ID),
      canRaise: !isEverybodys(skin) && stars !== star_limit && canPay(skin),
    };
    drawSkinCard(this, skin, state, isPreview);
  }

  /** Marks the card if it shows the chosen skin. */
  setSelect(skinId: number): void {
    this.c2.selectedIndex = Number(skinId !== this.#skinId);
  }
}
