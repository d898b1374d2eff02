/*
 * Shows a pet with its figure and level on a seat that can be tapped.
 */
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { YiShouVo } from '../YiShou/YiShouVo';
import type * as GongMing from './GongMing.pkg';

/** A pet on its seat, with its level. */
@registered
export class gongmingSpineCom extends component<typeof GongMing.gongmingSpineCom>(
  'GongMing',
  'gongmingSpineCom',
  UIButton,
) {
  /**
   * Read by ResonanceView when the seat is tapped.
   */
  pet: YiShouVo | undefined;

  /** Hidden without a pet. */
  setData(pet: YiShouVo | undefined): void {
    // Stored before the early return, so that an emptied seat doesn't hold on to its former pet.
    this.pet = pet;
    this.visible = pet !== undefined;
    if (!pet) return;
    this.img_heroSpine.setData({ id: pet.base_id });
    this.txt_level.text = `${pet.lev}级`;
  }
}
