/*
 * Shows the ladder on one page and its season prizes on the other. GrowingRanks asks the
 * controller for pages and fills rows from the Vo, while prizes come from the config table. A
 * change of page and newly arrived places both lead back to drawing.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { GrowingRanks } from '../Ladder/GrowingRanks';
import type { ComDianFengDuiJueItem1 } from './ComDianFengDuiJueItem1';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { DianFengDuiJueCtrl } from './DianFengDuiJueCtrl';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';

const RANKS = 0;
const PRIZES = 1;

/** The ladder of the peak duel, and what its places bring. */
@OrvaneViewReg(UIConstEnum.DianFengDuiJue_Rank, LayerType.tipsLayer)
export class DianFengDuiJueRankView extends component<typeof DianFengDuiJue.DianFengDuiJueRankView>(
  'DianFengDuiJue',
  'DianFengDuiJueRankView',
) {
  /**
   * Set in onConstruct because it needs the list component; the other methods count on that having
   * run.
   */
  #ranks!: GrowingRanks<ComDianFengDuiJueItem1>;

  override onConstruct(): void {
    this.#ranks = new GrowingRanks(
      this.list_rank,
      (page) => DianFengDuiJueCtrl.gInst().CG31763(page),
      (row, rank) => row.setData(rank, DianFengDuiJueVo.gInst().getRankInfoByid(rank)),
    );
    this.c1.on(UIEvent.STATE_CHANGED, this.#draw, this);
  }

  open(page = RANKS): void {
    // Any value other than 0 opens the prizes, and no argument opens the ladder.
    this.c1.selectedIndex = page === RANKS ? RANKS : PRIZES;
    this.list_rank.scroll.toStart();
    // Drawn explicitly, so that fresh data shows even when the page index did not change.
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.DianFengDuiJue_RankUpdate, this.#drawRanks, this);
    GameWorld.control.register(on, MsgType.DianFengDuiJue_update, this.#recover, this);
    // The growing list has listeners of its own, which must come and go with those of the view.
    this.#ranks.registerEvent(on);
  }

  /** After a lost line the state comes by itself, but no places do. */
  #recover(): void {
    this.#ranks.recover(DianFengDuiJueVo.gInst().pageMap);
  }

  #draw(): void {
    if (this.c1.selectedIndex === RANKS) this.#drawRanks();
    else this.#drawPrizes();
  }

  #drawRanks(): void {
    this.#ranks.draw();
    this.com_self.showOwn(DianFengDuiJueVo.gInst().getMyRankData());
  }

  #drawPrizes(): void {
    const prizes = DianFengDuiJueVo.gInst().getDFDJRankDataByConfig();
    this.list_reward.show(prizes, (row, prize, index) => row.setData(prize, index));
    const rank = DianFengDuiJueVo.gInst().getMyRank();
    // Both ends of a range belong to it: rank 7 falls within 4 to 10. An unranked player has rank
    // 0, below a range that starts at 1, so no reward is passed on.
    const own = prizes.find(({ pmqj: [first, last] }) => first <= rank && rank <= last);
    this.com_selfReward.showOwn(rank, own?.reward);
  }
}
