/*
 * Explains one skill by its row in `skill_001`: icon, name, type and description, with the height
 * fitted to the description.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as Common from '../Common.pkg';
import { explainTerms } from '../terms/explainTerms';

const NORMAL_ATTACK = 1;
const MARGIN = 40;

/** Tells what a skill does. */
@OrvaneViewReg(UIConstEnum.skill_tips, LayerType.tipsLayer)
export class ViewSkillTips extends component<typeof Common.ViewSkillTips>('Common', 'ViewSkillTips') {
  override onConstruct(): void {
    explainTerms(this.desLb);
  }

  open(id: number): void {
    const skill = Config.skill_001[id];
    // An unknown id leaves the former texts and height.
    if (!skill) return;
    // Types in the table start at 1, the kinds of `SkillComp` at 0.
    this.skillcomp.setData(id, skill.type - 1);
    this.nameLb.text = skill.name;
    this.typeLb.text = `类型：${skill.type === NORMAL_ATTACK ? '普攻' : '怒气'}`;
    this.desLb.text = skill.desc.replaceAll('@', '\n');
    // Measured last: a text 100 high at y 152 gives 292.
    this.height = this.desLb.y + this.desLb.height + MARGIN;
  }
}
