/*
 * Draws one slot of a cost, which asks either for pets or for an item. The kind in the entry
 * decides between two child grids, of which one is visible at a time. For pets the count is what
 * has been chosen for this slot, for items what the player holds.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { PetCost } from '../PetCost';
import type * as YiShou from '../YiShou.pkg';
import type { YiShouVo } from '../YiShouVo';
import { type CostEntry, chosenFor } from './chosen';

/** Types of items are counted from here on. */
const FIRST_ITEM = 100;

/** A part of what a star costs, and how much of it is chosen or held. */
export class YiShouStarGrid extends component<typeof YiShou.YiShouStarGrid>(
  'YiShou',
  'YiShouStarGrid',
  UIButton,
) {
  starData!: CostEntry;
  vo!: YiShouVo;
  index = 0;

  get isForPets(): boolean {
    // Read from the visible grid, so it answers correctly only after setData.
    return this.grid.visible;
  }

  setData(entry: CostEntry, pet: YiShouVo, index: number): void {
    const [kind, star, count] = entry;
    // Stored before anything is drawn, because #showPet reads the pet from the field.
    Object.assign(this, { starData: entry, vo: pet, index });
    // Kinds up to and including 100 are pets. Above that the rest is the type of an item, so 103
    // means type 3.
    this.grid.visible = kind <= FIRST_ITEM;
    this.itemGrid.visible = !this.grid.visible;
    if (this.isForPets) {
      this.#showPet(kind, star);
      this.#showCount(chosenFor(pet, entry, index).length, count);
    } else this.#showItem(kind - FIRST_ITEM, star, count);
  }

  #showPet(kind: PetCost, star: number): void {
    // Only the same kind needs the pet itself; other entries ask for its realm, or 0 where any
    // will do.
    if (kind === PetCost.SameKind) this.grid.setData(this.vo, star);
    else this.grid.setData1(kind === PetCost.Any ? 0 : this.vo.realm, star, 0);
    this.grid.head.visible = false;
  }

  #showItem(type: number, id: number, count: number): void {
    const item = CommonUtils.makeItemVo(type, id, 0);
    this.itemGrid.setData(item);
    this.#showCount(CommonUtils.getItemCount(Number(item.id)), count);
  }

  #showCount(has: number, count: number): void {
    const isEnough = has >= count;
    // Once there is enough, the need is shown instead of the stock: 7 of 5 reads 5/5, while 3 of 5
    // reads 3/5 in red.
    const shown = HtmlUtil.color(isEnough ? count : has, isEnough ? ColorUtil.GREED1 : ColorUtil.RED);
    this.costLb.text = `${shown}/${count}`;
  }
}
