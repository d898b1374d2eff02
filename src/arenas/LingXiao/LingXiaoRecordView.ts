/*
 * Lists battle records in a window on the tips layer. Whoever opens it hands over the records, and
 * each row draws one of them.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { SkyBattleRecordStruct } from './LingXiao.messages';
import type * as LingXiao from './LingXiao.pkg';

/** Who has fought for a platform, the furthest first. */
@OrvaneViewReg(UIConstEnum.lingxiao_record, LayerType.tipsLayer)
export class LingXiaoRecordView extends component<typeof LingXiao.LingXiaoRecordView>(
  'LingXiao',
  'LingXiaoRecordView',
) {
  open(log: readonly SkyBattleRecordStruct[]): void {
    // Sorts a copy, so the caller's list keeps its order; records of equal stage stay in the order
    // given.
    const sorted = log.toSorted((a, b) => b.stage - a.stage);
    this.list.show(sorted, (row, challenge) => row.setData(challenge));
  }
}
