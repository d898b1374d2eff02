/*
 * Draws one cell of a list of pets, with a bind mark when the pet holds another ability and a tick
 * when it is the chosen one.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type * as ShenTong from './ShenTong.pkg';

/** A pet that could hold an ability. */
export interface Candidate {
  readonly pet: YiShouVo;
  /** The other ability that it holds. */
  readonly other: string | undefined;
}

export class ShenTongGrid extends component<typeof ShenTong.ShenTongGrid, UIButton>(
  'ShenTong',
  'ShenTongGrid',
  UIButton,
) {
  setData({ pet, other }: Candidate, isChosen: boolean): void {
    this.grid.setData(pet, pet.star);
    this.bindImg.visible = other !== undefined;
    this.tickImg.visible = isChosen;
    // One mask serves both states, so a chosen pet is masked even when it holds nothing else.
    this.maskImg.visible = isChosen || other !== undefined;
  }
}
