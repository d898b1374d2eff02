/*
 * Fills the icon and the count of a gift, for the online and the day items alike.
 */
import type { UILoader } from '@/layer/pictures/UILoader';
import type { UIText } from '@/layer/text/UIText';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

interface Gift {
  readonly loader_res: UILoader;
  readonly lab_num: UIText;
}

/** Every gift is one thing. */
export function showGift({ loader_res, lab_num }: Gift, { reward }: Row<'bchl_226'>): void {
  // Only the first item is shown; a reward without items gives x0.
  const [gift] = CommonUtils.makeItemListArr(reward);
  CommonManager.setItemIconUrl(loader_res, gift?.cfg?.icon ?? '');
  lab_num.text = `x${gift?.count ?? 0}`;
}
