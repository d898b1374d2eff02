/*
 * Requests the player's matches on opening and lists them when the schedule event arrives. The
 * controller's battleData is filtered and turned round on each draw, and rows get the whole match
 * so that they can replay it.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as CampBattle from './CampBattle.pkg';
import { EStatus } from './CampBattleConst';
import { CampBattleCtrl } from './CampBattleCtrl';

/** The player's matches in the preliminaries, the latest first. */
@OrvaneViewReg(UIConstEnum.CampBattleSchedule, LayerType.tipsLayer)
export class CampBattleScheduleView extends component<typeof CampBattle.CampBattleScheduleView>(
  'CampBattle',
  'CampBattleScheduleView',
) {
  open(): void {
    CampBattleCtrl.gInst().CS_31661();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.campBattle_schedule, this.#draw, this);
  }

  #draw(): void {
    // Matches without a report have nothing to replay and are left out, as are those of other
    // stages.
    const fought = CampBattleCtrl.gInst().battleData.filter(
      ({ type, reportId }) => type === EStatus.haixuan && reportId,
    );
    // Reversed as a copy, so the controller's order stays. The latest comes first as long as
    // battleData runs from oldest to latest.
    this.list.show(fought.toReversed(), (row, match) => row.setData(match));
    this.emptyTip.visible = !fought.length;
  }
}
