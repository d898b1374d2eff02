/*
 * Shows the ranking and the rewards on two tabs of one list. Ranks come in pages: `#turn` asks for
 * the first, `#receive` stores an answer and redraws, and scrolling to the end asks for the next.
 * `#canAsk` allows one request at a time. The own line below follows the tab, showing either the
 * player's rank or the bracket it falls in.
 */
import { during } from '@/activities/container/during';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { EventUtil } from '@/core/utils/EventUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { RankStruct } from '@/player/Rank/Rank.messages';
import { DBRecord } from '@/tables/DBRecord';
import { fromTo } from '@/tables/fromTo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { SC_31724 } from './KunLun.messages';
import type * as KunLun from './KunLun.pkg';
import { KunLunCtrl } from './KunLunCtrl';

const PAGE = 10;
/**
 * The key of a constant, not a number of places; the limit itself is read with it.
 */
const MOST_PLACES = 212_202;

/** Who has most points, and what the places bring. */
@OrvaneViewReg(UIConstEnum.kunlun_rank, LayerType.tipsLayer)
@during(UIConstEnum.kunlun_zl)
export class KunLunRankView extends component<typeof KunLun.KunLunRankView>('KunLun', 'KunLunRankView') {
  /** By place; some are still free. */
  #entries = new Map<number, RankStruct>();
  /**
   * The last page received; 0 before the first answer.
   */
  #page = 0;
  #own: RankStruct | null = null;
  #canAsk = false;

  override onConstruct(): void {
    this.c1.on(UIEvent.STATE_CHANGED, () => {
      this.list.scroll.toStart();
      this.#turn();
    });
  }

  open(): void {
    // A change of the tab calls `#turn` by itself; when the tab already stands on the ranks, the
    // call has to be made here.
    if (this.c1.selectedPage === 'ranks') this.#turn();
    else this.c1.selectedPage = 'ranks';
  }

  close(): void {
    this.list.scroll.toStart();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.kunlun_rank, this.#receive, this);
    EventUtil.register(on, this.list, UIEvent.SCROLL, this.#askForMore, this);
  }

  /** What is known of the ranking stands until the line has brought it anew. */
  #turn(): void {
    if (this.c1.selectedPage === 'rewards') this.#drawRewards();
    else {
      this.#drawRanks();
      KunLunCtrl.gInst().CS_31723(1);
    }
    // Must follow `#drawRanks`, which may have set it to true, even for page 0. Otherwise
    // scrolling could ask for a next page before the first has come.
    this.#canAsk = false;
  }

  #receive({ page, ranks, myRank }: SC_31724): void {
    // The first page starts the list anew. Any other is taken only in sequence: after page 2 only
    // page 3 fits, and a late or repeated answer is dropped.
    if (page === 1) this.#entries.clear();
    else if (page !== this.#page + 1) return;
    for (const entry of ranks) this.#entries.set(entry.rank, entry);
    this.#page = page;
    this.#own = myRank;
    this.myItem.visible = true;
    if (this.c1.selectedPage === 'ranks') this.#drawRanks();
    else this.#drawRewards();
  }

  #drawRanks(): void {
    // With two pages and a limit of 15 places, 15 are drawn; as that is not 20, no more are asked
    // for. Places without an entry are drawn as free.
    const count = Math.min(PAGE * this.#page, CommonUtils.getConstNum(MOST_PLACES));
    const places = fromTo(1, count);
    this.list.show(places, (row, place) => row.showRank(place, this.#entries.get(place)));
    this.myItem.showOwn(this.#own);
    this.#canAsk = count === PAGE * this.#page;
  }

  #askForMore(): void {
    if (!this.#canAsk || !this.list.scroll.atEnd) return;
    // Scrolling fires repeatedly; the flag rises again only when the ranks are redrawn.
    this.#canAsk = false;
    KunLunCtrl.gInst().CS_31723(this.#page + 1);
  }

  #drawRewards(): void {
    const brackets = DBRecord.fetchKvs('klzlph_614', { qs: KunLunCtrl.gInst().curQs });
    const place = this.#own?.rank ?? 0;
    const own = brackets.find(({ s_rank, b_rank }) => s_rank <= place && place <= b_rank);
    this.list.show(brackets, (row, bracket) => row.showBracket(bracket));
    // Without a fitting bracket the own line shows place 0, even if the player has a rank beyond
    // the brackets.
    if (own) this.myItem.showBracket(own, place);
    else this.myItem.showOwn(this.#own, 0);
  }
}
