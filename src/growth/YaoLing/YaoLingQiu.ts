/*
 * Shows a talent as a bead whose picture follows the quality in its table row; a talent without a
 * row or a quality leaves the picture as it was.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as YaoLing from './YaoLing.pkg';

/** A talent as a bead. */
export class YaoLingQiu extends component<typeof YaoLing.YaoLingQiu>('YaoLing', 'YaoLingQiu') {
  setData(talentId: number): void {
    const quality = Config.yltfct_268[talentId]?.quality;
    if (quality) this.loader_qiu.url = CommonManager.getUrl('YaoLing', `qiu_${quality}`) ?? '';
  }
}
