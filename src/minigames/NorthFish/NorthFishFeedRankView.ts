/*
 * Shows the ranking the server has sent and, on a second tab, what each range of places brings.
 * The ranking is handed in on opening and kept until the next one, while the ranges are read from
 * the period's table at each redraw.
 */
import { during } from '@/activities/container/during';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { fromTo } from '@/tables/fromTo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { SC_23872 } from './NorthFish.messages';
import type * as NorthFish from './NorthFish.pkg';
import { NorthFishCtrl } from './NorthFishCtrl';

const PLACES = fromTo(1, 100);

/** Whose creatures have grown most, and what the places bring. */
@OrvaneViewReg(UIConstEnum.north_fish_rank, LayerType.tipsLayer)
@during(UIConstEnum.north_fish)
export class NorthFishFeedRankView extends component<typeof NorthFish.NorthFishFeedRankView>(
  'NorthFish',
  'NorthFishFeedRankView',
) {
  #ranking!: SC_23872;

  override onConstruct(): void {
    this.tab.on(UIEvent.STATE_CHANGED, this.updateView, this);
  }

  open(ranking: SC_23872): void {
    this.#ranking = ranking;
    this.ownItem.showOwn(ranking.rank, ranking.rank > 0 ? NorthFishCtrl.gInst().northFishGrowth : '');
    // Changing the tab draws the list through STATE_CHANGED. If the tab already stands on the
    // ranks nothing changes, so it is drawn directly. The ranking must be stored before either.
    if (this.tab.selectedPage === 'ranks') this.updateView();
    else this.tab.selectedPage = 'ranks';
  }

  updateView(): void {
    const brackets = DBRecord.fetchKvs('bmph_264', { qs: NorthFishCtrl.gInst().curQs });
    this.list.scroll.toStart();
    if (this.tab.selectedPage === 'rewards') {
      this.list.show(brackets, (row, { pm, reward }) => row.showBracket(pm, reward));
      return;
    }
    const { rankList } = this.#ranking;
    this.list.show(PLACES, (row, place) => {
      // Both ends belong to the range: place 7 lies in 4 to 10. Its sbtj tells what a free place
      // takes.
      const bracket = brackets.find(({ pm: [first = 0, last = 0] }) => first <= place && place <= last);
      const entry = rankList.find(({ rank }) => rank === place);
      row.showRank(place, entry?.player, entry?.num ?? `成长值达到${bracket?.sbtj ?? 0}可上榜`);
    });
  }
}
