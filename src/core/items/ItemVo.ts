/*
 * Holds one stack of an item together with the table row that its id leads to.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import type { EItemSource } from '@/core/enums/BagConst';
import { Config, type Row } from '@/tables/Config';

/** A stack of an item or a currency. */
export class ItemVo {
  /** The bag's key of the stack. */
  sid: number | undefined;
  id: number | undefined;
  count = 1;
  quality = 1;
  cfg: Row<'daoju_201'> | undefined;
  readonly gType = AttrNameConst.item;
  source: EItemSource | undefined;

  static create(id: number, count?: number): ItemVo {
    const item = new ItemVo();
    item.initLib(id);
    // A count of 0 is kept; only a missing one leaves the default of 1.
    if (count !== undefined) item.count = count;
    return item;
  }

  /**
   * Without a row, `cfg` becomes undefined while `id` and `quality` keep their former values.
   */
  initLib(id: number): void {
    this.cfg = Config.daoju_201?.[id];
    if (!this.cfg) {
      console.error('道具表找不到ID', id);
      return;
    }
    this.id = id;
    this.quality = this.cfg.quality;
  }
}
