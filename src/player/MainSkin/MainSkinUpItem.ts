import { component } from '@/layer/layout/component';
import type { Bonus } from '@/pets/YiShouSkin/bonuses';
import { drawSkinBonus } from '@/pets/YiShouSkin/drawSkin';
import type { Row } from '@/tables/Config';
import type * as MainSkin from './MainSkin.pkg';
import { MainSkinCtrl } from './MainSkinCtrl';

/** A bonus now, and with the next star. */
export class MainSkinUpItem extends component<typeof MainSkin.MainSkinUpItem>('MainSkin', 'MainSkinUpItem') {
  setData({ ID, star_limit }: Row<'zjpf_267'>, bonus: Bonus): void {
    const store = MainSkinCtrl.gInst();
    const state = { stars: store.getStarLv(ID), isOwned: store.isActiveSkin(ID) };
    drawSkinBonus(this, bonus, state, star_limit);
  }
}
