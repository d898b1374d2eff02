/*
 * Shows the ranking by builds and the rewards by place, with the player's own line for both.
 * `GrowingRanks` asks for pages through `PengLaiGeCtrl` and fills its rows from `PengLaiGeVo`,
 * where the answers are stored. The rank event then redraws both lists and both own lines.
 */
import { during } from '@/activities/container/during';
import { GrowingRanks } from '@/arenas/Ladder/GrowingRanks';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ComPengLaiGeItem1 } from './ComPengLaiGeItem1';
import type * as PengLaiGe from './PengLaiGe.pkg';
import { PengLaiGeCtrl } from './PengLaiGeCtrl';
import { PengLaiGeVo } from './PengLaiGeVo';

const store = () => PengLaiGeVo.gInst();

/** Who has built most, and what the places bring. */
@OrvaneViewReg(UIConstEnum.PengLaiGe_Rank, LayerType.tipsLayer)
@during(UIConstEnum.PengLaiGe_Ta)
export class PengLaiGeRankView extends component<typeof PengLaiGe.PengLaiGeRankView>(
  'PengLaiGe',
  'PengLaiGeRankView',
) {
  /**
   * Set in `onConstruct` because it needs `list_rank`, hence the `!`.
   */
  #ranks!: GrowingRanks<ComPengLaiGeItem1>;

  override onConstruct(): void {
    this.#ranks = new GrowingRanks(
      this.list_rank,
      (page) => PengLaiGeCtrl.gInst().CG_31857(page),
      (row, rank) => row.setData(rank, store().getRankInfoByid(rank)),
    );
    this.c1.on(UIEvent.STATE_CHANGED, this.#draw, this);
  }

  /** 0 is the page of the ranks, 1 that of the rewards. */
  open(page = 0): void {
    // If the page stays the same there may be no change to react to, so `open` draws by itself
    // below.
    this.c1.selectedIndex = page;
    this.list_rank.scroll.toStart();
    this.#draw();
  }

  /** After a lost line the state comes by itself, but no places do. */
  refresh(): void {
    this.#ranks.recover(store().pageMap);
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.penglaigeRank_update, this.#draw, this);
    // `GrowingRanks` has listeners of its own, which have to come and go with those of this view.
    this.#ranks.registerEvent(on);
  }

  #draw(): void {
    const own = store().getMyRankData();
    // 0 stands for a player without a place; the reward is then looked up with `?.`, as there may
    // be none.
    const place = own?.rank ?? 0;
    this.#ranks.draw();
    this.com_self.showOwn(own);
    this.list_rewardrank.show(store().getPLGRankDataByConfig(), (row, prize, index) => {
      // Places count from 1: the third entry, at index 2, is shown as place 3.
      row.setData(prize, index + 1);
    });
    this.com_rewardself.showOwn(place, store().getcfgRankRaward(place)?.reward);
  }
}
