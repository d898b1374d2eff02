/*
 * Runs the week card: buying it, claiming what comes with it at once, and claiming the days. The
 * replies lie in SC_23808Data of the controller, and draw derives the whole panel from them, so
 * the view has no state of its own. The main button changes its role with the purchase: it orders
 * the product before and claims the days after. The reward of the purchase has a button apart,
 * which sends an id of its own.
 */
import { EventPanel } from '@/activities/container/EventPanel';
import { panel } from '@/activities/container/panel';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { PassKind } from '@/tables/PassKind';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { Constant } from '../constants';
import type * as NorthFish from '../NorthFish.pkg';
import { NorthFishCtrl } from '../NorthFishCtrl';
import { periodOf } from '../periodOf';
import { showSwimmer } from '../showSwimmer';

/**
 * Sent as the id for the reward of the purchase itself; a claim of the days sends no id.
 */
const OF_THE_PURCHASE = -1;
/** No pet, which would stand on clouds. */
const SWIMMER = 'kun_3';

const store = () => NorthFishCtrl.gInst();
const card = () => store().SC_23808Data;
const period = () => periodOf(UIConstEnum.north_fish_weekCard);
/**
 * Before the first reply there is no data, and the card counts as not bought.
 */
const isBought = () => (card()?.buy ?? 0) > 0;

/** A card for the days of the event. */
@panel(UIConstEnum.north_fish_weekCard)
export class NorthFishWeekCardView extends component<typeof NorthFish.NorthFishWeekCardView, EventPanel>(
  'NorthFish',
  'NorthFishWeekCardView',
  EventPanel,
) {
  override onConstruct(): void {
    this.timePrefix = '活动时间：';
    this.buyBtn.onClick(buyOrClaim);
    this.getBtn.onClick(() => {
      if (isBought()) store().CS_23865(OF_THE_PURCHASE);
      else ViewMgr.gInst().showTips('解锁后可领取');
    });
  }

  override open(activity: CustomActVo): void {
    super.open(activity);
    showSwimmer(this, SWIMMER);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.update_northFish_weekCard, this.draw, this);
  }

  override draw(): void {
    const hasReward = Boolean(card()?.buyReward);
    const price = CommonUtils.getPrice(productOf());
    // Both are needed: a card whose reward is still waiting stays on the first page.
    this.c1.selectedPage = isBought() && hasReward ? 'claimed' : 'waiting';
    this.rewardList.show(CommonUtils.getConstItems(Constant.WithTheCard), (cell, item) => cell.setData(item));
    this.getBtn.greyed = !isBought();
    this.getBtn.checkNotice = isBought() && !hasReward;
    this.buyBtn.title = isBought() ? '领 取' : `${price}元购买`;
    // Before the purchase the button needs a price above 0 to show; afterwards it stays, as it
    // then claims.
    this.buyBtn.visible = isBought() || price > 0;
    this.#drawDays();
  }

  #drawDays(): void {
    const data = card();
    if (!data) return;
    const days = DBRecord.fetchKvs('bmykzk_264', { qs: period() });
    if (!days.length) {
      console.log('没有配置数据');
      return;
    }
    const hasCome = ({ ts }: Row<'bmykzk_264'>) => data.actDay >= ts;
    // With the card, actDay 2 and only day 1 in both lists, day 1 is claimed, day 2 is ready and
    // day 3 is not yet reached. Without the card the paid side is idle and locked on all days,
    // whatever buyList holds.
    const rows = days.map((day) => ({
      day,
      free: claimState(data.freeList.includes(day.ID), hasCome(day)),
      paid: isBought() ? claimState(data.buyList.includes(day.ID), hasCome(day)) : ClaimState.Idle,
      isLocked: !isBought(),
    }));
    this.list.show(rows, (row, { day, ...states }) => row.setData(day, hasCome(day), states));
    // Goes to the first day still to come: on day 2 that is the third row, index 2. Once all days
    // have come findIndex gives -1, and the 0 takes the list to its top.
    this.list.scrollTo(
      Math.max(
        0,
        days.findIndex((day) => !hasCome(day)),
      ),
    );
    // Before the purchase this button pays instead of claiming, so a free reward that waits does
    // not mark it.
    this.buyBtn.checkNotice =
      isBought() && rows.some(({ free, paid }) => [free, paid].includes(ClaimState.Ready));
  }
}

/**
 * The table has rows of other kinds as well, hence the search by both kind and period. No row
 * gives 0.
 */
function productOf(): number {
  return DBRecord.fetchKvs('zl_010', { lx: PassKind.FishCard, qs: period() })[0]?.cz ?? 0;
}

function buyOrClaim(): void {
  if (isBought()) store().CS_23865();
  else RoleCtrl.gInst().CS_135(productOf());
}
