/*
 * Lists the events of the guild, newest first, each paired with its row of guangbo_207 by id.
 * Opening draws the events already known and asks for the current ones.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { withRows } from '@/tables/withRows';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/** What has happened in the guild. */
export class ChildZongZuLog extends component<typeof ZongZuBase.ChildZongZuLog>(
  'ZongZuBase',
  'ChildZongZuLog',
) {
  open(): void {
    this.#draw();
    ZongZuBaseCtrl.gInst().CS_30049();
  }

  registerEvent(on: boolean): void {
    // A change in the guild asks for the log again, while new log data is only drawn, without
    // another request.
    GameWorld.control.register(on, MsgType.zongzu_update, this.open, this);
    GameWorld.control.register(on, MsgType.zongzu_log_update, this.#draw, this);
  }

  #draw(): void {
    const logs = withRows(ZongZuBaseCtrl.gInst().myData?.logs ?? [], Config.guangbo_207, ({ id }) => id);
    // Times 100, 300 and 200 come out as 300, 200, 100.
    logs.sort(([a], [b]) => b.time - a.time);
    this.list.show(logs, (row, [log, notice]) => row.setData(log, notice));
  }
}
