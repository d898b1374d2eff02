/*
 * Lets the player make one guess per tab, for a zone on the first two and for a player on the
 * third. Opening or changing a tab clears the kept data, draws the empty state and asks the
 * server; the answer fills the fields and `#draw` shows them. A guess goes through a confirmation
 * to the controller, and its answer returns as an event that sets `#pick`, which closes the tab to
 * further guesses.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { TournamentState } from './TournamentState';
import type { GuessPlayerInfo, SC_10380, SC_10382, SC_10384 } from './WanJieBaZhu.messages';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';
import { WanJieBaZhuCtrl } from './WanJieBaZhuCtrl';

const PLAYER = 3;
const NONE = -1;

const store = () => WanJieBaZhuCtrl.gInst();

/** Three guesses, each made once: two zones and a player. */
@OrvaneViewReg(UIConstEnum.wanjiebazhu_guess, LayerType.tipsLayer)
export class WanJieBaZhuGuessView extends component<typeof WanJieBaZhu.WanJieBaZhuGuessView>(
  'WanJieBaZhu',
  'WanJieBaZhuGuessView',
) {
  #zones: SC_10380['challengeInfo'] = [];
  #candidates: GuessPlayerInfo[] = [];
  /** What the player has guessed on this tab, or 0. */
  #pick = 0;
  /** The zone that he has marked for it, or 0. */
  #marked = 0;
  /** The zone whose players are shown. */
  #unfolded = NONE;

  override onConstruct(): void {
    for (const tab of this.#tabs) tab.on(UIEvent.CLICK, () => this.#ask());
    this.serList.on(UIEvent.CLICK_ITEM, () => {
      // Kept as a zone id and not as an index, so that `#draw` finds the mark again when the list
      // is filled anew.
      this.#marked = this.#zones[this.serList.selectedIndex]?.zoneid ?? 0;
    });
    this.guessBtn.onClick(() => {
      const zone = this.#zones[this.serList.selectedIndex];
      // A greyed button may still be clicked, so the guess already made is checked here too.
      if (!this.#pick && zone) this.#guess(zone.zoneid);
    });
  }

  open(): void {
    this.tab.selectedIndex = 0;
    const [prize] = CommonUtils.getConstItems(Constant.Prize);
    this.rewardLb.text = prize && `竞猜正确将会通过邮件发放: ${prize.cfg?.name}*${prize.count}`;
    this.#ask();
  }

  refresh(): void {
    store().CS_10379(this.#type);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.wanjiebazhu_guess_update, this.#take, this);
    GameWorld.control.register(on, MsgType.wanjiebazhu_guess_back_update, this.#mark, this);
    // The hall's answer may follow a change of state, on which the notices depend.
    GameWorld.control.register(on, MsgType.wanjiebazhu_update, this.#draw, this);
  }

  get #tabs() {
    return [this.firstTab, this.secondTab, this.playerTab];
  }

  get #type(): number {
    // The server counts the types from 1: the first tab is 1, the player tab is 3.
    return this.tab.selectedIndex + 1;
  }

  /** Nothing of the former tab stays. */
  #ask(): void {
    this.#zones = [];
    this.#candidates = [];
    this.#pick = 0;
    this.#marked = 0;
    this.#unfolded = NONE;
    this.#draw();
    this.refresh();
  }

  #take(message: SC_10380 | SC_10382): void {
    // An answer to a tab that has been left meanwhile is dropped, or it would fill the wrong
    // lists.
    if (message.type !== this.#type) return;
    if ('guessPlayerInfo' in message) {
      this.#pick = message.guessRoleId;
      // Copied because `#draw` sorts the candidates in place, which would otherwise reorder the
      // message.
      this.#candidates = [...message.guessPlayerInfo];
    } else {
      this.#pick = message.guessZoneId;
      this.#zones = message.challengeInfo;
    }
    this.#draw();
  }

  #mark({ type, guessId, num }: SC_10384): void {
    if (type !== this.#type) return;
    this.#pick = guessId;
    const candidate = type === PLAYER ? this.#candidates.find(({ hid }) => hid === guessId) : undefined;
    // The new count changes the order too, so the redraw sorts again.
    if (candidate) candidate.guessNum = num;
    this.#draw();
  }

  #draw(): void {
    const isInvited = !this.#pick && store().status === TournamentState.Announced;
    this.list.show(this.#zones, (row, zone, index) => {
      row.setData(zone, index === this.#unfolded);
      row.onClick(() => this.#unfold(index));
    });
    this.serList.show(this.#zones, (button, { zoneid }) => {
      button.title = `[S${zoneid}]`;
      button.width = this.serList.width / this.#zones.length;
      button.tick.visible = zoneid === this.#pick;
    });
    // A guess already made wins over a mere mark.
    const chosen = this.#pick || this.#marked;
    // `findIndex` gives -1 when nothing is chosen; the first zone is then selected, and the guess
    // button takes that one.
    this.serList.selectedIndex = Math.max(
      0,
      this.#zones.findIndex(({ zoneid }) => zoneid === chosen),
    );
    this.guessBtn.greyed = this.#pick > 0;
    this.guessBtn.checkNotice = isInvited;
    // Most guesses first, and the stronger one on a tie: of two with 5 guesses, strength 900
    // stands before 800.
    this.#candidates.sort((a, b) => b.guessNum - a.guessNum || b.strength - a.strength);
    this.infoList.show(this.#candidates, (row, candidate, index) => {
      row.setData(candidate, index, candidate.hid === this.#pick, isInvited);
      row.guessBtn.onClick(() => {
        if (this.#pick) ViewMgr.gInst().showTips('已竞猜');
        else this.#guess(candidate.hid);
      });
    });
    this.#showDots();
  }

  #showDots(): void {
    const isLit = ReddotMgr.getValue(ReddotEnum.wanjiebazhu_guess) > 0;
    for (const [index, tab] of this.#tabs.entries()) {
      const guess = store().awmGuessInfo.find(({ type }) => type === index + 1);
      // A type without an entry gives undefined, which is not 0, so its tab stays dark.
      tab.checkNotice = isLit && guess?.guessId === 0;
    }
  }

  #unfold(index: number): void {
    // A click on the unfolded zone folds it; a click on another moves the unfolding there, so at
    // most one is open.
    this.#unfolded = this.#unfolded === index ? NONE : index;
    this.#draw();
  }

  #guess(id: number): void {
    // Read before the dialog opens, so the type sent belongs to the tab on which the guess was
    // made.
    const type = this.#type;
    CommonUtils.openComAlert({
      text: '竞猜后不可更改，确定竞猜？',
      onOK: Handler.create(null, () => store().CS_10383(type, id)),
    });
  }
}
