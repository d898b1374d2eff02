/*
 * Lists the stored matches and shows a hint when there are none. Opening draws only what the Vo
 * holds; the request is sent by the button on the main view, and the record event redraws the list
 * once the answer is saved.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { DianFengDuiJueCtrl } from './DianFengDuiJueCtrl';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';

/** The player's latest matches. */
@OrvaneViewReg(UIConstEnum.DianFengDuiJue_Recrod, LayerType.tipsLayer)
export class DianFengDuiJueRecordView extends component<typeof DianFengDuiJue.DianFengDuiJueRecordView>(
  'DianFengDuiJue',
  'DianFengDuiJueRecordView',
) {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.DianFengDuiJue_RecrodUpdate, this.#draw, this);
  }

  /** Asks again for what may have been lost with the line. */
  refresh(): void {
    // Draws nothing itself, since the answer comes back through the record event.
    DianFengDuiJueCtrl.gInst().CG31775();
  }

  #draw(): void {
    const records = DianFengDuiJueVo.gInst().getRecord();
    this.list_record.show(records, (row, record) => row.setData(record));
    // Set on each draw, so the hint vanishes when records arrive.
    this.emptyTip.visible = !records.length;
  }
}
