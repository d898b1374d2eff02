/*
 * Lists the player's battle reports from ZongZuLinDiVo. Opening draws what is already stored, and
 * a record update draws again. In contrast to the drawing methods of its sister views, refresh
 * draws nothing: it calls the controller, and new rows wait for the update event.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as ZongZuLinDi from './ZongZuLinDi.pkg';
import { ZongZuLinDiCtrl } from './ZongZuLinDiCtrl';
import { ZongZuLinDiVo } from './ZongZuLinDiVo';

/** The player's battles for territories. */
@OrvaneViewReg(UIConstEnum.ZongZuLinDi_Record, LayerType.tipsLayer)
export class ZongZuLinDiRecordView extends component<typeof ZongZuLinDi.ZongZuLinDiRecordView>(
  'ZongZuLinDi',
  'ZongZuLinDiRecordView',
) {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.ZongZuLinDiRecordUpdate, this.#draw, this);
  }

  /** Asks again for what may have been lost with the line. */
  refresh(): void {
    ZongZuLinDiCtrl.gInst().CG21313();
  }

  #draw(): void {
    // An empty array until reports have been saved, so an early opening shows the empty tip
    // instead of failing.
    const reports = ZongZuLinDiVo.gInst().getRecord();
    this.list_record.show(reports, (row, report) => row.setData(report));
    this.emptyTip.visible = !reports.length;
  }
}
