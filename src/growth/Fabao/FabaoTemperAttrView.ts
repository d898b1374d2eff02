/*
 * Fills a dialog with one row for each stage of the given artefact, marking those up to its
 * present stage as reached.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as Fabao from './Fabao.pkg';
import type { FabaoEntry } from './FabaoEntry';
import { stagesOf } from './rules';

/** Lists the stages of an artefact's tempering. */
@OrvaneViewReg(UIConstEnum.fabao_temper_attr, LayerType.tipsLayer)
export class FabaoTemperAttrView extends component<typeof Fabao.FabaoTemperAttrView>(
  'Fabao',
  'FabaoTemperAttrView',
) {
  open(entry: FabaoEntry): void {
    // Leaves out the first entry, which is the stage 0 that tempering starts from.
    const [, ...stages] = stagesOf(entry);
    this.list.show(stages, (row, stage, index) => {
      row.setData(stage, entry.jie);
      // Only rows 1, 3, 5 and so on have a background, which makes stripes.
      row.bg.visible = index % 2 === 1;
    });
  }
}
