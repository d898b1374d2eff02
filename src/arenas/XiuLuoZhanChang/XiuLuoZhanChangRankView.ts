/*
 * Shows the ladder page by page, with the player's own line apart from the list. The helper for
 * growing lists decides when a page is needed and asks for it through the controller. Rows are
 * then filled from the shared state by rank, and the update event of the ladder draws them again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { GrowingRanks } from '../Ladder/GrowingRanks';
import type { ComXiuLuoZhanChangItem1 } from './ComXiuLuoZhanChangItem1';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';
import { XiuLuoZhanChangCtrl } from './XiuLuoZhanChangCtrl';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

/** The ladder of the rank-swap arena. */
@OrvaneViewReg(UIConstEnum.xiuLuoZhanchang_rank, LayerType.tipsLayer)
export class XiuLuoZhanChangRankView extends component<typeof XiuLuoZhanChang.XiuLuoZhanChangRankView>(
  'XiuLuoZhanChang',
  'XiuLuoZhanChangRankView',
) {
  #ranks!: GrowingRanks<ComXiuLuoZhanChangItem1>;

  override onConstruct(): void {
    // Made here and not where the field is declared, because it needs the list, which belongs to
    // the built view. It must exist before open or registerEvent, as both use it.
    this.#ranks = new GrowingRanks(
      this.list_rank,
      (page) => XiuLuoZhanChangCtrl.gInst().CG31747(page),
      (row, rank) => row.setData(rank, XiuLuoZhanChangVo.gInst().getRankInfoByid(rank)),
    );
  }

  open(): void {
    this.list_rank.scroll.toStart();
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.XiuLuoZhanchang_RankList_update, this.#draw, this);
    GameWorld.control.register(on, MsgType.XiuLuoZhanchang_update, this.#recover, this);
    this.#ranks.registerEvent(on);
  }

  /** After a lost line the state comes by itself, but no places do. */
  #recover(): void {
    // The pages held in the shared state are handed over, so that the helper can tell which places
    // are there.
    this.#ranks.recover(XiuLuoZhanChangVo.gInst().pageMap);
  }

  #draw(): void {
    this.#ranks.draw();
    this.com_self.showOwn(XiuLuoZhanChangVo.gInst().getMyRankData());
  }
}
