/*
 * Offers a number to use for items in the bag, and works out how far it may go and where it
 * starts. Whoever uses the item reads the number back after the item has been set.
 */
import { EItemSource, EItemType, EPackType } from '@/core/enums/BagConst';
import { ItemVo } from '@/core/items/ItemVo';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import type { AnyItem } from '../common/itemLists';
import type * as Tips from '../Tips.pkg';

/** Materials of this kind are used in numbers whatever their row says. */
const USED_IN_NUMBERS = 9;

/** How many to use. */
export class TipsNumComp extends component<typeof Tips.TipsNumComp>('Tips', 'TipsNumComp') {
  setData(vo: AnyItem): void {
    this.visible = vo instanceof ItemVo && isUsedInNumbers(vo);
    if (vo instanceof ItemVo && this.visible) this.numComp.onShow({ minValue: 1, ...rangeOf(vo) });
  }

  /** One when there is nothing to choose. */
  get count(): number {
    return this.visible ? this.numComp.value : 1;
  }
}

function isUsedInNumbers({ source, cfg }: ItemVo): boolean {
  if (source !== EItemSource.bag || !cfg) return false;
  if (cfg.fangshi === 1 && cfg.piliang === 1) return true;
  return cfg.leixing === EItemType.Consumable && cfg.leixing2 === USED_IN_NUMBERS;
}

function rangeOf({ id, count, cfg }: ItemVo): { maxValue: number; value: number } {
  if (cfg?.leixing === EItemType.Fragment) {
    // A missing row or a num of 0 counts as 1, so the division below stays finite.
    const needed = Config.hecheng_212[Number(id)]?.num || 1;
    // Leftover fragments don't count: 7 fragments at 3 each make 2.
    const whole = Math.floor(count / needed);
    return { maxValue: whole, value: whole };
  }
  // Packs with a choice start at 1, other things at all that the player holds.
  const isChoice = cfg?.leixing === EItemType.Pack && cfg.leixing2 === EPackType.NSelectOne;
  return { maxValue: count, value: isChoice ? 1 : count };
}
