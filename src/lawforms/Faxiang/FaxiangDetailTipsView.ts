/*
 * Fills a tips panel for the law form whose id it is opened with, taking the entry from the
 * controller and the description from the tables.
 */
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';
import { SkillMode } from './FaxiangSkillItem';

/** What the shards of a law form can become. */
@OrvaneViewReg(UIConstEnum.faxiang_detail_tips, LayerType.tipsLayer)
export class FaxiangDetailTipsView extends component<typeof Faxiang.FaxiangDetailTipsView>(
  'Faxiang',
  'FaxiangDetailTipsView',
) {
  open(id: number): void {
    const entry = FaxiangCtrl.gInst().faxiangInfo?.[id];
    // Without an entry nothing below runs, and the widgets keep what they had.
    if (!entry) return;
    this.fxItem.setData(entry, false);
    this.nameLb.text = entry.cfg.name;
    // Of the rows with this fxid the last one gives the text.
    this.contentLb.text = DBRecord.fetchKvs('fxsx_618', { fxid: id }).at(-1)?.tips;
    this.skillItem.setData(SkillMode.Plain, id);
  }
}
