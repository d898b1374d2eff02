/*
 * Shows two pages that share one controller, c1: the players by place, and the prizes by band of
 * places. A change of page, an opening or new ranks from the server all lead to #draw, which fills
 * just the page selected. Ranks come from WenDingSanJieVo, prizes from the tables for the player's
 * tier.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { fromTo } from '@/tables/fromTo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as WenDingSanJie from './WenDingSanJie.pkg';
import { WenDingSanJieCtrl } from './WenDingSanJieCtrl';
import { WenDingSanJieVo } from './WenDingSanJieVo';

const PLACES = fromTo(1, 50);
const RANKS = 0;
const PRIZES = 1;

/** The ladder of the player's tier, and what its places bring. */
@OrvaneViewReg(UIConstEnum.WenDingSanJie_Rank, LayerType.tipsLayer)
export class WenDingSanJieRankView extends component<typeof WenDingSanJie.WenDingSanJieRankView>(
  'WenDingSanJie',
  'WenDingSanJieRankView',
) {
  override onConstruct(): void {
    this.c1.on(UIEvent.STATE_CHANGED, this.#draw, this);
  }

  open(page: number): void {
    // Any page other than 0 leads to the prizes.
    this.c1.selectedIndex = page === RANKS ? RANKS : PRIZES;
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.wendingsanjie_Rank_update, this.#draw, this);
  }

  /** Asks again for what may have been lost with the line. */
  refresh(): void {
    WenDingSanJieCtrl.gInst().CG23007();
  }

  #draw(): void {
    if (this.c1.selectedIndex === RANKS) this.#drawRanks();
    else this.#drawPrizes();
  }

  #drawRanks(): void {
    const entries = new Map(
      WenDingSanJieVo.gInst()
        .getRankInfo()
        .map((entry) => [entry.rank, entry]),
    );
    // Rows stand for places, not players, so a place nobody holds still gets a row, with undefined
    // as its entry.
    this.list_rank.show(PLACES, (row, place) => row.setData(place, entries.get(place)));
    this.com_self.showOwn();
  }

  #drawPrizes(): void {
    const bands = WenDingSanJieVo.gInst().getRankDataByConfig();
    const rank = WenDingSanJieVo.gInst().getRankData();
    // Both ends of a band belong to it: rank 7 falls into [4, 10]. An unplaced player, with rank 0
    // or less, matches no band that starts at 1, and showOwn gets undefined as the reward.
    const own = bands.find(({ pmqj: [first, last] }) => first <= rank && rank <= last);
    this.list_rewardrank.show(bands, (row, band, index) => row.setData(band, index));
    this.com_rewardself.showOwn(rank, own?.reward_c);
  }
}
