/*
 * Fills the card of a stage from its table row and the player's progress, and greys it while the
 * stage is locked. A card can be given another stage later, so `setData` keeps the number in a
 * field, and the button, wired once, asks for whichever stage the card shows by then.
 */
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';
import { Progress, ZhuluzhizhanVo } from './ZhuluzhizhanVo';

/** A stage: who waits there, its stars, and what it brings. */
export class ComZhuluzhizhanGuankaItem0 extends component<typeof Zhuluzhizhan.ComZhuluzhizhanGuankaItem0>(
  'Zhuluzhizhan',
  'ComZhuluzhizhanGuankaItem0',
) {
  #stage = 0;

  override onConstruct(): void {
    this.btn_huifang.onClick(() => GlobalCtrl.gInst().CS_30901(UIConstEnum.Zhuluzhizhan, this.#stage));
  }

  setData(stage: number): void {
    this.#stage = stage;
    const { gk, zj, rwkp, bjt, reward } = rowIn(Config.zlzzgk_222, stage);
    // Only `Locked` greys the card; any other progress shows it as open.
    const isLocked = ZhuluzhizhanVo.gInst().getGuankaState(stage) === Progress.Locked;
    this.txt_lv.text = `第${gk}关`;
    this.txt_zhangjie.text = `第${zj}章`;
    // The number of stars is the page number, so the pages must run from no star upwards.
    this.c1.selectedIndex = ZhuluzhizhanVo.gInst().getGuankaStar(stage);
    this.c2.selectedPage = isLocked ? 'locked' : 'open';
    CommonManager.setHeroCardUrl(this.img_tx, rwkp);
    CommonManager.setZhuoluzhizhanUrl(this.img_di, bjt);
    this.list_reward.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    // Cells that are made after it would keep their colours.
    this.greyed = isLocked;
  }
}
