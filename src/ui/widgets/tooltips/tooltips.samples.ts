/*
 * Supplies an item for each of the two tooltips, both marked as lying in the bag so that number
 * and use button appear.
 */
import type { Samples } from '@test/samples';
import { EItemSource } from '@/core/enums/BagConst';
import { ItemVo } from '@/core/items/ItemVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const inBag = (id: number, count: number) =>
  Object.assign(ItemVo.create(id, count), { source: EItemSource.bag });

export default {
  ItemTips: {
    id: UIConstEnum.itemTips,
    get data() {
      // At 50 fragments a pet, 120 let the player make 2.
      return inBag(1010, 120);
    },
  },
  GiftItemTips: {
    id: UIConstEnum.giftItemTips,
    get data() {
      return inBag(1011, 5);
    },
  },
} satisfies Samples;
