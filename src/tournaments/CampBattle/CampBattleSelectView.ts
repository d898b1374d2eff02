/*
 * Shows the player's team against its current opponent, with a countdown, the leading ranks and
 * two chatting spectators. Opening draws the stored data, starts the clock and sends requests; the
 * events that follow lead to #showMatch. A decided match is stamped and its losers fall, and a
 * timer then draws whatever match the store holds by that time. While that timer is pending,
 * #result is set and holds back ordinary redraws. A stage event can hand over to another screen
 * through the transition mask.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import type { enemybuzhenPrepares } from '@/battle/BuZhen/enemybuzhenPrepares';
import type { playerbuzhenPrepares } from '@/battle/BuZhen/playerbuzhenPrepares';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { EverySecond } from '@/core/time/EverySecond';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { ServerTime } from '@/core/time/ServerTime';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { Random } from '@/layer/Random';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { showHead } from '@/player/Rank/showPlayer';
import type { Of } from '@/protocol/message';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { CampTeamData, SC_31676 } from './CampBattle.messages';
import type * as CampBattle from './CampBattle.pkg';
import { MatchResult } from './CampBattleConst';
import { CampBattleCtrl } from './CampBattleCtrl';
import { phrase, Spectators } from './Spectators';

/**
 * The number of cells in the short list, filled or not.
 */
const LEADERS = 8;
const PORTRAIT = 2;
const DEFAULT_FRAME = 100_002;
/** How long a result stands before the next match takes its place. */
const RESULT_SECONDS = 1.5;

const { campBattleSelect, campBattleRank, CampBattleSchedule } = UIConstEnum;
const store = () => CampBattleCtrl.gInst();

/** The preliminaries of a camp: the player's team meets one after the other. */
@OrvaneViewReg(campBattleSelect)
export class CampBattleSelectView extends component<typeof CampBattle.CampBattleSelectView>(
  'CampBattle',
  'CampBattleSelectView',
) {
  static readonly uiRes = ['BuZhen'];

  readonly #everySecond = new EverySecond(() => this.#count());
  /**
   * Also serves as the sign that a result is on show, so it must be cleared whenever the stamp is
   * taken away.
   */
  #result: ScheduleEntry | undefined;
  /**
   * Assigned in onConstruct, because it needs the bubbles, which are children of the view.
   */
  #spectators!: Spectators;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'CampBattle3');
    this.#spectators = new Spectators([this.#ownBubble, this.#otherBubble]);
    this.functions.btn_buzhen.onClick(() =>
      BuzhenCtrl.gInst().openBuzhenViewByType({
        buzhenType: BuzhenType.campBattle,
        deploymentStatus: BuzhenViewState.attack,
        skipArray: false,
      }),
    );
    this.functions.btn_saicheng.onClick(() => ViewMgr.open(CampBattleSchedule));
    this.functions.btn_rank.onClick(() => ViewMgr.open(campBattleRank));
    // The click just sends a phrase. The bubble is filled by #say when a chat event comes in.
    this.head_random_1.onClick(() => store().CS_31675(phrase()));
  }

  open(): void {
    this.transitionMask.visible = false;
    this.baseBg.title = `${CommonUtils.getZhenyinName(store().is_sign_camp)}预选赛`;
    // Clears what an earlier showing left behind: close cancels the timer but keeps #result, which
    // would otherwise block #showMatch.
    this.#endResult();
    this.#draw();
    for (const head of [this.head_random_1, this.head_random_2]) seatSpectator(head);
    this.#spectators.begin();
    this.#everySecond.start();
    // Sets the clock from the stored data without waiting for the next tick.
    this.#count();
    this.refresh();
  }

  /**
   * Sends the requests only; the drawing is left to the events.
   */
  refresh(): void {
    BuzhenCtrl.gInst().getBuzhenPlayerData(BuzhenType.campBattle);
    store().CS_31653();
    store().CS_31655();
  }

  close(): void {
    this.#everySecond.stop();
    // Otherwise the pending callback would draw into a closed view.
    SchedulerManager.gInst().unschedule(this.#result);
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.campBattle_select, this.#showMatch, this);
    // A changed formation takes the same path as new match data, so it cannot wipe out a result on
    // show.
    control.register(on, MsgType.BuzhenInfo_update, this.#showMatch, this);
    control.register(on, MsgType.campBattle_chat, this.#say, this);
    control.register(on, MsgType.campBattle_stage, this.#followStage, this);
  }

  get #ownBubble() {
    return { box: this.group_chat1, lb: this.lab_random_1 };
  }

  get #otherBubble() {
    return { box: this.group_chat2, lb: this.lab_random_2 };
  }

  #say({ hid, msg }: Of<typeof SC_31676>): void {
    // The player's own phrases go to the first spectator, those of anybody else to the second.
    const isOwn = hid === RoleCtrl.gInst().getRoleInfo()?.heroId;
    this.#spectators.say(isOwn ? this.#ownBubble : this.#otherBubble, msg);
  }

  #followStage(): void {
    // Does nothing while the controller still names this screen for the stage.
    if (store().screen !== campBattleSelect) this.transitionMask.lead(campBattleSelect);
  }

  #count(): void {
    const { haixuanData } = store();
    // Before the data is there, neither the clock nor the spectators move.
    if (!haixuanData) return;
    // Held at 0 once the start has passed: a start of 1000 at server time 1003 would otherwise
    // read -3.
    this.lab_time.text = Math.max(0, haixuanData.startTime - ServerTime.gInst().serverTime);
    this.#spectators.tick();
  }

  /** A match that is over shows its result first. */
  #showMatch(): void {
    // Result One stamps the player's side and makes the enemy fall, and Two does the reverse.
    // Without either, the match is drawn at once unless a result still stands; then the timer
    // draws it later.
    const result = store().haixuanData?.campBattleData?.result;
    if (result === MatchResult.One) this.#showResult(this.img_victory_1, this.won1, this.enemyList);
    else if (result === MatchResult.Two) this.#showResult(this.img_victory_2, this.won2, this.playerList);
    else if (!this.#result) this.#draw();
  }

  /**
   * Shows the outcome for RESULT_SECONDS and then moves on. Called again in that time, it starts
   * the wait afresh.
   */
  #showResult(
    stamp: typeof this.img_victory_1,
    appear: typeof this.won1,
    losers: playerbuzhenPrepares | enemybuzhenPrepares,
  ): void {
    // With no result pending, the teams are drawn first, so that the stamp lands on the match it
    // belongs to.
    if (!this.#result) this.#draw();
    // Must come before the stamp and the fall, since it hides both stamps and sets both teams back
    // to idle.
    this.#endResult();
    for (const other of [this.img_victory_1, this.img_victory_2]) other.visible = other === stamp;
    appear.play();
    // Played once and not looped, unlike the idle pose.
    animate(losers, 'Death', false);
    this.#result = SchedulerManager.gInst().scheduleOnce(RESULT_SECONDS, () => {
      this.#endResult();
      // Reads the store again, so a match that arrived during the wait appears now.
      this.#draw();
    });
  }

  /**
   * Brings the view back to its neutral state and can be called with no result pending.
   */
  #endResult(): void {
    SchedulerManager.gInst().unschedule(this.#result);
    this.#result = undefined;
    this.img_victory_1.visible = this.img_victory_2.visible = false;
    for (const team of [this.playerList, this.enemyList]) animate(team, 'Idle', true);
  }

  /**
   * Redraws ranks and both teams from the store. It leaves stamps and timer alone; those belong to
   * #showResult and #endResult.
   */
  #draw(): void {
    this.#drawRanks();
    // The defaults turn undefined into null, so the tests against null below cover missing data as
    // well as an empty side.
    const { oneTeam: own = null, twoTeam: foe = null } = store().haixuanData?.campBattleData ?? {};
    showHead(this.head1, own?.baseInfo);
    this.lab_name_1.text = own?.baseInfo?.name;
    this.lab_result_1.text = own && recordOf(own);
    this.lab_power_1.text = own && powerOf(own);
    this.playerList.setData1(own?.team);
    showHead(this.head2, foe?.baseInfo);
    // With no opponent, lab_null takes the place of the opponent's details.
    this.group_info2.visible = foe !== null;
    this.lab_null.visible = foe === null;
    this.lab_name_2.text = foe?.baseInfo?.name;
    this.lab_result_2.text = foe && recordOf(foe);
    this.lab_power_2.text = foe && powerOf(foe);
    this.enemyList.setData1(foe?.team);
    this.lab_self_point.text = `积分：${own?.jifen ?? 0}`;
  }

  #drawRanks(): void {
    const { rankData } = store();
    const own = RoleCtrl.gInst().getRoleInfo()?.heroId;
    // Finds the player's rank by matching his hero id with the rid of the entries.
    const rank = rankData?.ranks.find(({ playerInfo }) => playerInfo?.rid === own)?.rank;
    this.lab_self_rank.text = `我的排名：${rank ?? '未上榜'}`;
    if (!rankData) return;
    // With fewer than eight ranks the index runs past the end, and the cell gets undefined and
    // shows a free place.
    this.list.renderer = (index, cell) => cell.setData(rankData.ranks[index]);
    this.list.numItems = LEADERS;
  }
}

/**
 * Gives a spectator a random portrait out of the table entries of type PORTRAIT, or id 0 if there
 * are none.
 */
function seatSpectator(head: HeadCom): void {
  const portraits = Object.values(Config.shezhi_210).filter(({ type }) => type === PORTRAIT);
  head.setData(Random.gInst().pick(portraits)?.ID ?? 0, CommonUtils.getConstNum(DEFAULT_FRAME));
}

function animate({ seatArr }: playerbuzhenPrepares | enemybuzhenPrepares, name: string, loop: boolean): void {
  // Seats without a baseId have no figure to animate and are skipped.
  for (const { dragRect } of seatArr) if (dragRect.skeleNode.baseId) dragRect.skeleNode.play(name, loop);
}

const recordOf = ({ winCount, lossCount }: CampTeamData) => `${winCount}胜${lossCount}负`;
/**
 * A team without fight data counts as 0.
 */
const powerOf = ({ team }: CampTeamData) => `战力 ${StringUtil.convertNumber(team?.npc?.fight ?? 0)}`;
