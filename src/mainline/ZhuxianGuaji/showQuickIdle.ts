/*
 * Turns the counts of today's quick idles into a button page with its price, and into a line that
 * tells how many are left.
 */
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import type { PageController } from '@/layer/pages/PageController';
import { Config } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import type { ComCostBtn1 } from '@/ui/widgets/buttons/ComCostBtn1';

/** Turns to the button that today's next quick idle has, with its price. */
export function showQuickIdle(pages: PageController, paidButton: ComCostBtn1): GoodsList {
  const { fastOnHookTimes: used = 0, maxFastOnHookTimes: most = 0 } = MainLineGuajiVo.gInst().getGuajiInfo();
  // The row belongs to the idle that comes next: after 2 used ones it is row 3. Past the last row
  // the price is an empty list.
  const price = Config.zhuxiansaodang_601[used + 1]?.loss ?? [];
  if (!used) pages.selectedPage = 'free';
  else pages.selectedPage = used < most ? 'paid' : 'used';
  paidButton.setCost(price);
  return price;
}

export function quickIdlesLeft(): string {
  const { fastOnHookTimes = 0, maxFastOnHookTimes = 0 } = MainLineGuajiVo.gInst().getGuajiInfo();
  return `剩余次数:${maxFastOnHookTimes - fastOnHookTimes}/${maxFastOnHookTimes}`;
}
