/*
 * Draws a tower's card from its table row and opens its challenge page on a click. setData works
 * out the days until the tower opens, and the text made from them both informs the player and bars
 * the way.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Tables';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { daysUntilOpen } from './daysUntilOpen';
import type * as SiXiangTa from './SiXiangTa.pkg';

/**
 * Neither dot is asked for a certain tower, so the cards of all open towers light up together.
 */
const DOTS = [ReddotEnum.sxiangta_zhangjieReward_Red, ReddotEnum.sxiangta_tiaozhancishu];

/** A tower, and when it opens. */
export class ComSiXiangTaItem4 extends component<typeof SiXiangTa.ComSiXiangTaItem4>(
  'SiXiangTa',
  'ComSiXiangTaItem4',
  UIButton,
) {
  #type = 0;

  override onConstruct(): void {
    this.onClick(() => {
      // The label is the lock: an empty one means open. Any other text put there would keep the
      // tower shut and be shown as the tip.
      const closed = this.txt_time.title;
      if (closed) ViewMgr.gInst().showTips(closed);
      else ViewMgr.open(UIConstEnum.SixiangTa_Challge, this.#type);
    });
  }

  setData({ ID, open, yl }: Row<'sxtkq_261'>): void {
    this.#type = ID;
    const days = daysUntilOpen(open);
    // Pictures count from 0 and towers from 1: tower 1 takes sixiangTa_0.
    CommonManager.setSiXiangTa(this.img_ta, `sixiangTa_${ID - 1}`);
    CommonManager.setSiXiangTa(this.img_taName, `sixiangTaName_${ID - 1}`);
    this.txt_time.title = days ? `${days}天后开启` : '';
    this.c1.selectedPage = days ? 'closed' : 'open';
    this.redImg.visible = !days && DOTS.some((dot) => ReddotMgr.getValue(dot));
    this.list_reward.show(CommonUtils.makeItemListArr(yl), (cell, item) => cell.setData(item));
  }
}
