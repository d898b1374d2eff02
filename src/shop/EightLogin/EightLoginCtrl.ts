import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as messages from './EightLogin.messages';

declare module '@/layer/classes' {
  interface Classes {
    EightLoginCtrl: typeof EightLoginCtrl;
  }
}

const { eight_login } = UIConstEnum;

/** Keeps on how many days a newcomer has come, and which of their gifts he has. */
@controller
export class EightLoginCtrl extends CtrlBase<typeof messages> {
  loginDays = 0;
  dayList: number[] = [];
  /** The last day of the gifts. */
  readonly showDay = 8;
  /** The server's latest day, and whether its count has come before it. */
  #day = 0;
  #isAhead = false;

  override regNetLit(): void {
    super.regNetLit();
    ReddotMgr.gInst().initKey(eight_login, []);
    this.onGlobal(MsgType.eight_login_update, this.checkRed);
    this.onGlobal(MsgType.open_day_change, this.checkDelete);
  }

  SC_10140({ loginDays, dayList }: Of<typeof messages.SC_10140>): void {
    this.#isAhead = this.loginDays > 0 && loginDays > this.loginDays;
    Object.assign(this, { loginDays, dayList });
    this.notifyGlobal(MsgType.eight_login_update);
    if (this.delete()) CustomActCtrl.gInst().deleteCityIcon(eight_login);
  }

  CS_10141(day: number): void {
    this.sendSocket(NProtoNum.CS_10141, { day });
  }

  SC_10142({ result, rewardDay }: Of<typeof messages.SC_10142>): void {
    if (!result) return;
    this.dayList.push(rewardDay);
    this.notifyGlobal(MsgType.eight_login_update);
    if (this.delete()) this.#end();
  }

  /** Whether it is over: the days have passed, or everything is claimed. */
  delete(): boolean {
    return this.loginDays > this.showDay || this.dayList.length >= this.getMaxDay();
  }

  getMaxDay(): number {
    return Math.max(...Object.values(Config.B_115).map(({ id }) => id));
  }

  getState(day: number): ClaimState {
    return claimState(this.dayList.includes(day), day <= this.loginDays);
  }

  checkRed(): void {
    const isAnyReady = Object.values(Config.B_115).some(({ id }) => this.getState(id) === ClaimState.Ready);
    ReddotMgr.setValue(eight_login, isAnyReady);
  }

  /** A new day counts at once, unless the server has counted it already. Each login tells the day, too. */
  checkDelete(): void {
    const { open08Days } = GlobalCtrl.gInst();
    if (open08Days === this.#day) return;
    if (this.#day && !this.#isAhead) this.loginDays++;
    this.#day = open08Days;
    this.#isAhead = false;
    if (this.delete()) this.#end();
    else this.notifyGlobal(MsgType.eight_login_update);
  }

  #end(): void {
    CustomActCtrl.gInst().deleteCityIcon(eight_login);
    ViewMgr.close(eight_login);
  }
}
