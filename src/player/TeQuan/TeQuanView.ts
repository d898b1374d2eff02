/*
 * Draws the cards on opening and again at each tequan_update, so a card just bought turns to held
 * while the screen stays open.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import type * as TeQuan from './TeQuan.pkg';

/** Sells the privilege cards. */
@panel(UIConstEnum.teQuan)
export class TeQuanView extends component<typeof TeQuan.TeQuanView>('TeQuan', 'TeQuanView') {
  open(): void {
    showScenery(this, UIConstEnum.teQuan);
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.tequan_update, this.#draw, this);
  }

  /**
   * Only rows with gs 1 are listed, which leaves out card 2. Each card works out anew whether it
   * is held.
   */
  #draw(): void {
    this.list.show(DBRecord.fetchKvs('zstq_231', { gs: 1 }), (card, row) => card.setData(row));
  }
}
