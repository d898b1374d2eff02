/*
 * Decides from a stack's kind, count and table row which red dot of the bag it lights, if any.
 */
import { item_type } from '@/core/enums/ComConst';
import type { ItemVo } from '@/core/items/ItemVo';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { isPetCard } from '@/ui/widgets/items/isPetCard';

const SPIRIT = 1;

/** The red dots that stacks can light. */
export const BAG_DOTS = [UIConstEnum.bag_miji, UIConstEnum.bag_frag, UIConstEnum.bag_item] as const;

/** The red dot that a stack lights. */
export function dotOf(item: ItemVo): (typeof BAG_DOTS)[number] | undefined {
  const { cfg, count } = item;
  // Comes before the check of isredpoint, so that for pet cards the count alone decides.
  if (isPetCard(item)) return count >= cardsForPet(item) ? UIConstEnum.bag_frag : undefined;
  if (!cfg?.isredpoint) return undefined;
  const isSpirit = cfg.leixing === item_type.yuanshen && cfg.leixing2 === SPIRIT;
  return isSpirit ? UIConstEnum.bag_miji : UIConstEnum.bag_item;
}

function cardsForPet({ id }: ItemVo): number {
  // A card without a row here needs infinitely many, so no count is ever enough.
  return Config.hecheng_212[Number(id)]?.num ?? Number.POSITIVE_INFINITY;
}
