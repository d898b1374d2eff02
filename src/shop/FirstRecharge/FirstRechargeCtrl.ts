/*
 * Holds the client's record of the offer, keeps the red dot in step with it and decides when the
 * offer comes up unasked. Each SC_21500 message replaces the record; checkRed then sets the dot,
 * copies the lists and sends the notice on which an open window redraws. Reminders take another
 * path: they all meet in updateOpen, which does nothing until a message has arrived and the
 * activity is open.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './FirstRecharge.messages';

declare module '@/layer/classes' {
  interface Classes {
    FirstRechargeCtrl: typeof FirstRechargeCtrl;
  }
}

const { first_charge } = UIConstEnum;
/** Between these stages the offer shows itself: as a bubble in the city, after a defeat, after one victory. */
const [IN_CITY, AFTER_DEFEAT, AFTER_STAGE] = [201201, 201202, 201203];
/**
 * A product, as found in rechargeIds, not the ID of a row.
 */
const FIRST_TIER = 111;
/** What reminds of the offer. */
enum Reminder {
  City = 1,
  Victory,
  Defeat,
}
/** The first tier gives its rewards day by day. */
export const DAYS = 3;

/** Knows what the player has of the offer for a first recharge, and when to remind him of it. */
@controller
export class FirstRechargeCtrl extends CtrlBase<typeof messages> {
  /**
   * Null until the first message arrives; until then no reward counts as claimable and the offer
   * doesn't count as finished.
   */
  actVo_21500: messages.SC_21500 | null = null;
  /**
   * This list and the next are taken from actVo_21500 by checkRed, so that readers needn't deal
   * with null.
   */
  getList: readonly number[] = [];
  rechargeIds: readonly number[] = [];
  /** The city hasn't been seen yet. */
  loginFirst = true;
  /** The offer comes back when the pictorial closes. */
  openTujian = false;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.first_charge_open, this.updateOpen);
    this.onGlobal(MsgType.first_charge_fail, this.first_charge_fail);
    this.onGlobal(MsgType.open_view_fixed, this.open_view_fixed);
  }

  /** Claims a reward. */
  CS_21501(actId: number, cfgId: number): void {
    this.sendSocket(NProtoNum.CS_21501, { actId, cfgId });
  }

  SC_21500(progress: messages.SC_21500): void {
    console.log('SC_21500', progress);
    this.actVo_21500 = progress;
    this.checkRed();
    if (!this.checkALlBuy()) return;
    CustomActCtrl.gInst().deleteCityIcon(first_charge);
    this.notifyGlobal(MsgType.first_charge_close);
  }

  checkRed(): void {
    const { actId = 0, getList = [], rechargeIds = [] } = this.actVo_21500 ?? {};
    // The dot is filed under the type of the activity's row. Before the first message actId is 0,
    // and first_charge steps in if no row is found.
    ReddotMgr.setValue(Config.huodong_209[actId]?.type ?? first_charge, () => this.checkReward());
    // The lists must be in place before the notice goes out, because the window reads them while
    // it redraws.
    Object.assign(this, { getList, rechargeIds });
    this.notifyGlobal(MsgType.first_charge);
  }

  checkReward(): boolean {
    return Object.values(Config.shouc_228).some((row) => this.isClaimable(row));
  }

  /**
   * A row must be due, bought and unclaimed. IDs 1 to 3 are also day numbers, so with two open
   * days rows 1 and 2 are due and 3 isn't; rows from 4 on are due at once. The zone's claim
   * handler applies the same conditions, and the two have to agree, or the dot would light for a
   * claim that is turned down.
   */
  isClaimable({ ID, cz }: Row<'shouc_228'>): boolean {
    const progress = this.actVo_21500;
    const hasCome = ID > DAYS || GlobalCtrl.gInst().openDays >= ID;
    return hasCome && !!progress?.rechargeIds.includes(cz) && !progress.getList.includes(ID);
  }

  /**
   * Buying everything isn't enough: each row must be claimed too. Without a message the answer is
   * false, so an offer that isn't known yet isn't taken for a finished one.
   */
  checkALlBuy(): boolean {
    const progress = this.actVo_21500;
    return (
      progress !== null &&
      Object.values(Config.shouc_228).every(
        ({ ID, cz }) => progress.getList.includes(ID) && progress.rechargeIds.includes(cz),
      )
    );
  }

  open_view_fixed(name: string): void {
    // The flag is cleared in updateOpen only while the offer runs, so a visit to the city before
    // that leaves the reminder for a later visit.
    if (name === 'CityMain' && this.loginFirst) this.updateOpen(Reminder.City);
  }

  first_charge_fail(): void {
    this.updateOpen(Reminder.Defeat);
  }

  /** Reminds of the offer while it runs, at the stages meant for that. */
  updateOpen(kind: Reminder): void {
    if (!this.#isRunning) return;
    if (kind === Reminder.City) {
      this.loginFirst = false;
      if (isBetween(IN_CITY)) this.notifyGlobal(MsgType.first_charge_tips);
    }
    if (kind === Reminder.Victory && isAt(AFTER_STAGE)) {
      this.notifyGlobal(MsgType.first_charge_tips);
      ViewMgr.open(first_charge, this.actVo_21500);
    }
    // Buying the first tier ends the reminders after a defeat; the other tiers don't count here.
    const isWanted = isBetween(AFTER_DEFEAT) && !this.rechargeIds.includes(FIRST_TIER);
    if (kind === Reminder.Defeat && isWanted) ViewMgr.open(first_charge, this.actVo_21500);
  }

  get #isRunning(): boolean {
    const { actId } = this.actVo_21500 ?? {};
    return Boolean(actId && CustomActCtrl.gInst().getActVoByUid(actId)?.getIsOpen());
  }
}

/**
 * Both ends count: with [1003, 3010], stage 1003 passes and 3011 doesn't. A missing constant gives
 * 0 to 0, which no stage above 0 can meet.
 */
function isBetween(constant: number): boolean {
  const [first = 0, last = 0] = CommonUtils.getConstCfg(constant)?.other[0] ?? [];
  const { curGuankaid } = MainLineGuajiVo.gInst();
  return first <= curGuankaid && curGuankaid <= last;
}

/**
 * Looks at the first number alone. If the constant is missing, stage is undefined and equals no
 * stage number.
 */
function isAt(constant: number): boolean {
  const [stage] = CommonUtils.getConstCfg(constant)?.other[0] ?? [];
  return MainLineGuajiVo.gInst().curGuankaid === stage;
}
