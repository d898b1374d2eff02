/*
 * Fills the notice of one broadcast row with a record of a draw. Without that row, the label keeps
 * the text it had before.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { BroadCastManager } from '@/ui/framework/text/BroadCastManager';
import type * as NiuDan from './NiuDan.pkg';

const TEMPLATE = 5301;

/** Somebody's luck. */
export class ComNiuDanItem2 extends component<typeof NiuDan.ComNiuDanItem2>('NiuDan', 'ComNiuDanItem2') {
  setData(record: string): void {
    const row = Config.guangbo_207[TEMPLATE];
    if (row) this.txt_desc.text = BroadCastManager.fill(row.notice, record);
  }
}
