/*
 * Draws the window of a daily fund: a card for each day, the time left, the bonus for owning both
 * daily funds, and one button that buys or claims. `#draw` reads the state afresh from FundCtrl on
 * opening and on each fund message, so the click handlers send a request or open the purchase
 * window and redraw nothing themselves. Subclasses vary all this through `kind`.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { Constant } from './constants';
import type * as Fund from './Fund.pkg';
import { FundCtrl } from './FundCtrl';
import { getFundBuyData } from './FundOffer';
import { BONUS, type DailyFund, FundType } from './FundType';
import { TERM } from './term';

/**
 * Gives a fund's view id, which picks the scenery and is the key of the red dot, so another daily
 * fund would need an entry here.
 */
const SYSTEMS = {
  [FundType.super]: UIConstEnum.fund_super,
  [FundType.luxury]: UIConstEnum.fund_luxury,
} as const;

/** A fund that pays every day, for ten days. */
@panel(UIConstEnum.fund_super)
export class FundSuperView extends component<typeof Fund.FundSuperView>('Fund', 'FundSuperView') {
  readonly #left = new Countdown((seconds) => {
    this.timeLb.visible = seconds > 0;
    this.timeLb.title = DateUtil.formatUsedTime2(seconds);
  });

  protected get kind(): DailyFund {
    return FundType.super;
  }

  override onConstruct(): void {
    this.getBtn.onClick(claimBonus);
    this.buyBtn.onClick(this.#buyOrClaim, this);
  }

  open(): void {
    showScenery(this, SYSTEMS[this.kind]);
    this.#draw();
  }

  close(): void {
    this.#left.stop();
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fund, this.#draw, this);
    ReddotMgr.registerEvent(on, SYSTEMS[this.kind], this.buyBtn.redImg);
  }

  #draw(): void {
    const funds = FundCtrl.gInst();
    const isBought = funds.checkIsBuy(this.kind);
    const price = CommonUtils.getPrice(funds.getChargeId(this.kind));
    // A fund without an entry counts as started at 0, so its end is TERM after that, not after the
    // present.
    this.#left.startUntil((funds.FundMap.get(this.kind)?.startTime ?? 0) + TERM);
    this.list.show(DBRecord.fetchKvs('czhhjj_238', { jjlx: this.kind }), (card, day) => card.setData(day));
    this.bonusCtrl.selectedPage = funds.isGetActivate ? 'claimed' : 'waiting';
    this.firstList.show(CommonUtils.getConstItems(Constant.BothFunds), (cell, item) => cell.setData(item));
    // The notice tells that both funds are owned; that the bonus is already claimed shows through
    // `bonusCtrl`, whose `claimed` page hides this button.
    this.getBtn.checkNotice = hasBoth();
    this.buyBtn.title = isBought ? '一键领取' : `${price}元购买`;
  }

  #buyOrClaim(): void {
    const funds = FundCtrl.gInst();
    // The same test picks the button's title in `#draw`, so the two must change together.
    if (funds.checkIsBuy(this.kind)) funds.CS_21701(this.kind);
    else ViewMgr.open(UIConstEnum.fund_Buy, getFundBuyData(this.kind));
  }
}

function hasBoth(): boolean {
  return FundCtrl.gInst().checkIsBuy(FundType.super) && FundCtrl.gInst().checkIsBuy(FundType.luxury);
}

function claimBonus(): void {
  // BONUS goes where a fund's kind goes otherwise, as the bonus belongs to no single fund.
  if (hasBoth()) FundCtrl.gInst().CS_21701(BONUS);
  else ViewMgr.gInst().showTips('同时解锁超值基金和豪华基金可领取');
}
