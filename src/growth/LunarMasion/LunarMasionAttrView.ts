/*
 * Shows the totals of one group from the list that SC_23608 delivers. Four main attributes go to
 * labels of their own as plain numbers, while the pairs in EXTRAS become rows that format their
 * values themselves. An attribute found in neither place is not shown.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import type { AttrKeyValue } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as LunarMasion from './LunarMasion.pkg';

const { hp_max, att, phy_def, spell_def } = AttrNameConst;

/** Two in a row. */
const EXTRAS = [
  [631, 632],
  [633, 634],
  [401, 411],
  [402, 412],
  [403, 413],
  [404, 414],
  [211, 212],
  [223, 224],
] as const;

/** What a group adds up to. */
@OrvaneViewReg(UIConstEnum.LunarMasion_attr, LayerType.tipsLayer)
export class LunarMasionAttrView extends component<typeof LunarMasion.LunarMasionAttrView>(
  'LunarMasion',
  'LunarMasionAttrView',
) {
  open(totals: readonly AttrKeyValue[]): void {
    // An attribute that the group does not raise is absent from the list and counts as 0, so the
    // rows stay the same for every group.
    const totalOf = (id: number) => totals.find(({ attrKey }) => attrKey === id)?.attrValue ?? 0;
    this.attr1.text = totalOf(hp_max);
    this.attr2.text = totalOf(att);
    this.attr3.text = totalOf(phy_def);
    this.attr4.text = totalOf(spell_def);
    this.list.show(EXTRAS, (row, [first, second]) => {
      row.setData({ id: first, value: totalOf(first) }, { id: second, value: totalOf(second) });
    });
  }
}
