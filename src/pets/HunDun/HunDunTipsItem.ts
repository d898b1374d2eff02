import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { explainTerms } from '@/ui/widgets/terms/explainTerms';
import type * as HunDun from './HunDun.pkg';

const TRAIT = '#c56600';
const ACTIVE = '#0B6000';
const TO_COME = '#384F45';
/** Longer texts scroll. */
const HIGHEST = 111;

/** What a stage gives; grey until the pet has reached it. */
export class HunDunTipsItem extends component<typeof HunDun.HunDunTipsItem>('HunDun', 'HunDunTipsItem') {
  override onConstruct(): void {
    explainTerms(this.contentLb);
  }

  setData({ sheng, texing, dec }: Row<'ystf_209'>, stage: number): void {
    const isActive = stage >= sheng;
    this.jieComp.setData(sheng);
    const trait = texing.length ? HtmlUtil.font('【特性】', TRAIT) : '';
    const text = trait + HtmlUtil.font(dec, isActive ? ACTIVE : TO_COME);
    const shown = isActive ? text : CommonUtils.replace6HexTo6Hex(text);
    this.contentLb.text = shown;
    this.contentLb.y = (this.height - this.contentLb.height) / 2;
    this.desLb.title = shown;
    this.desLb.visible = this.contentLb.height > HIGHEST;
    this.contentLb.visible = !this.desLb.visible;
  }
}
