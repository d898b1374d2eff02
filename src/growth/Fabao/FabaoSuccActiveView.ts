/*
 * Shows the artefact with its strength before and after, its bonus and an effect. The entry is
 * kept from open to close, because closing resets its earlier strength.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { NEWS } from '@/ui/widgets/growth/popInRows';
import type * as Fabao from './Fabao.pkg';
import type { FabaoEntry } from './FabaoEntry';
import { bonusOf } from './rules';

const ACTIVATED = 0;
const AWAKENED = 9;

/** Celebrates an artefact that is activated, or awakened. */
@OrvaneViewReg(UIConstEnum.fabao_succ_active, LayerType.tipsLayer)
export class FabaoSuccActiveView extends component<typeof Fabao.FabaoSuccActiveView>(
  'Fabao',
  'FabaoSuccActiveView',
) {
  static readonly uiRes = ['Reward'];

  #entry!: FabaoEntry;

  open(entry: FabaoEntry): void {
    this.#entry = entry;
    const { cfg, star, lastStrength, strength } = entry;
    // Star 0 means that it was just activated; any other star is shown as an awakening.
    this.comp.setData(star ? AWAKENED : ACTIVATED);
    this.grid.setData(cfg.fbid, star);
    this.leftLb.text = lastStrength;
    this.rightlb.text = strength;
    this.contentLb.title = bonusOf(entry);
    this.spineComp.setUIEff(NEWS, false);
  }

  close(): void {
    // Reset only here, since open still has to show the old value on the left.
    this.#entry.lastStrength = 0;
  }
}
