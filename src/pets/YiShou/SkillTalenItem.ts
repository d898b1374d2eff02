/*
 * Draws one talent line and sizes itself to its wrapped text.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { explainTerms } from '@/ui/widgets/terms/explainTerms';
import { starName } from './stars/starName';
import { talentText } from './talentText';
import type * as YiShou from './YiShou.pkg';

const MARGIN = 10;

/** What a star gives; grey until the pet has it. */
export class SkillTalenItem extends component<typeof YiShou.SkillTalenItem>('YiShou', 'SkillTalenItem') {
  override onConstruct(): void {
    explainTerms(this.desLb);
  }

  setData(talent: Row<'ystf_209'>, index: number, isActive: boolean): void {
    // Every second line gets a background, starting with the first.
    this.bg.visible = index % 2 === 0;
    const words = `【${starName(talent.star)}激活】：${talent.dec}`;
    this.desLb.text = talentText(talent, words, isActive);
    // Measured after the text is set, since the height follows from it: a text 44 high makes a
    // line of 44 + 2 * 10 = 64.
    this.height = this.desLb.height + 2 * MARGIN;
  }
}
