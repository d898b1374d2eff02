import { bag_type, item_type } from '@/core/enums/ComConst';
import type { ItemVo } from '@/core/items/ItemVo';
import { isPetCard } from '@/ui/widgets/items/isPetCard';

const PAGES_OF_KINDS: Readonly<Record<number, bag_type>> = {
  [item_type.huobi]: bag_type.item,
  [item_type.gift]: bag_type.item,
  [item_type.cost]: bag_type.item,
  [item_type.yuanshen]: bag_type.miji,
  [item_type.frag]: bag_type.item,
  [item_type.wn_yuanshen]: bag_type.item,
  [item_type.baoyu]: bag_type.baoyu,
  [item_type.test]: bag_type.item,
};

/** Materials that have pages of their own, by their sub-kind. */
const PAGES_OF_MATERIALS: Readonly<Record<number, bag_type>> = {
  11: bag_type.yulei,
  13: bag_type.lunarMasion,
};

/** The page of the bag on which a stack lies. */
export function pageOf(item: ItemVo): bag_type | undefined {
  const { leixing = 0, leixing2 = 0 } = item.cfg ?? {};
  if (isPetCard(item)) return bag_type.frag;
  const ownPage = leixing === item_type.cost ? PAGES_OF_MATERIALS[leixing2] : undefined;
  return ownPage ?? PAGES_OF_KINDS[leixing];
}
