/*
 * Draws one talent, with contentLb both as the plain text and as the ruler that decides whether
 * desLb takes its place.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { explainTerms } from '@/ui/widgets/terms/explainTerms';
import { talentText } from '../YiShou/talentText';
import type * as HunDun from './HunDun.pkg';

/** Longer texts scroll. */
const HIGHEST = 111;

/** What a stage gives; grey until the pet has reached it. */
export class HunDunTipsItem extends component<typeof HunDun.HunDunTipsItem>('HunDun', 'HunDunTipsItem') {
  override onConstruct(): void {
    explainTerms(this.contentLb);
  }

  setData(talent: Row<'ystf_209'>, stage: number): void {
    const shown = talentText(talent, talent.dec, stage >= talent.sheng);
    this.jieComp.setData(talent.sheng);
    this.contentLb.text = shown;
    // The height is read after the text is set. In a row 130 high a text of 50 starts at 40.
    this.contentLb.y = (this.height - this.contentLb.height) / 2;
    this.desLb.title = shown;
    // A text of exactly 111 stays plain.
    this.desLb.visible = this.contentLb.height > HIGHEST;
    this.contentLb.visible = !this.desLb.visible;
  }
}
