/*
 * Holds the client's copy of the guild trial and is the one place where its pages send requests.
 * Each SC_ method takes an answer, and most of them store it and then raise a global event on
 * which the open pages redraw. SC_21002 brings the whole of trialData, while later answers merge
 * their fields into that same object. The two red dots are worked out from this state, so they are
 * updated after it has been stored.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as messages from './ZongZuTrial.messages';
import type { SectBeastSectRank } from './ZongZuTrial.messages';

declare module '@/layer/classes' {
  interface Classes {
    ZongZuTrialCtrl: typeof ZongZuTrialCtrl;
  }
}

/** What so much damage brings. */
export interface DamageReward {
  readonly cfg: Row<'zzssjl_217'>;
  readonly statue: ClaimState;
}

/** The trial of the guild: its members hurt a beast, and another guild tries to hurt it more. */
@controller
export class ZongZuTrialCtrl extends CtrlBase<typeof messages> {
  /** Undefined until the server has told it. */
  trialData: Of<typeof messages.SC_21002> | undefined;
  /** Whether the latest battle that was won is the player's best; the page of its result says so. */
  isNewRecord = false;
  /** Who has won most often stands first. */
  beastSectRankData: readonly SectBeastSectRank[] = [];

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.open_day_change, this.updateDayRed);
  }

  /**
   * Both ends count as open, and before the first SC_21002 the trial counts as closed.
   */
  isOpenChallenge(): boolean {
    if (!this.trialData) return false;
    const { openTime, endTime } = this.trialData;
    const { serverTime } = GlobalCtrl.gInst();
    return openTime <= serverTime && serverTime <= endTime;
  }

  /** Those of this period's beast. */
  getRewards(): DamageReward[] {
    if (!this.trialData) return [];
    const { type, totalDamage, getList } = this.trialData;
    const rows = Object.values(Config.zzssjl_217).filter(({ lx }) => lx === type);
    // A row is reached once the damage equals shz: with 500 damage the row for 500 is reached and
    // the one for 501 is not. Rows whose id is in getList are passed on as claimed.
    return rows.map((cfg) => ({
      cfg,
      statue: claimState(getList.includes(cfg.id), totalDamage >= cfg.shz),
    }));
  }

  /** Asks for the player's trial. */
  CS_21001(): void {
    this.sendSocket(NProtoNum.CS_21001);
  }

  /** Fights the beast. */
  CS_21003(): void {
    this.sendSocket(NProtoNum.CS_21003);
  }

  /** Claims all rewards that the player has earned. */
  CS_21005(): void {
    this.sendSocket(NProtoNum.CS_21005);
  }

  /** Asks for the player's battles, which open as they arrive. */
  CS_21007(): void {
    this.sendSocket(NProtoNum.CS_21007);
  }

  CS_21009(reportId: number, type: number): void {
    this.sendSocket(NProtoNum.CS_21009, { reportId, type });
  }

  /**
   * Asks for the players' places in both guilds. The server takes the guild from the player who
   * asks, not from sectId.
   */
  CS_21011(): void {
    this.sendSocket(NProtoNum.CS_21011, { sectId: ownGuild() });
  }

  /**
   * Asks for the totals of the two guilds that face each other; SC_21014 brings them.
   */
  CS_21013(): void {
    this.sendSocket(NProtoNum.CS_21013, { sectId: ownGuild() });
  }

  SC_21002(message: Of<typeof messages.SC_21002>): void {
    console.log('SC_21002', message);
    // Replaces the object instead of merging, and comes first because both red dot updates and the
    // listeners read trialData.
    this.trialData = message;
    this.updateDayRed();
    this.updateRewardRed();
    this.notifyGlobal(MsgType.zongzu_trial);
  }

  SC_21004({ totalDamage, rank }: Of<typeof messages.SC_21004>): void {
    // Without trialData the values go into a throwaway object and are dropped, so a partial answer
    // never creates a half-filled trial.
    Object.assign(this.trialData ?? {}, { totalDamage, rank });
    this.updateDayRed();
    this.updateRewardRed();
    this.notifyGlobal(MsgType.zongzu_trial_reward);
    // A fight changes the ranking and the guild's total as well, so both are fetched again.
    this.CS_21011();
    this.CS_21013();
  }

  SC_21006({ getList }: Of<typeof messages.SC_21006>): void {
    Object.assign(this.trialData ?? {}, { getList });
    // One claim takes every reward that is ready, so the dot can be cleared without counting
    // again.
    ReddotMgr.setValue(ReddotEnum.zongzu_trial_reward, 0);
    this.notifyGlobal(MsgType.zongzu_trial_reward);
  }

  SC_21008(message: Of<typeof messages.SC_21008>): void {
    ViewMgr.open(UIConstEnum.zongzu_trial_record, message);
  }

  SC_21012(message: Of<typeof messages.SC_21012> | undefined): void {
    console.log('SC_21012', message);
    if (!message || !this.trialData) {
      console.error('SC_21012 返回空', message, this.trialData);
      return;
    }
    const { rankList, rank, totalDamage } = message;
    Object.assign(this.trialData, { rankList, rank, totalDamage });
    this.notifyGlobal(MsgType.zongzu_trial_rank, message);
  }

  SC_21014({ rankList }: Of<typeof messages.SC_21014>): void {
    // Winners carry 1 and others 0, so the winner comes first; guilds with equal values keep the
    // server's order. The prize rows rely on this order to tell winner from loser. The sort works
    // on a copy and leaves the message unchanged.
    this.beastSectRankData = rankList.toSorted((a, b) => b.win - a.win);
    console.log('SC_21014', this.beastSectRankData);
    this.notifyGlobal(MsgType.zongzu_trial_zongzu);
  }

  /** Who has not fought yet is reminded. */
  updateDayRed(): void {
    const { trialData } = this;
    if (!trialData) return;
    // The condition is a function that holds on to this trialData object. It sees damage merged in
    // later, but a new object from SC_21002 needs a new call.
    ReddotMgr.setValue(
      ReddotEnum.zongzu_trial_Challenge,
      () => this.isOpenChallenge() && trialData.totalDamage === 0,
    );
  }

  updateRewardRed(): void {
    const rewards = this.getRewards();
    // With no rows to judge, the dot keeps its present value.
    if (!rewards.length) return;
    const isWaiting = rewards.some(({ statue }) => statue === ClaimState.Ready);
    ReddotMgr.setValue(ReddotEnum.zongzu_trial_reward, isWaiting);
  }
}

function ownGuild(): number {
  // Gives 0 as long as the role or its guild is not known.
  return RoleCtrl.gInst().getRoleInfo()?.unionId ?? 0;
}
