/*
 * Shows the first item of a goods list with its name, on a bubble picked by quality; the grid's
 * own background is hidden once at construction.
 */
import { component } from '@/layer/layout/component';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as XianYuan from './XianYuan.pkg';

/** A prize in its bubble, whose colour is that of its quality. */
export class ComXianYuanItem4 extends component<typeof XianYuan.ComXianYuanItem4>(
  'XianYuan',
  'ComXianYuanItem4',
) {
  override onConstruct(): void {
    this.com_reward.gridBg.visible = false;
  }

  setData(goods: GoodsList): void {
    const [prize] = CommonUtils.makeItemListArr(goods);
    this.com_reward.setData(prize);
    this.txt_name.text = prize?.cfg?.name;
    // Quality 4 asks for the picture pao4; the url is left empty when there is none.
    this.img_pao.url = CommonManager.getCommonUrl(`pao${prize?.quality}`) ?? '';
  }
}
