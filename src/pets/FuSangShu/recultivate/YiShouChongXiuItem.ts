/*
 * Shows one thing given back, in a cell that holds an item widget and a pet widget of which
 * exactly one is visible. An item is passed on whole. A pet entry is split into kind, star and
 * count, and the kind decides what the pet widget draws.
 */
import { component } from '@/layer/layout/component';
import { PetCost, type PetCosts } from '@/pets/YiShou/PetCost';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type * as FuSangShu from '../FuSangShu.pkg';

export type Return = AnyItem | PetCosts[number];

/** Something that a pet gives back: an item, or pets. */
export class YiShouChongXiuItem extends component<typeof FuSangShu.YiShouChongXiuItem>(
  'FuSangShu',
  'YiShouChongXiuItem',
) {
  setData(back: Return, { base_id, realm }: YiShouVo): void {
    // Pet costs are tuples without gType, so this check tells the two apart and also narrows the
    // type for the code below.
    const isItem = 'gType' in back;
    this.item.visible = isItem;
    this.hero.visible = !isItem;
    if (isItem) {
      this.item.setData(back);
      return;
    }
    const [kind, star, count] = back;
    if (kind === PetCost.SameKind)
      this.hero.setVoNumber(Object.assign(YiShouVo.create(base_id), { star }), count);
    else this.hero.setData1(kind === PetCost.SameCamp ? realm : 0, star, count);
  }
}
