/*
 * Shows one log entry by joining the server's record, which holds the time and the parameters,
 * with the table row that holds the wording.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { BroadCastManager } from '@/ui/framework/text/BroadCastManager';
import type { BroadCastStruct } from './ZongZuBase.messages';
import type * as ZongZuBase from './ZongZuBase.pkg';

/** Something that has happened in the guild. */
export class ZongZuLogItem extends component<typeof ZongZuBase.ZongZuLogItem>('ZongZuBase', 'ZongZuLogItem') {
  /**
   * The caller must pass the row that belongs to this record, since the parameters are filled into
   * its notice2 text.
   */
  setData({ time, params }: BroadCastStruct, { notice2, key }: Row<'guangbo_207'>): void {
    this.timeLb.text = DateUtil.formatTime(time, 'mm-dd hh:uu:ss');
    this.contentLb.text = BroadCastManager.repText(notice2, params, key);
  }
}
