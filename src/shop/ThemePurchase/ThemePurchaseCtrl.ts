/*
 * Holds the client's lists of bought and claimed packs and works out from them and the server's
 * day whether something is left to offer. Each SC_31500 replaces both lists and notifies the page.
 * Once all packs of the open periods are claimed, the city icon goes and the page closes; a later
 * change of day can bring the icon back.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { Requests } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as messages from './ThemePurchase.messages';

declare module '@/layer/classes' {
  interface Classes {
    ThemePurchaseCtrl: typeof ThemePurchaseCtrl;
  }
}

const { theme_purchase } = UIConstEnum;
const PACKS_A_PERIOD = 7;

/** Sells packs that come day by day, seven to a theme. */
@controller
export class ThemePurchaseCtrl extends CtrlBase<typeof messages> {
  buyList: number[] = [];
  rewards: number[] = [];
  firstLogin = true;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.open_view_fixed, this.open_view_fixed);
    this.onGlobal(MsgType.open_day_change, this.open_day_change);
  }

  CS_31501(rewardId: number): void {
    this.sendSocket(NProtoNum.CS_31501, { rewardId });
  }

  SC_31500({ buyList, rewards }: Of<typeof messages.SC_31500>): void {
    this.buyList = buyList;
    this.rewards = rewards;
    // The day, which says what is for sale, may be told after it.
    Requests.gInst().whenAnswered(this.#leaveWhenSoldOut);
    this.notifyGlobal(MsgType.theme_purchase);
  }

  /**
   * An arrow function in a field keeps its this when it is handed over as a callback.
   */
  readonly #leaveWhenSoldOut = () => {
    if (!this.checkAllBuy()) return;
    CustomActCtrl.gInst().deleteCityIcon(theme_purchase);
    ViewMgr.close(theme_purchase);
  };

  updateLogin(value: number): void {
    ReddotMgr.setValue(theme_purchase, value);
  }

  /** The periods of which a pack is for sale, or was. */
  get openPeriods(): number[] {
    const { open08Days } = GlobalCtrl.gInst();
    // On day 22 packs 1 to 8 have come, which gives the periods [1, 2].
    return [...new Set(packs().flatMap(({ qs, kqts }) => (kqts <= open08Days ? qs : [])))];
  }

  checkAllBuy(): boolean {
    // An open period counts with all its seven packs, even those still to come: on day 16 two
    // claims aren't enough, so the icon stays. Only lengths are compared, so each period needs
    // exactly seven rows and each claim must be listed once.
    return PACKS_A_PERIOD * this.openPeriods.length === this.rewards.length;
  }

  /** The period whose pack comes today, or next. */
  getQs(): string {
    // Day 20 finds pack 6 and gives '1', day 22 gives '2'. After the last pack nothing is found
    // and the highest period is taken.
    const next = packs().find(({ kqts }) => kqts >= GlobalCtrl.gInst().open08Days);
    return String(next?.qs ?? Math.max(...packs().map(({ qs }) => qs)));
  }

  open_view_fixed(viewName: string): void {
    if (viewName === 'CityMain' && this.checkAllBuy()) CustomActCtrl.gInst().deleteCityIcon(theme_purchase);
  }

  /** The icon comes back with the next period. */
  open_day_change(): void {
    const isFirst = this.firstLogin;
    this.firstLogin = false;
    // The first call only lowers the flag. Later ones add the icon if it is missing and something
    // is unclaimed.
    if (isFirst || CustomActCtrl.gInst().hasIcon(theme_purchase) || this.checkAllBuy()) return;
    CustomActCtrl.gInst().addCityIcon({ sysId: theme_purchase });
  }
}

function packs(): Row<'ztzg_246'>[] {
  return Object.values(Config.ztzg_246);
}
