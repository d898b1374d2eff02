/*
 * Fills a tips-layer list with the bonus rows that FabaoRows keeps for an artefact's id, and hands
 * the entry's star to each row along with its bonus. checkOpen answers false for an id that has no
 * rows.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as Fabao from './Fabao.pkg';
import type { FabaoEntry } from './FabaoEntry';
import { FabaoRows } from './FabaoRows';

/** Lists the stars of an artefact and what they give. */
@OrvaneViewReg(UIConstEnum.fabao_attr, LayerType.tipsLayer)
export class FabaoAttrView extends component<typeof Fabao.FabaoAttrView>('Fabao', 'FabaoAttrView') {
  static checkOpen({ cfg }: FabaoEntry): boolean {
    return FabaoRows.gInst().stars.has(cfg.fbid);
  }

  open({ cfg, star }: FabaoEntry): void {
    // An id without rows gives an empty list here, not an error.
    const rows = FabaoRows.gInst().stars.get(cfg.fbid) ?? [];
    this.list.show(rows, (row, bonus) => row.setData(bonus, star));
    this.list.scroll.toStart();
  }
}
