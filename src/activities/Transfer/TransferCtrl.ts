/*
 * Keeps the client's copy of the event and turns it into claim states, red dots and the entry
 * icon. Each message from the server replaces its half of the state, then tells the open page to
 * redraw and sets the dot of that page. Claims only send a request; nothing changes here until the
 * server answers with new lists. The pages hold no state of rewards and ask dayState and
 * rechargeState instead.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { DateUtil } from '@/core/time/DateUtil';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as messages from './Transfer.messages';

declare module '@/layer/classes' {
  interface Classes {
    TransferCtrl: typeof TransferCtrl;
  }
}

const { transfer_enter, transfer_login, transfer_recharge } = UIConstEnum;
/**
 * Has to equal the number of rows in zddl_269.
 */
const DAYS = 7;

/** Welcomes accounts that have moved here: rewards for their first days, and for what they recharge. */
@controller
export class TransferCtrl extends CtrlBase<typeof messages> {
  /**
   * Stays undefined until the first SC_24000, which is how that handler knows a first message from
   * a later one.
   */
  loginDay: number | undefined;
  rewardList: number[] = [];
  rechargeyuan = 0;
  rechargeReward: number[] = [];

  /**
   * Makes the entry's dot the parent of the two page dots, so the methods below set only those
   * two.
   */
  override regNetLit(): void {
    super.regNetLit();
    ReddotMgr.gInst().initKey(transfer_enter, [transfer_login, transfer_recharge]);
  }

  CS_24021(id: number): void {
    this.sendSocket(NProtoNum.CS_24021, { id });
  }

  CS_24023(id: number): void {
    this.sendSocket(NProtoNum.CS_24023, { id });
  }

  SC_24000({ day, rewardList }: Of<typeof messages.SC_24000>): void {
    // Has to run before loginDay is set. It fires for a first message on day 1 only, not for one
    // on day 2 or for a repeat.
    if (this.loginDay === undefined && day === 1) this.notifyGlobal(MsgType.transfer_open);
    this.loginDay = day;
    this.rewardList = rewardList;
    // Sent after the fields are set, because the page reads them from here when it redraws.
    this.notifyGlobal(MsgType.transfer_login);
    this.loginRed();
  }

  SC_24002({ recharge, rewardList }: Of<typeof messages.SC_24002>): void {
    this.rechargeyuan = recharge;
    this.rechargeReward = rewardList;
    this.notifyGlobal(MsgType.transfer_recharge);
    this.enterIcon();
    this.rechargeRed();
  }

  /** The page of the days goes when all are claimed. */
  get hideLoginView(): boolean {
    return this.rewardList.length >= DAYS;
  }

  dayState({ bh, ts }: Row<'zddl_269'>): ClaimState {
    // With loginDay 3 and rows 1 and 2 claimed, row 3 is ready and row 4 is not. Before the first
    // message the day counts as 0, so no row is ready.
    return claimState(this.rewardList.includes(bh), (this.loginDay ?? 0) >= ts);
  }

  rechargeState({ bh, lc }: Row<'zdlc_269'>): ClaimState {
    return claimState(this.rechargeReward.includes(bh), this.rechargeyuan >= lc);
  }

  /**
   * Runs on SC_24002 alone, so a change to the days shows on the icon with the next message about
   * recharges.
   */
  enterIcon(): void {
    // Both halves must be done: seven days and as many recharge rows as the table has, six at
    // present.
    const isOver = this.hideLoginView && this.rechargeReward.length >= Object.keys(Config.zdlc_269).length;
    if (isOver) CustomActCtrl.gInst().deleteCityIcon(transfer_enter);
    else CustomActCtrl.gInst().addCityIcon({ sysId: transfer_enter, endTime: DateUtil.get8Hourse() });
  }

  loginRed(): void {
    const isReady = Object.values(Config.zddl_269).some((row) => this.dayState(row) === ClaimState.Ready);
    ReddotMgr.setValue(transfer_login, isReady);
  }

  rechargeRed(): void {
    const isReady = Object.values(Config.zdlc_269).some(
      (row) => this.rechargeState(row) === ClaimState.Ready,
    );
    ReddotMgr.setValue(transfer_recharge, isReady);
  }
}
