import { component } from '@/layer/layout/component';
import type { UILoader } from '@/layer/pictures/UILoader';
import { UIButton } from '@/layer/widgets/UIButton';
import { drawSkinCard } from '@/pets/YiShouSkin/drawSkin';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as MainSkin from './MainSkin.pkg';
import { MainSkinCtrl } from './MainSkinCtrl';

/** A skin of the player as a card: as it is, or in a preview with its next star. */
export class MainSkinItem extends component<typeof MainSkin.MainSkinItem>(
  'MainSkin',
  'MainSkinItem',
  UIButton,
) {
  #skinId = 0;

  setData(skin: Row<'zjpf_267'>, isPreview = false): void {
    const { ID, card } = skin;
    const store = MainSkinCtrl.gInst();
    this.#skinId = ID;
    CommonManager.setHeroCardUrl(this.cardImg.getChild('icon') as UILoader, card);
    const state = {
      stars: store.getStarLv(ID),
      isOwned: store.isActiveSkin(ID),
      isWorn: store.isChuan(ID),
      canRaise: store.canRaise(skin),
    };
    drawSkinCard(this, skin, state, isPreview);
  }

  /** Marks the card if it shows the chosen skin. */
  setSelect(skinId: number): void {
    this.c2.selectedIndex = Number(skinId !== this.#skinId);
  }
}
