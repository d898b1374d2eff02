/*
 * Looks a title up in `shezhi_210` and shows the second entry of its `resource`; an unknown number
 * is logged and the former picture stays.
 */
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Common from '../Common.pkg';

/** A title that a player wears. */
export class TitleComp extends component<typeof Common.TitleComp>('Common', 'TitleComp') {
  setData(titleId: number): void {
    const row = DBRecord.fetchId('shezhi_210', titleId);
    if (row) CommonManager.setTitleIcon(this.imgTitle, row.resource[1] ?? '');
    else console.error('称号数据找不到', titleId);
  }
}
