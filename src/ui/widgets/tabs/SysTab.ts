import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { NoticeButton } from '../buttons/NoticeButton';
import type * as Common from '../Common.pkg';

/** A system as a tab. */
export class SysTab extends component<typeof Common.SysTab, NoticeButton>('Common', 'SysTab', NoticeButton) {
  readonly isTab = true;
  sysId = 0;

  /** By the system's number, which the number of a tab may follow, as in "107900_1". */
  setData(tab: number | string): void {
    this.sysId = Number.parseInt(String(tab), 10);
    const row = Config.xbq_117[tab];
    if (row) this.title = row.name;
    else console.log('未定义的SysTab:', tab);
  }
}
