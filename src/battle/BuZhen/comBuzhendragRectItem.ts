/*
 * Draws the pet on a seat, for either side: its stars, level, camp and model. Without a pet it
 * switches to the empty state and removes the model.
 */
import { EBonesActorDir } from '@/core/enums/EntityConst';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as BuZhen from './BuZhen.pkg';

@registered
export class comBuzhendragRectItem extends component<typeof BuZhen.comBuzhendragRectItem>(
  'BuZhen',
  'comBuzhendragRectItem',
) {
  setData(pet: YiShouVo | undefined, isFoe = false): void {
    this.state.selectedIndex = pet ? 1 : 0;
    // Comes before the early return, so an empty seat is drawn with 0 stars and keeps none from
    // the last pet.
    drawStars(this.starList, pet?.star ?? 0);
    if (!pet) {
      this.skeleNode.removeModel();
      return;
    }
    this.txt_level.text = `${pet.lev}级`;
    this.campImg.url = CommonManager.getCommonUrl(`camp${pet.cfg?.zhenying}`) ?? '';
    const { base_id: id, skin_id: skinId, skin_star: skinStar } = pet;
    // The enemy's pets face right and the player's left.
    this.skeleNode.setData({
      id,
      skinId,
      skinStar,
      scaleX: isFoe ? EBonesActorDir.right : EBonesActorDir.left,
    });
  }
}
