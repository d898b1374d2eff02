/*
 * Shows the knock-out of one camp as a bracket, with bets and a countdown while it runs, and with
 * tabs for the camps at other times. The matches stay in CampBattleCtrl; the view itself remembers
 * just the camp on show and whether the battle is over. It draws what is already there and asks
 * for the camp's bracket; the answer comes back as an event and draws again. A change of stage can
 * make it give way to another screen.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { EverySecond } from '@/core/time/EverySecond';
import { ServerTime } from '@/core/time/ServerTime';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { drawWays } from '../Bracket/drawWays';
import type { CampBattleData } from './CampBattle.messages';
import type * as CampBattle from './CampBattle.pkg';
import { ALL_CAMPS, EStatus, FINAL, MatchResult, ROUNDS } from './CampBattleConst';
import { CampBattleCtrl, isBacked } from './CampBattleCtrl';
import { makeWay } from './makeWay';
import { replay } from './replay';
import { waysOf } from './waysOf';
import { winnerOf } from './winnerOf';

const RULES = 2702;
/** By the number of matches that are drawn. */
const TITLES: Readonly<Record<number, string>> = { 4: '八强赛', 6: '半决赛', 7: '决赛' };

interface Opening {
  /** The battle is over: nobody bets any more. */
  readonly isHide?: boolean;
}

const { campBattleAward, campBattleEliminate, campBattlePick, campBattleResult } = UIConstEnum;
const store = () => CampBattleCtrl.gInst();

/** The knock-out of a camp's best eight. */
@OrvaneViewReg(campBattleEliminate)
export class CampBattleEliminateView extends component<typeof CampBattle.CampBattleEliminateView>(
  'CampBattle',
  'CampBattleEliminateView',
) {
  #isHide = false;
  #camp = 1;
  readonly #everySecond = new EverySecond(() => this.#showTime());

  override onConstruct(): void {
    this.topItem.form.selectedPage = 'money';
    CommonManager.setBg(this.bg, 'CampBattle5');
    this.btn_award.onClick(() => ViewMgr.open(campBattleAward));
    this.help_btn.onClick(() => RuleView.showRule(RULES));
    this.btn_vote.onClick(betOnRound);
    this.btn_search.onClick(betOnFinal);
    // The final is looked up at the click, since no bracket has been chosen when the view is
    // built.
    this.btn_play.onClick(() => replay(this.#matches[FINAL]));
    // Tabs count from 0 and camps from 1; #draw turns it back when it marks the tab.
    this.list_camp.on(UIEvent.CLICK_ITEM, () => this.#turnTo(this.list_camp.selectedIndex + 1));
  }

  open(opening?: Opening): void {
    this.#isHide = opening?.isHide ?? false;
    // Camp 1 stands in while the player's camp is unknown (0).
    this.#camp = store().camp || 1;
    this.btn_vote.visible = !this.#isHide;
    const isRunning = store().stage?.stage === EStatus.zhengsai;
    // Set before refresh, because #drawBets reads the visibility of group_vote to decide on its
    // empty notice.
    this.group_vote.visible = this.lab_time.visible = isRunning;
    this.group_camp.visible = !isRunning;
    // Stopped in any case, so a view opened again after the knock-out leaves no countdown running.
    this.#everySecond.stop();
    if (isRunning) this.#everySecond.start();
    this.#showTime();
    this.refresh();
  }

  refresh(): void {
    this.#draw();
    store().CS_31657(this.#camp);
  }

  close(): void {
    this.#everySecond.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.campBattle_eliminate, this.#draw, this);
    // A bet changes one match's support and not its result, so the bracket is left as it is.
    GameWorld.control.register(on, MsgType.campBattle_vote, this.#drawBets, this);
    GameWorld.control.register(on, MsgType.campBattle_stage, this.#followStage, this);
  }

  /**
   * The controller holds one bracket at a time. If it is another camp's, this is empty: after a
   * turn from camp 1 to camp 2 the cells stay blank until the answer for 2 arrives, rather than
   * showing camp 1's players.
   */
  get #matches(): readonly CampBattleData[] {
    const { juesaiData } = store();
    return juesaiData?.camp === this.#camp ? juesaiData.battleData : [];
  }

  /** The cells of the quarter-finals: both sides. */
  get #sides() {
    return [
      [this.head_1_1, this.head_1_2],
      [this.head_2_1, this.head_2_2],
      [this.head_3_1, this.head_3_2],
      [this.head_4_1, this.head_4_2],
    ] as const;
  }

  /**
   * The place in this list is the match whose winner the cell shows: head_1_3 belongs to match 0,
   * head_5_1 and head_5_2 to the semi-finals 4 and 5. The final's winner has a place of his own,
   * in #drawChampion.
   */
  get #winners() {
    const { head_1_3, head_2_3, head_3_3, head_4_3, head_5_1, head_5_2 } = this;
    return [head_1_3, head_2_3, head_3_3, head_4_3, head_5_1, head_5_2];
  }

  #draw(): void {
    const matches = this.#matches;
    this.baseBg.title = TITLES[matches.length] ?? '淘汰赛';
    drawWays(this.ways, waysOf(matches));
    for (const [index, [one, two]] of this.#sides.entries()) {
      const match = matches[index];
      // Cells without a match are set too, so that nothing of the camp shown before remains.
      one.setData(match?.oneTeam, match, index, this.#isHide);
      two.setData(match?.twoTeam, match, index, this.#isHide);
      for (const cell of [one, two]) cell.img_like.visible = false;
    }
    for (const [index, cell] of this.#winners.entries()) {
      const match = matches[index];
      cell.setData(match && winnerOf(match), match, index, this.#isHide);
      // A match not known yet is undefined, not Open, and gets no button.
      cell.setBtnSearchShow(match?.result === MatchResult.Open);
      // A replay needs an ended match and two teams; with one side empty there was no fight to
      // show.
      cell.setBtnPlayShow(Boolean(match?.result && match.oneTeam && match.twoTeam));
    }
    this.#drawChampion(matches[FINAL]);
    this.#drawBets();
    // The tabs are filled before one is marked; camp 3, for example, marks index 2.
    this.list_camp.show(ALL_CAMPS, (tab, camp) => tab.setData(camp));
    this.list_camp.selectedIndex = this.#camp - 1;
  }

  #drawChampion(final: CampBattleData | undefined): void {
    const champion = final && winnerOf(final)?.baseInfo;
    showHead(this.head_champion, champion);
    // A final that ended without a winner says so in place of a name.
    this.lab_champion_name.text = final?.result === MatchResult.NoWinner ? '轮空' : champion?.name;
    this.btn_search.visible = final?.result === MatchResult.Open;
    this.btn_play.visible = Boolean(final?.result && final.oneTeam && final.twoTeam);
  }

  #drawBets(): void {
    const bets = this.#matches.filter(isBacked);
    this.list.show(bets, (row, match) => row.setData(match));
    // The notice of no bets belongs to a running knock-out; afterwards an empty list stays without
    // it.
    this.noneLb.visible = !bets.length && this.group_vote.visible;
  }

  #turnTo(camp: number): void {
    this.#camp = camp;
    // Asks first and then draws at once, so the old bracket disappears without waiting for the
    // answer.
    store().CS_31657(camp);
    this.#draw();
  }

  /** The last text stands until the next round is known. */
  #showTime(): void {
    const { deadline } = store().round;
    // With a deadline of 1000 at time 940, 60 are left to show. At 0 or below neither branch
    // applies and the text stays.
    const left = deadline - ServerTime.gInst().serverTime;
    if (!deadline) this.lab_time.title = '';
    else if (left > 0) this.lab_time.title = `开战倒计时:${DateUtil.formatUsedTime2(left)}`;
  }

  #followStage(): void {
    // Once the battle is over this view is opened from the rest stage, whose screen is the
    // results, so that screen counts as its own and the view may stay.
    const own = this.#isHide ? campBattleResult : campBattleEliminate;
    if (store().screen !== own) makeWay(campBattleEliminate);
  }
}

function betOnRound(): void {
  // getPickIsOpen shows its own tip when betting is closed, so nothing more is said here.
  if (!store().getPickIsOpen()) return;
  const matches = ROUNDS[store().round.type]?.matches ?? [];
  // getJueSaiData is true for a match in which nobody stands, so one filled match is enough to go
  // on. A round without matches also gets the tip, as `every` holds for an empty list.
  if (matches.every((index) => store().getJueSaiData(index))) ViewMgr.gInst().showTips('暂无赛程可竞猜');
  else ViewMgr.open(campBattlePick, { all: 1 });
}

function betOnFinal(): void {
  // The final opens by its place in the bracket, and not before at least one side of it is known.
  if (store().getPickIsOpen() && !store().getJueSaiData(FINAL))
    ViewMgr.open(campBattlePick, { index: FINAL });
}
