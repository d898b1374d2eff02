/*
 * Fills a realm's tab with its small and big pictures and its opening days, and greys the small
 * one while the realm is closed. The caller decides whether it is open; nothing here looks at the
 * date.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as YaoLingMiJing from './YaoLingMiJing.pkg';
import { YaoLingMiJingVo } from './YaoLingMiJingVo';

/** A realm as a tab: on other days it says when it opens. */
export class ComYaoLingMiJingItem1 extends component<
  typeof YaoLingMiJing.ComYaoLingMiJingItem1,
  NoticeButton
>('YaoLingMiJing', 'ComYaoLingMiJingItem1', NoticeButton) {
  setData({ bh, kq }: Row<'ylmjlx_271'>, isOpen: boolean): void {
    CommonManager.setYaoLingMiJing(this.img_small, `lXSmall_${bh}`);
    CommonManager.setYaoLingMiJing(this.img_big, `lXBig_${bh}`);
    this.c1.selectedPage = isOpen ? 'open' : 'closed';
    this.txt_limitdesc.text = formatWeekDesc(kq);
    this.img_small.greyed = !isOpen;
    this.checkNotice = !isOpen && YaoLingMiJingVo.gInst().canSweep(bh);
  }
}

export function formatWeekDesc(days: readonly number[]): string {
  // Days 1 and 4 give '周1,4开启'; an empty list says that no time is set.
  return days.length ? `周${days.join(',')}开启` : '未设置开启时间';
}
