/*
 * Shows the first reward of a gift with its amount and icon, above the text that the caller gives
 * for the time.
 */
import { component } from '@/layer/layout/component';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

/** The next gift for time online. */
export class Btn_baichou extends component<typeof ZhuxianGuaji.Btn_baichou, NoticeButton>(
  'ZhuxianGuaji',
  'Btn_baichou',
  NoticeButton,
) {
  setData(rewards: GoodsList, due: string): void {
    // Further rewards are ignored. An empty list leaves reward undefined, and the button then
    // reads x0 with an empty icon name.
    const [reward] = CommonUtils.makeItemListArr(rewards);
    this.desc_txt.text = due;
    this.lab_num.text = `x${reward?.count ?? 0}`;
    CommonManager.setItemIconUrl(this.loader_icon, reward?.cfg?.icon ?? '');
  }
}
