/*
 * Fills the picture book with the jades of the config table when it opens.
 */
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as pkg from './ZongZuTuTeng.pkg';

/** The picture book of jades. */
@OrvaneViewReg(UIConstEnum.zongzu_tuteng_baoyu_tujian, LayerType.tipsLayer)
export class TuTengByTjView extends component<typeof pkg.TuTengByTjView>('ZongZuTuTeng', 'TuTengByTjView') {
  open(): void {
    // Highest level first, and by kind within a level: level 5 of kind 2 stands before level 4 of
    // kind 1.
    const jades = DBRecord.fetchKvs('zzttby_217').sort((a, b) => b.level - a.level || a.type - b.type);
    this.list.show(jades, (cell, jade) => cell.setData(jade));
  }
}
