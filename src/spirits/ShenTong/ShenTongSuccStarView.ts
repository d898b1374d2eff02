/*
 * Shows what a unit gained by its activation or new star, as pairs of old and new attribute
 * values. When it closes and the success also raised the skill, it opens the page for the skill
 * and passes the message on, so the two celebrations follow each other.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { popInRows } from '@/ui/widgets/growth/popInRows';
import type * as ShenTong from './ShenTong.pkg';
import { ShenTongCtrl, type StarSuccess, UnitSuccess } from './ShenTongCtrl';

const [ACTIVATED, NEW_STAR] = [0, 5];
const MOST_ATTRIBUTES = 4;

/** Celebrates a unit that is activated or has a new star. */
@OrvaneViewReg(UIConstEnum.shenTong_succ_star, LayerType.tipsLayer)
export class ShenTongSuccStarView extends component<typeof ShenTong.ShenTongSuccStarView>(
  'ShenTong',
  'ShenTongSuccStarView',
) {
  static readonly uiRes = ['Reward', 'Fabao'];

  #success!: StarSuccess;

  open(success: StarSuccess): void {
    this.#success = success;
    const { star, type, unitId } = success;
    const rows = ShenTongCtrl.gInst().zujianCfg?.get(unitId) ?? [];
    // Rows are indexed by star: for star 3 the old values come from row 2 and the new ones from
    // row 3.
    const before = rows[star - 1]?.attr ?? [];
    const after = rows[star]?.attr ?? [];
    this.comp.setData(type === UnitSuccess.Raised ? NEW_STAR : ACTIVATED);
    this.unit.showUnit(unitId, rows[star]?.name);
    this.list.show(after.slice(0, MOST_ATTRIBUTES), (row, [index, right], place) => {
      // Old and new values are paired by place, so both rows need the same order of attributes.
      // One that is new at this star starts from 0.
      row.setData({ index, left: before[place]?.[1] ?? 0, right });
    });
    popInRows(this.list);
  }

  close(): void {
    const { cmd, isSkillup } = this.#success;
    if (isSkillup) ViewMgr.open(UIConstEnum.shenTong_succ_skill, { shentongId: cmd.theurgy?.id, cmd });
  }
}
