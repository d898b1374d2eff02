/*
 * Shows how a master's level has changed, with the attributes before and after. The caller passes
 * the kind and the former level, while the new level is read from EquipCtrl on opening.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as Equip from './Equip.pkg';
import { EquipCtrl } from './EquipCtrl';
import { Master, masterState } from './masters';

const TEXTS = {
  [Master.Strengthen]: { banner: 12, goal: '所有装备强化至', unit: '级', level: '强化大师: ' },
  [Master.Quality]: { banner: 13, goal: '所有装备品质至', unit: '', level: '品质大师: ' },
};

interface MasterChange {
  readonly kind: Master;
  readonly former: number;
}

/** Tells of a master's new level, after the former one. */
@OrvaneViewReg(UIConstEnum.EquipLvUp, LayerType.tipsLayer)
export class EquipLvUpView extends component<typeof Equip.EquipLvUpView>('Equip', 'EquipLvUpView') {
  /**
   * The layout takes comp from the Reward package.
   */
  static readonly uiRes = ['Reward'];

  open({ kind, former }: MasterChange): void {
    const { level, current } = masterState(kind, EquipCtrl.gInst().getPingzhiOrQinghuaLv(kind));
    const before = masterState(kind, former).current.attr;
    const texts = TEXTS[kind];
    // The values of Master double as the page indices of c1.
    this.c1.selectedIndex = kind;
    this.comp.setData(texts.banner);
    this.txt_desc.text =
      texts.goal + StringUtil.formatColorString(current.goal + texts.unit, ColorUtil.GREEN);
    this.txt_lvDesc.text = texts.level + former;
    this.txt_nextlvDesc.text = level;
    // Rows are paired by index, and level 0 counts as giving nothing: a rise from 0 to a level
    // worth 50 reads 0 and 50, a fall to 0 ends in 0.
    this.list_attr.show(current.attr, (row, [id, value], index) =>
      row.setData([id, (former && before[index]?.[1]) || 0], level ? value : 0),
    );
  }
}
