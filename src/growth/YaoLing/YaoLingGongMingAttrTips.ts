/*
 * Lists what the stars give a whole element. It is opened with a spirit's id, from which it finds
 * the element, and then shows that element's rows of the table.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ELEMENTS } from './spirits';
import type * as YaoLing from './YaoLing.pkg';

/** What the spirits of an element give when all of them reach a star. */
@OrvaneViewReg(UIConstEnum.yaoLingGongMingAttrTips, LayerType.tipsLayer)
export class YaoLingGongMingAttrTips extends component<typeof YaoLing.YaoLingGongMingAttrTips>(
  'YaoLing',
  'YaoLingGongMingAttrTips',
) {
  open(id: number): void {
    const type = Config.yllx_268[id]?.type ?? 0;
    // Types start at 1 and the array at 0, so type 1 takes the name at index 0.
    this.baseBg.title = `${ELEMENTS[type - 1]?.name}系共鸣`;
    this.list.show(DBRecord.fetchKvs('ylxjgm_268', { type }), (row, star) => row.setData(star));
  }
}
