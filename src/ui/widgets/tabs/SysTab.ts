import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { NoticeButton } from '../buttons/NoticeButton';
import type * as Common from '../Common.pkg';

/** A system as a tab. */
export class SysTab extends component<typeof Common.SysTab, NoticeButton>('Common', 'SysTab', NoticeButton) {
  readonly isTab = true;
  sysId = 0;

  setData(sysId: number): void {
    this.sysId = sysId;
    const row = Config.xbq_117[sysId];
    if (row) this.title = row.name;
    else console.log('未定义的SysTab:', sysId);
  }
}
