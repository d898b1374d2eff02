/*
 * Holds the latest sign-in message and judges from it which days and streak rewards can be
 * claimed. Sending a claim changes nothing here; only SC_21400 does, which stores the message,
 * sets the red dot and notifies the view. Before the first message no reward counts as reached or
 * claimed.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { grouped } from '@/tables/grouped';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as messages from './DailyCheck.messages';
import type { SC_21400 } from './DailyCheck.messages';
import { SecondReward } from './SecondReward';

const { welfare_hall, daily_check, daily_deals } = UIConstEnum;

/** Keeps the rewards for signing in, day by day and for days in a row. */
@controller
export class WelfareCtrl extends CtrlBase<typeof messages> {
  checkData: SC_21400 | null = null;
  #days?: Map<number, Row<'mrqd_114'>[]>;
  #streaks?: Map<number, Row<'mrqdjl_114'>[]>;

  override regNetLit(): void {
    super.regNetLit();
    ReddotMgr.gInst().initKey(welfare_hall, [daily_check, daily_deals]);
  }

  CS_21401(cfgId: number): void {
    this.sendSocket(NProtoNum.CS_21401, { cfgId });
  }

  CS_21403(cfgId: number): void {
    this.sendSocket(NProtoNum.CS_21403, { cfgId });
  }

  SC_21400(message: SC_21400): void {
    // Stored before the dot is worked out, because dayState, streakState and secondReward read
    // checkData and not the message passed in. The other way round, the dot would lag one message
    // behind.
    this.checkData = message;
    ReddotMgr.setValue(daily_check, this.#isAnythingReady(message));
    this.notifyGlobal(MsgType.daily_check_update);
  }

  /** The days of a round. */
  getCheckData(round: number): readonly Row<'mrqd_114'>[] {
    // Grouped on first use and kept from then on; an unknown round gives an empty list.
    this.#days ??= grouped(Object.values(Config.mrqd_114), ({ gk }) => gk);
    return this.#days.get(round) ?? [];
  }

  /** The rewards for days in a row. */
  getLxRewward(round: number): readonly Row<'mrqdjl_114'>[] {
    this.#streaks ??= grouped(Object.values(Config.mrqdjl_114), ({ lc }) => lc);
    return this.#streaks.get(round) ?? [];
  }

  /**
   * On day 9, with 104 absent from rewardList, the fourth day is ready, since 9 >= 4.
   */
  dayState({ id, ts }: Row<'mrqd_114'>): ClaimState {
    const { day = 0, rewardList = [] } = this.checkData ?? {};
    return claimState(rewardList.includes(id), day >= ts);
  }

  streakState({ id, ljts }: Row<'mrqdjl_114'>): ClaimState {
    const { continuousDay = 0, continuousList = [] } = this.checkData ?? {};
    return claimState(continuousList.includes(id), continuousDay >= ljts);
  }

  /** The second reward belongs to today, once the first is claimed. */
  secondReward(row: Row<'mrqd_114'>): SecondReward {
    // Only the day is compared, not the round, so the row has to come from the round in checkData.
    const { day, doubleReward } = this.checkData ?? {};
    const isDue = row.ts === day && this.dayState(row) === ClaimState.Taken;
    // Taken also stands for days that have no second reward to offer. NeedsPayment is 0, hence the
    // check against undefined and not for truth.
    return isDue && doubleReward !== undefined ? doubleReward : SecondReward.Taken;
  }

  /**
   * A second reward that still needs a payment lights no dot.
   */
  #isAnythingReady({ round, continuousRound }: SC_21400): boolean {
    return (
      this.getLxRewward(continuousRound).some((row) => this.streakState(row) === ClaimState.Ready) ||
      this.getCheckData(round).some(
        (row) => this.dayState(row) === ClaimState.Ready || this.secondReward(row) === SecondReward.Ready,
      )
    );
  }
}
