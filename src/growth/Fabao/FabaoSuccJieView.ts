/*
 * Sets the stage just reached beside the one before it, with the gain of each. The entry must
 * already carry the new stage when the screen opens.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { NEWS } from '@/ui/widgets/growth/popInRows';
import type * as Fabao from './Fabao.pkg';
import type { FabaoEntry } from './FabaoEntry';
import { stagesOf } from './rules';

const NEW_STAGE = 6;

/** Celebrates a new stage of tempering. */
@OrvaneViewReg(UIConstEnum.fabao_succ_jie, LayerType.tipsLayer)
export class FabaoSuccJieView extends component<typeof Fabao.FabaoSuccJieView>('Fabao', 'FabaoSuccJieView') {
  static readonly uiRes = ['Reward'];

  open(entry: FabaoEntry): void {
    const { cfg, star, jie } = entry;
    this.comp.setData(NEW_STAGE);
    this.grid.setData(cfg.fbid, star);
    this.grid.starList.visible = false;
    // For jie 1 this reads 0阶 on the left and 1阶 on the right; the gains below use the same two
    // numbers as indexes.
    this.leftJie.text = `${jie - 1}阶`;
    this.rightJie.text = `${jie}阶`;
    const stages = stagesOf(entry);
    this.leftAddLb.text = gainOf(stages[jie - 1]?.tips);
    this.RightAddLb.text = gainOf(stages[jie]?.tips);
    this.spineComp.setUIEff(NEWS, false);
  }
}

/**
 * Splits a tip at its plus sign and colours only the name: 'A+5' becomes a coloured A followed by
 * +5.
 */
function gainOf(tips = ''): string {
  const [name = '', value] = tips.split('+');
  return `${HtmlUtil.font(name, '#F4EAC3')}+${value}`;
}
