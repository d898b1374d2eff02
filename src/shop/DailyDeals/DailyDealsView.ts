/*
 * Draws the panel of the daily deals: a list of today's gifts and, below one controller, the
 * bundle offer, the claim of everything or the end. Opening fills in what comes from the tables,
 * then draws what depends on the player; each message of the controller repeats only the latter.
 * Buying and claiming just send requests, so the screen changes when the server's answer arrives.
 */
import { panel } from '@/activities/container/panel';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { Constant } from './constants';
import type * as DailyDeals from './DailyDeals.pkg';
import { DailyDealsCtrl } from './DailyDealsCtrl';

/**
 * Has to equal the number of gifts offered on a day, or the page for a finished day comes at the
 * wrong time.
 */
const GIFTS_A_DAY = 4;
const ALL = 0;

/**
 * Looked up on each call, so loading this module doesn't need the table yet.
 */
const bundle = () => CommonUtils.getConstNum(Constant.Bundle);

/** Gifts for a day: a free one, and some to buy one by one or all together for less. */
@panel(UIConstEnum.daily_deals)
export class DailyDealsView extends component<typeof DailyDeals.DailyDealsView>(
  'DailyDeals',
  'DailyDealsView',
) {
  override onConstruct(): void {
    this.buyBtn.onClick(() => RoleCtrl.gInst().CS_135(bundle()));
    this.yijianBtn.onClick(() => {
      const deals = DailyDealsCtrl.gInst();
      deals.CS_21801(deals.actVo?.actId ?? 0, ALL);
    });
  }

  open(): void {
    showScenery(this, UIConstEnum.daily_deals);
    CommonManager.setItemIconUrl(this.costIcon, AttrNameConst.vip_exp);
    this.discountLb.text = `${CommonUtils.getConstNum(Constant.Discount)}折`;
    this.getLb.text = `+${CommonUtils.getVipExp(bundle())}`;
    this.buyBtn.title = `${CommonUtils.getPrice(bundle())}元打包`;
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    // Registering and removing go through the same call with the same handler.
    GameWorld.control.register(on, MsgType.daily_deals, this.#draw, this);
  }

  #draw(): void {
    const deals = DailyDealsCtrl.gInst();
    const gifts = Object.values(Config.M_117).filter(isOfferedToday);
    this.list.show(gifts, (row, gift, index) => row.setData(gift, index));
    const claimed = gifts.filter((gift) => deals.stateOf(gift) === ClaimState.Taken);
    // One paid gift ends the offer, just as the zone then bars the bundle. Claiming the free gift
    // doesn't, since it never enters buyList. Before the first message the bundle shows too.
    const isBundleLeft = !deals.actVo?.buyList.length;
    if (isBundleLeft) this.buyBtn.playEff();
    else this.buyBtn.clearEff();
    // With two of four gifts claimed the page is 'claim'; with all four it is 'over'.
    if (isBundleLeft) this.offerCtrl.selectedPage = 'bundle';
    else this.offerCtrl.selectedPage = claimed.length === GIFTS_A_DAY ? 'over' : 'claim';
  }
}

/**
 * Has to choose the same rows as offeredTo in the zone, or the list shows gifts that can't be
 * bought or claimed.
 */
function isOfferedToday({ kfts: [[first = 0, last = 0] = []] }: Row<'M_117'>): boolean {
  const { openDays } = GlobalCtrl.gInst();
  return first <= openDays && openDays <= last;
}
