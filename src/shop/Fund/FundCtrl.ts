/*
 * Keeps the client's copy of the fund records and works out from it what is bought, ready or
 * claimed. SC_21700 replaces the copy, then sets the red dots, then tells the views, which ask the
 * state methods again. A request through CS_21701 changes nothing here; its effect shows with the
 * next message. A new level of the role alters no record, so it triggers the dots and the tip by
 * itself.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { ServerTime } from '@/core/time/ServerTime';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as messages from './Fund.messages';
import type { FundStruct } from './Fund.messages';
import { type DailyFund, FundType } from './FundType';
import { dayOf } from './term';

type Level = Row<'czjj_239'>;
type Day = Row<'czhhjj_238'>;

const { fund, fund_grow, fund_super, fund_luxury, fund_Tips } = UIConstEnum;

/** Knows what the player has bought and claimed of each fund. */
@controller
export class FundCtrl extends CtrlBase<typeof messages> {
  FundMap: ReadonlyMap<FundType, FundStruct> = new Map();
  /** The bonus for both funds that pay by day is claimed. */
  isGetActivate = false;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.role_level_update, this.checkRed);
    this.onGlobal(MsgType.role_level_update, this.checkleiji);
    // Puts the three funds under one parent, whose dot lights when one of theirs does.
    ReddotMgr.gInst().initKey(fund, [fund_grow, fund_super, fund_luxury]);
  }

  SC_21700({ infoList, isGetActivate }: Of<typeof messages.SC_21700>): void {
    this.isGetActivate = isGetActivate;
    // Must be stored before the two calls below, since the dots and the views read from it.
    this.FundMap = new Map(infoList.map((record) => [record.type, record]));
    this.checkRed();
    this.notifyGlobal(MsgType.fund);
  }

  /** Claims a row, or all that a stage of growth or, with 0, another fund has ready; `BONUS` has no rows. */
  CS_21701(type: number, param = 0): void {
    this.sendSocket(NProtoNum.CS_21701, { type, param });
  }

  /**
   * Picks the nth row of the fund: growth at stage 3 gives 23804. The daily funds have one row
   * each, which the default finds; a missing row gives 0.
   */
  getChargeId(kind: FundType, stage = 1): number {
    return DBRecord.fetchKvs('jjid_238', { jjlx: kind })[stage - 1]?.cz ?? 0;
  }

  checkIsBuy(kind: FundType, stage = 1): boolean {
    return this.FundMap.get(kind)?.buyProductIdList.includes(this.getChargeId(kind, stage)) ?? false;
  }

  isReached({ wjdj }: Level): boolean {
    return (RoleCtrl.gInst().getRoleInfo()?.level ?? 0) >= wjdj;
  }

  freeState(row: Level): ClaimState {
    return claimState(isIn(row, this.FundMap.get(FundType.grow)?.freeList), this.isReached(row));
  }

  paidState(row: Level): ClaimState {
    // Not bought counts as idle even when the level is reached, so it lights no dot; the free half
    // is judged apart from it.
    if (!this.checkIsBuy(FundType.grow, row.js)) return ClaimState.Idle;
    return claimState(isIn(row, this.FundMap.get(FundType.grow)?.buyList), this.isReached(row));
  }

  isWaiting(row: Level): boolean {
    return this.freeState(row) === ClaimState.Ready || this.paidState(row) === ClaimState.Ready;
  }

  hasCome({ jjlx, dlts }: Day): boolean {
    const { serverTime } = ServerTime.gInst();
    // Without a record the start is taken as now, which makes it day 1: the first day has come and
    // the later ones have not.
    return dayOf(this.FundMap.get(jjlx)?.startTime ?? serverTime, serverTime) >= dlts;
  }

  dayState(row: Day): ClaimState {
    // Idle has two meanings here, not bought or not yet come; hasCome tells them apart.
    if (!this.checkIsBuy(row.jjlx)) return ClaimState.Idle;
    return claimState(isIn(row, this.FundMap.get(row.jjlx)?.buyList), this.hasCome(row));
  }

  checkRed(): void {
    this.growRed();
    this.superRed(FundType.super, fund_super);
    this.superRed(FundType.luxury, fund_luxury);
  }

  growRed(): void {
    // Before the first message nothing counts as claimed, so each level reached would light the
    // dot wrongly.
    if (!this.FundMap.has(FundType.grow)) return;
    const isLit = Object.values(Config.czjj_239).some((row) => this.isWaiting(row));
    ReddotMgr.setValue(fund_grow, isLit);
  }

  superRed(kind: DailyFund, key: number): void {
    if (!this.FundMap.has(kind)) return;
    const days = DBRecord.fetchKvs('czhhjj_238', { jjlx: kind });
    // Handed over as a function, so the records and the clock are read when it is called.
    ReddotMgr.setValue(key, () => days.some((row) => this.dayState(row) === ClaimState.Ready));
  }

  /** Tells whoever has come to a level of the fund of growth what waits there. */
  checkleiji(): void {
    const record = this.FundMap.get(FundType.grow);
    const level = RoleCtrl.gInst().getRoleInfo()?.level ?? 0;
    const rows = Object.values(Config.czjj_239);
    // Exact match: reaching 30 opens the tip, reaching 31 does not.
    if (!record || !rows.some(({ wjdj }) => wjdj === level)) return;
    // Counts everything unclaimed up to this level, paid rewards included even if the stage is not
    // bought, so the tip shows what buying would add.
    const waiting = rows
      .filter((row) => this.isReached(row))
      .flatMap(({ id, reward1, reward2 }) => [
        ...(record.freeList.includes(id) ? [] : reward1),
        ...(record.buyList.includes(id) ? [] : reward2),
      ]);
    // Only the first entry's amount is shown; the rows begin with jade, so that is the total of
    // jade.
    const [first] = CommonUtils.combinItemData(CommonUtils.makeItemListArr(waiting));
    if (first && !CommonUtils.isIosHide()) ViewMgr.open(fund_Tips, first.count);
  }
}

/**
 * A missing list counts as nothing claimed.
 */
const isIn = ({ id }: { readonly id: number }, claimed: readonly number[] = []) => claimed.includes(id);
