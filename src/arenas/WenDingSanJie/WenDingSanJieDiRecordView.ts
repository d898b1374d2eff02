/*
 * Lists the battles that WenDingSanJieVo holds. Opening draws them at once, and the answer to
 * CG23009 stores a new list and fires the event that draws again. Whoever opens the view sends
 * that request, as open itself doesn't.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as WenDingSanJie from './WenDingSanJie.pkg';
import { WenDingSanJieCtrl } from './WenDingSanJieCtrl';
import { WenDingSanJieVo } from './WenDingSanJieVo';

/** The player's latest battles. */
@OrvaneViewReg(UIConstEnum.WenDingSanJie_Record, LayerType.tipsLayer)
export class WenDingSanJieDiRecordView extends component<typeof WenDingSanJie.WenDingSanJieDiRecordView>(
  'WenDingSanJie',
  'WenDingSanJieDiRecordView',
) {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.wendingsanjie_recrod_update, this.#draw, this);
  }

  /** Asks again for what may have been lost with the line. */
  refresh(): void {
    WenDingSanJieCtrl.gInst().CG23009();
  }

  #draw(): void {
    // Before the first answer the list is empty, so the tip shows until records arrive.
    const records = WenDingSanJieVo.gInst().getRecord();
    this.list_record.show(records, (row, record) => row.setData(record));
    this.emptyTip.visible = !records.length;
  }
}
