/*
 * Requests the player's lineup on opening and draws once the lineup event arrives. The rows get
 * just a camp number and read the same controller data themselves, so that data must be stored
 * before the event is sent.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as CampBattle from './CampBattle.pkg';
import { ALL_CAMPS } from './CampBattleConst';
import { CampBattleCtrl } from './CampBattleCtrl';

/** Says in which camp the player is strongest. */
@OrvaneViewReg(UIConstEnum.campBattleLineup, LayerType.tipsLayer)
export class CampBattleLineupView extends component<typeof CampBattle.CampBattleLineupView>(
  'CampBattle',
  'CampBattleLineupView',
) {
  open(): void {
    CampBattleCtrl.gInst().CS_31669();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.campBattle_Lineup, this.#draw, this);
  }

  #draw(): void {
    const { campList = [] } = CampBattleCtrl.gInst().lineUpData ?? {};
    // Sorted as a copy, which leaves the controller's list in its own order. Equal values go to
    // the lower key: with 30, 50 and 50 for camps 1, 2 and 3, camp 2 is named.
    const [best] = campList.toSorted((a, b) => b.value - a.value || a.key - b.key);
    // A best value of 0 names no camp.
    this.lab_desc.text = best?.value ? `您当前最强阵营为：${CommonUtils.getZhenyinName(best.key)}` : '';
    this.list.show(ALL_CAMPS, (row, camp) => row.setData(camp));
  }
}
