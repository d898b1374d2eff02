/*
 * Shows one chosen pet with its figure and stars, or an empty stand. The detail view fills it
 * through setData; the back button tells that view through an event who was sent back and from
 * which stand, then empties itself.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { YiShouSkinCtrl } from '@/pets/YiShouSkin/YiShouSkinCtrl';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as Youli from './Youli.pkg';

/** A stand for a pet that is to leave. */
export class YouliAddGrid extends component<typeof Youli.YouliAddGrid>('Youli', 'YouliAddGrid') {
  /** The pet's id; 0 while nobody stands here. */
  roleid = 0;

  override onConstruct(): void {
    this.backBtn.onClick(this.#sendBack, this);
  }

  setData(id: number, pet?: YiShouVo): void {
    this.roleid = id;
    this.c1.selectedPage = id ? 'filled' : 'empty';
    if (!id || !pet) {
      this.grid.removeModel();
      return;
    }
    const skinId = YiShouSkinCtrl.gInst().getWearSkinId(pet.base_id);
    this.grid.setLiHui({ id: pet.base_id, skinId });
    drawStars(this.starList, pet.star);
  }

  #sendBack(): void {
    if (!this.roleid) return;
    // Must come before setData(0), which would overwrite the id that is sent.
    GameWorld.control.notify(MsgType.youli_detail, [this.roleid, this]);
    this.setData(0);
  }
}
