/*
 * Asks for the ranking on opening, keeps the answer and draws one of two pages from it: the places
 * with their players, or the brackets with their rewards. Both pages share one list and one row
 * for the player's own standing. An answer and a change of page lead to the same #draw, so
 * switching pages sends no new request.
 */
import { during } from '@/activities/container/during';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { fromTo } from '@/tables/fromTo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { SC_23210 } from './TreasureHunt.messages';
import type * as TreasureHunt from './TreasureHunt.pkg';
import { TreasureHuntCtrl } from './TreasureHuntCtrl';

const MOST_PLACES = 212_503;

/** Who has climbed highest, and what the places bring. */
@OrvaneViewReg(UIConstEnum.treasure_rank, LayerType.tipsLayer)
@during(UIConstEnum.treasure_hunt)
export class TreasureHuntRankView extends component<typeof TreasureHunt.TreasureHuntRankView>(
  'TreasureHunt',
  'TreasureHuntRankView',
) {
  #ranks: SC_23210 | null = null;

  override onConstruct(): void {
    this.c1.on(UIEvent.STATE_CHANGED, this.#draw, this);
  }

  open(): void {
    // Cleared before the page is set, so that a redraw set off by the change stops at once instead
    // of showing an old answer.
    this.#ranks = null;
    this.c1.selectedPage = 'ranks';
    TreasureHuntCtrl.gInst().CS_23209();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.treasureHunt_rank, this.#receive, this);
  }

  #receive(ranks: SC_23210): void {
    this.#ranks = ranks;
    this.#draw();
  }

  #draw(): void {
    if (!this.#ranks) return;
    const { rank, rankList } = this.#ranks;
    const brackets = DBRecord.fetchKvs('lytbphjc_617', { qs: TreasureHuntCtrl.gInst().qs });
    if (this.c1.selectedPage === 'rewards') {
      // Both ends count: with mc [4, 10], rank 10 still belongs to the bracket.
      const own = brackets.find(({ mc: [first = 0, last = 0] }) => first <= rank && rank <= last);
      this.list.show(brackets, (row, bracket) => row.showBracket(bracket));
      this.myItem.showOwnBracket(own ?? brackets.at(-1), rank);
      return;
    }
    const places = fromTo(1, CommonUtils.getConstNum(MOST_PLACES));
    const entryAt = (place: number) => rankList.find((entry) => entry.rank === place);
    // Takes the bracket by position, so place 2 reads the second row. This relies on the first
    // three rows standing for places 1, 2 and 3 in order; showRank ignores the number for later
    // places.
    this.list.show(places, (row, place) => row.showRank(place, entryAt(place), brackets[place - 1]?.ml2));
    this.myItem.showOwn(rank);
  }
}
