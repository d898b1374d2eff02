import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { BroadCastManager } from '@/ui/framework/text/BroadCastManager';
import type { BroadCastStruct } from './ZongZuBase.messages';
import type * as ZongZuBase from './ZongZuBase.pkg';

/** Something that has happened in the guild. */
export class ZongZuLogItem extends component<typeof ZongZuBase.ZongZuLogItem>('ZongZuBase', 'ZongZuLogItem') {
  setData({ id, time, params }: BroadCastStruct): void {
    const notice = Config.guangbo_207[id];
    this.timeLb.text = DateUtil.formatTime(time, 'mm-dd hh:uu:ss');
    this.contentLb.text = notice && BroadCastManager.repText(notice.notice2, params, notice.key);
  }
}
