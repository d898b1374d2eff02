import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { ConfigHelp } from '@/tables/ConfigHelp';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { dayState, isAnyReady } from './claims';
import type * as messages from './Fund.messages';
import type { FundStruct } from './Fund.messages';
import { type FundOffer, offerOf } from './FundOffer';
import { type DailyFund, FundType } from './FundType';

const { fund, fund_grow, fund_super, fund_luxury, fund_Tips } = UIConstEnum;

/** Keeps what the player has of each fund. */
@controller
export class FundCtrl extends CtrlBase<typeof messages> {
  FundMap: ReadonlyMap<FundType, FundStruct> = new Map();
  /** The bonus for both funds that pay by day is claimed. */
  isGetActivate = false;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.role_level_update, this.checkRed);
    this.onGlobal(MsgType.role_level_update, this.checkleiji);
    ReddotMgr.gInst().initKey(fund, [fund_grow, fund_super, fund_luxury]);
  }

  SC_21700({ infoList, isGetActivate }: Of<typeof messages.SC_21700>): void {
    this.isGetActivate = isGetActivate;
    this.FundMap = new Map(infoList.map((record) => [record.type, record]));
    this.checkRed();
    this.notifyGlobal(MsgType.fund);
  }

  /** Claims a row, or all that a stage of growth or, with 0, another fund has ready; `BONUS` has no rows. */
  CS_21701(type: number, param = 0): void {
    this.sendSocket(NProtoNum.CS_21701, { type, param });
  }

  getChargeId(kind: FundType, stage = 1): number {
    return ConfigHelp.fetchKvs(Config.jjid_238, { jjlx: kind })[stage - 1]?.cz ?? 0;
  }

  checkIsBuy(kind: FundType, stage = 1): boolean {
    return this.FundMap.get(kind)?.buyProductIdList.includes(this.getChargeId(kind, stage)) ?? false;
  }

  /** What the player is told before he buys. */
  getFundBuyData(kind: FundType, stage = 1): FundOffer {
    return offerOf(kind, stage);
  }

  checkRed(): void {
    this.growRed();
    this.superRed(FundType.super, fund_super);
    this.superRed(FundType.luxury, fund_luxury);
  }

  growRed(): void {
    if (this.FundMap.has(FundType.grow))
      ReddotMgr.setValue(fund_grow, Object.values(Config.czjj_239).some(isAnyReady));
  }

  superRed(kind: DailyFund, key: number): void {
    if (!this.FundMap.has(kind)) return;
    const days = ConfigHelp.fetchKvs(Config.czhhjj_238, { jjlx: kind });
    ReddotMgr.setValue(
      key,
      days.some((row) => dayState(row) === ClaimState.Ready),
    );
  }

  /** Tells whoever has reached a level of the fund of growth what waits there. */
  checkleiji(): void {
    const record = this.FundMap.get(FundType.grow);
    const level = RoleCtrl.gInst().getRoleInfo()?.level ?? 0;
    const rows = Object.values(Config.czjj_239);
    if (!record || !rows.some(({ wjdj }) => wjdj === level)) return;
    const waiting = rows
      .filter(({ wjdj }) => wjdj <= level)
      .flatMap(({ id, reward1, reward2 }) => [
        ...(record.freeList.includes(id) ? [] : reward1),
        ...(record.buyList.includes(id) ? [] : reward2),
      ]);
    const [first] = CommonUtils.combinItemData(CommonUtils.makeItemListArr(waiting));
    if (first && !CommonUtils.isIosHide()) ViewMgr.open(fund_Tips, first.count);
  }
}
