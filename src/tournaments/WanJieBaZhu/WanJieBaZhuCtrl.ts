/*
 * Keeps the last answers of the server about the tournament and turns them into global events, red
 * dots and opened windows. The `CS_` methods send requests and return nothing; what comes back
 * enters through the `SC_` methods, which store it first and notify afterwards, so that listeners
 * can read the new state from here. `SC_10372` carries the state on which the getters and both red
 * dots rest, and it asks for the hall itself.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { TournamentState } from './TournamentState';
import type * as messages from './WanJieBaZhu.messages';
import { AwmGuessInfo } from './WanJieBaZhu.messages';

/** The pages of the bracket. */
export enum BracketPage {
  /**
   * The values serve as the page index of the bracket view, and that view sends them plus one as
   * the `type` of `CS_10387`, so their order matters.
   */
  Groups = 0,
  Finals,
}

/** Follows the tournament between the zones. */
@controller
export class WanJieBaZhuCtrl extends CtrlBase<typeof messages> {
  /**
   * Null until the first answer comes; the getters then give defaults, such as `Over` for the
   * state and 0 for the times.
   */
  SC_10372Data: Of<typeof messages.SC_10372> | null = null;
  SC_10374Data: Of<typeof messages.SC_10374> | null = null;
  SC_10376Data: Of<typeof messages.SC_10376> | null = null;
  SC_10378Data: Of<typeof messages.SC_10378> | null = null;
  zonePointRankInfo: Of<typeof messages.SC_10392>['zonePointRankInfo'] = [];
  heroPointRankInfo: Of<typeof messages.SC_10392>['heroPointRankInfo'] = [];

  get status(): TournamentState {
    return this.SC_10372Data?.state ?? TournamentState.Over;
  }

  get startTime(): number {
    return this.SC_10372Data?.startTime ?? 0;
  }

  get endTime(): number {
    return this.SC_10372Data?.endTime ?? 0;
  }

  get myMainZoneId(): number {
    return this.SC_10372Data?.myMainZoneId ?? 0;
  }

  get awmGuessInfo(): readonly AwmGuessInfo[] {
    return this.SC_10372Data?.awmGuessInfo ?? [];
  }

  get worship(): number {
    // With `||` a 0 in the first answer falls through to the second, so a worship known to either
    // counts.
    return this.SC_10372Data?.worship || this.SC_10378Data?.worship || 0;
  }

  /** The place of the player's group; the first one if he takes no part. */
  get isjoin(): number {
    const own = RoleCtrl.gInst().getRoleInfo()?.heroId;
    const groups = (this.SC_10374Data?.roundInfo ?? []).flatMap(({ fightGroupInfo }) => fightGroupInfo);
    // The groups stand in the order of the rounds, so the last match is the player's group in the
    // latest round he has reached. Ids count from 1 and tabs from 0: group 3 gives 2.
    const joined = groups.findLast(({ pkInfo }) =>
      pkInfo.some(({ playerInfo }) => playerInfo.some(({ hid }) => hid === own)),
    );
    return joined ? joined.fightGroupId - 1 : 0;
  }

  /** The rounds of the groups. */
  CS_10373(): void {
    this.sendSocket(NProtoNum.CS_10373);
  }

  /** The finals. */
  CS_10375(): void {
    this.sendSocket(NProtoNum.CS_10375);
  }

  /** The hall. */
  CS_10377(): void {
    this.sendSocket(NProtoNum.CS_10377);
  }

  /** What can be guessed: zones twice, then a player. */
  CS_10379(type: number): void {
    this.sendSocket(NProtoNum.CS_10379, { type });
  }

  /**
   * Sends the guess and stores nothing; the kept guesses change when `SC_10384` comes in.
   */
  CS_10383(type: number, guessId: number): void {
    this.sendSocket(NProtoNum.CS_10383, { type, guessId });
  }

  /** Worships the champion. */
  CS_10385(): void {
    this.sendSocket(NProtoNum.CS_10385);
  }

  /** How a match went. */
  CS_10387(type: number, round: number, fightGroupId: number, pkId: number): void {
    // The bracket view counts `type`, `round` and `fightGroupId` from 1, not from 0.
    this.sendSocket(NProtoNum.CS_10387, { type, round, fightGroupId, pkId });
  }

  /** The rankings. */
  CS_10391(): void {
    this.sendSocket(NProtoNum.CS_10391);
  }

  /** The winners of a group. */
  CS_10393(fightGroupId: number): void {
    this.sendSocket(NProtoNum.CS_10393, { fightGroupId });
  }

  SC_10372(message: Of<typeof messages.SC_10372>): void {
    console.log('SC_10372->', message);
    this.SC_10372Data = message;
    // Asked after the message is stored, because `SC_10378` reads the state and the worship from
    // it to set the dots.
    this.CS_10377();
    if (message.state === TournamentState.Finals) this.notifyGlobal(MsgType.wanjiebazhu_juesai_update);
  }

  SC_10374(message: Of<typeof messages.SC_10374>): void {
    console.log('SC_10374->', message);
    this.SC_10374Data = message;
    this.notifyGlobal(MsgType.wanjiebazhu_compete_update, BracketPage.Groups);
  }

  SC_10376(message: Of<typeof messages.SC_10376>): void {
    console.log('SC_10376->', message);
    this.SC_10376Data = message;
    this.notifyGlobal(MsgType.wanjiebazhu_compete_update, BracketPage.Finals);
  }

  SC_10378(message: Of<typeof messages.SC_10378>): void {
    console.log('SC_10378->', message);
    this.SC_10378Data = message;
    // Before `SC_10372` has come, `undefined === 0` is false, so the dot stays dark although
    // `status` already says `Over`.
    const mayWorship = this.status === TournamentState.Over && this.SC_10372Data?.worship === 0;
    ReddotMgr.setValue(ReddotEnum.wanjiebazhu_mobai, mayWorship && message.topRoleId > 0);
    this.#lightGuess();
    this.notifyGlobal(MsgType.wanjiebazhu_update, message);
  }

  SC_10380(message: Of<typeof messages.SC_10380>): void {
    console.log('SC_10380->', message);
    this.notifyGlobal(MsgType.wanjiebazhu_guess_update, message);
  }

  SC_10382(message: Of<typeof messages.SC_10382>): void {
    console.log('SC_10382->', message);
    this.notifyGlobal(MsgType.wanjiebazhu_guess_update, message);
  }

  SC_10384(message: Of<typeof messages.SC_10384>): void {
    const { type, guessId } = message;
    const guesses = this.SC_10372Data?.awmGuessInfo;
    const guess = guesses?.find((one) => one.type === type);
    // Changes the kept list in place, or adds an entry for a type that has none. Without
    // `SC_10372Data` there is no list and nothing is kept.
    if (guess) guess.guessId = guessId;
    else guesses?.push(AwmGuessInfo.create({ type, guessId }));
    // Set before the event, because the guess view reads this dot's value when it redraws.
    this.#lightGuess();
    this.notifyGlobal(MsgType.wanjiebazhu_guess_back_update, message);
  }

  SC_10386(): void {
    // Marks the worship locally, so that a later `SC_10378` doesn't light the dot again.
    if (this.SC_10372Data) this.SC_10372Data.worship = 1;
    ReddotMgr.setValue(ReddotEnum.wanjiebazhu_mobai, false);
    this.notifyGlobal(MsgType.wanjiebazhu_mobai_update);
  }

  SC_10388(record: Of<typeof messages.SC_10388>): void {
    console.log('SC_10388->', record);
    ViewMgr.open(UIConstEnum.wanjiebazhu_record, record);
  }

  SC_10392({ zonePointRankInfo, heroPointRankInfo }: Of<typeof messages.SC_10392>): void {
    this.zonePointRankInfo = zonePointRankInfo;
    this.heroPointRankInfo = heroPointRankInfo;
    this.notifyGlobal(MsgType.wanjiebazhu_rank_update);
  }

  SC_10394(message: Of<typeof messages.SC_10394>): void {
    ViewMgr.open(UIConstEnum.wanjiebazhu_group, message);
  }

  /** Something has been fought. */
  SC_10396(): void {
    // The rankings are asked for here; the bracket is asked for by the view that hears the event.
    this.CS_10391();
    this.notifyGlobal(MsgType.wanjiebazhu_time_update);
  }

  /**
   * Lit while guesses are open and an entry still has a `guessId` of 0: guesses 7, 9 and 0 light
   * it. An empty list leaves it dark.
   */
  #lightGuess(): void {
    const isOpen = this.status === TournamentState.Announced;
    ReddotMgr.setValue(
      ReddotEnum.wanjiebazhu_guess,
      isOpen && this.awmGuessInfo.some(({ guessId }) => !guessId),
    );
  }
}
