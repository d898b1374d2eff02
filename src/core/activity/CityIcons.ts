import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ServerTime } from '@/core/time/ServerTime';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { LAST_DAY_OF_FIVE_DRAWS } from './constants';

/** A button of the main city; without an end, or with 0, it stays. */
export interface CityIcon {
  readonly sysId: number;
  readonly startTime?: number;
  readonly endTime?: number;
  readonly icon?: string;
}

/** Which systems have a button in the main city, and until when. */
export class CityIcons {
  readonly records = new Map<number, CityIcon>();
  /** In the order in which they came. */
  systems: number[] = [];

  has(sysId: number): boolean {
    const record = this.records.get(sysId);
    return !!record && (!record.endTime || record.endTime > ServerTime.gInst().serverTime);
  }

  offer(sysId: number): void {
    const lastDay = CommonUtils.getConstNum(LAST_DAY_OF_FIVE_DRAWS);
    if (sysId === UIConstEnum.FiveQianChou && ServerTime.gInst().openDays > lastDay) return;
    this.systems.push(sysId);
  }

  add(record: CityIcon): void {
    this.records.set(record.sysId, record);
    this.#offerNew(record.sysId);
    GameWorld.control.notify(MsgType.add_city_icon_list, [record]);
  }

  /** Of two records of one system the one that ends later stays. */
  addList(records: readonly CityIcon[]): void {
    for (const record of records) {
      const known = this.records.get(record.sysId);
      if (!known || (record.endTime ?? 0) > (known.endTime ?? 0)) this.records.set(record.sysId, record);
      this.#offerNew(record.sysId);
    }
    GameWorld.control.notify(MsgType.add_city_icon_list, records);
  }

  deleteList(ids: readonly number[]): void {
    for (const id of ids) {
      this.records.delete(id);
      if (hasPlace(id)) this.systems = this.systems.filter((system) => system !== id);
    }
    GameWorld.control.notify(MsgType.delete_city_icon_list, ids);
  }

  /** Gives the systems with a record their buttons again. */
  offerRecorded(): void {
    for (const sysId of this.records.keys()) this.#offerNew(sysId);
  }

  #offerNew(sysId: number): void {
    if (!this.systems.includes(sysId) && hasPlace(sysId)) this.offer(sysId);
  }
}

function hasPlace(sysId: number): boolean {
  return !!Config.xitong_204?.[sysId]?.weizhi;
}
