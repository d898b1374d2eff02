/*
 * Shows a skill before and after its rise, with the text of the new level and the units of the
 * ability. The new level comes from the message it was opened with, not from the entry in the
 * controller. Closing the page passes that same message to the controller's SC_31902.
 */
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as ShenTong from './ShenTong.pkg';
import { ShenTongCtrl, type StarSuccess } from './ShenTongCtrl';

interface Opening {
  readonly shentongId: number;
  readonly cmd: StarSuccess['cmd'];
}

const SKILL_RISEN = 19;

/** Celebrates a skill that has risen with the weakest unit of its ability. */
@OrvaneViewReg(UIConstEnum.shenTong_succ_skill, LayerType.tipsLayer)
export class ShenTongSuccSkillView extends component<typeof ShenTong.ShenTongSuccSkillView>(
  'ShenTong',
  'ShenTongSuccSkillView',
) {
  static readonly uiRes = ['Reward'];

  #opening!: Opening;

  open(opening: Opening): void {
    // Stored before the early return, because close reads it even when there was no entry to draw.
    this.#opening = opening;
    const { shentongId, cmd } = opening;
    const entry = ShenTongCtrl.gInst().shenTongInfo?.[shentongId];
    const level = cmd.theurgy?.star ?? 0;
    if (!entry) return;
    this.comp.setData(SKILL_RISEN);
    this.skill1.setData(entry.cfg.skill_icon, level - 1);
    this.skill2.setData(entry.cfg.skill_icon, level);
    // Level 1 is the first row, so a rise from 2 to 3 shows levels 2 and 3 and the tips of row 2.
    this.contentLb.text = DBRecord.fetchKvs('stjn_265', { st: shentongId })[level - 1]?.tips;
    this.list.show(entry.cfg.group, (row, unit) => row.showUnit(unit));
  }

  close(): void {
    ShenTongCtrl.gInst().SC_31902(this.#opening.cmd);
  }
}
