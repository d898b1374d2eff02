/*
 * Shows one gift of the ladder with its rewards, lock and button, and asks for it on a tap. A free
 * gift is requested from YaoLingCtrl, while a paid one goes through RoleCtrl as a purchase.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as YaoLing from './YaoLing.pkg';
import { YaoLingCtrl } from './YaoLingCtrl';

/** Where the way goes on from each place. */
const WAYS = ['right', 'bottom', 'bottom', 'left'];

/** A gift of the ladder. */
export class YaoLingGiftItem extends component<typeof YaoLing.YaoLingGiftItem>('YaoLing', 'YaoLingGiftItem') {
  #gift!: Row<'yllz_268'>;

  override onConstruct(): void {
    this.btn_buy.onClick(() => this.#take(() => RoleCtrl.gInst().CS_135(this.#gift.czsp)));
    this.btn_free_buy.onClick(() => this.#take(() => YaoLingCtrl.gInst().CS_23909(this.#gift.ID)));
  }

  setData(gift: Row<'yllz_268'>, isLast: boolean): void {
    // Stored first, because #isOpen reads it during the rest of the drawing.
    this.#gift = gift;
    const { ID, px, sfmf, czsp, xgcs, reward } = gift;
    const isSoldOut = YaoLingCtrl.gInst().getGiftData(ID) === xgcs;
    this.kindCtrl.selectedPage = sfmf ? 'free' : 'paid';
    this.img_lock.visible = !this.#isOpen;
    this.group_buy.visible = isSoldOut;
    this.btn_free_buy.visible = !isSoldOut && sfmf > 0;
    this.btn_free_buy.checkNotice = this.#isOpen;
    this.btn_buy.visible = !isSoldOut && czsp > 0;
    this.btn_buy.title = `${CommonUtils.getPrice(czsp)}元`;
    // Greyed buttons still take taps, and #take answers them with a tip.
    for (const button of [this.btn_buy, this.btn_free_buy]) button.greyed = !this.#isOpen;
    // px starts at 1: places 1 to 4 point right, bottom, bottom and left, and place 5 points right
    // again, as 4 % 4 is 0.
    this.arrowCtrl.selectedPage = isLast ? 'none' : (WAYS[(px - 1) % WAYS.length] ?? 'none');
    this.list.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
  }

  get #isOpen(): boolean {
    return YaoLingCtrl.gInst().getIsCanBuy(this.#gift.qz);
  }

  #take(ask: () => void): void {
    // Checked at the tap, so a gift opened since the last drawing can be taken.
    if (this.#isOpen) ask();
    else ViewMgr.gInst().showTips('请先激活上一档礼包');
  }
}
