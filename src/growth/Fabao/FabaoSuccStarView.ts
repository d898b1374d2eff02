/*
 * Compares an artefact before and after its newest star: the grids, the strengths and the
 * attributes summed up over its steps. The entry must already carry the new star, as the old side
 * is worked out from star - 1. Closing resets the earlier strength on that same entry.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { NEWS } from '@/ui/widgets/growth/popInRows';
import { showChanges } from '@/ui/widgets/growth/showChanges';
import type * as Fabao from './Fabao.pkg';
import type { FabaoEntry } from './FabaoEntry';
import { FabaoRows } from './FabaoRows';
import { FabaoVo } from './FabaoVo';
import { bonusOf } from './rules';

const NEW_STAR = 5;

/** Celebrates a new star of an artefact. */
@OrvaneViewReg(UIConstEnum.fabao_succ_star, LayerType.tipsLayer)
export class FabaoSuccStarView extends component<typeof Fabao.FabaoSuccStarView>(
  'Fabao',
  'FabaoSuccStarView',
) {
  static readonly uiRes = ['Reward'];

  #entry!: FabaoEntry;

  open(entry: FabaoEntry): void {
    this.#entry = entry;
    const { cfg, star, lastStrength, strength } = entry;
    this.comp.setData(NEW_STAR);
    // For star 1 the left grid shows 0 stars and the right one 1.
    this.leftGrid.setData(cfg.fbid, star - 1);
    this.rightGrid.setData(cfg.fbid, star);
    this.leftLb.text = lastStrength;
    this.rightlb.text = strength;
    this.contentLb.title = bonusOf(entry);
    showChanges(this.list, totalsOf(cfg.fbid, star - 1), totalsOf(cfg.fbid, star));
    this.spineComp.setUIEff(NEWS, false);
  }

  close(): void {
    this.#entry.lastStrength = 0;
  }
}

/** What all steps up to a star have given. */
function totalsOf(fabao: number, star: number): Map<number, number> {
  // The star itself is included, and an artefact without steps adds up from an empty list.
  const steps = FabaoRows.gInst()
    .steps.get(fabao)
    ?.filter((step) => step.star <= star);
  const totals = FabaoVo.gInst().sumSameKeyValues(steps?.flatMap(({ c_sx }) => c_sx) ?? []);
  // Sorted by attribute id, so that the old and the new totals come in the same order.
  return new Map([...totals].sort(([a], [b]) => a - b));
}
