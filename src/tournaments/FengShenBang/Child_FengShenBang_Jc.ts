/*
 * Shows the guessing side of the tournament and draws it from the data that FengShenBangCtrl
 * holds. Opening starts a ticker every second, draws what is known and asks the server for news;
 * the registered events then draw again. Whether the tournament is open decides between the
 * running match and the rest page, where the tab chooses between the present guesses and the last
 * results. The owner has to pair open with close, and registerEvent(true) with
 * registerEvent(false).
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { EverySecond } from '@/core/time/EverySecond';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { showCoins } from './coins';
import type * as FengShenBang from './FengShenBang.pkg';
import { MatchResult, Stage } from './FengShenBangConst';
import { FengShenBangCtrl } from './FengShenBangCtrl';
import { replay } from './replay';
import { showBattlefield } from './showBattlefield';

/** Both sides of the support share it. */
const SUPPORT = 430;

const { fengshenbang_jingcai_dia, fengshenbang_jc_use, fengshenbang_hb_log } = UIConstEnum;

const store = () => FengShenBangCtrl.gInst();
const tell = (text: string) => ViewMgr.gInst().showTips(text);

/** Before the tournament the guesses of the podium, while it runs the bets on a match; below both the chat. */
export class Child_FengShenBang_Jc extends component<typeof FengShenBang.Child_FengShenBang_Jc>(
  'FengShenBang',
  'Child_FengShenBang_Jc',
) {
  static readonly uiRes = ['BuZhen', 'Chat'];

  /**
   * Only declares the type and creates no field. Nothing in this class sets it, so the owner must
   * do so before a match with a report to play is drawn.
   */
  declare base: ViewFguiBase;
  readonly #everySecond = new EverySecond(() => this.#count());

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'fengshenbang2');
    showBattlefield(this.battleBg);
    // Places count from 1, the heads from 0.
    for (const [index, head] of this.#guesses.entries()) head.onClick(() => guess(index + 1));
    for (const own of this.#ownGuesses) own.form.selectedPage = 'line';
    // While a match is shown, #drawMatch sets the tab back to 'now', so choosing the other tab has
    // no lasting effect.
    this.tabCtrl.on(UIEvent.STATE_CHANGED, this.#draw, this);
    this.leftBt.onClick(() => bet(MatchResult.One));
    this.rightBt.onClick(() => bet(MatchResult.Two));
    this.videoBt.onClick(() => replay(store().data31114?.reportId));
    this.logBt.onClick(() => ViewMgr.open(fengshenbang_hb_log));
  }

  open(): void {
    this.tabCtrl.selectedIndex = 0;
    this.#everySecond.start();
    this.chatcomp.open();
    this.refresh();
  }

  refresh(): void {
    // Draws first with the data at hand, so the page is not empty until the answers arrive.
    this.#draw();
    this.#drawPacket();
    store().CS_31103();
    // On a slow line nothing may be known yet.
    if (store().data31102 && !store().isOpen()) return;
    store().CS_31113();
    store().CS_31127();
  }

  close(): void {
    this.#everySecond.stop();
    this.chatcomp.close();
    // Forgets a report still waiting to be played, so that it does not start when the page is
    // opened later.
    store().lookReportId = 0;
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fengshenbang_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.fengshenbang_red_packet, this.#drawPacket, this);
    this.chatcomp.registerEvent(on);
  }

  get #guesses() {
    return [this.head0, this.head1, this.head2, this.head3];
  }

  /** Those of the last tournament. */
  get #ownGuesses() {
    return [this.h00, this.h01, this.h02, this.h03];
  }

  #draw(): void {
    if (store().isOpen()) this.#drawMatch();
    else {
      this.stateCtrl.selectedPage = 'rest';
      if (this.tabCtrl.selectedPage === 'now') this.#drawGuesses();
      else this.#drawResults();
    }
  }

  #drawGuesses(): void {
    const isInvited = store().isGuessing;
    const hasTournament = store().stage >= Stage.Waiting;
    for (const [index, head] of this.#guesses.entries()) {
      const guessed = hasTournament ? store().getJcDataByRank(index + 1) : undefined;
      // Without a guess the head is given undefined. The red mark appears only on places still
      // open while guesses are taken.
      head.setData(guessed?.guess?.guessPeronData, false, true);
      head.redImg.visible = isInvited && !guessed;
    }
  }

  /** How the last tournament ended; below each place what the player had guessed. */
  #drawResults(): void {
    const { data31102, data31104 } = store();
    const results = [this.h0, this.h1, this.h2, this.h3];
    for (const [index, own] of this.#ownGuesses.entries()) {
      const player = data31102?.ranks[index];
      const guessed = data31104?.myOldGuss[index]?.guess?.guessPeronData;
      results[index]?.setData(player);
      // Before his first tournament the player had nothing to guess.
      own.visible = Boolean(data31104?.myOldGuss.length);
      // The guess counts as right only if there is a player at the place. Without that check two
      // unknown ids, both undefined, would be equal and pass as a hit.
      own.setData(guessed, Boolean(player) && player?.rid === guessed?.rid);
    }
    this.rewardLb.title = `竞猜获得：${data31102?.personInfo?.getPoint ?? 0}竞猜币`;
  }

  #drawMatch(): void {
    const match = store().data31114;
    // Until the match has arrived, the page stays as it was.
    if (!match) return;
    this.stateCtrl.selectedPage = 'match';
    this.tabCtrl.selectedPage = 'now';
    this.sides.setData(match);
    this.sides.showStage(store().data31102?.stage);
    // The support is a percentage for the left side: 60 gives 430 * 60 / 100 = 258, and the right
    // bar takes the remaining 172. It starts where the left one ends, and the tongue is centred on
    // that seam, so the left bar must be set first.
    this.barImg0.width = (SUPPORT * match.support) / 100;
    this.barImg1.width = SUPPORT - this.barImg0.width;
    this.barImg1.x = this.barImg0.x + this.barImg0.width;
    this.tongue.x = this.barImg1.x - this.tongue.width / 2;
    this.gvLb0.setVar('num', match.support);
    this.gvLb1.setVar('num', 100 - match.support);
    showCoins(this.moneyLb, store().data31102?.personInfo?.guessPoint ?? 0);
    this.videoBt.visible = match.reportId > 0;
    // The report waits until the view is really seen, since the data may come while it is still
    // covered.
    if (store().lookReportId) this.base.whenSeen(playReport);
  }

  #drawPacket(): void {
    this.redGroup.draw();
    this.logBt.visible = store().redLogData.length > 0;
  }

  /** Every second. */
  #count(): void {
    this.sides.showStage(store().data31102?.stage);
    this.redGroup.count();
  }
}

/** The match plays by itself as soon as it has been fought. */
function playReport(): void {
  const { lookReportId } = store();
  // Cleared before the replay starts, so the next draw does not begin it again.
  store().lookReportId = 0;
  replay(lookReportId);
}

function guess(place: number): void {
  // Outside the guessing time a press only brings up a hint with the hours.
  if (store().isGuessing) ViewMgr.open(fengshenbang_jingcai_dia, place);
  else tell('封神榜当天8:00-21:00可进行赛前竞猜');
}

function bet(type: MatchResult): void {
  const { stage, data31114 } = store();
  // The stage is checked at the press, since the buttons themselves stay active. The dialog gets
  // the chosen result together with the team it stands for.
  if (stage !== Stage.Betting) tell('当前不是竞猜阶段');
  else
    ViewMgr.open(fengshenbang_jc_use, {
      type,
      side: type === MatchResult.One ? data31114?.oneTeam : data31114?.twoTeam,
    });
}
