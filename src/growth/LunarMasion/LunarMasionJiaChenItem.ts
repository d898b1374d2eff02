/*
 * Fills one row of the star list: the values per star are multiplied by the row's star, worded and
 * handed to showBonuses, and the row is marked as reached or still ahead.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import type { AttributeList } from '@/tables/attributeLists';
import { Config } from '@/tables/Config';
import { showBonuses } from '@/ui/widgets/growth/showBonuses';
import type * as LunarMasion from './LunarMasion.pkg';

const PERCENTAGE = 2;

/** What a mansion adds at a star. */
export class LunarMasionJiaChenItem extends component<typeof LunarMasion.LunarMasionJiaChenItem>(
  'LunarMasion',
  'LunarMasionJiaChenItem',
) {
  setData(star: number, perStar: AttributeList, reached: number): void {
    const bonuses = perStar.map(
      ([id, value]) => [AttrNameConst.getAttrName(id), amount(id, value * star)] as const,
    );
    showBonuses(this, `${star}星加成`, bonuses);
    this.c2.selectedPage = reached >= star ? 'reached' : 'ahead';
  }
}

/** To the nearest tenth. */
function amount(id: number, value: number): string {
  const isPercentage = Config.sx_005[id]?.type === PERCENTAGE;
  // Percentages are kept in hundredths: 150 becomes 15, then 1.5%. Other values are only rounded,
  // so 240 stays 240.
  return `${Math.round(isPercentage ? value / 10 : value * 10) / 10}${isPercentage ? '%' : ''}`;
}
