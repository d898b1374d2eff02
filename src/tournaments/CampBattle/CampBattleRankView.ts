/*
 * Requests the ranking on opening and draws it, along with the player's own rank and points, when
 * the select event arrives. The data is taken from the controller and not from the event, so it
 * must be stored there first.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as CampBattle from './CampBattle.pkg';
import { CampBattleCtrl } from './CampBattleCtrl';

/** Everybody in the preliminaries of the player's camp. */
@OrvaneViewReg(UIConstEnum.campBattleRank, LayerType.tipsLayer)
export class CampBattleRankView extends component<typeof CampBattle.CampBattleRankView>(
  'CampBattle',
  'CampBattleRankView',
) {
  open(): void {
    CampBattleCtrl.gInst().CS_31655();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.campBattle_select, this.#draw, this);
  }

  #draw(): void {
    const { rankData } = CampBattleCtrl.gInst();
    // The event can come before there is a ranking; the view then stays as it was.
    if (!rankData) return;
    this.list.show(rankData.ranks, (row, entry) => row.setData(entry));
    // A rank of 0 means not ranked, hence the test for a falsy value.
    this.lab_my_rank.title = `我的排名：${rankData.myRank || '未上榜'}`;
    this.lab_my_point.title = `我的积分：${rankData.point}`;
  }
}
