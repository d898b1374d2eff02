import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import type { Person } from './ownPerson';
import type * as XianYuan from './XianYuan.pkg';

/** One of both on their bridge, or the place that waits for somebody. */
export class ComXianYuanItem9 extends component<typeof XianYuan.ComXianYuanItem9>(
  'XianYuan',
  'ComXianYuanItem9',
) {
  /** With the time when he left the game; 0 while he is in it. */
  setData(person: Person | null | undefined, logoutTime = 0): void {
    this.c2.selectedPage = person ? 'filled' : 'empty';
    this.txt_name.text = person?.name ?? '虚位以待';
    if (!person) return;
    this.spineComp.setSetting({ id: person.model });
    this.line_c1.selectedPage = logoutTime ? 'offline' : 'online';
    const absence = DateUtil.formatUsedTime2(ServerTime.gInst().serverTime - logoutTime);
    this.txt_line.text = logoutTime ? `离线${absence}` : '在线';
  }
}
