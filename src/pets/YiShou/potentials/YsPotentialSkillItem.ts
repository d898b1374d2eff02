/*
 * Turns a potential and a pet into one of three states, and keeps the row and isAct for the page
 * that handles the tap.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { SkillKind } from '@/ui/widgets/heads/SkillComp';
import type * as YiShou from '../YiShou.pkg';
import type { YiShouVo } from '../YiShouVo';

/** A potential that a pet may choose once it has the stars. */
export class YsPotentialSkillItem extends component<typeof YiShou.YsPotentialSkillItem>(
  'YiShou',
  'YsPotentialSkillItem',
  UIButton,
) {
  cfg!: Row<'ysxf_209'>;
  isAct = false;

  setData(cfg: Row<'ysxf_209'>, pet: YiShouVo): void {
    this.cfg = cfg;
    this.isAct = pet.star >= cfg.xj;
    this.skillComp.setData(cfg.icon, SkillKind.Skill);
    // potMap holds one id under each star, so at most one option of a star shows as chosen.
    if (!this.isAct) this.state.selectedPage = 'locked';
    else this.state.selectedPage = pet.potMap[cfg.xj] === cfg.id ? 'chosen' : 'open';
  }
}
