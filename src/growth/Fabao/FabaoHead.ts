/*
 * Shows a skill icon with its level, so that level 3 reads 3级; what a tap does is left to the
 * component that holds it.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as Fabao from './Fabao.pkg';

/** A skill and its level. */
export class FabaoHead extends component<typeof Fabao.FabaoHead>('Fabao', 'FabaoHead', UIButton) {
  setData(skillIcon: string, level: number): void {
    CommonManager.setSkillIconUrl(this.headImg, skillIcon);
    this.levelLb.text = `${level}级`;
  }
}
