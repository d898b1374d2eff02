/*
 * Shows the whole board of pets in the order in which `DaShenZhenRongVo` holds it. The list is
 * drawn on opening and again with each update of the showcase, so a vote shows while the board is
 * open.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as DaShenZhenRong from './DaShenZhenRong.pkg';
import { DaShenZhenRongVo } from './DaShenZhenRongVo';

/** All pets by their votes. */
@OrvaneViewReg(UIConstEnum.DaShenZhenRong_Rank, LayerType.tipsLayer)
export class DaShenZhenRongRankView extends component<typeof DaShenZhenRong.DaShenZhenRongRankView>(
  'DaShenZhenRong',
  'DaShenZhenRongRankView',
) {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.dashenzhenrong_update, this.#draw, this);
  }

  #draw(): void {
    const pets = DaShenZhenRongVo.gInst().getRankData();
    // The place is the index plus one, so the entries must come sorted by heat already.
    this.list_rank.show(pets, (row, entry, index) => row.setData(entry, index + 1));
  }
}
