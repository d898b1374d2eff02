/*
 * Draws a knockout bracket of seven matches, and beside that of the last eight also the match for
 * third place. Choosing a page or a group leads to refresh, which draws what the store has for it
 * and then asks the server; fengshenbang_update draws again. Everything is placed by position:
 * match n fills slots 2n and 2n + 1, their two ways and replay button n. The matches therefore
 * have to be stored in bracket order, round after round.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { EverySecond } from '@/core/time/EverySecond';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { drawWays, type Way } from '../Bracket/drawWays';
import type { Slot } from '../Bracket/Slot';
import type { ChampionBattleData } from './FengShenBang.messages';
import type * as FengShenBang from './FengShenBang.pkg';
import { Bracket, BracketPage, MatchResult, THIRD_PLACE } from './FengShenBangConst';
import { FengShenBangCtrl } from './FengShenBangCtrl';
import { replay } from './replay';
import { SLOTS, THIRD_SLOTS } from './slots';
import { showTimeLeft } from './timeLeft';

/**
 * The tab at index 0 stands for group 1, the one at index 7 for group 8.
 */
const GROUPS = [...'ABCDEFGH'].map((letter) => `${letter}组`);
const LAST_EIGHT = 0;
/** The last match of a bracket, and the first slot behind it. */
const [LAST, WINNER] = [6, 14];

const store = () => FengShenBangCtrl.gInst();

/** The bracket of a group, or of the last eight. */
export class Child_FengShenBang_SC extends component<typeof FengShenBang.Child_FengShenBang_SC>(
  'FengShenBang',
  'Child_FengShenBang_SC',
) {
  readonly #everySecond = new EverySecond(() => this.#showTime());

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'fengshenbang1');
    this.role15.size.selectedPage = 'winner';
    this.groupList.show(GROUPS, (tab, title) => {
      tab.title = title;
      tab.width = this.groupList.width / GROUPS.length;
    });
    this.groupList.on(UIEvent.CLICK_ITEM, this.refresh, this);
    this.tabCtrl.on(UIEvent.STATE_CHANGED, this.#turn, this);
  }

  /** Shows what is played now: the player's own group, or the last eight. */
  open(): void {
    this.#everySecond.start();
    const { stage, personInfo } = store().data31102 ?? {};
    // Without data from the server the last eight are shown too.
    const page = stage?.type === Bracket.Groups ? BracketPage.Groups : BracketPage.LastEight;
    // A change of page gets to refresh through #turn; when the page stays the same, refresh has to
    // be called here.
    if (page === this.tabCtrl.selectedIndex) {
      // Groups count from 1 and tabs from 0: group 3 selects index 2, and a group of 0 or none
      // selects the first tab.
      this.groupList.selectedIndex = (personInfo?.group || 1) - 1;
      this.refresh();
    } else this.tabCtrl.selectedIndex = page;
  }

  refresh(): void {
    this.#draw();
    if (this.#isGroups) store().CS_31111(Bracket.Groups, this.#group);
    else store().CS_31111(Bracket.LastEight, LAST_EIGHT);
  }

  close(): void {
    this.#everySecond.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fengshenbang_update, this.#draw, this);
  }

  get #isGroups(): boolean {
    return this.tabCtrl.selectedIndex === BracketPage.Groups;
  }

  /**
   * The number under which groupData keeps the bracket, and which is sent to ask for it.
   */
  get #group(): number {
    return this.#isGroups ? this.groupList.selectedIndex + 1 : LAST_EIGHT;
  }

  /**
   * Listed in bracket order, since #draw derives the match from the index: role1 to role8 take
   * matches 0 to 3, role9 to role12 take 4 and 5, role13 and role14 take 6.
   */
  get #slots() {
    const { role1, role2, role3, role4, role5, role6, role7, role8 } = this;
    const { role9, role10, role11, role12, role13, role14, role15 } = this;
    return [
      ...[role1, role2, role3, role4, role5, role6, role7, role8],
      ...[role9, role10, role11, role12, role13, role14, role15],
    ];
  }

  get #replays(): readonly UIButton[] {
    const { lookBt0, lookBt1, lookBt2, lookBt3, lookBt4, lookBt5, lookBt6 } = this;
    return [lookBt0, lookBt1, lookBt2, lookBt3, lookBt4, lookBt5, lookBt6];
  }

  #turn(): void {
    this.groupList.selectedIndex = 0;
    this.refresh();
  }

  #showTime(): void {
    showTimeLeft(this.timeLb);
    this.timeLb.visible = store().isOpen();
  }

  #draw(): void {
    this.#showTime();
    const known = store().groupData.get(this.#group) ?? [];
    const third = known.find(({ round }) => round === THIRD_PLACE);
    // The match for third place has slots of its own. Left in, it could take index 6 from the
    // final and shift the slots.
    const matches = known.filter((match) => match !== third);
    drawWays(this.ways, [
      ...waysOf(SLOTS, matches),
      ...(this.#isGroups ? [] : waysOf(THIRD_SLOTS, third ? [third] : [])),
    ]);
    if (!this.#isGroups) this.#drawThird(third);
    // Slots 4 and 5 both get match 2. The last slot is reached as well, at index 14, so its own
    // setData has to come after this loop.
    for (const [index, slot] of this.#slots.entries())
      slot.setData(matches[Math.floor(index / 2)], index, this.tabCtrl.selectedIndex);
    const last = matches[LAST];
    const isOver = last && last.result !== MatchResult.Open;
    // Result 1 gives 14 and result 2 gives 15, so that even stands for the first side and odd for
    // the second, as in the other slots.
    const winner = isOver ? WINNER + last.result - 1 : WINNER;
    this.firstImg.visible = Boolean(isOver);
    this.role15.setData(isOver ? last : undefined, winner, this.tabCtrl.selectedIndex);
    for (const [index, button] of this.#replays.entries()) offerReplay(button, matches[index]);
  }

  /**
   * The same as for the final, with indices from 0: a result of 2 gives the third slot index 1.
   * Until the match is decided that slot gets no match.
   */
  #drawThird(match: ChampionBattleData | undefined): void {
    this.role23.setData(match, 0, BracketPage.LastEight);
    this.role24.setData(match, 1, BracketPage.LastEight);
    const isOver = match && match.result !== MatchResult.Open;
    this.thirdImg.visible = Boolean(isOver);
    this.role25.setData(isOver ? match : undefined, isOver ? match.result - 1 : 0, BracketPage.LastEight);
    offerReplay(this.lookBt7, match);
  }
}

/** Two for each match. */
function waysOf(slots: readonly Slot[], matches: readonly ChampionBattleData[]): Way[] {
  // Way 5 belongs to match 2 and is won when its result is 5 % 2 + 1 = 2. Where there is no match
  // yet, the way counts as not won.
  return slots.map(({ at, way }, index) => {
    return { corners: [at, ...way], isWon: matches[Math.floor(index / 2)]?.result === (index % 2) + 1 };
  });
}

/** Once the match has been fought. */
function offerReplay(button: UIButton, match: ChampionBattleData | undefined): void {
  // A result alone isn't enough: with a reportId of 0 the button stays hidden.
  button.visible = Boolean(match?.result && match.reportId);
  button.onClick(() => replay(match?.reportId));
}
