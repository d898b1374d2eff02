/*
 * Draws one pack at a time on the parts that the two views share, and handles their arrows and buy
 * button. show fixes the list and the first page; draw then paints the current page, and runs
 * again after a turn or when TimeLimitedCtrl reports a change. The list never changes in between,
 * but the state of its packs is looked up afresh in giftData. draw also starts the countdown, so a
 * view has to call stop when it closes.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { LtGiftInfo } from './TimeLimited.messages';
import { TimeLimitedCtrl } from './TimeLimitedCtrl';
import type { TimeLimitedView } from './TimeLimitedView';

/**
 * Picked from one view, yet WakeUpGiftView fits too, because both layouts spread the same pages().
 */
type Screen = Pick<
  TimeLimitedView,
  | 'page'
  | 'lab_rebate'
  | 'lab_desc'
  | 'lab_exp'
  | 'lab_time'
  | 'loader_vip'
  | 'list_award'
  | 'list_page'
  | 'btn_buy'
  | 'btn_left'
  | 'btn_right'
  | 'group_btn'
  | 'img_sellOut'
>;

/** Turns the pages of a list of packs, which stays as it was when the screen opened. */
export class GiftPages {
  #gifts: readonly LtGiftInfo[] = [];
  #page = 0;
  readonly #left = new Countdown((seconds) => {
    this.screen.lab_time.text = seconds > 0 ? `${DateUtil.formatUsedTime2(seconds)}后礼包消失` : '已过期';
  });

  constructor(private readonly screen: Screen) {
    screen.btn_left.onClick(() => this.#turn(-1));
    screen.btn_right.onClick(() => this.#turn(1));
    screen.btn_buy.onClick(() => this.#buy());
  }

  /** Begins with the pack that is new, if it is among them. */
  show(gifts: readonly LtGiftInfo[], latest: LtGiftInfo | null): void {
    this.#gifts = gifts;
    // findIndex gives -1 when latest is null or belongs to another list, and max turns that into
    // page 0. Ids are compared, not objects, since SC_10180 can put a new object in giftData for
    // the same pack.
    this.#page = Math.max(
      0,
      gifts.findIndex(({ giftId }) => giftId === latest?.giftId),
    );
    this.draw();
  }

  stop(): void {
    this.#left.stop();
  }

  draw(): void {
    const gift = this.#gift;
    const { screen } = this;
    // An empty list has no pack at page 0; hiding this group then hides all that the layout puts
    // in it.
    screen.page.visible = gift !== undefined;
    if (!gift) return;
    const { percent, text, reward } = rowIn(Config.B_116, gift.giftId);
    screen.lab_rebate.text = `${percent}%`;
    screen.lab_desc.text = text;
    screen.list_award.show(CommonUtils.makeItemListArr(reward), (cell, item) => cell.setData(item));
    screen.list_page.show(this.#gifts, (mark, _, index) => mark.setData(index, this.#page));
    screen.list_page.scrollTo(this.#page);
    screen.list_page.visible = this.#gifts.length > 1;
    // With three packs, page 0 has only the right arrow and page 2 only the left. This keeps #turn
    // within the list.
    screen.btn_left.visible = this.#page > 0;
    screen.btn_right.visible = this.#page < this.#gifts.length - 1;
    this.#drawOffer(gift);
    // Started again at each draw, so an endTime that SC_10186 has moved is taken over.
    this.#left.startUntil(gift.endTime);
  }

  /** As the server has told of it last; one that is gone, as it was. */
  get #gift(): LtGiftInfo | undefined {
    const gift = this.#gifts[this.#page];
    return gift && (TimeLimitedCtrl.gInst().giftData.get(gift.giftId) ?? gift);
  }

  /** A pack that is gone keeps its page, without a button. */
  #drawOffer({ giftId }: LtGiftInfo): void {
    const { recharge_id, limit } = rowIn(Config.B_116, giftId);
    const offered = TimeLimitedCtrl.gInst().giftData.get(giftId);
    // With a limit of 1, a buyNum of 1 is sold out. A pack that is gone counts as not sold out, so
    // it shows neither the text nor the button.
    const isSoldOut = offered !== undefined && offered.buyNum >= limit;
    const { screen } = this;
    screen.btn_buy.title = `${CommonUtils.getPrice(recharge_id)}元`;
    CommonManager.setItemIconUrl(screen.loader_vip, AttrNameConst.vip_exp);
    screen.lab_exp.text = `+${CommonUtils.getVipExp(recharge_id)}`;
    screen.img_sellOut.visible = isSoldOut;
    screen.group_btn.visible = offered !== undefined && !isSoldOut;
  }

  #turn(by: 1 | -1): void {
    this.#page += by;
    this.draw();
  }

  #buy(): void {
    const gift = this.#gift;
    if (!gift) return;
    // Checked at the tap, because the button stays until checkTimer next runs and removes the
    // pack.
    if (gift.endTime <= ServerTime.gInst().serverTime) ViewMgr.gInst().showTips('礼包已过期');
    else RoleCtrl.gInst().CS_135(rowIn(Config.B_116, gift.giftId).recharge_id);
  }
}
