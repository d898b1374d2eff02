/*
 * Explains one ability on a page of its own: its skill at the present level, how many pets it
 * serves, the units in its group and a row for each level from the table. All of it is read once
 * on opening, from the controller's entry and the level table.
 */
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { SkillRowKind } from '@/ui/widgets/growth/SkillRowKind';
import { Holders } from './abilities';
import type * as ShenTong from './ShenTong.pkg';
import { ShenTongCtrl } from './ShenTongCtrl';

/**
 * Keyed by the num of the ability. A num that is not listed here gets the text for all pets.
 */
const SERVES: Readonly<Record<number, string>> = {
  [Holders.One]: '该神通可选择1个异兽激活',
  [Holders.Two]: '该神通可选择2个异兽激活',
};

/** What an ability does at each level of its skill. */
@OrvaneViewReg(UIConstEnum.shenTong_skill_detail, LayerType.tipsLayer)
export class ShenTongSkillDetailView extends component<typeof ShenTong.ShenTongSkillDetailView>(
  'ShenTong',
  'ShenTongSkillDetailView',
) {
  static readonly uiRes = ['Fabao'];

  open(id: number): void {
    const entry = ShenTongCtrl.gInst().shenTongInfo?.[id];
    if (!entry) return;
    const { cfg, star } = entry;
    this.skill.setData(cfg.skill_icon, star);
    this.nameLb.text = cfg.skill_name;
    this.contentLb.text = SERVES[cfg.num] ?? '该神通全体异兽生效';
    this.unitList.show(cfg.group, (row, unit) => row.showUnit(unit));
    // The position of a row gives its level, so the rows have to come in rising order: index 0 is
    // level 1.
    this.levelList.show(DBRecord.fetchKvs('stjn_265', { st: id }), (row, level, index) => {
      row.setData(level, index + 1, star, SkillRowKind.Ability);
    });
    this.levelList.scroll.toStart();
  }
}
