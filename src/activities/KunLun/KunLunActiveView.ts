/*
 * Lists the sources of points with what they have given. Drawing takes a round trip: `draw` only
 * sends the request, and the list is filled in `#show` when KunLunCtrl passes the answer on as
 * `kunlun_active`. A change of the points asks again, so the numbers come from the server and are
 * not added up here.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { component } from '@/layer/layout/component';
import type { KVLongValue } from '@/protocol/structs';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type * as KunLun from './KunLun.pkg';
import { KunLunCtrl } from './KunLunCtrl';
import { KunLunPanel } from './KunLunPanel';

/** What brings points, and how many it has brought. */
@panel(UIConstEnum.kunlun_active)
export class KunLunActiveView extends component<typeof KunLun.KunLunActiveView, KunLunPanel>(
  'KunLun',
  'KunLunActiveView',
  KunLunPanel,
) {
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.kunlun_active, this.#show, this);
    GameWorld.control.register(on, MsgType.kunlun_jf, this.draw, this);
  }

  override draw(): void {
    KunLunCtrl.gInst().CS_31727();
  }

  #show(given: readonly KVLongValue[]): void {
    const points = new Map(given.map(({ key, value }) => [key, value]));
    const sources = DBRecord.fetchKvs('klzlhy_614', { qs: KunLunCtrl.gInst().curQs });
    // Sources whose function is still locked for the player are hidden.
    const open = sources.filter(({ appear }) => FuncOpenCtrl.gInst().isOpen(appear));
    // The answer leaves out sources that have given nothing, hence the 0.
    this.list.show(open, (row, source, index) => row.setData(source, points.get(source.key) ?? 0, index));
  }
}
